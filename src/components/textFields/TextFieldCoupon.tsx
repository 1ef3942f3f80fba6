import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { TypographyLegacy } from '../typography/TypographyLegacy';
import { BottomBar } from './BottomBar';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { FieldMessage } from './FieldMessage';

interface TextFieldCouponProps extends Omit<FieldInputProps, 'style' | 'isInvalid'> {
  style?: StyleProp<ViewStyle>;
  error?: boolean;
  errorText?: string;
  /** The code has been checked: `error` tells how it went. */
  isValidated?: boolean;
  isLoading?: boolean;
  helperText?: string;
  disabled?: boolean;
}

export function TextFieldCoupon({
  style,
  error = false,
  errorText,
  isValidated = false,
  isLoading = false,
  helperText,
  disabled = false,
  onFocus,
  ...others
}: TextFieldCouponProps) {
  const { t } = useTranslation();
  const { label, value } = others;
  const state = JSON.stringify([isValidated, error, value]);
  /** The state in which the field was last entered: its line keeps the focus colour until something changes. */
  const [enteredIn, setEnteredIn] = useState<string>();
  if (enteredIn && enteredIn !== state) setEnteredIn(undefined);
  const resultColor = isValidated ? COLORS[error ? 'DANGER' : 'SUCCESS'][500] : undefined;
  const isOpen = !(disabled && isLoading);
  const outcome = error ? errorText : helperText || t.basketCheckout.validation.codeIsValid;
  const result = isValidated ? outcome : undefined;
  return (
    <View style={style}>
      <TypographyLegacy.Caption accessible={false} aria-hidden style={styles.label}>
        {label}
      </TypographyLegacy.Caption>
      <View style={styles.row}>
        <FieldInput
          editable={isOpen}
          selectTextOnFocus={isOpen}
          {...others}
          onFocus={(event) => {
            setEnteredIn(state);
            onFocus?.(event);
          }}
          isInvalid={isValidated && error}
          message={result}
          style={styles.input}
        />
        {/* Its room is always kept: when the input's width changes, Android selects all of it again. */}
        <View style={styles.end}>
          {isLoading ? (
            <ActivityIndicator accessibilityLabel={t.common.loading} size="small" color={COLORS.SURFACE[600]} />
          ) : (
            error && <TablerIcon name="x" size={24} color={COLORS.DANGER[500]} />
          )}
        </View>
      </View>
      <BottomBar
        hasFocus
        disabled={disabled}
        backgroundColor={resultColor ?? (enteredIn === state ? COLORS.PRIMARY[500] : COLORS.SURFACE[500])}
      />
      <FieldMessage text={result} tint={resultColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: gridUnits(6),
    paddingRight: gridUnits(2),
    backgroundColor: COLORS.SURFACE[200],
    borderTopLeftRadius: gridUnits(0.5),
    borderTopRightRadius: gridUnits(0.5),
  },
  input: { flex: 1, minWidth: 0, paddingHorizontal: gridUnits(2) },
  end: { width: gridUnits(3) },
});
