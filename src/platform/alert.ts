import { Alert, type AlertButton, type AlertOptions } from 'react-native';

/**
 * A message that must be answered, above every screen. Without buttons it is answered with "OK". Android puts a
 * later alert in the place of one that is open: then `onDismiss` runs.
 */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) =>
  Alert.alert(title, message, buttons, options);
