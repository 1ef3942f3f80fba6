import type { FieldValues } from 'react-hook-form';
import type { KeyboardTypeOptions, StyleProp, TextInputProps, ViewStyle } from 'react-native';
import type { TablerIconName } from '../tokens/TablerIcon';
import type { FormBinding } from './FormBinding';

export interface InputFormProps<Values extends FieldValues> extends FormBinding<Values> {
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Below the box, while the field has no error. */
  helpText?: string;
  placeholder?: string;
  password?: boolean;
  disabled?: boolean;
  keyboardType?: KeyboardTypeOptions;
  firstCapitalLetter?: boolean;
  maxLength?: number;
  /** "user-circle" draws the contact picture. */
  rightIcon?: TablerIconName;
  /** Of the right icon. */
  onPress?: () => void;
  /** The help text is drawn as a success. */
  isValid?: boolean;
  /** In place of the error's own message. */
  errorMessage?: string;
  /** Given to the text input last. */
  textInputProps?: TextInputProps;
  customOnBlur?: () => void;
}

export function InputForm<Values extends FieldValues>(_: InputFormProps<Values>) {
  return null;
}
