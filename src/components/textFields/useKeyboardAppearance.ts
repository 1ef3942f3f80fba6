import { useEffect, useState } from 'react';
import { useKeyboard } from '@/ports/accessors';

/** Whether the on-screen keyboard came up since the component shows. */
export function useKeyboardAppearance() {
  const { keyboard } = useKeyboard();
  const [isKeyboardInView, setIsKeyboardInView] = useState(false);

  useEffect(() => {
    const subscriptions = [
      keyboard.addListener('keyboardDidShow', () => setIsKeyboardInView(true)),
      keyboard.addListener('keyboardWillHide', () => setIsKeyboardInView(false)),
      keyboard.addListener('keyboardDidHide', () => setIsKeyboardInView(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [keyboard]);

  return { isKeyboardInView };
}
