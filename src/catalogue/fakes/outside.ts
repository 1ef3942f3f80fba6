/*
 * Silences the services outside the app: tracking, messaging, content, network state, deep links
 * and uploads. Nearly all members are shared no-ops, the async one where a promise is to be
 * returned and the plain one elsewhere. Handlers passed in are never called, so no notification,
 * link or network change ever reaches the app through these fakes.
 */
import type { DeepLinking } from '@/ports/deepLinking';
import type { CloudMessaging, Contentful, NetworkService, UploadFileToS3 } from '@/ports/outside';
import type { Analytics, AppsFlyer, Braze, Crashlytics } from '@/ports/tracking';
import { answerNothing, doNothing } from './nothing';

export class AnalyticsFake implements Analytics {
  logEvent = answerNothing;
  setUserId = answerNothing;
  setCurrentScreen = answerNothing;
  recordError = answerNothing;
  logGTagSelectContentEvent = answerNothing;
  logGTagSearchEvent = answerNothing;
  logGTagViewPromotionEvent = answerNothing;
  logGTagViewItemList = answerNothing;
  logGTagViewItem = answerNothing;
  logGTagSelectItem = answerNothing;
  logGTagAddShippingInfo = answerNothing;
  logGTagAddPaymentInfo = answerNothing;
  logGTagViewCart = answerNothing;
}

export class CrashlyticsFake implements Crashlytics {
  /**
   * These two return at once with undefined, whereas registerUser and the members of AnalyticsFake
   * return a promise.
   */
  log = doNothing;
  recordError = doNothing;
  registerUser = answerNothing;
}

export class CloudMessagingFake implements CloudMessaging {
  getDeviceToken = async () => '';
  requestPermission = answerNothing;
  /**
   * Accepts the handler and drops it; the same goes for the two registrations below.
   */
  registerNotificationReceivedForegroundHandler = doNothing;
  registerNotificationOpenedHandler = doNothing;
  registerInitialNotificationHandler = doNothing;
}

export class ContentfulFake implements Contentful {
  /**
   * Empty lists, so a screen shows its state without any banners.
   */
  getMarketplaceBanners = async () => [];
  getPaymentSectionBanners = async () => [];
}

export class NetworkServiceFake implements NetworkService {
  /**
   * Returns a function, not undefined, so a caller can invoke the result as its unsubscribe step,
   * for instance in an effect cleanup.
   */
  addNetworkEventListener = () => doNothing;
}

export class DeepLinkingFake implements DeepLinking {
  /**
   * This and the next member hand back a callable no-op, while setOnForegroundLinkHandler and
   * handleURL return undefined.
   */
  setOnShutdownOrBackgroundLinkHandler = () => doNothing;
  setDeepLinkHandler = () => doNothing;
  setOnForegroundLinkHandler = doNothing;
  handleURL = doNothing;
}

export class BrazeFake implements Braze {
  getTrackingId = async () => '';
  logPurchaseEvent = doNothing;
  changeUser = doNothing;
  logEvent = doNothing;
  setUserPhoneNumber = doNothing;
  setUserCity = doNothing;
  setCustomAttribute = doNothing;
}

export class AppsFlyerFake implements AppsFlyer {
  logEvent = answerNothing;
}

export class UploadFileToS3Fake implements UploadFileToS3 {
  /**
   * Only the directory is read, and only for the log; nothing is sent, and the result is true on
   * every call.
   */
  async upload(directory: string) {
    console.debug('Fake: Upload file to S3 successfully', directory);
    return true;
  }

  /**
   * console.debug returns undefined, so the promise resolves to nothing once the path is logged.
   */
  deleteFile = async (path: string) => console.debug('Fake: File deleted after UploadFileToS3', path);
}
