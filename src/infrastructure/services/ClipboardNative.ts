import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from '@/ports/device';

export class ClipboardNative implements Clipboard {
  /** Nobody waits for the platform's answer. */
  async setString(text: string) {
    void setStringAsync(text).catch(() => undefined);
  }
}
