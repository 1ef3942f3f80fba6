import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';

export const TOP_BAND = gridUnits(12);

/** Milliseconds from one end of the frame to the other. */
const SWEEP = 2000;

/** Darkens all but a frame of so many points in height, which a red bar sweeps. */
export function ScanBarcodeMask({ frameHeight }: { frameHeight: number }) {
  const lowest = frameHeight - gridUnits(1);
  const risen = useSharedValue(0);
  useEffect(() => risen.set(withRepeat(withTiming(1, { duration: SWEEP, easing: Easing.linear }), -1, true)), [risen]);
  const sweep = useAnimatedStyle(() => ({ transform: [{ translateY: lowest * (1 - risen.get()) }] }));

  return (
    <View style={styles.mask}>
      <View style={[styles.shade, { height: TOP_BAND }]} />
      <View style={[styles.middle, { height: frameHeight }]}>
        <View style={[styles.shade, styles.side]} />
        <View style={styles.full}>
          <Animated.View style={[styles.bar, sweep]} />
          <View style={[styles.corner, { top: 0, left: 0, borderTopWidth: 4, borderLeftWidth: 4 }]} />
          <View style={[styles.corner, { top: 0, right: 0, borderTopWidth: 4, borderRightWidth: 4 }]} />
          <View style={[styles.corner, { bottom: 0, left: 0, borderBottomWidth: 4, borderLeftWidth: 4 }]} />
          <View style={[styles.corner, { bottom: 0, right: 0, borderBottomWidth: 4, borderRightWidth: 4 }]} />
        </View>
        <View style={[styles.shade, styles.side]} />
      </View>
      <View style={[styles.shade, styles.full]} />
    </View>
  );
}

const styles = StyleSheet.create({
  mask: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  shade: { opacity: 0.5, backgroundColor: COLORS.SURFACE[900] },
  middle: { flexDirection: 'row' },
  side: { width: gridUnits(2) },
  full: { flex: 1 },
  bar: { height: 3, marginHorizontal: gridUnits(1), backgroundColor: COLORS.DANGER[400] },
  corner: { position: 'absolute', width: gridUnits(5), height: gridUnits(5), borderColor: COLORS.WHITE },
});
