import Braze from '@braze/react-native-sdk';
import { Platform } from 'react-native';
import { settings } from '@/config/settings';
import { unfailing } from './unfailing';

type Answer = (error: unknown, result?: unknown) => void;

let isStarted = false;

/** Started with its first use. A build without keys has none: asleep, the kit does not answer. */
function kit() {
  const key = settings[Platform.OS === 'ios' ? 'BRAZE_KEY_IOS' : 'BRAZE_KEY_ANDROID'];
  if (!key || !settings.BRAZE_ENDPOINT) return undefined;
  if (!isStarted) Braze.initialize(key, settings.BRAZE_ENDPOINT);
  isStarted = true;
  return Braze;
}

export function getInstallTrackingId(answer: Answer) {
  const started = kit();
  if (started) started.getDeviceId(answer);
  else answer('The build has no keys');
}

const tell = (call: (braze: typeof Braze) => unknown) =>
  void unfailing('Braze', () => {
    const started = kit();
    return started && call(started);
  });

export const logPurchase = (id: string, price: string, currency: string, quantity: number, properties?: object) =>
  tell((braze) => braze.logPurchase(id, price, currency, quantity, properties));
export const changeUser = (id: string) => tell((braze) => braze.changeUser(id));
export const logCustomEvent = (name: string, properties?: object) =>
  tell((braze) => braze.logCustomEvent(name, properties));
export const setPhoneNumber = (phone: string) => tell((braze) => braze.setPhoneNumber(phone));
export const setHomeCity = (city: string) => tell((braze) => braze.setHomeCity(city));
export const setCustomUserAttribute = (name: string, value: unknown) =>
  tell((braze) => braze.setCustomUserAttribute(name, value as string));
