import { aPhone } from '@/testing/aPhone';
import { token } from '../../local-backend/tokens';
import { keepLogsOfOneShop } from './logsOfOneShop';

jest.mock('@/platform/formFile', () => ({}));
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

let mockFiles: string[] = [];
jest.mock('@/platform/files', () => ({
  listFolder: async () => mockFiles.map((path) => ({ path })),
  deleteFile: async (path: string) => void (mockFiles = mockFiles.filter((other) => other !== path)),
}));
jest.mock('@/platform/logger', () => ({
  documentsFolder: () => '/documents',
  renewLogFile: async () => void mockFiles.push('new'),
}));

it('keeps the logs of a shop until another one signs in', async () => {
  for (const method of ['debug', 'log'] as const) jest.spyOn(console, method).mockImplementation();
  const aTokenOf = (sub: string) => token({ sub }, new Date(), 48);
  const { auth, storage: localStorage } = aPhone({ ACCESS_TOKEN: aTokenOf('rosa') });
  mockFiles = ['today', 'yesterday'];
  // Rosa signed in before anybody noted whose files they are.
  keepLogsOfOneShop({ auth, localStorage });
  await new Promise((resolve) => setTimeout(resolve, 20));
  const filesAfter = async (sub: string) => {
    const aToken = aTokenOf(sub);
    await auth.saveTokenPair({ accessToken: aToken, refreshToken: aToken });
    await new Promise((resolve) => setTimeout(resolve, 20));
    await auth.logout();
    return mockFiles;
  };
  expect(await filesAfter('rosa')).toEqual(['today', 'yesterday']);
  expect(await filesAfter('julian')).toEqual(['new']);
  expect(await filesAfter('julian')).toEqual(['new']);
});
