import * as kit from '@react-native-firebase/messaging';

type Handler = (notification: unknown) => void;

/** On newer phones the system asks the user. */
export async function requestPermission() {
  await kit.requestPermission(kit.getMessaging());
}

export const getToken = () => kit.getToken(kit.getMessaging());

export const onForeground = (handler: Handler) => kit.onMessage(kit.getMessaging(), handler);
export const onOpened = (handler: Handler) => kit.onNotificationOpenedApp(kit.getMessaging(), handler);
export const initial = (): Promise<unknown> => kit.getInitialNotification(kit.getMessaging());
