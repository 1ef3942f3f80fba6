import * as kit from '@react-native-firebase/crashlytics';

export const log = (text: string) => kit.log(kit.getCrashlytics(), text);

export const recordError = (error: Error, name: string) => kit.recordError(kit.getCrashlytics(), error, name);

export async function setUserId(id: string) {
  await kit.setUserId(kit.getCrashlytics(), id);
}
