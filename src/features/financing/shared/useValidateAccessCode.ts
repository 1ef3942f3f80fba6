import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { ACCESS_CODE_LENGTH } from '@/domain/session/accessCode';

/** The entry of a code that is checked at its last digit. While that is under way, nothing leads back. */
export function useValidateAccessCode(
  onComplete: ((code: string, showError: (text: string) => void) => void) | undefined,
  setCanBack: (canBack: boolean) => void,
  isLoading: boolean,
  isUnderWay: () => boolean,
) {
  const inputRef = useRef<TextInput>(null);
  const [accessCode, holdAccessCode] = useState('');
  const [accessCodeError, setAccessCodeError] = useState('');

  useHoldOnBack(isUnderWay);
  // Begins to listen with the check, and so takes the key before a page that records it.
  useHoldOnBack(isLoading);
  useEffect(() => setCanBack(!isLoading), [isLoading, setCanBack]);

  function setAccessCode(code: string) {
    if (code === accessCode) return;
    holdAccessCode(code);
    setAccessCodeError('');
    if (code.length === ACCESS_CODE_LENGTH) onComplete?.(code, setAccessCodeError);
  }

  return { accessCode, accessCodeError, setAccessCode, setAccessCodeError, inputRef };
}
