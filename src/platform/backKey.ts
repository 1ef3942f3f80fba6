import { BackHandler } from 'react-native';

/** Hears Android's back key before those that listened earlier; true swallows the press. Gives the way to stop. */
export function onBackKey(hear: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', hear);
  return () => subscription.remove();
}
