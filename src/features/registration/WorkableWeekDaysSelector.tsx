import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { WeekDay } from '@/domain/weekDay';
import { useTranslation } from '@/texts/TranslationProvider';
import { toggleDay, WORK_DAYS } from './toggleDay';

interface WorkableWeekDaysSelectorProps extends ViewProps {
  selectedValues: WeekDay[];
  onValueChange: (days: WeekDay[]) => void;
  /** Shows the hint that a day has to be chosen. */
  showError?: boolean;
}

export function WorkableWeekDaysSelector({
  selectedValues,
  onValueChange,
  showError = false,
  ...others
}: WorkableWeekDaysSelectorProps) {
  const { t } = useTranslation();
  /** Several days may be pressed before the next drawing. */
  const newest = useRef(selectedValues);
  useEffect(() => {
    newest.current = selectedValues;
  }, [selectedValues]);

  function press(day: WeekDay) {
    newest.current = toggleDay(newest.current, day);
    onValueChange(newest.current);
  }

  return (
    <View {...others}>
      <TypographyLegacy.Caption>{t.alreadyClient.daysYouGetVisits}</TypographyLegacy.Caption>
      <View style={styles.days}>
        {WORK_DAYS.map((day) => {
          const isSelected = selectedValues.includes(day);
          return (
            <Pressable
              key={day}
              role="checkbox"
              aria-label={t.common.days.complete(day)}
              aria-checked={isSelected}
              hitSlop={4}
              onPress={() => press(day)}
              style={[styles.day, isSelected && styles.selected]}
            >
              <TypographyLegacy.Caption style={{ color: isSelected ? COLORS.SURFACE[100] : COLORS.PRIMARY[500] }}>
                {t.common.days.simple(day)}
              </TypographyLegacy.Caption>
            </Pressable>
          );
        })}
      </View>
      {/* Keeps its place while there is nothing to say. */}
      <TypographyLegacy.CaptionSmall
        aria-hidden={!showError}
        style={{ color: showError ? COLORS.DANGER[400] : COLORS.WHITE }}
      >
        {t.alreadyClient.selectOneDayOfTheWeek}
      </TypographyLegacy.CaptionSmall>
    </View>
  );
}

const styles = StyleSheet.create({
  /** 16 points between them, less on a narrow phone. */
  days: { maxWidth: 320, flexDirection: 'row', justifyContent: 'space-between', marginVertical: gridUnits(1) },
  day: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 24,
    borderColor: COLORS.PRIMARY[500],
    backgroundColor: COLORS.SURFACE[100],
  },
  selected: { backgroundColor: COLORS.PRIMARY[500] },
});
