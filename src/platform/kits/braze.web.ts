import { recorder } from './recorder';

type Answer = (error: unknown, result?: unknown) => void;

const record = recorder('braze');

export const getInstallTrackingId = (answer: Answer) => answer(undefined, 'browser');
export const logPurchase = (id: string, price: string, currency: string, quantity: number, properties?: object) =>
  record('logPurchase', id, price, currency, quantity, properties);
export const changeUser = (id: string) => record('changeUser', id);
export const logCustomEvent = (name: string, properties?: object) => record('logCustomEvent', name, properties);
export const setPhoneNumber = (phone: string) => record('setPhoneNumber', phone);
export const setHomeCity = (city: string) => record('setHomeCity', city);
export const setCustomUserAttribute = (name: string, value: unknown) => record('setCustomUserAttribute', name, value);
