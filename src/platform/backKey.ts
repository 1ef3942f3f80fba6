import { BackHandler } from 'react-native';

let isHeld = false;

/** Hears Android's back key before those that listened earlier; true swallows the press. Gives the way to stop. */
export function onBackKey(hear: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => isHeld || hear());
  return () => subscription.remove();
}

/** For what covers all screens: the key does nothing to them, whenever they began to listen. Gives the way to stop. */
export function holdBackKey() {
  isHeld = true;
  // The navigation listens by itself, since the start: this is asked before it.
  const stop = onBackKey(() => true);
  return () => {
    isHeld = false;
    stop();
  };
}
