import { Alert, AppState, type AlertButton, type AlertOptions } from 'react-native';
import { getPlatform } from './getPlatform';

let last = Promise.resolve();

/**
 * A message that must be answered, above every screen. Without buttons it is answered with "OK". Each waits until the
 * one before it has been answered: Android would put it in that one's place.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
) {
  const ask = () =>
    new Promise<void>((resolve) => {
      let latest = 0;
      const raise = () => {
        const turn = ++latest;
        const closing = (then?: () => void) => () => {
          if (turn !== latest) return;
          latest = 0;
          subscription.remove();
          resolve();
          then?.();
        };
        const choices = buttons.map((button) => ({ ...button, onPress: closing(button.onPress) }));
        Alert.alert(title, message, choices, { ...options, onDismiss: closing(options?.onDismiss) });
      };
      // Android drops, without a word, what is raised while the application is not in front.
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active' && getPlatform().isAndroid) raise();
      });
      raise();
    });
  last = last.then(ask);
}
