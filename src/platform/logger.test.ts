import { mkdirSync, writeFileSync } from 'node:fs';
import { deleteFile, isFile, listFolder, logFilePrefix, readFile } from './files';
import { documentsFolder, keepLogFiles, renewLogFile } from './logger';

jest.mock('expo-application', () => ({ applicationId: 'mx.tolvek.app' }));

/** The phone's documents lie in a folder whose name an address has to encode. */
jest.mock('expo-file-system', () => {
  const fs = jest.requireActual<typeof import('node:fs')>('node:fs');
  const { fileURLToPath, pathToFileURL } = jest.requireActual<typeof import('node:url')>('node:url');
  const { tmpdir } = jest.requireActual<typeof import('node:os')>('node:os');
  const File = function (uri: string) {
    return {
      uri,
      name: decodeURIComponent(uri.split('/').at(-1)!),
      text: async () => fs.readFileSync(fileURLToPath(uri), 'utf8'),
      delete: () => fs.unlinkSync(fileURLToPath(uri)),
    };
  };
  const Directory = function (uri: string) {
    return { uri, list: () => fs.readdirSync(fileURLToPath(uri)).map((name) => File(uri + name)) };
  };
  const info = (uri: string) => {
    const found = fs.statSync(fileURLToPath(uri), { throwIfNoEntry: false });
    return { exists: Boolean(found), isDirectory: found?.isDirectory() ?? null };
  };
  const document = Directory(`${pathToFileURL(fs.mkdtempSync(`${tmpdir()}/the phone's `)).href}/`);
  return { File, Directory, Paths: { document, info } };
});

/** As the logger does, which knows plain paths only: one file of each day. Android's stops where it was writing already. */
let isWriting = false;
const mockConfigure = jest.fn(async ({ logsDirectory }: { logsDirectory: string }) => {
  isWriting = !isWriting;
  if (!isWriting) return;
  mkdirSync(logsDirectory, { recursive: true });
  for (const day of ['2023-06-04.0', 'latest']) writeFileSync(`${logsDirectory}/mx.tolvek.app-${day}.log`, day);
});
jest.mock('react-native-file-logger', () => ({
  FileLogger: { configure: (options: { logsDirectory: string }) => mockConfigure(options) },
}));

it("finds, reads and deletes the logger's files of each day where the logger keeps them", async () => {
  const folder = `${documentsFolder()}/tolvek-logs/`;
  await keepLogFiles(folder);
  expect(mockConfigure).toHaveBeenCalledWith(
    expect.objectContaining({ dailyRolling: true, captureConsole: true, maximumFileSize: 52_428_800 }),
  );

  const files = await listFolder(folder);
  expect(files.map(({ name }) => name)).toEqual(['mx.tolvek.app-2023-06-04.0.log', 'mx.tolvek.app-latest.log']);
  expect(files.every(({ name }) => name.startsWith(logFilePrefix()))).toBe(true);
  const [older, latest] = files.map(({ path }) => path) as [string, string];
  expect([await isFile(older), await isFile(folder)]).toEqual([true, false]);
  expect(await readFile(latest)).toBe('latest');
  await deleteFile(older);
  await deleteFile(latest);
  expect([await isFile(older), await isFile(latest)]).toEqual([false, false]);
  await renewLogFile(folder);
  expect([await isFile(latest), isWriting]).toEqual([true, true]);
});
