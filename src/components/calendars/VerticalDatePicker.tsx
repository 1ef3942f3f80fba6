import { useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatInSpanish } from '@/domain/dates';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';
import { useDateWheels } from '../wheels/useDateWheels';
import { DateWheel } from './DateWheel';

interface VerticalDatePickerProps {
  /** Default: now. */
  selectedDate?: Date;
  onSelectDate: (date: Date) => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

const abbreviated = (month: string) => month.slice(0, 3).toUpperCase();

export function VerticalDatePicker({ selectedDate, onSelectDate, onClose, style }: VerticalDatePickerProps) {
  const { t } = useTranslation();
  const { date, freshDate, day, month, year } = useDateWheels({ selectedDate });
  const settleDay = useRef<() => void>(null);
  const settleMonth = useRef<() => void>(null);
  const settleYear = useRef<() => void>(null);
  const accept = () => {
    for (const settle of [settleDay, settleMonth, settleYear]) settle.current?.();
    onSelectDate(freshDate());
  };
  return (
    <View style={[styles.card, style]}>
      <TypographyLegacy.Caption aria-live="polite" alignment={FontAlignment.CENTER}>
        {formatInSpanish(date, 'd MMM, yyyy')}
      </TypographyLegacy.Caption>
      <View style={styles.wheels}>
        <DateWheel
          ref={settleMonth}
          label={month.label}
          items={month.items.map(abbreviated)}
          initialValue={abbreviated(month.value)}
          setValue={(item) => month.setValue(month.items.find((name) => abbreviated(name) === item)!)}
        />
        <DateWheel {...day} ref={settleDay} initialValue={day.value} />
        <DateWheel {...year} ref={settleYear} initialValue={year.value} />
      </View>
      <View style={styles.actions}>
        <Button.Tertiary small title={t.common.close} color={COLORS.PRIMARY[500]} onPress={onClose} />
        <Button.Primary small title={t.common.accept} onPress={accept} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: gridUnits(40),
    maxWidth: '100%',
    padding: gridUnits(2),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.SURFACE[100],
  },
  wheels: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: gridUnits(2) },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: gridUnits(1) },
});
