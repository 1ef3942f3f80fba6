import { addEventListener, getInitialURL } from 'expo-linking';

/** The address that opened the application, in its own scheme or a web link. */
export const launchAddress = (): Promise<string | null> => getInitialURL();

/** Addresses that arrive while the application runs. */
export function onAddress(handler: (address: string) => void) {
  const subscription = addEventListener('url', ({ url }) => handler(url));
  return () => subscription.remove();
}
