import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@/ports/accessors';
import { useAfter } from '@/state/useAfter';

/** Milliseconds between the two touches of a slow double tap. */
const DOUBLE_TAP = 500;

/**
 * For what appears right under the finger: it lets the second half of a double tap pass by, anew each time its screen
 * comes to the front.
 */
export function AfterDoubleTap({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [takesTouches, setTakesTouches] = useState(false);
  if (!isFocused && takesTouches) setTakesTouches(false);
  useAfter(DOUBLE_TAP, () => setTakesTouches(true), isFocused);
  return <View style={takesTouches ? undefined : styles.numb}>{children}</View>;
}

const styles = StyleSheet.create({ numb: { pointerEvents: 'none' } });
