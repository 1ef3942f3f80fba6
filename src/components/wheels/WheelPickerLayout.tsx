import type { StyleProp, ViewStyle } from 'react-native';
import type { CustomDateWheelProps } from './CustomDateWheel';

export interface Wheel extends CustomDateWheelProps {
  label: string;
}

export interface WheelPickerLayoutProps {
  style?: StyleProp<ViewStyle>;
  /** From left to right. */
  pickers: Wheel[];
  onContinue: () => void;
  onClose: () => void;
}

export function WheelPickerLayout(_: WheelPickerLayoutProps) {
  return null;
}
