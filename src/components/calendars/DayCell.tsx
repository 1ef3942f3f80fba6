import { StyleSheet, View } from 'react-native';
import { dateToDay, dateToDayMonthYear } from '@/domain/dates';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';
import type { CalendarDay } from './getCalendarDays';

interface DayCellProps {
  day: CalendarDay;
  isChosen: boolean;
  /** The day belongs to the shaded period, which goes on to its left or right. */
  period?: { left: boolean; right: boolean };
  onPress: (date: Date) => void;
}

function numberColor({ disabled, ...reasons }: CalendarDay, isChosen: boolean) {
  if (isChosen) return COLORS.WHITE;
  if (!disabled) return COLORS.SURFACE[900];
  const { isSundayAndDisabled, isTomorrowAndDisabled, isHolidayAndDisabled } = reasons;
  return isSundayAndDisabled || isTomorrowAndDisabled || isHolidayAndDisabled
    ? COLORS.SURFACE[500]
    : COLORS.PRIMARY[100];
}

export function DayCell({ day, isChosen, period, onPress }: DayCellProps) {
  const { date, disabled } = day;
  const fill = isChosen ? COLORS.PRIMARY[500] : period ? COLORS.PRIMARY[200] : COLORS.SURFACE[100];
  return (
    <View style={period && [styles.period, period.left && styles.openLeft, period.right && styles.openRight]}>
      <HybridPressable
        role="radio"
        aria-label={dateToDayMonthYear(date)}
        aria-checked={isChosen}
        disabled={disabled}
        onPress={() => onPress(date)}
        style={[styles.day, { backgroundColor: fill }]}
      >
        <TypographyLegacy.CaptionSmall alignment={FontAlignment.CENTER} style={{ color: numberColor(day, isChosen) }}>
          {dateToDay(date)}
        </TypographyLegacy.CaptionSmall>
      </HybridPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { width: gridUnits(4), height: gridUnits(4), borderRadius: gridUnits(2), justifyContent: 'center' },
  period: { backgroundColor: COLORS.PRIMARY[200], borderRadius: gridUnits(2) },
  openLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  openRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});
