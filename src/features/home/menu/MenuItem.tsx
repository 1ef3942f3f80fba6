import { StyleSheet, View } from 'react-native';
import type { IconPair } from '@/assets/home/icons';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface MenuItemProps {
  /** Ignores touches, and looks the same. */
  disabled?: boolean;
  selected?: boolean;
  iconName: IconPair;
  label: string;
  onPress: () => void;
  onPressIn: () => void;
  onPressOut: () => void;
}

export const MenuItem = ({ disabled = false, selected = false, iconName, label, ...touches }: MenuItemProps) => (
  <HybridPressable aria-label={label} disabled={disabled} {...touches} style={styles.item}>
    <View style={styles.row}>
      <Picture source={selected ? iconName.fill : iconName.outline} style={styles.icon} />
      <TypographyLegacy.Caption
        color={selected ? FontColor.PRIMARY : FontColor.DARK}
        weight={selected ? FontWeight.BOLD : FontWeight.REGULAR}
      >
        {label}
      </TypographyLegacy.Caption>
    </View>
  </HybridPressable>
);

const styles = StyleSheet.create({
  item: { paddingHorizontal: gridUnits(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), paddingVertical: gridUnits(2) },
  icon: { width: gridUnits(3), height: gridUnits(3) },
});
