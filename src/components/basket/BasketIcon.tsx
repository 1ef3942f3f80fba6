import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { cartFillImage, cartNoFillImage } from '@/assets/basket/pictures';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

const SIDE = 32;

/** As shares of the icon, by the number of digits. */
const BADGES = [
  { width: 0.55, height: 0.55 },
  { width: 0.65, height: 0.55 },
  { width: 0.85, height: 0.55 },
];

export function ItemCounter({ quantity }: { quantity: number }) {
  const { width, height } = BADGES[String(quantity).length - 1] ?? { width: 1, height: 1 };
  return (
    <View style={[styles.corner, styles.badge, { width: width * SIDE, height: height * SIDE }]}>
      <TypographyLegacy
        size={10}
        weight={FontWeight.SEMI_BOLD}
        color={FontColor.WHITE}
        alignment={FontAlignment.CENTER}
      >
        {quantity > 999 ? '999+' : quantity}
      </TypographyLegacy>
    </View>
  );
}

/** A white basket with the units that it holds. */
export function BasketIcon({ quantity, loader = false }: { quantity: number; loader?: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.icon}>
      <Picture source={quantity >= 1 ? cartFillImage : cartNoFillImage} style={styles.icon} />
      {loader ? (
        <ActivityIndicator aria-label={t.common.loading} color={COLORS.PRIMARY[400]} style={styles.corner} />
      ) : (
        quantity >= 1 && <ItemCounter quantity={quantity} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: SIDE, height: SIDE },
  corner: { position: 'absolute', top: -4, right: -6 },
  badge: {
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    borderWidth: 1,
    borderColor: COLORS.SURFACE[100],
    backgroundColor: COLORS.DANGER[500],
  },
});
