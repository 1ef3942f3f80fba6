import kit from 'react-native-appsflyer';
import type { StartOptions } from './startOptions';

export async function logEvent(name: string, params: object) {
  await kit.logEvent(name, params);
}

export const setAdditionalData = (data: object) => kit.setAdditionalData(data);

export const start = (options: StartOptions): Promise<unknown> => kit.initSdk(options);

/** Gives the address of each link of a campaign, and returns what ends the subscription. */
export const onDeepLink = (handler: (address: string | undefined) => void) =>
  kit.onDeepLink(({ data }) => {
    const link = data as { deep_link_value?: string; link?: string } | undefined;
    handler(link?.deep_link_value || link?.link);
  });
