/*
 * Draws a progress bar, a coloured bar on a full-width track, hidden from screen readers; the
 * caller's style comes last and so wins over the bar's own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { getPixelsHeight } from '@/components/tokens/pixels';

/** How far a form has come. The width in `style` tells it. */
export const DumpBreadcrumbs = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={styles.track}>
    <View style={[styles.bar, style]} />
  </View>
);

/**
 * Track and bar share one height, so the bar fills the track from top to bottom.
 */
const HEIGHT = getPixelsHeight(8);

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: HEIGHT,
    marginBottom: getPixelsHeight(16),
    borderRadius: gridUnits(3),
    backgroundColor: COLORS.PRIMARY[100],
  },
  bar: { height: HEIGHT, borderRadius: gridUnits(3), backgroundColor: COLORS.PRIMARY[400] },
});
