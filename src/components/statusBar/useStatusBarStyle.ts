import { useEffect } from 'react';
import { useStatusBarContext, type StatusBarStyle } from './StatusBarProvider';

/** Sets the style of the phone's status bar when the caller first shows, and leaves its colour. */
export function useStatusBarStyle(style: StatusBarStyle) {
  const { setStyle } = useStatusBarContext();
  useEffect(() => setStyle(style), [setStyle, style]);
}
