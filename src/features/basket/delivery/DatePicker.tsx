import { addMonths } from 'date-fns/addMonths';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DAY_CALENDAR_BORDER, DAY_CALENDAR_SIZE } from '@/components/calendars/constants';
import { getCalendarDays, type CalendarLimits } from '@/components/calendars/getCalendarDays';
import { HeaderDatePicker } from '@/components/calendars/HeaderDatePicker';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToDay, dateToDayMonthYear, isSameDate } from '@/domain/dates';
import { months } from '@/texts/calendar';
import { useTranslation } from '@/texts/TranslationProvider';

interface DatePickerProps {
  now: Date;
  limits: CalendarLimits;
  selectedDate?: Date;
  onSelectDate: (date: Date) => void;
}

/** The days on which an order can come. */
export function DatePicker({ now, limits, selectedDate, onSelectDate }: DatePickerProps) {
  const { t } = useTranslation();
  const [currentDate, setCurrentDate] = useState(selectedDate ?? now);
  const { calendarDays, availableDates } = getCalendarDays({ currentDate, ...limits }, now);

  return (
    <View style={styles.calendar}>
      <HeaderDatePicker
        title={`${months[currentDate.getMonth()]} ${currentDate.getFullYear()}`}
        previousAction={() => setCurrentDate(addMonths(currentDate, -1))}
        nextAction={() => setCurrentDate(addMonths(currentDate, 1))}
        previousAccesibilityLabel={t.datePicker.goToPreviousMonth}
        nextAccesibilityLabel={t.datePicker.goToNextMonth}
      />
      <View aria-hidden style={styles.grid}>
        {t.weekDays.map(({ day }, column) => (
          <TypographyLegacy.CaptionSemiBold key={column} alignment={FontAlignment.CENTER} style={styles.column}>
            {day}
          </TypographyLegacy.CaptionSemiBold>
        ))}
      </View>
      <View style={styles.grid}>
        {calendarDays.map(({ date, disabled }) => {
          const isSelected = !disabled && Boolean(selectedDate && isSameDate(date, selectedDate));
          const dayColor = disabled ? FontColor.SURFACE600 : FontColor.DARK;
          return (
            <Pressable
              key={date.getTime()}
              role="radio"
              aria-label={dateToDayMonthYear(date)}
              aria-checked={isSelected}
              disabled={disabled}
              onPress={() => onSelectDate(date)}
              style={[
                styles.column,
                !disabled && styles.band,
                date === availableDates[0] && styles.bandStart,
                date === availableDates.at(-1) && styles.bandEnd,
              ]}
            >
              <View style={[styles.day, isSelected && styles.selected]}>
                <TypographyLegacy.Caption color={isSelected ? FontColor.WHITE : dayColor}>
                  {dateToDay(date)}
                </TypographyLegacy.Caption>
              </View>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: {
    gap: gridUnits(1),
    paddingVertical: gridUnits(1.5),
    paddingHorizontal: gridUnits(0.5),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.PRIMARY[100],
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  /** A little under a seventh, so that rounding never wraps a week. */
  column: { width: '14.28%', alignItems: 'center' },
  band: { backgroundColor: COLORS.PRIMARY[200] },
  bandStart: { borderTopLeftRadius: DAY_CALENDAR_BORDER, borderBottomLeftRadius: DAY_CALENDAR_BORDER },
  bandEnd: { borderTopRightRadius: DAY_CALENDAR_BORDER, borderBottomRightRadius: DAY_CALENDAR_BORDER },
  day: { width: DAY_CALENDAR_SIZE, height: DAY_CALENDAR_SIZE, alignItems: 'center', justifyContent: 'center' },
  selected: { borderRadius: DAY_CALENDAR_BORDER, backgroundColor: COLORS.PRIMARY[500] },
});
