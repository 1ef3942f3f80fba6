import { sampleClient } from '../../../samples/accounts';
import { sentCodes } from '../../../local-backend/services/core';
import { startBackend, type Backend } from '../../../local-backend/startBackend';
import { claimsOf } from '../../../local-backend/tokens';
import { settings } from '@/config/settings';
import {
  AccessCodeExpired,
  AccessCodeNotFoundError,
  NetworkError,
  NoCompanyRegisteredError,
  PhoneNumberMustBeAValidPhoneNumber,
  ShopkeeperDisabledError,
  UnauthorizedError,
  UnknownError,
} from '@/domain/errors';
import { UserInformation } from '@/domain/session/UserInformation';
import { CompanyRespositoryApi } from '../repositories/CompanyRespositoryApi';
import { aPhone } from '@/testing/aPhone';

jest.mock('@/platform/formFile', () => jest.requireActual('@/platform/formFile.web'));

const ROSA = '+52 81 1234 5678';
const JULIAN = '+52 81 1234 5679';
const MATEO = '+52 81 1234 5681';
const NOBODY = '+52 55 0000 0001';

let backend: Backend;
beforeEach(async () => {
  for (const method of ['debug', 'log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  backend = await startBackend();
  Object.assign(settings, backend.settings);
});
afterEach(() => backend.stop());

const bySms = (phoneNumber: string) => ({ phoneNumber, notificationChannel: 'SMS' as const });

async function verify({ auth }: ReturnType<typeof aPhone>, phoneNumber: string) {
  await auth.requestAccessCode(bySms(phoneNumber));
  return auth.verifyAccess({ ...bySms(phoneNumber), accessCode: '1234' });
}

async function signedIn(phoneNumber: string) {
  const phone = aPhone();
  await verify(phone, phoneNumber);
  await phone.auth.login({ phoneNumber });
  return phone;
}

it('signs in with the code that was sent, and out again', async () => {
  const phone = aPhone();
  const { auth, secrets, changes } = phone;
  await expect(auth.requestAccessCode(bySms('+52 81'))).rejects.toThrow(PhoneNumberMustBeAValidPhoneNumber);
  await auth.requestAccessCode(bySms(ROSA));
  await expect(auth.verifyAccess({ ...bySms(ROSA), accessCode: '9999' })).rejects.toThrow(AccessCodeNotFoundError);
  sentCodes(backend.world).get('8112345678')!.expiresAt = 0;
  await expect(auth.verifyAccess({ ...bySms(ROSA), accessCode: '1234' })).rejects.toThrow(AccessCodeExpired);

  expect(await verify(phone, ROSA)).toBe('LOGIN_ALLOWED');
  expect(secrets.size).toBe(0);
  expect(await auth.login({ phoneNumber: ROSA })).toBe('SHOPKEEPER');
  expect(await auth.getRole()).toBe('SHOPKEEPER');
  expect(await auth.getDecodedLocationId()).toBe('14');
  expect(await auth.getDecodedFiscalDataWithEmail()).toMatchObject({ usage: 'G01', email: 'rosa@example.com' });
  expect(phone.registered).toContain('201001');

  await auth.logout();
  expect(secrets.size).toBe(0);
  expect(changes).toEqual([true, false]);
  expect(await auth.getRole()).toBeUndefined();
  expect(await auth.getDecodedLocationId()).toBe('');
});

it('registers a phone number, then its shop', async () => {
  const phone = aPhone();
  const { auth, random } = phone;
  expect(await verify(phone, NOBODY)).toBe('REGISTER_ALLOWED');
  await auth.register();
  expect(await auth.getRole()).toBe('SHOPKEEPER_DEMO');
  await expect(auth.me()).rejects.toThrow(NoCompanyRegisteredError);
  expect(await auth.checkAccount()).toMatchObject({ hasBeenVerified: true });
  expect(await auth.verifyCoverage('64720')).toBe(true);
  expect(await auth.verifyCoverage('97000')).toBe(false);
  const client = await auth.fetchNetsuiteExternalIdInfo(sampleClient.netsuiteExternalId);
  expect(UserInformation.getShop(client)).toMatchObject({ validationStatus: 'WAITING_FOR_APPROVAL' });
  await expect(auth.fetchNetsuiteExternalIdInfo('NONE')).rejects.toThrow('No client has this number');
  const resumed = aPhone(Object.fromEntries(phone.secrets));
  expect(await resumed.auth.fetchNetsuiteExternalIdInfo(sampleClient.netsuiteExternalId)).toMatchObject({
    company: client.company,
  });
  backend.disturb('GET /external/', { status: 401, body: { code: 'UNAUTHORIZED' } });
  await expect(resumed.auth.fetchNetsuiteExternalIdInfo('NONE')).rejects.toThrow(UnknownError);

  const { address, position, businessCategory } = sampleClient;
  const company = { address, position, businessCategory, fullName: 'La Nueva', shopName: 'La Nueva' };
  const companies = new CompanyRespositoryApi(auth, random);
  const losses = [
    ['POST /v1/companies', true],
    ['POST /v1/companies', 'after'],
    ['GET /v1/shopkeepers/me', true],
    ['POST /v1/auth/refresh', true],
  ] as const;
  for (const [request, lost] of losses) {
    backend.disturb(request, { lost });
    await expect(companies.save(company)).rejects.toThrow(NetworkError);
  }
  const corrected = { ...company, address: { ...address, number: '7' } };
  await Promise.all([companies.save(corrected), companies.save(corrected)]);

  // The first never arrived; after the second the account knew its company.
  const sent = backend.requests.filter(({ path }) => path.endsWith('/v1/companies')).map(({ body }) => body);
  expect(sent).toHaveLength(2);
  expect(sent[0]).toMatchObject({ ...company, netsuiteExternalId: '' });
  expect(new Set(sent.flatMap((body) => Object.values(body as object).slice(0, 2))).size).toBe(4);
  expect(await auth.getRole()).toBe('SHOPKEEPER');
  const user = await auth.me();
  expect(UserInformation.getShopName(user)).toBe('La Nueva');
  expect(UserInformation.getAddress(user)).toMatchObject({ street: address.street, number: '7' });

  const restarted = aPhone(Object.fromEntries(phone.secrets));
  await restarted.auth.register();
  expect(await restarted.auth.getUserId()).toBe(await auth.getUserId());
});

it('brings a disabled account back', async () => {
  const phone = aPhone();
  await verify(phone, MATEO);
  await expect(phone.auth.login({ phoneNumber: MATEO })).rejects.toThrow(ShopkeeperDisabledError);
  await phone.auth.reactivateUserAccount(MATEO);
  expect(await phone.auth.login({ phoneNumber: MATEO })).toBe('SHOPKEEPER');

  await phone.auth.disableUserAccount();
  expect(backend.world.accountById('mateo')!.disabled).toBe(true);
});

it.each([
  { whose: 'a sign-in that was broken off', canRead: true },
  { whose: 'one that the phone cannot read for a moment', canRead: false },
])('leaves nothing of $whose to the next person, whose code is refused', async ({ canRead }) => {
  const phone = await signedIn(ROSA);
  const { auth, secrets, storage } = phone;
  const { get } = storage;
  if (!canRead) storage.get = () => Promise.reject(new Error('Could not decrypt the value'));
  backend.disturb('POST /access-verifications', { status: 403, body: { code: 'SHOPKEEPER_DISABLED' } });
  await expect(verify(phone, MATEO)).rejects.toThrow(ShopkeeperDisabledError);
  storage.get = get;
  expect(secrets.size).toBe(0);

  await auth.reactivateUserAccount(MATEO);
  await expect(auth.login({ phoneNumber: MATEO })).rejects.toMatchObject({ status: 401 });
  await verify(phone, MATEO);
  await auth.login({ phoneNumber: MATEO });
  expect(await auth.getUserId()).toBe('mateo');
});

it('shows each request the token that it needs, and no other', async () => {
  const { auth } = await signedIn(ROSA);
  await auth.reactivateUserAccount(ROSA);
  await auth.fetchNetsuiteExternalIdInfo(sampleClient.netsuiteExternalId);
  await auth.checkAccount();
  await auth.emailVerified();
  await auth.disableUserAccount();

  const tokenOf = (header?: string) => header && (claimsOf(header)!.use ?? 'access');
  const sent = backend.requests.map(({ method, path, authorization, body }) => [
    `${method} ${path.replace('/core/api', '')}`,
    tokenOf(authorization),
    body,
  ]);
  expect(sent).toEqual([
    ['POST /v3/shopkeepers/auth/access-requests', undefined, { ...bySms(ROSA), id: expect.any(String) }],
    ['POST /v3/shopkeepers/auth/access-verifications', undefined, { ...bySms(ROSA), accessCode: '1234' }],
    ['POST /v2/shopkeepers/auth/login', 'verification', { phoneNumber: ROSA }],
    ['PATCH /v1/shopkeepers/+528112345678/enable-account', undefined, undefined],
    [`GET /v1/shopkeepers/external/${sampleClient.netsuiteExternalId}`, 'verification', undefined],
    ['GET /v1/shopkeepers/rosa/email-verification', 'verification', undefined],
    ['POST /v1/auth/refresh', 'refresh', {}],
    ['GET /v1/shopkeepers/rosa/email-verification', 'access', undefined],
    ['PATCH /v1/shopkeepers/rosa/disable-account', 'access', {}],
  ]);
});

it('changes what the account tells', async () => {
  const { auth } = await signedIn(ROSA);
  await auth.updatePersonalInformation({ name: 'Rosario', birthDate: '2/28/1980', email: 'r@tienda.example' });
  const { address, position } = sampleClient;
  const newAddress = { ...address, ...position, street: 'Calle Nogal', searchAddress: 'Portón azul' };
  expect(await auth.updateShopAddress(newAddress)).toEqual({ status: 'ok' });
  const user = await auth.me();
  expect(user).toMatchObject({
    email: 'r@tienda.example',
    profile: { name: 'Rosario', fullName: 'Rosario Treviño Garza', birthDate: '1980-02-28T00:00:00.000Z' },
    registrationDate: new Date('2021-05-10T16:00:00.000Z'),
    shopNetsuiteId: '201001',
  });
  expect(UserInformation.getAddress(user)).toMatchObject({ street: 'Calle Nogal' });

  await auth.resendEmail('r@tienda.example');
  expect(await auth.emailVerified()).toEqual({ hasBeenVerified: true, email: 'r@tienda.example' });

  const image = { uri: 'data:image/png;base64,AAEC', fileName: 'yo.png', type: 'image/png' };
  expect(await auth.updateProfileImage(image)).toEqual({ status: 'ok' });
  const photo = await fetch((await auth.getPresignedUrlImageProfile()).presignedUrl);
  expect([photo.headers.get('content-type'), Buffer.from(await photo.arrayBuffer())]).toEqual([
    'image/png',
    Buffer.from([0, 1, 2]),
  ]);
  backend.disturb('PUT /profile/image', { status: 500, body: { message: 'full' } });
  await expect(auth.updateProfileImage(image)).rejects.toThrow('Unknown error: full');
});

it('keeps the session when the answer to a renewal is lost; a used successor ends the old token', async () => {
  const { auth, changes } = await signedIn(ROSA);
  const former = await auth.getTokenPairOrThrow();
  backend.disturb('POST /v1/auth/refresh', { lost: 'after' });
  await expect(auth.refreshAccessToken()).rejects.toThrow(NetworkError);
  expect(await auth.getTokenPairOrThrow()).toEqual(former);
  await auth.refreshAccessToken();
  await auth.me();
  expect(changes).toEqual([true]);

  const copied = aPhone({ ACCESS_TOKEN: former.accessToken, REFRESH_TOKEN: former.refreshToken });
  await expect(copied.auth.refreshTokenPair()).rejects.toThrow(UnauthorizedError);
});

it('ends the session of an account that is gone as if it had run out', async () => {
  const { auth, secrets, changes } = await signedIn(ROSA);
  backend.disturb('GET /shopkeepers/me', { status: 401, body: { code: 'SHOPKEEPER_NOT_FOUND' } });
  await expect(auth.me()).rejects.toThrow(UnauthorizedError);
  await expect(auth.emailVerified()).rejects.toThrow(UnauthorizedError);
  expect(secrets.size).toBe(0);
  expect(changes).toEqual([true, false]);
});

it('takes another shop keeper for another session, even without a sign-out', async () => {
  const phone = await signedIn(ROSA);
  phone.queryClient.setQueryData(['userInformation'], await phone.auth.me());
  await verify(phone, JULIAN);
  await phone.auth.login({ phoneNumber: JULIAN });
  expect(phone.changes).toEqual([true, false, true]);
  expect(phone.queryClient.getQueryData(['userInformation'])).toBeUndefined();
  expect(phone.secrets.get('NET_SUITE_EXTERNAL_ID')).toBe('201002');
});

it('lets no late answer bring a session back', async () => {
  const { auth, changes } = await signedIn(ROSA);
  const former = await auth.getTokenPairOrThrow();
  backend.disturb('POST /v1/auth/refresh', { delay: 100 });
  const renewal = auth.refreshTokenPair().catch((reason: unknown) => reason);
  await new Promise((resolve) => setTimeout(resolve, 50));
  await auth.logout();
  await auth.updateTokenPair(former);
  expect(await renewal).toBeInstanceOf(UnauthorizedError);
  expect(changes).toEqual([true, false]);
});
