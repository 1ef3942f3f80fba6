import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { getMonth } from 'date-fns/getMonth';
import { getYear } from 'date-fns/getYear';
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isSameDate, isWithinRange } from '@/domain/dates';
import { useDateService } from '@/ports/accessors';
import { months } from '@/texts/calendar';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { DATE_PICKER_TEST_ID, ROW_SPACING } from './constants';
import { DayCell } from './DayCell';
import { getCalendarDays, type CalendarDay, type CalendarLimits } from './getCalendarDays';
import { HeaderDatePicker } from './HeaderDatePicker';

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

/** A month, of which one day can be chosen. Each touch counts at once. */
export function DatePickerBase({
  selectedDate,
  onSelectDate,
  markToday,
  showPeriod,
  showYear,
  pickStart,
  pickEnd,
  style,
  ...limits
}: DatePickerBaseProps) {
  const { t } = useTranslation();
  const { dateService } = useDateService();
  const today = dateService.today();
  const [shown, setShown] = useState(today);
  const [chosen, setChosen] = useState(selectedDate ?? today);

  const { calendarDays } = getCalendarDays({ currentDate: shown, ...limits }, today);
  const weeks = Array.from({ length: calendarDays.length / 7 }, (_, week) =>
    calendarDays.slice(7 * week, 7 * week + 7),
  );

  const [start, end] = [today, chosen].map((date) => startOfDay(date)).sort((a, b) => Number(a) - Number(b));
  const isInPeriod = (day?: CalendarDay) =>
    Boolean(showPeriod && day && !day.disabled && !isSameDate(start!, end!) && isWithinRange(day.date, start!, end!));

  const choose = (date: Date) => {
    onSelectDate(date);
    setChosen(date);
  };

  return (
    <View testID={DATE_PICKER_TEST_ID} style={[styles.root, weeks.length < 6 && styles.spareWeek]}>
      <View style={[styles.card, (pickStart || pickEnd) && styles.squareBottom, style]}>
        {showYear && (
          <HeaderDatePicker
            title={`${getYear(shown)}`}
            previousAction={() => setShown(addYears(shown, -1))}
            nextAction={() => setShown(addYears(shown, 1))}
            previousAccesibilityLabel={t.datePicker.goToPreviousYear}
            nextAccesibilityLabel={t.datePicker.goToNextYear}
          />
        )}
        <HeaderDatePicker
          title={`${months[getMonth(shown)]} ${getYear(shown)}`}
          previousAction={() => setShown(addMonths(shown, -1))}
          nextAction={() => setShown(addMonths(shown, 1))}
          previousAccesibilityLabel={t.datePicker.goToPreviousMonth}
          nextAccesibilityLabel={t.datePicker.goToNextMonth}
        />
        <View aria-hidden style={styles.week}>
          {t.weekDays.map(({ day }, column) => (
            <TypographyLegacy.CaptionSmall
              key={column}
              alignment={FontAlignment.CENTER}
              color={FontColor.MEDIUM}
              style={styles.initial}
            >
              {day}
            </TypographyLegacy.CaptionSmall>
          ))}
        </View>
        {weeks.map((week) => (
          <View key={Number(week[0]!.date)} style={styles.week}>
            {week.map((day, column) => (
              <DayCell
                key={column}
                day={day}
                isChosen={
                  isSameDate(day.date, chosen) || (Boolean(markToday || showPeriod) && isSameDate(day.date, today))
                }
                period={
                  isInPeriod(day)
                    ? { left: isInPeriod(week[column - 1]), right: isInPeriod(week[column + 1]) }
                    : undefined
                }
                onPress={choose}
              />
            ))}
          </View>
        ))}
      </View>
      {pickStart && <Caption title={t.datePicker.fromDate} />}
      {pickEnd && <Caption title={t.datePicker.toDate} />}
    </View>
  );
}

/** Looks like a button, and does nothing. */
const Caption = ({ title }: { title: string }) => (
  <View style={styles.caption}>
    <Button.Primary squared role="heading" tabIndex={-1} title={title} style={styles.roundBottom} />
  </View>
);

const styles = StyleSheet.create({
  root: { alignSelf: 'center' },
  /** As high in every month: in the middle of a screen, the arrows would jump from under the finger. */
  spareWeek: { marginBottom: gridUnits(4) + ROW_SPACING },
  card: {
    width: gridUnits(32),
    padding: gridUnits(2),
    borderRadius: gridUnits(2),
    gap: ROW_SPACING,
    backgroundColor: COLORS.SURFACE[100],
  },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  roundBottom: { borderBottomLeftRadius: gridUnits(2), borderBottomRightRadius: gridUnits(2) },
  week: { flexDirection: 'row' },
  initial: { width: gridUnits(4), paddingVertical: gridUnits(1) },
  caption: { pointerEvents: 'none' },
});
