import { useEffect } from 'react';
import { StatusBarStyle, useStatusBarContext } from '@/components/statusBar/StatusBarProvider';

export function useDarkStatusBar() {
  const { setStyle } = useStatusBarContext();
  useEffect(() => setStyle(StatusBarStyle.DARK_CONTENT), [setStyle]);
}
