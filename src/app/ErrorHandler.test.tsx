import { act, renderHook } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { Alert, AppState, Platform } from 'react-native';
import { token } from '../../local-backend/tokens';
import { CouponNotFoundError, NetworkError, UnauthorizedError } from '@/domain/errors';
import { showAlert } from '@/platform/alert';
import { AreLinksHeldContext } from '@/state/deepLinks/DeepLinksProvider';
import { useHandleGlobalError } from '@/state/errorBus';
import { answering, lost, refusal, success, type Reply } from '@/testing/answering';
import { aPhone } from '@/testing/aPhone';
import { queryClient, within } from '@/testing/within';
import { esMxLocale } from '@/texts/esMxLocale';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { ErrorHandler } from './ErrorHandler';

jest.mock('@/platform/logger', () => ({ documentsFolder: () => '/documents' }));
jest.mock('@/platform/formFile', () => jest.requireActual('@/platform/formFile.web'));
jest.useFakeTimers();
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
/** Half a second later the next is asked. */
const answer = () =>
  act(async () => {
    alert.mock.lastCall![2]![0]!.onPress!();
    await jest.advanceTimersByTimeAsync(500);
  });
beforeEach(() => alert.mockClear());
afterEach(() => queryClient.clear());

const { errors } = esMxLocale;

const account = (netsuiteId = '201001') => success({ company: { shops: [{ netsuiteId }] } });
const pair = (hours = 48) => ({
  accessToken: token({ sub: 'rosa', role: 'SHOPKEEPER' }, new Date(), hours),
  refreshToken: token({ sub: 'rosa' }, new Date(), 720),
});

/** The account is read at the beginning; the replies are those to what is asked afterwards. */
async function inUse({
  shopNetsuiteId = '201001',
  replies = [] as Reply[],
  isPaying = false,
  isLaunching = false,
} = {}) {
  for (const level of ['debug', 'log', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  const upload = jest.fn(() => Promise.reject(new NetworkError()));
  const resetToOnBoarding = jest.fn();
  const network = answering(account(shopNetsuiteId), ...replies);
  const { accessToken, refreshToken } = pair();
  const { auth } = aPhone({ ACCESS_TOKEN: accessToken, REFRESH_TOKEN: refreshToken });
  let leavePayment = () => undefined as void;
  function Around({ children }: { children: ReactNode }) {
    const [isHeld, setHeld] = useState(isPaying);
    leavePayment = () => setHeld(false);
    return (
      <TranslationProvider locales={locales}>
        <AreLinksHeldContext value={isHeld}>
          <ErrorHandler isLaunching={() => isLaunching} resetToOnBoarding={resetToOnBoarding} />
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
    auth,
    network,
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

it.each(['background', 'inactive'] as const)(
  'tells whoever comes back to an iPhone what happened: %s',
  async (state) => {
    AppState.currentState = state;
    const listen = jest.spyOn(AppState, 'addEventListener');
    const { report, told } = await inUse();
    await report(new CouponNotFoundError());
    expect(told()).toEqual([]);

    AppState.currentState = 'active';
    for (const next of ['active', 'inactive', 'active'] as const) listen.mock.lastCall![1](next);
    expect(told()).toEqual([errors.COUPON_NOT_FOUND]);
    await answer();
  },
);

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

it('leaves a lone sentence whole on Android, which cuts titles', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  showAlert('No sabemos si tu pedido se registró. Revisa tus pedidos.');
  await act(async () => {});
  expect(alert.mock.lastCall!.slice(0, 2)).toEqual(['', 'No sabemos si tu pedido se registró. Revisa tus pedidos.']);
  await answer();
  system.restore();
});

const refused = refusal('UNAUTHORIZED', { status: 401 });

it.each([
  { whose: 'a passing one', replies: [success(pair())], texts: [] },
  { whose: 'one that nobody can judge', replies: [lost], texts: [] },
  { whose: "one service's alone", replies: [refused, account()], texts: [errors.UNKNOWN] },
  { whose: "everybody's", replies: [refused, refusal('', { status: 401 })], texts: [errors.UNAUTHORIZED] },
])('a refusal ends the session only if it is: $whose', async ({ replies, texts }) => {
  const { report, told, resetToOnBoarding, auth, network } = await inUse({ replies });
  await report(new UnauthorizedError(), new UnauthorizedError());
  expect([told(), network.sent.length]).toEqual([texts, 1 + replies.length]);
  const resets = texts[0] === errors.UNAUTHORIZED ? 1 : 0;
  expect(resetToOnBoarding).toHaveBeenCalledTimes(resets);
  if (texts.length > 0) await answer();

  // What the former session had asked says nothing to whoever signs in.
  await act(() => auth.logout());
  await report(new UnauthorizedError());
  expect(told()).toEqual(texts);
  expect(resetToOnBoarding).toHaveBeenCalledTimes(resets);
});

it.each([
  { isLaunching: false, resets: 1 },
  { isLaunching: true, resets: 0 },
])(
  'tells of a session that ran out, though nobody reports it, after an open payment',
  async ({ isLaunching, resets }) => {
    const session = await inUse({ replies: [refused], isPaying: true, isLaunching });
    const { auth, report, told, resetToOnBoarding, leavePayment } = session;
    await act(() => auth.saveTokenPair(pair(-1)));
    await act(() => auth.getUserId().catch(() => undefined));
    await report(new CouponNotFoundError());
    expect(told()).toEqual([errors.COUPON_NOT_FOUND]);
    await answer();
    expect(resetToOnBoarding).not.toHaveBeenCalled();
    await leavePayment();
    expect(told().slice(1)).toEqual([errors.UNAUTHORIZED]);
    expect(resetToOnBoarding).toHaveBeenCalledTimes(resets);
    await answer();
  },
);
