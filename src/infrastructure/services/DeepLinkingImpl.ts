import { decodeDeepLinkURL } from '@/domain/deepLinks';
import * as appsFlyer from '@/platform/kits/appsFlyer';
import { launchAddress, onAddress } from '@/platform/links';
import type { DeepLinkHandler, DeepLinking } from '@/ports/deepLinking';

/** Links come from the platform and from campaigns; the dynamic links of old have been shut down by their maker. */
export class DeepLinkingImpl implements DeepLinking {
  private wasLaunchAddressRead = false;
  private isListening = false;

  setOnForegroundLinkHandler(handler: DeepLinkHandler) {
    if (this.wasLaunchAddressRead) return;
    this.wasLaunchAddressRead = true;
    launchAddress()
      .then((address) => this.handleURL(address, handler))
      .catch((error: unknown) => console.error('Error fetching initial AppFlyers URI Scheme URL: ', error));
  }

  setOnShutdownOrBackgroundLinkHandler(handler: DeepLinkHandler) {
    if (this.isListening) return () => undefined;
    this.isListening = true;
    const stop = onAddress(logged((address) => this.handleURL(address, handler)));
    return () => {
      stop();
      this.isListening = false;
    };
  }

  setDeepLinkHandler(handler: (address: string) => void) {
    return appsFlyer.onDeepLink(logged((address = '') => handler(address)));
  }

  handleURL(url: string | null | undefined, handler: DeepLinkHandler) {
    if (!url) return;
    const { type, params } = decodeDeepLinkURL(url);
    handler(type, params);
  }
}

/** A link that leads nowhere changes nothing for the user. */
const logged =
  <A>(handle: (address: A) => void) =>
  (address: A) => {
    try {
      handle(address);
    } catch (error) {
      console.error('Error handling a link: ', error);
    }
  };
