import type { FieldValues } from 'react-hook-form';
import type { KeyboardTypeOptions, StyleProp, TextInputProps, ViewStyle } from 'react-native';
import { FieldMessage } from '../textFields/FieldMessage';
import { FontColor } from '../typography/TypographyLegacy';
import { edgeColor, FormBox } from './FormBox';
import { useFormField, type FormBinding } from './FormBinding';
import { FormText } from './FormText';

/** The field's value is the text as shown: "$ 1,234.50". */
interface InputCurrencyFormProps<Values extends FieldValues> extends FormBinding<Values> {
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
      isLabelRead={disabled}
      edge={edgeColor(Boolean(value) && !disabled, Boolean(error))}
      style={style}
      message={<FieldMessage text={error?.message} color={FontColor.DANGER} />}
    >
      <FormText
        disabled={disabled}
        ref={ref}
        label={label}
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
      />
    </FormBox>
  );
}
