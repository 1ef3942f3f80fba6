import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

interface RadioButtonProps {
  checked?: boolean;
  /** Without it the button is only the mark of a row that is pressed as a whole. */
  onPress?: () => void;
  accessibilityLabel?: string;
  /** "checkbox" where a second press takes the mark away. */
  role?: 'radio' | 'checkbox';
  style?: StyleProp<ViewStyle>;
  /** Of ring and dot. */
  color?: string;
}

export function RadioButton({
  checked = false,
  onPress,
  accessibilityLabel,
  role = 'radio',
  style,
  color,
}: RadioButtonProps) {
  const shown = color ?? (checked ? COLORS.PRIMARY[500] : COLORS.SURFACE[700]);
  const ring = (
    <View aria-hidden style={[styles.ring, { borderColor: shown }]}>
      {checked && <View testID="radioButtonCheckFill" style={[styles.dot, { backgroundColor: shown }]} />}
    </View>
  );
  if (!onPress) return <View style={[styles.area, style]}>{ring}</View>;
  return (
    <HybridPressable
      role={role}
      aria-checked={checked}
      aria-label={accessibilityLabel}
      hitSlop={gridUnits(1.5)}
      onPress={() => onPress()}
      style={[styles.area, style]}
    >
      {ring}
    </HybridPressable>
  );
}

const styles = StyleSheet.create({
  area: {
    width: gridUnits(3),
    height: gridUnits(3),
    borderRadius: gridUnits(2),
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    width: gridUnits(2),
    height: gridUnits(2),
    padding: gridUnits(0.25),
    borderRadius: gridUnits(2),
    borderWidth: gridUnits(0.25),
    overflow: 'hidden',
  },
  dot: { flex: 1, borderRadius: gridUnits(2) },
});
