import { Alert, type AlertButton } from 'react-native';

/** A message that must be answered, above every screen. Without buttons it is answered with "OK". */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons);
