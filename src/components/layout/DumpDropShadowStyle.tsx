import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

interface DumpDropShadowStyleProps {
  children?: ReactNode;
  /** Over the inner bar, as a rule its height. */
  separator?: StyleProp<ViewStyle>;
}

/** The bar at the bottom of a screen that holds its buttons, above what scrolls. */
export const DumpDropShadowStyle = ({ children, separator }: DumpDropShadowStyleProps) => (
  <View style={styles.bar}>
    <View style={[styles.inner, separator]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: COLORS.WHITE,
    elevation: 8,
    shadowColor: COLORS.SURFACE[600],
    shadowOffset: { width: 0, height: -6 },
    shadowOpacity: 0.16,
    shadowRadius: 6,
  },
  inner: {
    padding: gridUnits(2),
    borderTopWidth: 1,
    borderTopColor: COLORS.SURFACE[400],
    backgroundColor: COLORS.WHITE,
  },
});
