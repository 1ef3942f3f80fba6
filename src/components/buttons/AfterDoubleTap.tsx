import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfter } from '@/state/useAfter';

/** Milliseconds between the two touches of a slow double tap. */
const DOUBLE_TAP = 500;

/** For what appears right under the finger: it lets the second half of a double tap pass by. */
export function AfterDoubleTap({ children }: { children: ReactNode }) {
  const [takesTouches, setTakesTouches] = useState(false);
  useAfter(DOUBLE_TAP, () => setTakesTouches(true));
  return <View style={takesTouches ? undefined : styles.numb}>{children}</View>;
}

const styles = StyleSheet.create({ numb: { pointerEvents: 'none' } });
