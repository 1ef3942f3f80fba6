import { useEffect } from 'react';
import { useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { useIsFocused } from '@/ports/accessors';

/** Colours the status bar while the caller is in front; the brand colour returns when the caller is gone. */
export function useDarkStatusBar(color: string = COLORS.PRIMARY[600]) {
  const { setColor } = useStatusBarContext();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    setColor(color);
    return () => setColor(COLORS.PRIMARY[500]);
  }, [isFocused, color, setColor]);
}
