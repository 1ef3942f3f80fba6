import type { StyleProp, ViewStyle } from 'react-native';
import type { FormTexts } from './FormTexts';

export interface FormFieldProps<Key extends string, ErrorKind extends string> {
  formKey: Key;
  value: string;
  error?: ErrorKind | null;
  translations: FormTexts<Key, ErrorKind>;
  updateForm: (value: string, formKey: Key) => void;
  /** The field has lost the focus. */
  checkField?: (formKey: Key) => void;
  style?: StyleProp<ViewStyle>;
  maxLength?: number;
  disabled?: boolean;
  /** Colour of the message. Default: Required. */
  type?: 'Required' | 'Recommended';
  /** The field opens a chooser: it takes no touches and shows a chevron. */
  onPress?: () => void;
}

export function FormField<Key extends string, ErrorKind extends string>(_: FormFieldProps<Key, ErrorKind>) {
  return null;
}
