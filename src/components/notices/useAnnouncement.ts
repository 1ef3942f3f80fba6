import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a phone's screen reader tell a notice that does not take the focus. In a browser the role "alert" does it. */
export function useAnnouncement(...lines: string[]) {
  const text = lines.join('\n').trim();
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
