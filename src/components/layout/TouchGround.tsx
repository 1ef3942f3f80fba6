import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Milliseconds between the two touches of a slow double tap. */
const DOUBLE_TAP = 500;
/** Points by which the second may miss the first. */
const MISS = 40;

/** Of the shield over the latest touch. */
let place = { left: -2 * MISS, top: -2 * MISS };
const shields = new Set<() => void>();

function hear({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  place = { left: pageX - MISS, top: pageY - MISS };
  return false;
}

/**
 * For whenever something has appeared that may stand right under the finger: the second half of a double tap passes it
 * by. Screens and windows see to it themselves.
 */
export const letDoubleTapPass = () => shields.forEach((raise) => raise());

/** What all that can be touched stands on: the whole application, and each window of its own. */
export function TouchGround({ children }: { children: ReactNode }) {
  const [shield, setShield] = useState<typeof place>();
  useLayoutEffect(() => {
    const raise = () => setShield({ ...place });
    shields.add(raise);
    return () => void shields.delete(raise);
  }, []);
  useEffect(() => {
    if (!shield) return undefined;
    const timer = setTimeout(() => setShield(undefined), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [shield]);
  return (
    <GestureHandlerRootView onStartShouldSetResponderCapture={hear} style={styles.full}>
      {children}
      {shield && <View collapsable={false} style={[styles.shield, shield]} />}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  shield: { position: 'absolute', zIndex: 2, width: 2 * MISS, height: 2 * MISS },
});
