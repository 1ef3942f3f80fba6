import { act, renderHook } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { Alert, AppState, Platform } from 'react-native';
import { CouponNotFoundError, NetworkError, UnauthorizedError } from '@/domain/errors';
import { AreLinksHeldContext } from '@/state/deepLinks/DeepLinksProvider';
import { useHandleGlobalError } from '@/state/errorBus';
import { aSession, queryClient, within } from '@/testing/within';
import { esMxLocale } from '@/texts/esMxLocale';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { ErrorHandler } from './ErrorHandler';

jest.mock('@/platform/logger', () => ({ documentsFolder: () => '/documents' }));
jest.useFakeTimers();
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const answer = () => act(async () => alert.mock.lastCall![2]![0]!.onPress!());
beforeEach(() => alert.mockClear());
afterEach(() => queryClient.clear());

const { errors } = esMxLocale;

async function inUse({
  shopNetsuiteId = '201001',
  isPairValid = true,
  renewal = async (): Promise<unknown> => undefined,
  logout = async () => undefined,
  isPaying = false,
} = {}) {
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  const upload = jest.fn(() => Promise.reject(new NetworkError()));
  const resetToOnBoarding = jest.fn();
  const auth = {
    ...aSession('SHOPKEEPER').auth,
    me: async () => ({ shopNetsuiteId }),
    hasValidTokenPair: async () => isPairValid,
    getTokenPairOrThrow: async () => ({ accessToken: 'held' }),
    refreshTokenPair: renewal,
    logout,
  };
  let leavePayment = () => undefined as void;
  function Around({ children }: { children: ReactNode }) {
    const [isHeld, setHeld] = useState(isPaying);
    leavePayment = () => setHeld(false);
    return (
      <TranslationProvider locales={locales}>
        <AreLinksHeldContext value={isHeld}>
          <ErrorHandler isLaunching={() => false} resetToOnBoarding={resetToOnBoarding} />
        </AreLinksHeldContext>
        {children}
      </TranslationProvider>
    );
  }
  const recorded = jest.fn();
  const ports = { auth, analytics: { recordError: recorded }, uploadFileToS3: { upload } };
  const { result } = renderHook(useHandleGlobalError, within(ports, Around));
  // The role is read, then the user.
  await act(() => jest.advanceTimersByTimeAsync(1));
  await act(() => jest.advanceTimersByTimeAsync(1));

  const report = (...failures: unknown[]) =>
    act(async () => failures.forEach((error) => result.current.handleGlobalError({ error, screen: 'HOME' })));
  return {
    report,
    recorded,
    told: () => alert.mock.calls.map(([, text]) => text),
    upload,
    resetToOnBoarding,
    leavePayment: () => act(async () => leavePayment()),
  };
}

it.each([
  { shopNetsuiteId: '201001', uploads: 1 },
  { shopNetsuiteId: '', uploads: 0 },
])(
  'tells no sentence again while it stands; an unknown failure sends $uploads log',
  async ({ shopNetsuiteId, uploads }) => {
    const { report, told, upload, recorded } = await inUse({ shopNetsuiteId });
    const seenByTwoScreens = new CouponNotFoundError();
    await report(seenByTwoScreens, new TypeError('x is undefined'), seenByTwoScreens, new CouponNotFoundError());

    expect(told()).toEqual([errors.COUPON_NOT_FOUND]);
    expect(recorded).toHaveBeenCalledTimes(3);
    expect(upload).toHaveBeenCalledTimes(uploads);

    await answer();
    await report(new CouponNotFoundError(), new TypeError('y is undefined'));
    expect(told().slice(1)).toEqual([errors.UNKNOWN]);
    await answer();
    expect(told().slice(2)).toEqual([errors.COUPON_NOT_FOUND]);
    await answer();
  },
);

it('tells whoever comes back to an iPhone what happened in the background', async () => {
  AppState.currentState = 'background';
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { report, told } = await inUse();
  await report(new CouponNotFoundError());
  expect(told()).toEqual([]);

  AppState.currentState = 'active';
  for (const next of ['active', 'inactive', 'active'] as const) listen.mock.lastCall![1](next);
  expect(told()).toEqual([errors.COUPON_NOT_FOUND]);
  await answer();
});

it('tells of a lost connection once, and on Android again to whoever comes back to the application', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { report, told } = await inUse();
  await report(new NetworkError(), new NetworkError(), new CouponNotFoundError());
  expect(told()).toEqual([errors.NETWORK_ERROR]);

  listen.mock.lastCall![1]('active');
  // The platform puts the second in the place of the first.
  alert.mock.calls[0]![3]!.onDismiss!();
  await report(new NetworkError());
  expect(told()).toEqual([errors.NETWORK_ERROR, errors.NETWORK_ERROR]);

  await answer();
  expect(told().slice(2)).toEqual([errors.COUPON_NOT_FOUND]);
  await answer();
  await report(new NetworkError());
  expect(told()).toHaveLength(4);
  await answer();
  system.restore();
});

it.each([
  { session: {}, texts: [], resets: 0 },
  { session: { renewal: () => Promise.reject(new NetworkError()) }, texts: [], resets: 0 },
  { session: { renewal: () => Promise.reject(new UnauthorizedError()) }, texts: [errors.UNAUTHORIZED], resets: 1 },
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
  if (texts.length > 0) await answer();
});

it('lets an open payment say what has become of the money before it leads to the sign-in', async () => {
  const { report, told, resetToOnBoarding, leavePayment } = await inUse({ isPairValid: false, isPaying: true });
  await report(new UnauthorizedError(), new CouponNotFoundError());
  expect(told()).toEqual([errors.COUPON_NOT_FOUND]);
  await answer();
  expect(resetToOnBoarding).not.toHaveBeenCalled();
  await leavePayment();
  expect(resetToOnBoarding).toHaveBeenCalledTimes(1);
  await answer();
});
