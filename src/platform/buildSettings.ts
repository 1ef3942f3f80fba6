import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

const given = globalThis as { tolvekSettings?: Record<string, string | undefined> };

// In a browser the server that sends the page has written them already.
given.tolvekSettings ??= {
  ...(Constants.expoConfig?.extra?.settings as Record<string, string>),
  VERSION: nativeApplicationVersion ?? Constants.expoConfig?.version,
};
