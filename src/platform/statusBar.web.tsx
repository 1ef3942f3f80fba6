import { useEffect, useState } from 'react';

/**
 * A phone's browser colours its own bars by the page's first theme colour, and picks the content style for it. As on a
 * phone, the bar that was drawn last holds until it goes.
 */
export function PlatformStatusBar({ color }: { style: string; color: string }) {
  const [theme] = useState(() => Object.assign(document.createElement('meta'), { name: 'theme-color' }));
  useEffect(() => theme.setAttribute('content', color), [theme, color]);
  useEffect(() => {
    document.head.prepend(theme);
    return () => theme.remove();
  }, [theme]);
  return null;
}
