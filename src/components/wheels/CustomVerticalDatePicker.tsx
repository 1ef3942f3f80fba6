import type { StyleProp, ViewStyle } from 'react-native';
import { useDateWheels } from './useDateWheels';
import { WheelPickerLayout } from './WheelPickerLayout';

interface CustomVerticalDatePickerProps {
  style?: StyleProp<ViewStyle>;
  /** Default: now. */
  selectedDate?: Date;
  onSelectDate: (date: Date) => void;
  onClose: () => void;
  untilToday?: boolean;
}

export function CustomVerticalDatePicker({ style, onSelectDate, onClose, ...start }: CustomVerticalDatePickerProps) {
  const { freshDate, day, month, year } = useDateWheels(start);
  return (
    <WheelPickerLayout
      style={style}
      pickers={[day, month, year]}
      onContinue={() => onSelectDate(freshDate())}
      onClose={onClose}
    />
  );
}
