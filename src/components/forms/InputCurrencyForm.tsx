import type { FieldValues } from 'react-hook-form';
import {
  StyleSheet,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { FieldInput } from '../textFields/FieldInput';
import { FieldMessage } from '../textFields/FieldMessage';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { edgeColor, FormBox } from './FormBox';
import { useFormField, type FormBinding } from './FormBinding';

/** The field's value is the text as shown: "$ 1,234.50". */
export interface InputCurrencyFormProps<Values extends FieldValues> extends FormBinding<Values> {
  defaultValue?: string;
  disabled?: boolean;
  label?: string;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  /** Before the amount, as a rule "$ ". */
  currency?: string;
  textAlign?: TextInputProps['textAlign'];
  style?: StyleProp<ViewStyle>;
}

export function InputCurrencyForm<Values extends FieldValues>({
  name,
  control,
  defaultValue,
  disabled = false,
  label,
  placeholder,
  keyboardType = 'default',
  currency = '',
  textAlign,
  style,
}: InputCurrencyFormProps<Values>) {
  const { error, ref, value, onChange, onBlur } = useFormField<string, Values>({ name, control }, defaultValue);
  return (
    <FormBox
      label={label}
      edge={edgeColor(Boolean(value) && !disabled, Boolean(error))}
      style={style}
      message={<FieldMessage text={error?.message} color={FontColor.DANGER} />}
    >
      {disabled ? (
        <TypographyLegacy.Paragraph color={FontColor.GREY} style={styles.value}>
          {value}
        </TypographyLegacy.Paragraph>
      ) : (
        <FieldInput
          ref={ref}
          label={label ?? placeholder}
          isInvalid={Boolean(error)}
          message={error?.message}
          maskType="money"
          maskOptions={{ unit: currency }}
          value={value}
          onChangeText={onChange}
          onBlur={onBlur}
          autoCapitalize="characters"
          placeholder={placeholder}
          keyboardType={keyboardType}
          textAlign={textAlign}
          style={styles.input}
        />
      )}
    </FormBox>
  );
}

const styles = StyleSheet.create({
  value: { flex: 1, margin: gridUnits(1.5) },
  input: { flex: 1, minWidth: 0, paddingHorizontal: gridUnits(1.5), color: COLORS.BLACK },
});
