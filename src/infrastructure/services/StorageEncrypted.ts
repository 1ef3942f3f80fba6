import { deleteSecret, readSecret, writeSecret } from '../../platform/secureStore';
import type { Storage } from '../../ports/device';

/** Old phones refuse a text of more than 2 KB (iOS) or 4 KB (Android), which a token with fiscal data can pass. */
const LONGEST = 2000;

const piece = (key: string, index: number) => (index === 0 ? key : `${key}.${index}`);

/** The platform's encrypted store. A long text lies in pieces; each full piece is followed by another. */
export class StorageEncrypted implements Storage {
  private last: Promise<unknown> = Promise.resolve();

  get(key: string) {
    return this.inTurn(async () => {
      let read = await readSecret(key);
      let value = read;
      for (let index = 1; read?.length === LONGEST; index++) {
        read = await readSecret(piece(key, index));
        value += read ?? '';
      }
      return value;
    });
  }

  set(key: string, value: string) {
    return this.inTurn(async () => {
      let index = 0;
      for (; index * LONGEST <= value.length; index++) {
        await writeSecret(piece(key, index), value.slice(index * LONGEST, (index + 1) * LONGEST));
      }
      await this.deleteFrom(key, index);
    });
  }

  delete(key: string) {
    return this.inTurn(() => this.deleteFrom(key, 0));
  }

  private async deleteFrom(key: string, first: number) {
    for (let index = first; (await readSecret(piece(key, index))) !== null; index++) {
      await deleteSecret(piece(key, index));
    }
  }

  /** Nobody may read half of the former text and half of the new one. */
  private inTurn<T>(work: () => Promise<T>) {
    const turn = this.last.then(work);
    this.last = turn.catch(() => undefined);
    return turn;
  }
}
