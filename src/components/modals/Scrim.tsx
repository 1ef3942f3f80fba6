import { memo, useEffect, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ModalWindow } from '@/platform/ModalWindow';
import type { ModalWindowProps } from '@/platform/modalWindowProps';
import { useIsFocused } from '@/ports/accessors';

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

/**
 * Covers the whole screen and what it holds stands out. Both come and go gradually; on the way out nothing answers.
 * A link may open another screen meanwhile, over which it would stand: it waits until its own is in front again.
 */
export function Scrim({ isVisible, duration, style, children, ...name }: ScrimProps) {
  const isFocused = useIsFocused();
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(isVisible ? 1 : 0, { duration, easing: Easing.out(Easing.exp) }));
  }, [isVisible, duration, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  if (!isFocused) return null;
  return (
    <ModalWindow {...name}>
      <Animated.View style={[styles.scrim, style, !isVisible && styles.leaving, fade]}>
        <Kept isVisible={isVisible}>{children}</Kept>
      </Animated.View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ scrim: { flex: 1 }, leaving: { pointerEvents: 'none' } });
