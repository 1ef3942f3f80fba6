import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@/ports/accessors';
import { useAfter } from '@/state/useAfter';

/** Milliseconds between the two touches of a slow double tap. */
const DOUBLE_TAP = 500;

/** False for the time of a double tap, anew each time the screen comes to the front. */
function useTakesTouches() {
  const isFocused = useIsFocused();
  const [takesTouches, setTakesTouches] = useState(false);
  if (!isFocused && takesTouches) setTakesTouches(false);
  useAfter(DOUBLE_TAP, () => setTakesTouches(true), isFocused);
  return takesTouches;
}

/**
 * For what appears right under the finger: it lets the second half of a double tap pass by. Its own view is always
 * kept: a phone would hang the buttons elsewhere when it comes or goes, and a screen reader would lose its place.
 */
export const AfterDoubleTap = ({ children }: { children: ReactNode }) => (
  <View collapsable={false} style={useTakesTouches() ? undefined : styles.numb}>
    {children}
  </View>
);

/** Catches that second half for all that lies around and beneath it. */
export const DoubleTapShield = () => (useTakesTouches() ? null : <View collapsable={false} style={styles.shield} />);

const styles = StyleSheet.create({
  numb: { pointerEvents: 'none' },
  shield: { ...StyleSheet.absoluteFill, zIndex: 2 },
});
