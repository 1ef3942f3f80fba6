import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { COLORS } from '../tokens/colors';

const FADE = 150;

interface TooltipProps {
  isVisible?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  triangleStyle?: StyleProp<ViewStyle>;
}

/** A bubble with a pointer above the right end of its parent. */
export function Tooltip({ isVisible = false, children, style, triangleStyle }: TooltipProps) {
  if (!isVisible) return null;
  return (
    <Animated.View
      role="status"
      aria-live="polite"
      entering={FadeIn.duration(FADE)}
      exiting={FadeOut.duration(FADE)}
      style={[styles.bubble, style]}
    >
      {children}
      <View style={[styles.pointer, triangleStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    zIndex: 100,
    top: -32,
    right: 16,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: COLORS.PRIMARY[400],
  },
  pointer: {
    position: 'absolute',
    top: 34,
    right: 24,
    borderTopWidth: 10,
    borderTopColor: COLORS.PRIMARY[400],
    borderRightWidth: 8,
    borderLeftWidth: 8,
    borderLeftColor: COLORS.TRANSPARENT,
    borderRightColor: COLORS.TRANSPARENT,
  },
});
