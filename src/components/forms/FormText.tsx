import { StyleSheet } from 'react-native';
import { FieldInput, type FieldInputProps } from '../textFields/FieldInput';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

interface FormTextProps extends FieldInputProps {
  /** The text can only be read. */
  disabled: boolean;
}

/** What the box of a field that is typed in holds. */
export const FormText = ({ disabled, style, ...input }: FormTextProps) =>
  disabled ? (
    <TypographyLegacy.Paragraph color={FontColor.GREY} style={styles.value}>
      {input.value}
    </TypographyLegacy.Paragraph>
  ) : (
    <FieldInput {...input} label={input.label ?? input.placeholder} style={[styles.input, style]} />
  );

const styles = StyleSheet.create({
  value: { flex: 1, minHeight: gridUnits(3), margin: gridUnits(1.5) },
  input: { flex: 1, minWidth: 0, paddingHorizontal: gridUnits(1.5), color: COLORS.BLACK },
});
