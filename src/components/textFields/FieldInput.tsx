import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { POPPINS_REGULAR } from '../typography/scale';
import { FontSize } from '../typography/TypographyLegacy';
import { MaskedTextInput } from './MaskedTextInput';
import { isKeyTooMany, type MaskOptions, type MaskType } from './masks';

export interface FieldInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** What a screen reader calls the field. */
  label?: string;
  isInvalid?: boolean;
  /** The line under the field, for a screen reader that comes to it. */
  message?: string;
  /**
   * Takes out what does not belong to the text. `maxLength` counts what is left: the phone itself would cut a pasted
   * text before that, and the first digits of a number may be somebody else's.
   */
  clean?: (text: string) => string;
  maskType?: MaskType;
  maskOptions?: MaskOptions;
}

/** The text input inside every field, plain or masked. */
export function FieldInput({
  label,
  isInvalid = false,
  message,
  textAlign,
  clean,
  maskType,
  maskOptions,
  maxLength,
  onChangeText,
  style,
  ...others
}: FieldInputProps) {
  const props = {
    'aria-label': label,
    'aria-invalid': isInvalid,
    accessibilityHint: message,
    allowFontScaling: false,
    placeholderTextColor: COLORS.SURFACE[600],
    ...others,
    maxLength: clean || maskType ? undefined : maxLength,
    onChangeText: clean
      ? (text: string) => {
          const { value = '' } = others;
          const cleaned = clean(text);
          onChangeText?.(isKeyTooMany(value, cleaned, maxLength) ? value : cleaned);
        }
      : onChangeText,
    style: [styles.input, others.multiline && styles.lines, { textAlign }, style],
  };
  return maskType ? (
    <MaskedTextInput {...props} maskType={maskType} maskOptions={maskOptions} />
  ) : (
    <TextInput {...props} />
  );
}

const styles = StyleSheet.create({
  input: {
    height: gridUnits(6),
    padding: 0,
    fontFamily: POPPINS_REGULAR,
    // A phone's browser zooms in on anything smaller than 16.
    fontSize: FontSize.BASE,
    color: COLORS.SURFACE[900],
    // The underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: { height: 'auto', minHeight: gridUnits(6), paddingVertical: gridUnits(1.5), verticalAlign: 'top' },
});
