import type { FieldValues } from 'react-hook-form';
import type { KeyboardTypeOptions, StyleProp, TextInputProps, ViewStyle } from 'react-native';
import type { FormBinding } from './FormBinding';

/** The field's value is the text as shown: "$ 1,234.50". */
export interface InputCurrencyFormProps<Values extends FieldValues> extends FormBinding<Values> {
  defaultValue?: string;
  disabled?: boolean;
  label?: string;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  /** Before the amount, as a rule "$ ". */
  currency?: string;
  textAlign?: TextInputProps['textAlign'];
  style?: StyleProp<ViewStyle>;
}

export function InputCurrencyForm<Values extends FieldValues>(_: InputCurrencyFormProps<Values>) {
  return null;
}
