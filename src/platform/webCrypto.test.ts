import { createHmac } from 'node:crypto';
import { webCrypto } from './webCrypto';

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  digest: (algorithm: string, bytes: BufferSource) => crypto.subtle.digest(algorithm, bytes),
}));

it.each([1, 64, 65])('signs with a key of %i bytes as any other HMAC-SHA256 does', async (length) => {
  const key = new Uint8Array(length).fill(7);
  const message = new TextEncoder().encode('Ñandú');
  const signature = await webCrypto.subtle.sign('HMAC', await webCrypto.subtle.importKey('raw', key), message);
  expect(Buffer.from(signature)).toEqual(createHmac('sha256', key).update(message).digest());
});
