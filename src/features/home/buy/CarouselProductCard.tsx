import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FavoritesIcon } from '@/components/marketplace/FavoritesIcon';
import { ProductPicture } from '@/components/marketplace/ProductPicture';
import { TagDiscount } from '@/components/marketplace/TagDiscount';
import { TAG_SIZES, TAG_VARIANTS, TagImage } from '@/components/marketplace/TagImage';
import { UnitPrice } from '@/components/marketplace/UnitPrice';
import { useProductOnCard } from '@/components/marketplace/useProductOnCard';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import type { GTagSelectItemSource } from '@/domain/tracking/analytics';
import { useTranslation } from '@/texts/TranslationProvider';

interface CarouselProductCardProps {
  product: Product;
  /** Runs before the product's page opens. */
  onPress?: () => void;
  userLocationId?: string;
  presentationSource: GTagSelectItemSource;
}

export function CarouselProductCard({
  product,
  onPress,
  userLocationId,
  presentationSource,
}: CarouselProductCardProps) {
  const { t } = useTranslation();
  const [isNotificationShown, setIsNotificationShown] = useState(false);

  const { prices, isSoldOut, isNewRelease, openDetail } = useProductOnCard(product, userLocationId, presentationSource);
  const unlessSoldOut = (color: number) => (isSoldOut ? FontColor.MEDIUM : color);

  const open = () => {
    onPress?.();
    openDetail();
  };

  // The heart stands beside the card's button, not in it: a screen reader would not find it there.
  return (
    <View style={styles.card}>
      <Touchable disabled={isSoldOut} onPress={open} style={styles.content}>
        <ProductPicture uri={product.images.mainImage} style={[styles.picture, isSoldOut && styles.faded]} />
        <TypographyLegacy.Caption numberOfLines={2} color={unlessSoldOut(FontColor.DARK)} style={styles.name}>
          {product.name}
        </TypographyLegacy.Caption>
        {isNewRelease ? (
          <TagImage variant={TAG_VARIANTS.NEW_RELEASE} size={TAG_SIZES.SMALL} />
        ) : (
          !isSoldOut && (
            <TagDiscount product={product} productPrices={prices} size="small" deactivateStyleEmptyDiscountContainer />
          )
        )}
        {isSoldOut && (
          <View style={styles.soldOut}>
            <TypographyLegacy.CaptionSmall weight={FontWeight.BOLD} alignment={FontAlignment.CENTER}>
              {t.productDetail.soldOut}
            </TypographyLegacy.CaptionSmall>
          </View>
        )}
        <View style={styles.prices}>
          <UnitPrice prices={prices} isSoldOut={isSoldOut} />
        </View>
        <TypographyLegacy.CaptionSmall
          numberOfLines={1}
          weight={FontWeight.SEMI_BOLD}
          color={unlessSoldOut(FontColor.PRIMARY)}
        >
          {product.displayEquivalence}
        </TypographyLegacy.CaptionSmall>
      </Touchable>
      <FavoritesIcon
        productExternalId={product.externalId}
        setIsNotificationShown={setIsNotificationShown}
        style={styles.heart}
      />
      <UndoNotification.Favorite
        isNotificationShown={isNotificationShown}
        setIsNotificationShown={setIsNotificationShown}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderWidth: 1, borderColor: COLORS.SURFACE[400], borderRadius: gridUnits(1) },
  content: { flexGrow: 1, gap: 2, padding: gridUnits(1) },
  heart: { top: gridUnits(1), right: gridUnits(1) },
  picture: { alignSelf: 'center', width: 80, height: 88, marginVertical: 4 },
  faded: { opacity: 0.7 },
  /** Two lines, so that neighbours keep in step. */
  name: { minHeight: 40, marginBottom: 2 },
  soldOut: { paddingVertical: 2, borderRadius: 4, backgroundColor: COLORS.SURFACE[300] },
  prices: { marginTop: 'auto' },
});
