import * as kit from '@/platform/kits/messaging';
import type { CloudMessaging } from '@/ports/outside';

type Handler = (notification: unknown) => void;

/** How a notification looks while the application is open is told to the platform in `firebase.json`. */
export class CloudMessagingNative implements CloudMessaging {
  requestPermission = () => kit.requestPermission();

  async getDeviceToken() {
    try {
      return await kit.getToken();
    } catch (failure) {
      console.error('registerRemoteNotificationsRegistrationFailed', failure);
      return '';
    }
  }

  registerNotificationReceivedForegroundHandler = (handler: Handler) => void kit.onForeground(handler);
  registerNotificationOpenedHandler = (handler: Handler) => void kit.onOpened(handler);
  registerInitialNotificationHandler = (handler: Handler) =>
    void kit.initial().then(handler, (failure: unknown) => console.error('getInitialNotification', failure));
}
