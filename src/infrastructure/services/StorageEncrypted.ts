import { deleteSecret, readSecret, writeSecret } from '@/platform/secureStore';
import type { Storage } from '@/ports/device';

export class StorageEncrypted implements Storage {
  get = readSecret;
  set = writeSecret;
  delete = deleteSecret;
}
