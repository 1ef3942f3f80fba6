import { useEffect } from 'react';
import { useIsFocused } from '@/ports/accessors';
import { useStatusBarContext, type StatusBarStyle } from './StatusBarProvider';

/** Gives the phone's status bar its look each time the calling screen gains the focus. */
export function useStatusBarOnFocus(style: StatusBarStyle, color: string) {
  const { setStyle, setColor } = useStatusBarContext();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    setStyle(style);
    setColor(color);
  }, [isFocused, style, color, setStyle, setColor]);
}
