import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useKeyboard } from '@/ports/accessors';
import { months } from '@/texts/calendar';
import { useTranslation } from '@/texts/TranslationProvider';
import { DatePickerModes, ModalWithDatePicker } from '../../calendars/ModalWithDatePicker';
import { BottomBar } from '../../textFields/BottomBar';
import { FieldMessage } from '../../textFields/FieldMessage';
import { COLORS } from '../../tokens/colors';
import { gridUnits } from '../../tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '../../typography/TypographyLegacy';
import { birthDateOf, dateOf, type BirthDate } from './informationForm';

const PARTS = ['day', 'month', 'year'] as const;
const EXAMPLE: BirthDate = { day: '01', month: months[8]!, year: '2022' };

interface BirthDateFieldProps {
  value: BirthDate;
  error?: boolean;
  onChange: (value: BirthDate) => void;
}

/** Three boxes that only the date picker fills, so they always hold a whole date. */
export function BirthDateField({ value, error, onChange }: BirthDateFieldProps) {
  const { t } = useTranslation();
  const { keyboard } = useKeyboard();
  const [isPicking, setPicking] = useState(false);
  const { birthDate: label, textValidation } = t.myPersonalInformation;
  const date = dateOf(value);

  return (
    <View>
      <TypographyLegacy.Caption aria-hidden style={styles.label}>
        {label}
      </TypographyLegacy.Caption>
      <Pressable
        role="button"
        aria-label={[label, ...(date ? PARTS.map((part) => `${t.common[part]} ${value[part]}`) : [])].join(', ')}
        onPress={() => {
          keyboard.dismiss();
          setPicking(true);
        }}
        style={styles.boxes}
      >
        {PARTS.map((part) => (
          <View key={part} style={styles.box}>
            <TypographyLegacy.Paragraph
              numberOfLines={1}
              alignment={FontAlignment.CENTER}
              style={[styles.number, !date && styles.example]}
            >
              {(date ? value : EXAMPLE)[part]}
            </TypographyLegacy.Paragraph>
            <BottomBar error={error} backgroundColor={COLORS.DANGER[400]} />
          </View>
        ))}
      </Pressable>
      <FieldMessage
        text={textValidation.birthDate}
        color={FontColor.MEDIUM}
        tint={error ? COLORS.DANGER[400] : undefined}
      />
      <ModalWithDatePicker
        mode={DatePickerModes.VERTICAL}
        visible={isPicking}
        selectedDate={date}
        onSelectDate={(chosen) => {
          onChange(birthDateOf(chosen));
          setPicking(false);
        }}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 10 },
  boxes: { flexDirection: 'row', gap: gridUnits(1) },
  box: { flex: 1 },
  number: { paddingVertical: gridUnits(1.5), backgroundColor: COLORS.SURFACE[200] },
  /** Small enough for the month on the narrowest phones. */
  example: { fontSize: FontSize.SM, color: COLORS.SURFACE[600] },
});
