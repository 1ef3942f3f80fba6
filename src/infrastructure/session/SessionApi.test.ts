import { QueryObserver } from '@tanstack/react-query';
import { token } from '../../../local-backend/tokens';
import {
  NetworkError,
  PhoneNumberMustBeAValidPhoneNumber,
  ShopkeeperDisabledError,
  UnauthorizedError,
  UnknownError,
} from '../../domain/errors';
import { answering, lost, refusal, success } from '../http/answering';
import { aPhone } from './aPhone';

jest.mock('../../platform/formFile', () => jest.requireActual('../../platform/formFile.web'));

const logged: unknown[][] = [];
beforeEach(() => {
  logged.length = 0;
  for (const method of ['debug', 'log', 'error'] as const) {
    jest.spyOn(console, method).mockImplementation((...line) => void logged.push(line));
  }
});

const pair = (user: string, { accessHours = 48, refreshHours = 720 } = {}) => ({
  accessToken: token({ sub: user, role: 'SHOPKEEPER' }, new Date(), accessHours),
  refreshToken: token({ sub: user }, new Date(), refreshHours),
});

const holding = ({ accessToken, refreshToken } = pair('rosa')) =>
  aPhone({ ACCESS_TOKEN: accessToken, REFRESH_TOKEN: refreshToken, NET_SUITE_EXTERNAL_ID: '201001' });

const REFRESH = 'POST /v1/auth/refresh';

describe('the access token of a request', () => {
  it('is the stored one while more than a day is left', async () => {
    const stored = pair('rosa', { accessHours: 30 });
    const network = answering();
    expect(await holding(stored).auth.getAuthorizationHeader()).toBe(`Bearer ${stored.accessToken}`);
    expect(network.sent).toEqual([]);
  });

  it('is renewed once for all that ask at the same time', async () => {
    const [due, renewed] = [pair('rosa', { accessHours: 12 }), pair('rosa')];
    const network = answering(success(renewed));
    const { auth, changes } = holding(due);
    const answers = await Promise.all([auth.getAuthorizationHeader(), auth.getUserId(), auth.refreshTokenPair()]);
    expect(answers).toEqual([`Bearer ${renewed.accessToken}`, 'rosa', renewed]);
    expect(network.requests).toEqual([{ line: REFRESH, body: {}, authorization: `Bearer ${due.refreshToken}` }]);
    expect(await auth.getTokenPairOrThrow()).toEqual(renewed);
    expect(changes).toEqual([]);
  });

  it('needs a session', async () => {
    const network = answering();
    const { auth, crashReports } = aPhone({ REFRESH_TOKEN: pair('rosa').refreshToken });
    await expect(auth.getAuthorizationHeader()).rejects.toThrow('No stored access or refresh token');
    expect(await auth.hasValidTokenPair()).toBe(false);
    expect([network.sent, crashReports.length]).toEqual([[], 2]);
  });
});

describe('a renewal that fails', () => {
  it.each([
    { by: 'a lost connection', reply: lost, failure: new NetworkError(), isSignedIn: true },
    { by: 'a known code', reply: refusal('UNAUTHORIZED'), failure: new UnauthorizedError(), isSignedIn: true },
    {
      by: 'a disabled account',
      reply: refusal('SHOPKEEPER_DISABLED'),
      failure: new ShopkeeperDisabledError(),
      isSignedIn: true,
    },
    { by: 'a page of the wifi', reply: success('<html>'), failure: expect.any(Error), isSignedIn: true },
    {
      by: 'another refusal',
      reply: refusal(undefined, { status: 500 }),
      failure: new UnauthorizedError(),
      isSignedIn: false,
    },
  ])('by $by leaves the session: $isSignedIn', async ({ reply, failure, isSignedIn }) => {
    const stored = pair('rosa');
    for (const renew of ['refreshTokenPair', 'refreshAccessToken'] as const) {
      answering(reply);
      const { auth, secrets, changes } = holding(stored);
      expect(await auth[renew]().catch((reason: unknown) => reason)).toEqual(failure);
      expect(await auth.hasValidTokenPair()).toBe(isSignedIn);
      expect([secrets.size, changes]).toEqual(isSignedIn ? [3, []] : [0, [false]]);
    }
  });

  it('tells the reads that waited for it', async () => {
    answering(refusal());
    const { auth, queryClient } = holding(pair('rosa', { accessHours: 1 }));
    const read = new QueryObserver(queryClient, { queryKey: ['read'], queryFn: () => auth.getAuthorizationHeader() });
    const told = new Promise((resolve) => read.subscribe(({ error }) => error && resolve(error)));
    expect(await told).toEqual(new UnauthorizedError());
  });
});

it('leaves nothing of a shop on screen, and reads again for the next', async () => {
  const { auth, queryClient } = holding();
  let shop = 'of rosa';
  const screen = new QueryObserver(queryClient, { queryKey: ['shop'], queryFn: async () => shop });
  const shows = (data?: string) =>
    new Promise<void>((resolve) => screen.subscribe((shown) => shown.data === data && resolve()));
  await shows('of rosa');
  await auth.logout();
  expect(screen.getCurrentResult()).toMatchObject({ data: undefined, isFetching: false, isError: false });

  shop = 'of julian';
  await Promise.all([shows('of julian'), auth.saveTokenPair(pair('julian'))]);
});

it('ends the session before it asks with an expired refresh token', async () => {
  answering(refusal('UNAUTHORIZED'));
  const { auth, secrets, changes } = holding(pair('rosa', { refreshHours: -1 }));
  await expect(auth.refreshTokenPair()).rejects.toThrow(UnauthorizedError);
  expect([secrets.size, changes]).toEqual([0, [false]]);
});

it.each([
  { message: ['phoneNumber must be a valid phone number'], failure: new PhoneNumberMustBeAValidPhoneNumber() },
  { message: ['try later', 'or not'], failure: new UnknownError('try later,or not') },
  { message: 'try later', failure: new UnknownError('try later') },
  { message: undefined, failure: new UnknownError() },
])('a refused request for a code fails by its message: $message', async ({ message, failure }) => {
  const network = answering(refusal('BASKET_NOT_FOUND', { message }), success());
  const request = { phoneNumber: '+52 81 1234 5678', notificationChannel: 'SMS' } as const;
  const { auth } = aPhone();
  expect(await auth.requestAccessCode(request).catch((reason: unknown) => reason)).toEqual(failure);
  await auth.requestAccessCode(request);
  const [first, second] = network.requests.map(({ body }) => body as { id: string });
  expect(first).toEqual({ ...request, id: expect.any(String) });
  expect(first!.id).not.toBe(second!.id);
});
