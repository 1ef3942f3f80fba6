import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

export interface CardProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function Card({ children, style, onPress }: CardProps) {
  return onPress ? (
    <HybridPressable onPress={onPress} style={[styles.card, style]}>
      {children}
    </HybridPressable>
  ) : (
    <View style={[styles.card, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: COLORS.SURFACE[100],
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[400],
    borderRadius: gridUnits(1.5),
  },
});
