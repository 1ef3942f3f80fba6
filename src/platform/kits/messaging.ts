import * as kit from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

type Handler = (notification: unknown) => void;

/** The first Android that shows no notification without the user's consent. */
const ANDROID_13 = 33;

/** The kit asks the user on an iPhone only. Whatever comes of it, the application goes on. */
export async function requestPermission() {
  try {
    if (Platform.OS !== 'android') await kit.requestPermission(kit.getMessaging());
    else if (Platform.Version >= ANDROID_13) await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  } catch (failure) {
    console.warn('Could not ask for notifications', failure);
  }
}

export const getToken = () => kit.getToken(kit.getMessaging());

export const onForeground = (handler: Handler) => kit.onMessage(kit.getMessaging(), handler);
export const onOpened = (handler: Handler) => kit.onNotificationOpenedApp(kit.getMessaging(), handler);
export const initial = (): Promise<unknown> => kit.getInitialNotification(kit.getMessaging());
