import type { FieldValues } from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import type { FormBinding } from './FormBinding';

/** The field's value is a `Date`, or a text "HH:MM:SS" with `isTimePicker`. */
export interface InputDateFormProps<Values extends FieldValues> extends FormBinding<Values> {
  label?: string;
  style?: StyleProp<ViewStyle>;
  defaultValue?: Date | string;
  disabled?: boolean;
  helpText?: string;
  /** Of the box. */
  inputStyle?: StyleProp<ViewStyle>;
  isTimePicker?: boolean;
  /** No day after today can be chosen. */
  untilToday?: boolean;
}

export function InputDateForm<Values extends FieldValues>(_: InputDateFormProps<Values>) {
  return null;
}
