import { useEffect } from 'react';

/** A phone's browser colours its own bars by the page's theme colour, and picks the content style for it. */
export function PlatformStatusBar({ color }: { style: string; color: string }) {
  useEffect(() => {
    let theme = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
    if (!theme) {
      theme = document.createElement('meta');
      theme.name = 'theme-color';
      document.head.append(theme);
    }
    theme.content = color;
  }, [color]);
  return null;
}
