import { memo, useEffect, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { ModalWindowProps } from '@/platform/modalWindowProps';
import { ScreenWindow } from './ScreenWindow';

interface ScrimProps extends ModalWindowProps {
  isVisible: boolean;
  /** Milliseconds. */
  duration: number;
  style: StyleProp<ViewStyle>;
}

/** What is leaving stays as it was: its owner has often cleared the texts already. */
const Kept = memo(
  ({ children }: { isVisible: boolean; children: ReactNode }) => children,
  (_, { isVisible }) => !isVisible,
);
Kept.displayName = 'Kept';

/** Covers the whole screen and what it holds stands out. Both come and go gradually; on the way out nothing answers. */
export function Scrim({ isVisible, duration, style, children, ...name }: ScrimProps) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(isVisible ? 1 : 0, { duration, easing: Easing.out(Easing.exp) }));
  }, [isVisible, duration, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <ScreenWindow isLeaving={!isVisible} {...name}>
      <Animated.View style={[styles.scrim, style, !isVisible && styles.leaving, fade]}>
        <Kept isVisible={isVisible}>{children}</Kept>
      </Animated.View>
    </ScreenWindow>
  );
}

const styles = StyleSheet.create({ scrim: { flex: 1 }, leaving: { pointerEvents: 'none' } });
