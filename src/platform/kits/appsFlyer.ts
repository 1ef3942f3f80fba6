import kit from 'react-native-appsflyer';
import { releaseChannel, releaseChannelIsProduction } from '@/config/releaseChannel';
import type { StartOptions } from './startOptions';
import { unfailing } from './unfailing';

/** Only the builds of the stores start the kit. */
export const logEvent = (name: string, params: object) =>
  unfailing('AppsFlyer', async () => {
    if (releaseChannelIsProduction(releaseChannel())) await kit.logEvent(name, params);
  });

export const setAdditionalData = (data: object) => void unfailing('AppsFlyer', () => kit.setAdditionalData(data));

export const start = (options: StartOptions): Promise<unknown> => kit.initSdk(options);

/** Gives the address of each link of a campaign, and returns what ends the subscription. */
export const onDeepLink = (handler: (address: string | undefined) => void) =>
  kit.onDeepLink(({ data }) => {
    const link = data as { deep_link_value?: string; link?: string } | undefined;
    handler(link?.deep_link_value || link?.link);
  });
