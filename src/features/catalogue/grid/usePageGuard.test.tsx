/*
 * Plays drags and flings against the guard by calling its two handlers in turn.
 */
import { renderHook } from '@testing-library/react-native';
import { usePageGuard } from './usePageGuard';

it('asks for one page a fling and for none without, also where a slow drag has reached the end before', () => {
  const askForPage = jest.fn();
  const { result, rerender } = renderHook((count: number) => usePageGuard(count, askForPage), { initialProps: 10 });
  result.current.onListEndReached();
  expect(askForPage).not.toHaveBeenCalled();
  // The end was already reached at 10 products, so this fling asks at once and shuts the guard
  // again; the call after it adds nothing.
  result.current.onFling();
  result.current.onListEndReached();
  expect(askForPage).toHaveBeenCalledTimes(1);

  // With 20 products the end seen at 10 no longer counts.
  rerender(20);
  result.current.onFling();
  expect(askForPage).toHaveBeenCalledTimes(1);
  result.current.onListEndReached();
  result.current.onListEndReached();
  expect(askForPage).toHaveBeenCalledTimes(2);
});
