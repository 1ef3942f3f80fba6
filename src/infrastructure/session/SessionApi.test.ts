import { QueryObserver } from '@tanstack/react-query';
import { token } from '../../../local-backend/tokens';
import {
  NetworkError,
  PhoneNumberMustBeAValidPhoneNumber,
  ShopkeeperDisabledError,
  UnauthorizedError,
  UnknownError,
} from '@/domain/errors';
import type { AddressDTO } from '@/domain/session/account';
import { getUserId } from '@/domain/session/accessTokenClaims';
import type { TokenPair } from '@/domain/session/TokenPair';
import { answering, held, lost, refusal, success, type Reply } from '@/testing/answering';
import { aPhone } from '@/testing/aPhone';

jest.mock('@/platform/formFile', () => jest.requireActual('@/platform/formFile.web'));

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

type Phone = ReturnType<typeof aPhone>;

const holding = ({ accessToken, refreshToken } = pair('rosa')) =>
  aPhone({ ACCESS_TOKEN: accessToken, REFRESH_TOKEN: refreshToken, NET_SUITE_EXTERNAL_ID: '201001' });

/** Until so many requests have left, however slow the machine, and no more follow. */
async function sends(network: ReturnType<typeof answering>, count: number) {
  while (network.sent.length < count) await new Promise((resolve) => setTimeout(resolve, 1));
  await new Promise((resolve) => setTimeout(resolve, 50));
}

const REFRESH = 'POST /v1/auth/refresh';
const ME = 'GET /v1/shopkeepers/me';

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
    expect(await aPhone({ ACCESS_TOKEN: pair('rosa').accessToken }).auth.getRole()).toBeUndefined();
  });
});

describe('a renewal that fails', () => {
  const unauthorized = new UnauthorizedError();

  it.each([
    { by: 'a lost connection', reply: lost, failure: new NetworkError(), endsSession: false },
    { by: 'a page of the wifi', reply: success('<html>'), failure: new NetworkError(), endsSession: false },
    { by: 'an empty answer', reply: success(), failure: expect.any(Error), endsSession: false },
    { by: 'a 429', reply: refusal(undefined, { status: 429 }), failure: new NetworkError(), endsSession: false },
    { by: 'a 503', reply: { status: 503, body: '<html>' }, failure: new NetworkError(), endsSession: false },
    { by: "a gateway's 404", reply: { status: 404, body: '<html>' }, failure: new NetworkError(), endsSession: false },
    {
      by: 'a 503 with a known code',
      reply: refusal('SHOPKEEPER_DISABLED', { status: 503 }),
      failure: new ShopkeeperDisabledError(),
      endsSession: false,
    },
    { by: 'UNAUTHORIZED', reply: refusal('UNAUTHORIZED', { status: 401 }), failure: unauthorized, endsSession: true },
    { by: 'another refusal', reply: refusal('OTHER', { status: 401 }), failure: unauthorized, endsSession: true },
  ])('by $by matters only once the held token has run out', async ({ reply, failure, endsSession }) => {
    const valid = pair('rosa', { accessHours: 1 });
    const network = answering(reply, reply);
    const { auth, secrets, changes } = holding(valid);
    expect([await auth.getUserId(), await auth.getAuthorizationHeader()]).toEqual([
      'rosa',
      `Bearer ${valid.accessToken}`,
    ]);
    // The second request did not wait for another attempt; whoever needs new claims makes one.
    expect(network.sent).toEqual([REFRESH]);
    expect(await auth.refreshAccessToken().catch((reason: unknown) => reason)).toEqual(failure);
    expect([secrets.size, changes]).toEqual([3, []]);

    answering(reply);
    const late = holding(pair('rosa', { accessHours: -1 }));
    expect(await late.auth.getAuthorizationHeader().catch((reason: unknown) => reason)).toEqual(failure);
    expect(await late.auth.hasValidTokenPair()).toBe(false);
    expect([late.secrets.size, late.changes]).toEqual(endsSession ? [0, [false]] : [3, []]);
  });

  it('gives later requests too the reason why the session ran out, until the next has begun', async () => {
    answering(refusal());
    const { auth } = holding(pair('rosa', { accessHours: -1 }));
    await expect(auth.getAuthorizationHeader()).rejects.toThrow();
    expect(auth.ranOut).toBeInstanceOf(UnauthorizedError);
    await expect(auth.getAuthorizationHeader()).rejects.toBe(auth.ranOut);

    await auth.saveTokenPair(pair('lupita'));
    await auth.logout();
    expect(auth.ranOut).toBeUndefined();
    await expect(auth.getAuthorizationHeader()).rejects.toThrow('No stored access or refresh token');
  });

  it.each([
    { meanwhile: 'nothing', changes: [false], sent: 3 },
    { meanwhile: 'a renewal', changes: [], sent: 2 },
  ])('ends the session of a request that is refused, after $meanwhile, though nobody reports it', async (expected) => {
    const refused = refusal('UNAUTHORIZED', { status: 401 });
    const late = held(refused);
    const isRenewed = expected.meanwhile === 'a renewal';
    const network = answering(late, ...(isRenewed ? [success(pair('rosa'))] : [refused, refused]));
    const { auth, changes } = holding();
    const photo = auth.getPresignedUrlImageProfile().catch(() => undefined);
    await late.asked;
    if (isRenewed) await auth.refreshTokenPair();
    late.release();
    await photo;
    await sends(network, expected.sent);
    expect([changes, network.sent.length]).toEqual([expected.changes, expected.sent]);
  });

  it('asks no more than once about a session whose record is refused for a reason of its own', async () => {
    const disabled = refusal('SHOPKEEPER_DISABLED', { status: 401 });
    const network = answering(
      disabled,
      ...Array<Reply[]>(5)
        .fill([refusal('UNAUTHORIZED', { status: 401 }), disabled])
        .flat(),
    );
    const { auth, changes, storage, secrets } = holding();
    // A phone takes its time to read them.
    storage.get = (key) => new Promise((resolve) => setTimeout(resolve, 1, secrets.get(key) ?? null));
    await expect(auth.me()).rejects.toThrow(ShopkeeperDisabledError);
    await sends(network, 3);
    expect([changes, network.sent]).toEqual([[], [ME, REFRESH, ME]]);
  });

  it('is no affair of a phone whose clock is ahead: it ends no session, and renews no new token at once', async () => {
    const spent = { accessHours: -1, refreshHours: -1 };
    const renewed = pair('rosa', spent);
    const network = answering(lost, success(renewed), success(renewed));
    const { auth, changes } = holding(pair('rosa', spent));
    await expect(auth.getAuthorizationHeader()).rejects.toThrow(NetworkError);
    expect([await auth.getAccessTokenOrThrow(), await auth.getAccessTokenOrThrow()]).toEqual(
      Array(2).fill(renewed.accessToken),
    );
    expect([network.sent, changes]).toEqual([[REFRESH, REFRESH], []]);

    // Once the clock has been set back, the next one is not put off for as long as it was ahead.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 2 * 60_000);
    await auth.getAccessTokenOrThrow();
    expect(network.sent).toHaveLength(3);
  });
});

describe('while a renewal is on its way', () => {
  /** Its request has left when this resolves; the answer comes when the test says so. */
  async function renewing(stored: TokenPair, ...further: Reply[]) {
    const renewed = pair('rosa');
    const late = held(success(renewed));
    const network = answering(late, ...further);
    const phone = holding(stored);
    const renewal = phone.auth.refreshTokenPair().catch((reason: unknown) => reason);
    await late.asked;
    return { ...phone, network, renewed, answer: () => (late.release(), renewal) };
  }

  it.each([720, -1])('a sign-out is final, with %d hours left of the refresh token', async (refreshHours) => {
    const { auth, secrets, answer } = await renewing(pair('rosa', { refreshHours }));
    await auth.logout();
    expect(await answer()).toEqual(new UnauthorizedError());
    expect(secrets.size).toBe(0);
  });

  it('a sign-out is final for a request that a valid token would have served', async () => {
    const late = held(refusal('UNAUTHORIZED'));
    answering(late);
    const { auth, secrets } = holding(pair('rosa', { accessHours: 1 }));
    const header = auth.getAuthorizationHeader().catch((reason: unknown) => reason);
    await late.asked;
    await auth.logout();
    late.release();
    expect([await header, secrets.size]).toEqual([new UnauthorizedError(), 0]);
  });

  it('a sign-out is final, although the request has not left yet', async () => {
    answering(success(pair('rosa')));
    const { auth, secrets } = holding();
    await Promise.allSettled([auth.refreshTokenPair(), auth.logout()]);
    expect(secrets.size).toBe(0);
  });

  it('the next shop neither waits for it nor gets its pair', async () => {
    const own = pair('julian');
    const { auth, answer } = await renewing(pair('rosa'), success(own));
    await auth.saveTokenPair(pair('julian', { accessHours: 1 }));
    expect(await auth.getAccessTokenOrThrow()).toBe(own.accessToken);
    expect(await answer()).toEqual(new UnauthorizedError());
    expect(await auth.getTokenPairOrThrow()).toEqual(own);
  });

  it('a pair with new fiscal data wins, and serves those who waited', async () => {
    const { auth, answer } = await renewing(pair('rosa'));
    const newer = pair('rosa');
    await auth.updateTokenPair(newer);
    expect([await answer(), await auth.getTokenPairOrThrow()]).toEqual([newer, newer]);
  });

  it('a changed address gets a renewal of its own', async () => {
    const moved = pair('rosa');
    const { auth, network, renewed, answer } = await renewing(pair('rosa'), success(moved));
    await Promise.all([auth.refreshAccessToken(), auth.refreshAccessToken(), answer()]);
    expect(await auth.getTokenPairOrThrow()).toEqual(moved);
    expect(network.requests.slice(1)).toMatchObject([{ authorization: `Bearer ${renewed.refreshToken}` }]);
  });
});

describe('a late answer', () => {
  it.each([
    { next: undefined, told: { status: 'ok' } },
    { next: 'rosa', told: { status: 'ok' } },
    { next: 'julian', told: new UnauthorizedError() },
  ])('after a sign-out reaches its caller unless another shop is there: $next', async ({ next, told }) => {
    const late = held(success({ status: 'ok' }));
    answering(late);
    const { auth } = holding();
    const change = auth.updateShopAddress({} as AddressDTO).catch((reason: unknown) => reason);
    await late.asked;
    await auth.logout();
    if (next) await auth.saveTokenPair(pair(next));
    late.release();
    expect(await change).toEqual(told);
  });

  it('that the former shop is unknown does not sign the next one out', async () => {
    const late = held(refusal('SHOPKEEPER_NOT_FOUND'));
    answering(late);
    const { auth } = holding();
    const read = auth.me().catch(() => undefined);
    await late.asked;
    await auth.saveTokenPair(pair('julian'));
    late.release();
    await read;
    expect(await auth.getUserId()).toBe('julian');
  });

  it('that refuses a former sign-in says nothing to whoever has signed in since', async () => {
    const check = { accessCode: '1234', phoneNumber: '+52 81 1234 5678', notificationChannel: 'SMS' } as const;
    const late = held(refusal('UNAUTHORIZED', { status: 401 }));
    answering(late, success(pair('julian')), success(pair('julian')));
    const { auth } = aPhone();
    const refused = auth.verifyAccess(check).catch(() => undefined);
    await late.asked;
    await auth.verifyAccess(check);
    await auth.login(check);
    late.release();
    await refused;
    await auth.logout();
    expect(auth.ranOut).toBeUndefined();
  });

  it('that signs in brings no session to a phone that has been signed out', async () => {
    const late = held(success(pair('mateo')));
    answering(late);
    const { auth, secrets } = aPhone();
    const signIn = auth.login({ phoneNumber: '+52 81 1234 5681' }).catch(() => undefined);
    await late.asked;
    await auth.logout();
    late.release();
    await signIn;
    expect(secrets.size).toBe(0);
  });

  it('does not fill a screen again after the server has ended the session', async () => {
    const late = held(success({ presignedUrl: 'of rosa' }));
    answering(late, refusal('SHOPKEEPER_NOT_FOUND'));
    const { auth, queryClient } = holding();
    const queryFn = () => auth.getPresignedUrlImageProfile();
    const screen = new QueryObserver(queryClient, { queryKey: ['photo'], queryFn });
    const settled = new Promise((resolve) => screen.subscribe(({ isFetching }) => !isFetching && setTimeout(resolve)));
    await late.asked;
    await expect(auth.me()).rejects.toThrow(UnauthorizedError);
    late.release();
    await settled;
    expect(screen.getCurrentResult().data).toBeUndefined();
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

it.each([
  { closed: 'a first sign-in', stored: {}, work: ({ auth }: Phone) => auth.saveTokenPair(pair('julian')) },
  { closed: 'the sign-in of another shop', work: ({ auth }: Phone) => auth.saveTokenPair(pair('julian')) },
  { closed: 'a renewal', work: ({ auth }: Phone) => auth.updateTokenPair(pair('rosa')) },
  { closed: 'a sign-out', work: ({ auth }: Phone) => auth.logout() },
])('starts with a whole session or none when it was closed during $closed', async ({ stored, work }) => {
  for (let writes = 0; writes <= 6; writes += 1) {
    const phone = stored ? aPhone(stored) : holding();
    const { storage, secrets } = phone;
    let left = writes;
    const unlessClosed = (write: () => void) => (left-- > 0 ? Promise.resolve(write()) : new Promise<void>(() => {}));
    storage.set = (key, value) => unlessClosed(() => secrets.set(key, value));
    storage.delete = (key) => unlessClosed(() => secrets.delete(key));
    void work(phone);
    await new Promise((resolve) => setTimeout(resolve, 5));

    const { auth, changes } = aPhone(Object.fromEntries(secrets));
    const kept = await auth.getTokenPairOrThrow().catch(() => undefined);
    expect([writes, await auth.getRole()]).toEqual([writes, kept && 'SHOPKEEPER']);
    if (kept) expect(getUserId(kept.refreshToken)).toBe(getUserId(kept.accessToken));
    else await auth.saveTokenPair(pair('rosa'));
    expect(changes).toEqual(kept ? [] : [true]);
  }
});

it("signs in although the former shop's token cannot be read any more", async () => {
  const { auth, secrets, changes } = holding();
  jest.spyOn(secrets, 'get').mockImplementationOnce(() => {
    throw new Error('Could not decrypt the value');
  });
  await auth.saveTokenPair(pair('julian'));
  expect([await auth.getUserId(), changes]).toEqual(['julian', [false, true]]);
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
