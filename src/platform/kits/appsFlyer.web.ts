import type { StartOptions } from './startOptions';
import { recorder } from './recorder';

const record = recorder('appsFlyer');

export const logEvent = async (name: string, params: object) => record('logEvent', name, params);
export const setAdditionalData = (data: object) => record('setAdditionalData', data);
export const start = async ({ devKey: _, appId: __, ...options }: StartOptions): Promise<unknown> =>
  record('start', options);
export const onDeepLink = (_handler: (address: string | undefined) => void) => () => undefined;
