import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';

const CODE_LENGTH = 4;

/** The entry of a code that is checked at its last digit. While `isLoading`, nothing leads back. */
export function useValidateAccessCode(
  onComplete: ((code: string, showError: (text: string) => void) => void) | undefined,
  setCanBack: (canBack: boolean) => void,
  isLoading: boolean,
) {
  const inputRef = useRef<TextInput>(null);
  const [accessCode, holdAccessCode] = useState('');
  const [accessCodeError, setAccessCodeError] = useState('');

  useHoldOnBack(isLoading);
  useEffect(() => setCanBack(!isLoading), [isLoading, setCanBack]);

  function setAccessCode(code: string) {
    if (code === accessCode) return;
    holdAccessCode(code);
    setAccessCodeError('');
    if (code.length === CODE_LENGTH) onComplete?.(code, setAccessCodeError);
  }

  return { accessCode, accessCodeError, setAccessCode, setAccessCodeError, inputRef };
}
