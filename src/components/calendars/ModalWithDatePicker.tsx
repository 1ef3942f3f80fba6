import type { DatePickerBaseProps } from './DatePickerBase';

export enum DatePickerModes {
  /** A month, day by day. */
  DEFAULT,
  /** Three wheels. */
  VERTICAL,
}

export interface ModalWithDatePickerProps extends DatePickerBaseProps {
  visible: boolean;
  onClose: () => void;
  mode?: DatePickerModes;
}

export function ModalWithDatePicker(_: ModalWithDatePickerProps) {
  return null;
}
