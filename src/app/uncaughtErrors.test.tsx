import { render } from '@testing-library/react-native';
import * as SecureStore from 'expo-secure-store';
import { BackHandler } from 'react-native';
import { token } from '../../local-backend/tokens';
import { answering, held, lost } from '@/testing/answering';
import { RootErrorBoundary } from './RootErrorBoundary';
import { handleUncaughtErrors } from './uncaughtErrors';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-secure-store');
jest.mock('@/platform/logger', () => ({ documentsFolder: () => '/documents' }));
jest.mock('@/platform/kits/analytics', () => ({}));
jest.mock('@/platform/kits/crashlytics', () => ({}));

const aToken = token({ sub: 'rosa' }, new Date(), 48);
const signedIn: Record<string, string> = {
  NET_SUITE_EXTERNAL_ID: '201001',
  ACCESS_TOKEN: aToken,
  REFRESH_TOKEN: aToken,
};

// What has been read once is remembered, so the rows without a session come first.
it.each([
  { when: 'nobody is signed in', read: async () => null, requests: 0, quits: 0 },
  { when: 'the store is locked', read: () => Promise.reject(new Error('Locked')), requests: 0, quits: 0 },
  { when: 'the logs cannot be sent', read: async (key: string) => signedIn[key] ?? null, requests: 1, quits: 1 },
  {
    when: 'the connection is silent',
    read: async (key: string) => signedIn[key] ?? null,
    reply: held(lost),
    requests: 1,
    quits: 1,
  },
])("the platform's handler has the last word when $when", async ({ read, reply = lost, requests, quits }) => {
  jest.useFakeTimers();
  for (const level of ['debug', 'log', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  jest.mocked(SecureStore.getItemAsync).mockImplementation(read);
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockReset();
  const network = answering(reply);
  const error = new Error('Nobody caught this');

  const previous = jest.fn();
  ErrorUtils.setGlobalHandler(previous);
  handleUncaughtErrors();
  ErrorUtils.getGlobalHandler()(error, true);
  await jest.advanceTimersByTimeAsync(30_000);

  expect(previous.mock.calls).toEqual([[error, true]]);
  expect(network.sent).toHaveLength(requests);
  expect(exitApp).toHaveBeenCalledTimes(quits);
});

it('hears of an error that is thrown while a screen is drawn', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const handler = jest.fn();
  ErrorUtils.setGlobalHandler(handler);
  const error = new Error('Nobody can draw this');
  const Broken = () => {
    throw error;
  };
  render(<Broken />, { wrapper: RootErrorBoundary });
  expect(handler.mock.calls).toEqual([[error, true]]);
});
