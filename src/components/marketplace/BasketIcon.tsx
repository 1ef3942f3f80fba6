import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { cartEmptyPNG, cartFilledPNG } from '@/assets/marketplace/pictures';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

const SIDE = gridUnits(4);
const MOST_SHOWN = 999;
/** Shares of the icon's width, for one digit, two, three and more. */
const WIDTHS = [0.55, 0.65, 0.85, 1];

export function ItemCounter({ quantity }: { quantity: number }) {
  const text = quantity > MOST_SHOWN ? `${MOST_SHOWN}+` : String(quantity);
  return (
    <View style={[styles.corner, styles.badge, { width: SIDE * (WIDTHS[text.length - 1] ?? 1) }]}>
      <TypographyLegacy.CaptionSuperSmall color={FontColor.WHITE} weight={FontWeight.SEMI_BOLD}>
        {text}
      </TypographyLegacy.CaptionSuperSmall>
    </View>
  );
}

/** White. The quantity counts units, not packs. */
export const BasketIcon = ({ quantity, loader = false }: { quantity: number; loader?: boolean }) => (
  <View aria-hidden style={styles.icon}>
    <Picture source={quantity >= 1 ? cartFilledPNG : cartEmptyPNG} style={styles.icon} />
    {loader ? (
      <ActivityIndicator aria-hidden color={COLORS.PRIMARY[400]} style={styles.corner} />
    ) : (
      quantity >= 1 && <ItemCounter quantity={quantity} />
    )}
  </View>
);

const styles = StyleSheet.create({
  icon: { width: SIDE, height: SIDE },
  corner: { position: 'absolute', top: -4, right: -6 },
  badge: {
    height: SIDE * 0.55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    borderWidth: 1,
    borderColor: COLORS.SURFACE[100],
    backgroundColor: COLORS.DANGER[500],
  },
});
