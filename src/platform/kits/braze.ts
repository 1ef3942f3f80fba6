import Braze from '@braze/react-native-sdk';

type Answer = (error: unknown, result?: unknown) => void;

export const getInstallTrackingId = (answer: Answer) => Braze.getDeviceId(answer);
export const logPurchase = (id: string, price: string, currency: string, quantity: number, properties?: object) =>
  Braze.logPurchase(id, price, currency, quantity, properties);
export const changeUser = (id: string) => Braze.changeUser(id);
export const logCustomEvent = (name: string, properties?: object) => Braze.logCustomEvent(name, properties);
export const setPhoneNumber = (phone: string) => Braze.setPhoneNumber(phone);
export const setHomeCity = (city: string) => Braze.setHomeCity(city);
export const setCustomUserAttribute = (name: string, value: unknown) =>
  Braze.setCustomUserAttribute(name, value as string);
