import { shareAsync } from 'expo-sharing';
import { downloadFile } from './downloadFile';

const mockKept = new Set<string>();
jest.mock('react-native', () => ({ Platform: { OS: 'ios' } }));
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache', document: 'file:///document' },
  File: class {
    static async downloadFileAsync(_: string, file: { uri: string }) {
      mockKept.add(file.uri);
    }
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    get exists() {
      return mockKept.has(this.uri);
    }
    bytes = async () => new Uint8Array();
    delete = () => void mockKept.delete(this.uri);
    async move(folder: string) {
      this.delete();
      this.uri = this.uri.replace(/.*(?=\/)/, folder);
      mockKept.add(this.uri);
    }
  },
}));

const download = (isOfFormerShop = () => false) =>
  downloadFile({ url: 'http://host/report', authorization: 'Bearer', name: 'report.xlsx', isOfFormerShop });

it('has downloaded once the share sheet stands, and fails without one', async () => {
  const report = 'file:///document/report.xlsx';
  jest.mocked(shareAsync).mockReturnValueOnce(new Promise(() => undefined));
  expect([await download(), ...mockKept]).toEqual([report, report]);

  jest.mocked(shareAsync).mockRejectedValueOnce(new Error('No window'));
  await expect(download()).rejects.toThrow('No window');
  expect(mockKept.size).toBe(0);
});

it('neither keeps nor shares a file that comes when the next shop has signed in', async () => {
  jest.mocked(shareAsync).mockClear();
  await expect(download(() => mockKept.size > 0)).rejects.toThrow();
  expect([...mockKept, ...jest.mocked(shareAsync).mock.calls]).toEqual([]);
});
