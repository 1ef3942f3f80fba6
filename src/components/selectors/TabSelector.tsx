import { StyleSheet, View, type ViewProps } from 'react-native';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';

interface TabSelectorProps<Value extends string> extends ViewProps {
  /** From left to right. */
  options: readonly { label: string; value: Value }[];
  /** A value that no option has selects none. */
  selectedValue: Value | '';
  onValueChange: (value: Value, index: number) => void;
  disabled?: boolean;
}

/** One value out of a few, in segments that share a frame. */
export function TabSelector<Value extends string>({
  options,
  selectedValue,
  onValueChange,
  disabled = false,
  style,
  ...others
}: TabSelectorProps<Value>) {
  const tint = COLORS.PRIMARY[disabled ? 300 : 500];
  const last = options.length - 1;
  return (
    <View role="radiogroup" {...others} style={[styles.row, style]}>
      {options.map(({ label, value }, index) => {
        const isSelected = value === selectedValue;
        return (
          <HybridPressable
            key={value}
            role="radio"
            aria-checked={isSelected}
            aria-disabled={disabled}
            disabled={disabled || isSelected}
            onPress={() => onValueChange(value, index)}
            style={[
              styles.segment,
              { borderColor: tint, backgroundColor: isSelected ? tint : COLORS.SURFACE[100] },
              index === 0 && styles.first,
              index === last ? styles.last : styles.joined,
            ]}
          >
            <TypographyLegacy.Headline
              alignment={FontAlignment.CENTER}
              numberOfLines={1}
              style={{ color: isSelected ? COLORS.SURFACE[100] : tint }}
            >
              {label}
            </TypographyLegacy.Headline>
          </HybridPressable>
        );
      })}
    </View>
  );
}

const RADIUS = 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 40 },
  segment: { flex: 1, justifyContent: 'center', borderWidth: 2 },
  /** The next segment draws the border between them. */
  joined: { borderRightWidth: 0 },
  first: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  last: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
