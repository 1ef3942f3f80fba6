import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useKeyboard } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { DatePickerModes, ModalWithDatePicker } from '../../calendars/ModalWithDatePicker';
import { BottomBar } from '../../textFields/BottomBar';
import { FieldMessage } from '../../textFields/FieldMessage';
import { COLORS } from '../../tokens/colors';
import { gridUnits } from '../../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '../../typography/TypographyLegacy';
import { birthDateOf, dateOf, type BirthDate } from './informationForm';

const PARTS = ['day', 'month', 'year'] as const;

/** Three boxes that only the date picker fills, so they always hold a whole date. */
export function BirthDateField({ value, onChange }: { value: BirthDate; onChange: (value: BirthDate) => void }) {
  const { t } = useTranslation();
  const { keyboard } = useKeyboard();
  const [isPicking, setPicking] = useState(false);
  const { birthDate: label, textValidation } = t.myPersonalInformation;

  return (
    <View>
      <TypographyLegacy.Caption aria-hidden style={styles.label}>
        {label}
      </TypographyLegacy.Caption>
      <Pressable
        role="button"
        aria-label={[label, ...PARTS.map((part) => `${t.common[part]} ${value[part]}`)].join(', ')}
        onPress={() => {
          keyboard.dismiss();
          setPicking(true);
        }}
        style={styles.boxes}
      >
        {PARTS.map((part) => (
          <View key={part} style={styles.box}>
            <TypographyLegacy.Paragraph alignment={FontAlignment.CENTER} style={styles.number}>
              {value[part]}
            </TypographyLegacy.Paragraph>
            <BottomBar />
          </View>
        ))}
      </Pressable>
      <FieldMessage text={textValidation.birthDate} color={FontColor.MEDIUM} />
      <ModalWithDatePicker
        mode={DatePickerModes.VERTICAL}
        visible={isPicking}
        selectedDate={dateOf(value)}
        onSelectDate={(date) => {
          onChange(birthDateOf(date));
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
});
