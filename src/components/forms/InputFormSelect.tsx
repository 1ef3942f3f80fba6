import type { FieldValues } from 'react-hook-form';
import type { FormBinding } from './FormBinding';

/** The whole item is the field's value. */
export interface SelectItem {
  /** The text shown. */
  key: string;
  value: string;
}

export interface InputFormSelectProps<Values extends FieldValues> extends FormBinding<Values> {
  data: SelectItem[];
  /** Above the field, and the title of the sheet. */
  label?: string;
  /** Second line of the sheet's title. */
  subTitle?: string;
  placeholder?: string;
  isValid?: boolean;
  /** Below the field, while it has no error. */
  infoText?: string;
  /** Of the sheet, in points. Default: half the screen. */
  height?: number;
}

export function InputFormSelect<Values extends FieldValues>(_: InputFormSelectProps<Values>) {
  return null;
}
