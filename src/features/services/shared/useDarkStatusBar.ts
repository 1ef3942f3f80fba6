import { useEffect } from 'react';
import { StatusBarStyle, useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';

interface DarkStatusBar {
  color?: string;
  /** The brand colour returns when the caller is gone. */
  restores?: boolean;
}

export function useDarkStatusBar({ color = COLORS.PRIMARY[600], restores = false }: DarkStatusBar = {}) {
  const { setColor } = useStatusBarContext();
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, color);
  useEffect(() => (restores ? () => setColor(COLORS.PRIMARY[500]) : undefined), [restores, setColor]);
}
