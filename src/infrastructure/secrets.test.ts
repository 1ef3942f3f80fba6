import { inspect } from 'node:util';
import { logCredentials } from '../../local-backend/services/storage';
import { startBackend, type Backend } from '../../local-backend/startBackend';
import { settings } from '@/config/settings';
import { TransactionsRepositoryApi } from './repositories/TransactionsRepositoryApi';
import { UploadFileToS3 } from './services/UploadFileToS3';
import { aPhone } from '@/testing/aPhone';

jest.mock('@/platform/formFile', () => jest.requireActual('@/platform/formFile.web'));
jest.mock('@/platform/downloadFile', () => jest.requireActual('@/platform/downloadFile.web'));
jest.mock('@/platform/webCrypto', () => ({}));
jest.mock('@/platform/logger', () => jest.requireActual('@/platform/logger.web'));
jest.mock('@/platform/files', () => ({
  logFilePrefix: () => 'mx',
  listFolder: async () => [{ name: 'mx.log', path: '/mx.log' }],
  isFile: async () => true,
  readFile: async () => 'a line',
  deleteFile: async () => undefined,
}));

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
  Object.assign(settings, backend.settings);
});
afterAll(() => backend.stop());

it('writes no token, code or key anywhere, whatever fails', async () => {
  const written: unknown[] = [];
  for (const method of ['debug', 'log', 'info', 'warn', 'error'] as const) {
    jest.spyOn(console, method).mockImplementation((...line) => void written.push(line));
  }
  const { auth, random, crashReports } = aPhone();
  const request = { phoneNumber: '+52 81 1234 5678', notificationChannel: 'SMS' } as const;
  const verify = async () => {
    await auth.requestAccessCode(request);
    await auth.verifyAccess({ ...request, accessCode: '1234' });
  };
  await verify();
  await auth.login(request);
  const access = logCredentials(backend.world.accounts[0]!);
  const wrongKeys = { ...access, credentials: { ...access.credentials, secretAccessKey: 'a-wrong-secret' } };

  const sales = new TransactionsRepositoryApi(auth, random);
  const operations = [
    () => auth.requestAccessCode(request),
    () => auth.login(request),
    () => auth.me(),
    () => auth.updateProfileImage({ uri: 'data:,x', fileName: 'x', type: 'image/png' }),
    () => auth.fetchNetsuiteExternalIdInfo('MTY1'),
    () => new UploadFileToS3({ fetchUserAWSCredentials: async () => wrongKeys }).upload('/'),
    () => sales.fetchBalance(),
    () => sales.cancelInFlightTransaction({ transactionId: 'sale-1', reason: '' }),
    () => sales.downloadTransactionsReport({ startDate: '', endDate: '' }, 'report'),
    () => auth.refreshTokenPair(),
    // It ends the session.
    () => auth.verifyAccess({ ...request, accessCode: '73915' }),
  ];
  const pair = await auth.getTokenPairOrThrow();
  const tokens = Object.values(pair);
  const quoting = { status: 403, body: { message: `Not valid in Authorization header: 'Bearer ${tokens.join(' ')}'` } };
  for (const what of [{ lost: true }, quoting, { status: 502, body: '<html>' }] as const) {
    await verify();
    await auth.saveTokenPair(pair);
    for (const method of ['GET', 'POST', 'PUT']) backend.disturb(`${method} /api/`, { ...what, always: true });
    for (const operation of operations) written.push(await operation().catch((failure: unknown) => failure));
    backend.calm();
  }

  const text = inspect([written, crashReports], {
    depth: Infinity,
    showHidden: true,
    maxStringLength: Infinity,
    maxArrayLength: Infinity,
  });
  expect(text).toContain('Failed to refresh token');
  expect(text).toContain('Error uploading object command to S3');
  const bearers = backend.requests.flatMap(({ authorization }) => authorization?.replace('Bearer ', '') ?? []);
  const keys = [...Object.values(access.credentials), 'a-wrong-secret', '73915'];
  expect([...tokens, ...bearers, ...keys].filter((secret) => text.includes(secret))).toEqual([]);
});
