import { useState } from 'react';
import type { TextInputProps } from 'react-native';

/** Whether a field has the focus, with the handlers that keep track of it and then call the field's own. */
export function useFocusFlag({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [hasFocus, setHasFocus] = useState(false);
  const handlers: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {
    onFocus: (event) => {
      setHasFocus(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setHasFocus(false);
      onBlur?.(event);
    },
  };
  return { hasFocus, handlers };
}
