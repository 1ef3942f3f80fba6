import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BottomBar } from '../textFields/BottomBar';
import { FieldMessage } from '../textFields/FieldMessage';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { ChoiceField } from './ChoiceField';
import type { FormTexts } from './FormTexts';

interface DropdownProps {
  label: string;
  /** The text of what is chosen. */
  value?: string;
  placeholder: string;
  /** Under the field, while there is no error. */
  hint?: string;
  errorText?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Looks like the text fields of its form; a touch opens the caller's choices. */
export function Dropdown({ label, value, placeholder, hint, errorText, ...others }: DropdownProps) {
  const text = value ?? placeholder;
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
      <BottomBar backgroundColor={COLORS.DANGER[400]} error={Boolean(errorText)} />
      <FieldMessage text={errorText || hint} color={FontColor.MEDIUM} tint={errorText && COLORS.DANGER[400]} />
    </ChoiceField>
  );
}

interface FormDropdownProps<Key extends string, ErrorKind extends string> extends Pick<
  DropdownProps,
  'value' | 'onPress' | 'style' | 'testID'
> {
  formKey: Key;
  error?: ErrorKind | null;
  translations: FormTexts<Key, ErrorKind>;
}

/** The same, with the texts of its form's table. */
export function FormDropdown<Key extends string, ErrorKind extends string>({
  formKey,
  error,
  translations,
  ...others
}: FormDropdownProps<Key, ErrorKind>) {
  return (
    <Dropdown
      label={translations.labels[formKey]}
      placeholder={translations.placeholders[formKey]}
      errorText={error ? translations.errors[error][formKey] : ''}
      {...others}
    />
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
