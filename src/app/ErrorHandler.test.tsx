import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Alert } from 'react-native';
import { CouponNotFoundError, NetworkError, UnauthorizedError } from '@/domain/errors';
import { useHandleGlobalError } from '@/state/errorBus';
import { aSession, queryClient, within } from '@/testing/within';
import { esMxLocale } from '@/texts/esMxLocale';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { ErrorHandler } from './ErrorHandler';

jest.mock('@/platform/logger', () => ({ documentsFolder: () => '/documents' }));
jest.useFakeTimers();
afterEach(() => queryClient.clear());

const { errors } = esMxLocale;

async function inUse({ shopNetsuiteId = '201001', isPairValid = true, logout = async () => undefined } = {}) {
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  const upload = jest.fn(() => Promise.reject(new NetworkError()));
  const resetToOnBoarding = jest.fn();
  const auth = {
    ...aSession('SHOPKEEPER').auth,
    me: async () => ({ shopNetsuiteId }),
    hasValidTokenPair: async () => isPairValid,
    logout,
  };
  const Around = ({ children }: { children: ReactNode }) => (
    <TranslationProvider locales={locales}>
      <ErrorHandler isLaunching={() => false} resetToOnBoarding={resetToOnBoarding} />
      {children}
    </TranslationProvider>
  );
  const recorded = jest.fn();
  const ports = { auth, analytics: { recordError: recorded }, uploadFileToS3: { upload } };
  const { result } = renderHook(useHandleGlobalError, within(ports, Around));
  // The role is read, then the user.
  await act(() => jest.advanceTimersByTimeAsync(1));
  await act(() => jest.advanceTimersByTimeAsync(1));

  const report = (...failures: unknown[]) =>
    act(async () => failures.forEach((error) => result.current.handleGlobalError({ error, screen: 'HOME' })));
  return { report, recorded, alert, told: () => alert.mock.calls.map(([, text]) => text), upload, resetToOnBoarding };
}

it.each([
  { shopNetsuiteId: '201001', uploads: 1 },
  { shopNetsuiteId: '', uploads: 0 },
])(
  'tells no sentence again while it stands; an unknown failure sends $uploads log',
  async ({ shopNetsuiteId, uploads }) => {
    const { report, told, alert, upload, recorded } = await inUse({ shopNetsuiteId });
    const seenByTwoScreens = new CouponNotFoundError();
    await report(seenByTwoScreens, new TypeError('x is undefined'), seenByTwoScreens, new CouponNotFoundError());

    expect(told()).toEqual([errors.COUPON_NOT_FOUND, errors.UNKNOWN]);
    expect(recorded).toHaveBeenCalledTimes(3);
    expect(upload).toHaveBeenCalledTimes(uploads);

    alert.mock.calls[0]![2]![0]!.onPress!();
    await report(new CouponNotFoundError(), new TypeError('y is undefined'));
    expect(told().slice(2)).toEqual([errors.COUPON_NOT_FOUND]);
  },
);

it('tells of a lost connection again only when its alert has been answered or replaced', async () => {
  const { report, told, alert } = await inUse();
  await report(new NetworkError(), new NetworkError());
  expect(told()).toEqual([errors.NETWORK_ERROR]);

  alert.mock.lastCall![2]![0]!.onPress!();
  await report(new NetworkError());
  alert.mock.lastCall![3]!.onDismiss!();
  await report(new NetworkError());
  expect(told()).toHaveLength(3);
});

it.each([
  { session: { isPairValid: true }, texts: [], resets: 0 },
  { session: { isPairValid: false }, texts: [errors.UNAUTHORIZED], resets: 1 },
  {
    session: { isPairValid: false, logout: () => Promise.reject(new Error()) },
    texts: [errors.UNAUTHORIZED],
    resets: 0,
  },
])('a refusal leads to the walkthrough only when the session has ended: %#', async ({ session, texts, resets }) => {
  const { report, told, resetToOnBoarding } = await inUse(session);
  await report(new UnauthorizedError());
  expect(told()).toEqual(texts);
  expect(resetToOnBoarding).toHaveBeenCalledTimes(resets);
});
