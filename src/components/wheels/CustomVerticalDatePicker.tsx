import type { StyleProp, ViewStyle } from 'react-native';

export interface CustomVerticalDatePickerProps {
  style?: StyleProp<ViewStyle>;
  /** Default: now. */
  selectedDate?: Date;
  onSelectDate: (date: Date) => void;
  onClose: () => void;
  untilToday?: boolean;
}

export function CustomVerticalDatePicker(_: CustomVerticalDatePickerProps) {
  return null;
}
