/*
 * Draws a small button with a brand-coloured outline and rounded ends, for use beside other
 * content.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';

/**
 * `hitSlop` widens the touch area by one grid unit on every side without changing the layout, as
 * the button itself is low.
 */
export const OutlinedButton = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <Touchable hitSlop={gridUnits(1)} onPress={onPress} style={styles.button}>
    <TypographyLegacy.CaptionSmall weight={FontWeight.SEMI_BOLD} color={FontColor.PRIMARY}>
      {title}
    </TypographyLegacy.CaptionSmall>
  </Touchable>
);

/**
 * The radius is half the height, which makes the ends semicircles; change both together.
 */
const styles = StyleSheet.create({
  button: {
    height: gridUnits(4),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: gridUnits(1.5),
    borderWidth: 1,
    borderRadius: gridUnits(2),
    borderColor: COLORS.PRIMARY[500],
  },
});
