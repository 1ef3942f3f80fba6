import { Alert, AppState, type AlertButton, type AlertOptions } from 'react-native';
import { askInTurn } from './alertQueue';
import { getPlatform } from './getPlatform';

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
  // Android cuts a title after two lines: a lone sentence is the message.
  const texts = message || getPlatform().isIOS ? ([title, message] as const) : (['', title] as const);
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
        Alert.alert(...texts, choices, { ...options, onDismiss: closing(options?.onDismiss) });
      };
      // What is raised in the background, or on the way there, is never seen, and nothing tells of it. Android drops one
      // that is open, too.
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active' && (latest === 0 || getPlatform().isAndroid)) raise();
      });
      if (!['background', 'inactive'].includes(AppState.currentState)) raise();
    });
  askInTurn(ask);
}
