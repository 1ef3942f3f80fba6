import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform, type NativeModule } from 'react-native';
import type { CardReader, PragaModule } from './PragaModule';

let reader: CardReader | undefined;

/** The card reader's kit, in a build that has it. */
export function nativeReader(): CardReader | undefined {
  const module = NativeModules.PragaModule as (PragaModule & NativeModule) | null | undefined;
  if (!module) return undefined;
  if (reader?.module !== module) {
    // An iPhone's module sends nothing until it is listened to through an emitter of its own.
    const events = Platform.OS === 'ios' ? new NativeEventEmitter(module) : DeviceEventEmitter;
    reader = {
      module,
      on(name, listener) {
        const subscription = events.addListener(name, listener as (payload: unknown) => void);
        return () => subscription.remove();
      },
    };
  }
  return reader;
}
