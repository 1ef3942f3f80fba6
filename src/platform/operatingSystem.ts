import { Platform } from 'react-native';

/** "ANDROID" or "IOS", as the servers write it. */
export const operatingSystem = Platform.OS.toUpperCase();
