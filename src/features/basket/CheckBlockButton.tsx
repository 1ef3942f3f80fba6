import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { RadioButton } from '@/components/selectors/RadioButton';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';

interface CheckBlockButtonProps {
  checked: boolean;
  children?: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the radio. */
  accessibilityLabel: string;
  /** Only the look: presses still arrive. */
  disabled?: boolean;
}

function getRadioButtonBackground(checked: boolean, disabled: boolean) {
  if (disabled) return COLORS.SURFACE[200];
  return checked ? COLORS.PRIMARY[100] : COLORS.SURFACE[100];
}

/** One of several choices. A finger presses all of it; a screen reader finds the radio and what stands beside it. */
export const CheckBlockButton = ({
  checked,
  children,
  onPress,
  style,
  accessibilityLabel,
  disabled = false,
}: CheckBlockButtonProps) => (
  <HybridPressable
    testID="blockButton"
    role="none"
    accessible={false}
    tabIndex={-1}
    focusColor={COLORS.PRIMARY[100]}
    onPress={() => onPress()}
    style={[styles.block, style]}
  >
    <View style={[styles.cell, styles.left, checked && styles.checked, checked && styles.tinted]}>
      <RadioButton
        checked={checked}
        onPress={onPress}
        accessibilityLabel={accessibilityLabel}
        color={disabled ? COLORS.SURFACE[400] : COLORS.PRIMARY[500]}
        style={{ backgroundColor: getRadioButtonBackground(checked, disabled) }}
      />
    </View>
    <View style={[styles.cell, styles.right, checked && styles.checked]}>{children}</View>
  </HybridPressable>
);

const CORNER = gridUnits(1.5);

const styles = StyleSheet.create({
  block: { flexDirection: 'row', borderRadius: CORNER },
  cell: { justifyContent: 'center', borderWidth: 1, borderColor: COLORS.SURFACE[400] },
  left: { padding: gridUnits(1), borderTopLeftRadius: CORNER, borderBottomLeftRadius: CORNER },
  right: {
    flex: 1,
    padding: gridUnits(1.5),
    borderLeftWidth: 0,
    borderTopRightRadius: CORNER,
    borderBottomRightRadius: CORNER,
  },
  checked: { borderColor: COLORS.PRIMARY[500] },
  tinted: { backgroundColor: COLORS.PRIMARY[100] },
});
