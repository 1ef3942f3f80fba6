import * as kit from '@react-native-firebase/analytics';

/** The recommended events are known by their names too. */
export async function logEvent(name: string, params?: object) {
  kit.logEvent(kit.getAnalytics(), name, params);
}

export async function setUserId(id: string) {
  await kit.setUserId(kit.getAnalytics(), id);
}
