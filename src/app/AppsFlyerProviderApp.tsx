import { createContext, useEffect, useEffectEvent, type ReactNode } from 'react';
import { releaseChannel, releaseChannelIsProduction } from '@/config/releaseChannel';
import { settings } from '@/config/settings';
import * as kit from '@/platform/kits/appsFlyer';
import { useBraze, useDeepLinking } from '@/ports/accessors';
import type { DeepLinking } from '@/ports/deepLinking';
import { useDeepLinksApp } from '@/state/deepLinks/DeepLinksProvider';

const AppsFlyerContext = createContext(undefined);

const CONFIG_APPS_FLYER = { isDebug: false, onInstallConversionDataListener: true, onDeepLinkListener: true };

/** Starts the attribution kit. The keys stay out of the log. */
export async function initializeAppsFlyerSdk(brazeCustomerId?: string) {
  if (brazeCustomerId) kit.setAdditionalData({ brazeCustomerId });
  console.log('CONFIG_APPS_FLYER', CONFIG_APPS_FLYER);
  try {
    const { DEV_KEY: devKey = '', APPLE_ID_APPSFLYER: appId = '' } = settings;
    const answer = await kit.start({ ...CONFIG_APPS_FLYER, devKey, appId });
    console.debug(`\nAppsFlyer SDK init: ${answer}.\n`);
  } catch (error) {
    console.debug(`\nAppsFlyer SDK error init: ${error}.\n`);
  }
}

interface LinkHandling {
  deepLinking: DeepLinking;
  handleInternalURL?: (url: string) => void;
}

/** Hands the links of campaigns on, and returns what ends that. */
export const createOnDeepLinkCanceller = ({ deepLinking, handleInternalURL }: LinkHandling) =>
  handleInternalURL ? deepLinking.setDeepLinkHandler(handleInternalURL) : () => undefined;

/** Tells the attribution service where an installation came from, in the builds of the stores alone. */
export function AppsFlyerProviderApp({ children }: { children: ReactNode }) {
  const { braze } = useBraze();
  const { deepLinking } = useDeepLinking();
  const { handleInternalURL } = useDeepLinksApp();
  // The kit is started once, however often the links' holder changes.
  const handleLink = useEffectEvent(handleInternalURL);

  useEffect(() => {
    if (!releaseChannelIsProduction(releaseChannel())) return undefined;
    let isShown = true;
    let cancel: (() => void) | undefined;
    braze.getTrackingId().then(
      (id) => {
        if (!isShown) return;
        cancel = createOnDeepLinkCanceller({ deepLinking, handleInternalURL: (url) => handleLink(url) });
        void initializeAppsFlyerSdk(id);
      },
      () => isShown && void initializeAppsFlyerSdk(),
    );
    return () => {
      isShown = false;
      cancel?.();
    };
  }, [braze, deepLinking]);

  return <AppsFlyerContext value={undefined}>{children}</AppsFlyerContext>;
}
