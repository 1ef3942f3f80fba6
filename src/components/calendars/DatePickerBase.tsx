import type { StyleProp, ViewStyle } from 'react-native';
import type { CalendarLimits } from './getCalendarDays';

export interface DatePickerBaseProps extends CalendarLimits {
  /** Default: today. */
  selectedDate?: Date;
  onSelectDate: (date: Date) => void;
  /** Today is drawn as chosen too. */
  markToday?: boolean;
  /** Shades the days between today and the chosen one. */
  showPeriod?: boolean;
  showYear?: boolean;
  /** First or last day of a range: a caption below the card says which. */
  pickStart?: boolean;
  pickEnd?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function DatePickerBase(_: DatePickerBaseProps) {
  return null;
}
