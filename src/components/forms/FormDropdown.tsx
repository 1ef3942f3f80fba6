import type { StyleProp, ViewStyle } from 'react-native';
import type { FormTexts } from './FormTexts';

export interface FormDropdownProps<Key extends string, ErrorKind extends string> {
  formKey: Key;
  error?: ErrorKind | null;
  /** The text of what is chosen. */
  value?: string;
  translations: FormTexts<Key, ErrorKind>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function FormDropdown<Key extends string, ErrorKind extends string>(_: FormDropdownProps<Key, ErrorKind>) {
  return null;
}
