import type { StyleProp, ViewStyle } from 'react-native';

export interface CustomVerticalTimePickerProps {
  style?: StyleProp<ViewStyle>;
  /** "HH:MM:SS". Default: now. */
  selected?: string;
  onSelectDate: (time: string) => void;
  onClose: () => void;
}

export function CustomVerticalTimePicker(_: CustomVerticalTimePickerProps) {
  return null;
}
