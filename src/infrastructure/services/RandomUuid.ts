import { randomUUID } from 'expo-crypto';
import type { Random } from '@/ports/device';

export class RandomUuid implements Random {
  uuid = () => randomUUID();
}
