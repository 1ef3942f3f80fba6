import { StyleSheet, View } from 'react-native';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

interface HeaderDatePickerProps {
  title: string;
  previousAction: () => void;
  nextAction: () => void;
  previousAccesibilityLabel: string;
  nextAccesibilityLabel: string;
}

export const HeaderDatePicker = ({
  title,
  previousAction,
  nextAction,
  previousAccesibilityLabel,
  nextAccesibilityLabel,
}: HeaderDatePickerProps) => (
  <View style={styles.row}>
    <Arrow name="chevron-left" label={previousAccesibilityLabel} onPress={previousAction} />
    <TypographyLegacy.H4
      aria-live="polite"
      alignment={FontAlignment.CENTER}
      color={FontColor.PRIMARY500}
      style={styles.title}
    >
      {title}
    </TypographyLegacy.H4>
    <Arrow name="chevron-right" label={nextAccesibilityLabel} onPress={nextAction} />
  </View>
);

const Arrow = ({ name, label, onPress }: { name: TablerIconName; label: string; onPress: () => void }) => (
  <HybridPressable aria-label={label} hitSlop={gridUnits(1)} onPress={onPress} style={styles.arrow}>
    <TablerIcon name={name} size={28} color={COLORS.PRIMARY[500]} />
  </HybridPressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  arrow: {
    width: gridUnits(4),
    height: gridUnits(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY[100],
  },
});
