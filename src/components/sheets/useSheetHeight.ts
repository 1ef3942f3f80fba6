import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const easing = Easing.out(Easing.exp);
/** Milliseconds: a closed sheet is taken away when half the time is over and little is left to see. */
export const FADE = 500;
export const toHeight = (height: number, then?: (isDone?: boolean) => void) => {
  'worklet';
  return withTiming(height, { duration: height === 0 ? FADE : 250, easing }, then);
};

/**
 * The height of a panel that rises from the bottom while its sheet is open, with the style that follows it.
 * The panel is moved, not stretched: its body is laid out for one of two heights, never in between.
 */
export function useSheetHeight(isOpen: boolean, openHeight: number, fullHeight = openHeight) {
  const height = useSharedValue(0);
  useEffect(() => {
    height.set(toHeight(isOpen ? openHeight : 0));
  }, [isOpen, openHeight, height]);

  const panelStyle = useAnimatedStyle(() => {
    const shown = height.get();
    // One that opens lower than it stands reaches down to the bottom edge on its way.
    const laidOut = Math.max(shown, shown > openHeight ? fullHeight : openHeight);
    return { height: laidOut, transform: [{ translateY: laidOut - shown }] };
  });
  return { height, panelStyle };
}
