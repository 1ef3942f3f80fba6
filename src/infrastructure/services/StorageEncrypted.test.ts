import { StorageEncrypted } from './StorageEncrypted';

const mockSecrets = new Map<string, string>();
jest.mock('../../platform/secureStore', () => ({
  readSecret: async (key: string) => mockSecrets.get(key) ?? null,
  writeSecret: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteSecret: async (key: string) => void mockSecrets.delete(key),
}));

it('keeps texts of any length in pieces that every phone takes, and leaves nothing of them', async () => {
  const storage = new StorageEncrypted();
  expect(await storage.get('TOKEN')).toBeNull();
  for (const length of [4000, 5001, 1999, 2000, 0]) {
    const text = Array.from({ length }, (_, index) => index % 10).join('');
    await storage.set('TOKEN', text);
    expect(await storage.get('TOKEN')).toBe(text);
    expect(mockSecrets.size).toBe(Math.floor(length / 2000) + 1);
    expect(Math.max(...[...mockSecrets.values()].map((piece) => piece.length))).toBeLessThanOrEqual(2048);
  }
  await storage.set('TOKEN', 'x'.repeat(4500));
  await storage.delete('TOKEN');
  expect(mockSecrets.size).toBe(0);
});
