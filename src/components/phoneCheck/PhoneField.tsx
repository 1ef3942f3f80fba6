import { useTranslation } from '@/texts/TranslationProvider';
import { TextField } from '../textFields/TextField';
import type { TextFieldProps } from '../textFields/TextFieldStandard';
import type { useValidatePhone } from './useValidatePhone';

export const phoneMaskOptions = { mask: '99 9999 9999' };

interface PhoneFieldProps extends TextFieldProps {
  entry: Omit<ReturnType<typeof useValidatePhone>, 'inputRef'>;
  /** Whether the last request for a code failed. */
  hasRequestFailed: boolean;
}

/** The field for a number of ten digits to which a code can be sent. */
export function PhoneField({ entry, hasRequestFailed, ...others }: PhoneFieldProps) {
  const { t } = useTranslation();
  const isInError = hasRequestFailed || entry.errorPhoneNumber;
  return (
    <TextField
      label={t.common.phone}
      placeholder="55 1234 5678"
      maskType="custom"
      maskOptions={phoneMaskOptions}
      keyboardType="number-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      returnKeyType="send"
      returnKeyLabel={t.validatePhone.sendSms}
      value={entry.phoneNumber}
      onChangeText={entry.handleChangeText}
      error={isInError}
      // A message about a former request does not outlast it.
      helperText={isInError ? entry.helperText : ''}
      onPressEndAdornment={entry.onPressEndAdornment}
      {...others}
    />
  );
}
