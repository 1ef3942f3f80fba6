import { CryptoDigestAlgorithm, digest, getRandomValues, randomUUID } from 'expo-crypto';

/** Bytes in a block of SHA-256. */
const BLOCK = 64;

const sha256 = (bytes: BufferSource) => digest(CryptoDigestAlgorithm.SHA256, bytes);

type Bytes = Uint8Array<ArrayBuffer>;

async function hmac(key: Bytes, message: Bytes) {
  const padded = new Uint8Array(BLOCK);
  padded.set(key.length > BLOCK ? new Uint8Array(await sha256(key)) : key);
  const hashWith = (pad: number, bytes: Bytes) =>
    sha256(Uint8Array.from([...padded.map((byte) => byte ^ pad), ...bytes]));
  return hashWith(0x5c, new Uint8Array(await hashWith(0x36, message)));
}

/** What signing with HMAC-SHA256 needs of a browser's `crypto`, which phones lack. */
export const webCrypto = {
  getRandomValues,
  randomUUID,
  subtle: {
    digest: (_sha256: string, bytes: BufferSource) => sha256(bytes),
    importKey: async (_raw: string, key: ArrayBuffer | Bytes) => new Uint8Array(key),
    sign: (_hmac: string, key: Bytes, message: Bytes) => hmac(key, message),
  },
};

const globals = globalThis as { crypto?: { subtle?: unknown } };
if (!globals.crypto?.subtle) globals.crypto = webCrypto;
