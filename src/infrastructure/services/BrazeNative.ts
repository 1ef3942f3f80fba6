import * as kit from '@/platform/kits/braze';
import type { Braze, BrazePurchase } from '@/ports/tracking';

export class BrazeNative implements Braze {
  getTrackingId() {
    return new Promise<string>((resolve, reject) =>
      kit.getInstallTrackingId((error, result) => {
        if (typeof result === 'string') return resolve(result);
        console.error(`getInstallTrackingId did not respond as expected. Err: ${error}, Res: ${result}`);
        reject();
      }),
    );
  }

  logPurchaseEvent = ({ productId, price, currencyCode, quantity, params }: BrazePurchase) => {
    const properties = params.isFirstPurchase ? { Marketplace_client: true } : undefined;
    kit.logPurchase(productId, price, currencyCode, quantity, properties);
  };

  changeUser = ({ user_id }: { user_id: string }) => kit.changeUser(user_id);
  logEvent = (name: string, properties?: object) => kit.logCustomEvent(name, properties);
  setUserPhoneNumber = (phone: string) => kit.setPhoneNumber(phone);
  setUserCity = (city: string) => kit.setHomeCity(city);
  setCustomAttribute = (name: string, value: unknown) => kit.setCustomUserAttribute(name, value);
}
