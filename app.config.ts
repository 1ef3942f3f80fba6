import type { ExpoConfig } from 'expo/config';

/** Every build setting is read from the environment variable TOLVEK_NAME and reaches the application as NAME. */
const settings = Object.fromEntries(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('TOLVEK_') && name !== 'TOLVEK_')
    .map(([name, value]) => [name.slice('TOLVEK_'.length), value]),
);

const config: ExpoConfig = {
  name: 'TolvekMX',
  slug: 'tolvek-mx',
  version: '1.0.0',
  scheme: 'tolvekmxapp',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  extra: { settings },
  android: { package: 'mx.tolvek.app' },
  ios: { bundleIdentifier: 'mx.tolvek.app', supportsTablet: false },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-font', 'expo-secure-store'],
};

export default config;
