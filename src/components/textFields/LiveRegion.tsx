import { useEffect, useRef, type ReactNode } from 'react';
import { AccessibilityInfo, View, type StyleProp, type ViewStyle } from 'react-native';
import { getPlatform } from '@/platform/getPlatform';

interface LiveRegionProps {
  /** What a screen reader tells when it changes. */
  text?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function LiveRegion({ text, style, children }: LiveRegionProps) {
  const told = useRef(text);
  useEffect(() => {
    // iOS knows no live regions.
    if (text && text !== told.current && getPlatform().isIOS) AccessibilityInfo.announceForAccessibility(text);
    told.current = text;
  }, [text]);

  return (
    <View aria-live="polite" style={style}>
      {children}
    </View>
  );
}
