import * as kit from '@/platform/kits/appsFlyer';
import type { AppsFlyer } from '@/ports/tracking';

export class AppsFlyerNative implements AppsFlyer {
  logEvent = (name: string, params: object = {}) => kit.logEvent(name, params);
}
