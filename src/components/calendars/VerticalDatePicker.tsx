import type { StyleProp, ViewStyle } from 'react-native';

export interface VerticalDatePickerProps {
  /** Default: now. */
  selectedDate?: Date;
  onSelectDate: (date: Date) => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

export function VerticalDatePicker(_: VerticalDatePickerProps) {
  return null;
}
