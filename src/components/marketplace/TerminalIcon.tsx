import { StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';

const MOST_SHOWN = 9;

interface TerminalIconProps {
  /** How many amounts wait to be charged. */
  quantity: number;
  color?: string;
  backgroundColor?: string;
}

export const TerminalIcon = ({ quantity, color = COLORS.SURFACE[100], backgroundColor }: TerminalIconProps) => (
  <View aria-hidden>
    <TablerIcon name="calculator" color={color} />
    {quantity > 0 && (
      <View style={[styles.badge, { backgroundColor, borderColor: color }]}>
        <TypographyLegacy.CaptionSuperSmall weight={FontWeight.SEMI_BOLD} style={{ color }}>
          {quantity > MOST_SHOWN ? `${MOST_SHOWN}+` : quantity}
        </TypographyLegacy.CaptionSuperSmall>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -8,
    right: -8,
    minWidth: 18,
    paddingHorizontal: 2,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: gridUnits(1.5),
  },
});
