import { getAnalytics } from '@react-native-firebase/analytics';
import { unfailing } from './unfailing';

/**
 * The recommended events are known by their names too. The kit's free function of this name would leave a refusal of
 * the phone unhandled.
 */
export const logEvent = (name: string, params?: object) =>
  unfailing('Firebase', () => getAnalytics().logEvent(name, params));

export const setUserId = (id: string) => unfailing('Firebase', () => getAnalytics().setUserId(id));
