import { act, renderHook } from '@testing-library/react-native';
import { ClockTimeout } from '@/infrastructure/services/ClockTimeout';
import { plainStore } from '@/state/plainStore';
import { SearchProvider, useSearch } from '@/state/search';
import { aSession, within } from '@/testing/within';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.useFakeTimers();

async function searching(stored: string) {
  await plainStore.setItem('@objLastSearches', stored);
  const ports = {
    auth: aSession('SHOPKEEPER').auth,
    clock: new ClockTimeout(),
    keyboard: { dismiss: jest.fn() },
    analytics: { logGTagSearchEvent: jest.fn() },
  };
  const { result } = renderHook(useSearch, within(ports, SearchProvider));
  const type = async (text: string, pause = 1000) => {
    act(() => result.current.setSearchText(text));
    await act(() => jest.advanceTimersByTimeAsync(pause));
  };
  return { result, type, ...ports };
}

it('searches once, a second after the last letter', async () => {
  const { result, type, keyboard, analytics } = await searching('[]');
  await type(' s', 999);
  await type(' sa', 999);
  expect(result.current.queryToFetch).toBe('');
  await type(' sal ');

  expect(result.current.queryToFetch).toBe(' sal ');
  expect(keyboard.dismiss).toHaveBeenCalledTimes(1);
  expect(analytics.logGTagSearchEvent.mock.calls).toEqual([[{ search_term: 'sal' }]]);
});

it.each([
  { stored: JSON.stringify([...'abcdefghij']), typed: ' sal ', kept: ['sal', ...'abcdefghi'] },
  { stored: '["pan","sal"]', typed: 'sal', kept: ['pan', 'sal'] },
  { stored: '["pan"]', typed: '  ', kept: ['pan'] },
  { stored: '["pa', typed: 'sal', kept: ['sal'] },
  { stored: 'null', typed: 'sal', kept: ['sal'] },
])('remembers "$typed" after $stored', async ({ stored, typed, kept }) => {
  jest.spyOn(console, 'log').mockImplementation();
  const { result, type } = await searching(stored);
  await type(typed);
  expect(await result.current.getDataAsyncStorage()).toEqual(kept);
});
