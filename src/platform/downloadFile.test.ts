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
    bytes = async () => new Uint8Array();
    delete = () => void mockKept.delete(this.uri);
    async move(folder: string) {
      this.delete();
      this.uri = this.uri.replace(/.*(?=\/)/, folder);
      mockKept.add(this.uri);
    }
  },
}));

const download = () => downloadFile({ url: 'http://host/report', authorization: 'Bearer', name: 'report.xlsx' });

it('has downloaded once the share sheet stands, and fails without one', async () => {
  const report = 'file:///document/report.xlsx';
  jest.mocked(shareAsync).mockReturnValueOnce(new Promise(() => undefined));
  expect([await download(), ...mockKept]).toEqual([report, report]);

  jest.mocked(shareAsync).mockRejectedValueOnce(new Error('No window'));
  await expect(download()).rejects.toThrow('No window');
  expect(mockKept.size).toBe(0);
});
