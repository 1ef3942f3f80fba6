import { mkdirSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { tmpdir } from 'node:os';
import { logCredentials, storedFiles } from '../../../local-backend/services/storage';
import { startBackend, type Backend } from '../../../local-backend/startBackend';
import { settings } from '@/config/settings';
import { UploadFileToS3 } from './UploadFileToS3';

jest.mock('@/platform/webCrypto', () => ({}));
const mockRenewed = jest.fn(async (_folder: string) => undefined);
jest.mock('@/platform/logger', () => ({ renewLogFile: (folder: string) => mockRenewed(folder) }));
jest.mock('@/platform/files', () => {
  const fs = jest.requireActual<typeof import('node:fs')>('node:fs');
  return {
    logFilePrefix: () => 'mx.tolvek.app',
    listFolder: async (folder: string) => fs.readdirSync(folder).map((name) => ({ name, path: `${folder}/${name}` })),
    isFile: async (path: string) => fs.statSync(path, { throwIfNoEntry: false })?.isFile() ?? false,
    readFile: async (path: string) => fs.readFileSync(path, 'utf8'),
    deleteFile: async (path: string) => fs.unlinkSync(path),
  };
});

let backend: Backend;
let folder: string;
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2023-06-05T23:30:00-06:00'), doNotFake: ['nextTick', 'setImmediate'] });
  for (const method of ['debug', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  backend = await startBackend();
  Object.assign(settings, backend.settings);
  folder = mkdtempSync(join(tmpdir(), 'logs-'));
});
afterEach(() => backend.stop());

const write = (...names: string[]) => names.forEach((name) => writeFileSync(join(folder, name), `in ${name}`));
const uploader = () =>
  new UploadFileToS3({ fetchUserAWSCredentials: async () => logCredentials(backend.world.accounts[0]!) });

it('stores each log file under the day and removes it; one that fails waits for the next time', async () => {
  write('mx.tolvek.app-a b.log', 'mx.tolvek.app-latest.log');
  backend.disturb('PUT /storage/', { status: 503 });
  expect(await uploader().upload(folder)).toBe(true);
  expect(readdirSync(folder)).toEqual(['mx.tolvek.app-a b.log']);
  write('mx.tolvek.app-latest.log');
  jest.advanceTimersByTime(1000);
  expect(await uploader().upload(folder)).toBe(true);
  expect(readdirSync(folder)).toEqual([]);
  expect(mockRenewed.mock.calls).toEqual([[folder], [folder]]);
  expect([...storedFiles(backend.world)]).toEqual([
    ['tolvek-logs/shops/201001/05-06-2023-mx.tolvek.app-latest-233000.log', 'in mx.tolvek.app-latest.log'],
    ['tolvek-logs/shops/201001/05-06-2023-mx.tolvek.app-a b.log', 'in mx.tolvek.app-a b.log'],
    ['tolvek-logs/shops/201001/05-06-2023-mx.tolvek.app-latest-233001.log', 'in mx.tolvek.app-latest.log'],
  ]);
});

it.each([
  { what: 'a file of somebody else', add: () => write('a.txt') },
  { what: 'a folder', add: () => mkdirSync(join(folder, 'a')) },
])('stops at $what', async ({ add }) => {
  add();
  write('mx.tolvek.app-latest.log');
  expect(await uploader().upload(folder)).toBe(false);
  expect(backend.sent()).toEqual([]);
  expect(readdirSync(folder)).toHaveLength(2);
});
