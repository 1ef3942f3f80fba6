import { Platform } from 'react-native';

export const PlatformOperatingSystem = { ANDROID: 'android', IOS: 'ios' } as const;

export const getPlatform = () => ({
  isIOS: Platform.OS === PlatformOperatingSystem.IOS,
  isAndroid: Platform.OS === PlatformOperatingSystem.ANDROID,
  versionOS: Platform.Version,
});
