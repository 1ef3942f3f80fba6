import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** The picture of the start stays until the application hides it. */
export const keepSplash = () => {
  void preventAutoHideAsync().catch(() => undefined);
  setOptions({ fade: true });
};

export const hideSplash = () => hideAsync();
