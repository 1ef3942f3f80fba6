import * as kit from '@react-native-firebase/crashlytics';
import { unfailing } from './unfailing';

export const log = (text: string) => void unfailing('Crashlytics', () => kit.log(kit.getCrashlytics(), text));

export const recordError = (error: Error, name: string) =>
  void unfailing('Crashlytics', () => kit.recordError(kit.getCrashlytics(), error, name));

export async function setUserId(id: string) {
  await kit.setUserId(kit.getCrashlytics(), id);
}
