/*
 * Draws a row of fixed height that pushes its children to its two ends and has a line beneath it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';

/** The strip above a grid, with one thing at each end. */
export const ControlsBar = ({ style, ...others }: ViewProps) => <View {...others} style={[styles.bar, style]} />;

/**
 * A caller's `style` stands after `bar` in the array, so it wins where both set the same property.
 */
const styles = StyleSheet.create({
  bar: {
    height: gridUnits(6),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: COLORS.SURFACE[400],
    backgroundColor: COLORS.SURFACE[100],
  },
});
