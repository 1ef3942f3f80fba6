import { deleteSecret, readSecret, writeSecret } from '../../platform/secureStore';
import type { Storage } from '../../ports/device';

/** Old phones refuse a text of more than 2 KB (iOS) or 4 KB (Android), which a token with fiscal data can pass. */
const LONGEST = 2000;

const piece = (key: string, index: number) => (index === 0 ? key : `${key}.${index}`);

/** The platform's encrypted store. A long text lies in pieces; each full piece is followed by another. */
export class StorageEncrypted implements Storage {
  async get(key: string) {
    let read = await readSecret(key);
    let value = read;
    for (let index = 1; read?.length === LONGEST; index++) {
      read = await readSecret(piece(key, index));
      value += read ?? '';
    }
    return value;
  }

  async set(key: string, value: string) {
    let index = 0;
    for (; index * LONGEST <= value.length; index++) {
      await writeSecret(piece(key, index), value.slice(index * LONGEST, (index + 1) * LONGEST));
    }
    await this.delete(key, index);
  }

  async delete(key: string, firstPiece = 0) {
    for (let index = firstPiece; (await readSecret(piece(key, index))) !== null; index++) {
      await deleteSecret(piece(key, index));
    }
  }
}
