import { Linking } from 'react-native';

/** Opens a page or a chat outside the application. Without an address, or where nothing opens it, nothing happens. */
export function openAddress(address?: string) {
  if (address) Linking.openURL(address).catch(() => undefined);
}
