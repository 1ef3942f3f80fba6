import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { CouldNotSendAccessCodeError, PhoneNumberMustBeAValidPhoneNumber } from '@/domain/errors';
import type { ValidationType } from '@/domain/session/accessCode';
import { removeSpaces } from '@/domain/text';
import { useTranslation } from '@/texts/TranslationProvider';
import { useErrorTranslation } from '@/texts/useErrorTranslation';

/** What is typed into a phone field, and what is wrong with it. `send` asks for a code for the present number. */
export function useValidatePhone(
  hasRequestFailed: boolean,
  resetRequest: () => void,
  send: (channel: ValidationType, phoneNumber: string) => unknown,
  initialNumber = '',
) {
  const { t } = useTranslation();
  const { translateError } = useErrorTranslation();
  const inputRef = useRef<TextInput>(null);
  const [phoneNumber, setPhoneNumber] = useState(initialNumber);
  const [helperText, setHelperText] = useState('');
  const [errorPhoneNumber, setErrorPhoneNumber] = useState(false);

  const [startedFrom, setStartedFrom] = useState(initialNumber);
  if (startedFrom !== initialNumber) {
    setStartedFrom(initialNumber);
    setPhoneNumber(initialNumber);
  }

  const validatePhoneNumber = () => /^[0-9]{10}$/.test(removeSpaces(phoneNumber));

  function handleChangeText(text: string) {
    setPhoneNumber(text);
    setErrorPhoneNumber(false);
    setHelperText('');
  }

  function handleSubmit(channel: ValidationType) {
    if (validatePhoneNumber()) {
      send(channel, phoneNumber);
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
    phoneNumber,
    helperText,
    errorPhoneNumber,
    handleChangeText,
    handleSubmit,
    onPressEndAdornment,
    catchError,
    validatePhoneNumber,
  };
}
