import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { CouldNotSendAccessCodeError, PhoneNumberMustBeAValidPhoneNumber } from '@/domain/errors';
import type { ValidationType } from '@/domain/session/accessCode';
import { removeSpaces } from '@/domain/text';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { useErrorTranslation } from '@/texts/useErrorTranslation';

/**
 * What stands in a phone field, and what is wrong with it: `initialNumber`, also a later one, until something is typed.
 * `send` asks for a code for the present number.
 */
export function useValidatePhone(
  hasRequestFailed: boolean,
  resetRequest: () => void,
  send: (channel: ValidationType, phoneNumber: string) => unknown,
  initialNumber = '',
) {
  const { t } = useTranslation();
  const { translateError } = useErrorTranslation();
  const inputRef = useRef<TextInput>(null);
  const [typed, setTyped, freshTyped] = useFreshState<string | undefined>(undefined);
  const freshNumber = () => freshTyped() ?? initialNumber;
  const [helperText, setHelperText] = useState('');
  const [errorPhoneNumber, setErrorPhoneNumber] = useState(false);

  const validatePhoneNumber = () => /^[0-9]{10}$/.test(removeSpaces(freshNumber()));

  function handleChangeText(text: string) {
    setTyped(text);
    setErrorPhoneNumber(false);
    setHelperText('');
  }

  function handleSubmit(channel: ValidationType) {
    if (validatePhoneNumber()) {
      send(channel, freshNumber());
      return;
    }
    setErrorPhoneNumber(true);
    setHelperText(t.errors.PHONENUMBER_MUST_BE_A_VALID_PHONE_NUMBER);
  }

  function onPressEndAdornment() {
    if (!hasRequestFailed && !errorPhoneNumber) return;
    handleChangeText('');
    resetRequest();
  }

  /** Shows a failed request under the field where that helps; throws what it has no words for. */
  function catchError(error: unknown) {
    if (error instanceof CouldNotSendAccessCodeError) setHelperText(error.message);
    else if (error instanceof PhoneNumberMustBeAValidPhoneNumber) setHelperText(translateError(error) ?? '');
    else throw error;
  }

  return {
    inputRef,
    phoneNumber: typed ?? initialNumber,
    freshNumber,
    helperText,
    errorPhoneNumber,
    handleChangeText,
    handleSubmit,
    onPressEndAdornment,
    catchError,
    validatePhoneNumber,
  };
}
