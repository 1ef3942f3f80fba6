import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BottomBar } from '../textFields/BottomBar';
import { FieldMessage } from '../textFields/FieldMessage';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { ChoiceField } from './ChoiceField';
import type { FormTexts } from './FormTexts';

interface FormDropdownProps<Key extends string, ErrorKind extends string> {
  formKey: Key;
  error?: ErrorKind | null;
  /** The text of what is chosen. */
  value?: string;
  translations: FormTexts<Key, ErrorKind>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Looks like the text fields of its form; a touch opens the caller's choices. */
export function FormDropdown<Key extends string, ErrorKind extends string>({
  formKey,
  error,
  value,
  translations,
  ...others
}: FormDropdownProps<Key, ErrorKind>) {
  const label = translations.labels[formKey];
  const text = value ?? translations.placeholders[formKey];
  const errorText = error ? translations.errors[error][formKey] : '';
  return (
    <ChoiceField label={label} text={text} errorText={errorText} {...others}>
      <TypographyLegacy.Caption aria-hidden style={styles.label}>
        {label}
      </TypographyLegacy.Caption>
      <View style={styles.row}>
        <TypographyLegacy.Paragraph color={value ? FontColor.DARK : FontColor.MEDIUM} style={styles.text}>
          {text}
        </TypographyLegacy.Paragraph>
        <TablerIcon name="chevron-down" />
      </View>
      <BottomBar backgroundColor={COLORS.DANGER[400]} error={Boolean(error)} />
      <FieldMessage text={errorText} tint={COLORS.DANGER[400]} />
    </ChoiceField>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: gridUnits(7),
    paddingVertical: gridUnits(1),
    paddingHorizontal: gridUnits(2),
    backgroundColor: COLORS.SURFACE[200],
  },
  text: { flex: 1 },
});
