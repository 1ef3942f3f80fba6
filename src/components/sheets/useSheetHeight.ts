import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const easing = Easing.out(Easing.exp);
/** Milliseconds: a closed sheet is taken away when half the time is over and little is left to see. */
export const FADE = 500;
export const toHeight = (height: number) => {
  'worklet';
  return withTiming(height, { duration: height === 0 ? FADE : 250, easing });
};

/** The height of a panel that rises from the bottom while its sheet is open, with the style that follows it. */
export function useSheetHeight(isOpen: boolean, openHeight: number) {
  const height = useSharedValue(0);
  useEffect(() => {
    height.set(toHeight(isOpen ? openHeight : 0));
  }, [isOpen, openHeight, height]);

  // Below its opening height the panel is moved, not squeezed: its body is laid out once.
  const panelStyle = useAnimatedStyle(() => ({
    height: Math.max(height.get(), openHeight),
    transform: [{ translateY: Math.max(openHeight - height.get(), 0) }],
  }));
  return { height, panelStyle };
}
