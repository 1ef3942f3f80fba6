import { Keyboard as PlatformKeyboard } from 'react-native';
import type { Keyboard, KeyboardEvent } from '@/ports/device';

export class KeyboardNative implements Keyboard {
  dismiss() {
    PlatformKeyboard.dismiss();
  }

  addListener(event: KeyboardEvent, callback: () => void) {
    return PlatformKeyboard.addListener(event, callback);
  }
}
