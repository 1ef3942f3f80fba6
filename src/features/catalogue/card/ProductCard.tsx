import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FavoritesIcon } from '@/components/marketplace/FavoritesIcon';
import { NoStockModal } from '@/components/marketplace/NoStockModal';
import { ProductPicture } from '@/components/marketplace/ProductPicture';
import { TagDiscount } from '@/components/marketplace/TagDiscount';
import { TagImage } from '@/components/marketplace/TagImage';
import { UnitPrice } from '@/components/marketplace/UnitPrice';
import { useProductOnCard } from '@/components/marketplace/useProductOnCard';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import { useTranslation } from '@/texts/TranslationProvider';
import { CorrectButtonTag } from './CorrectButtonTag';
import { useCardQuantity } from './useCardQuantity';

export const PRODUCT_CARD_HEIGHT = 380;

/** What a list tells all of its cards alike. A new function among these draws every card again. */
export interface CardSettings {
  userLocationId: string | undefined;
  /** The list's name for analytics. */
  presentationSource: string;
  setAddQuantityCount: (isShown: boolean) => void;
  setIsFavoriteNotificationShown?: (isShown: boolean) => void;
  refetchProducts?: () => unknown;
}

export const ProductCard = memo(function ProductCard({
  product,
  userLocationId,
  presentationSource,
  setAddQuantityCount,
  setIsFavoriteNotificationShown,
  refetchProducts,
}: CardSettings & { product: Product }) {
  const { t } = useTranslation();
  const [isNoStockShown, setIsNoStockShown] = useState(false);
  const {
    prices,
    quantityAvailable,
    isSoldOut,
    isNewRelease,
    openDetail: handlePress,
  } = useProductOnCard(product, userLocationId, presentationSource);
  const quantity = useCardQuantity({
    product,
    userLocationId,
    quantityAvailable,
    onAdded: () => setAddQuantityCount(true),
    onNoStock: () => setIsNoStockShown(true),
  });

  const color = isSoldOut ? FontColor.MEDIUM : FontColor.DARK;

  // The buttons lie over the card, not in it: a screen reader would not reach a button inside a button.
  return (
    <View testID="ProductCard" style={styles.card}>
      <Pressable
        testID="ProductCardPress"
        role="button"
        disabled={isSoldOut || quantity.isLoading}
        onPress={handlePress}
        style={styles.face}
      >
        <ProductPicture uri={product.images.mainImage} style={[styles.picture, isSoldOut && styles.faded]} />
        <TypographyLegacy.Caption numberOfLines={3} color={color}>
          {product.name}
        </TypographyLegacy.Caption>
        <UnitPrice prices={prices} isSoldOut={isSoldOut} />
        <TypographyLegacy.CaptionSmall numberOfLines={2} color={color}>
          {product.displayEquivalence}
        </TypographyLegacy.CaptionSmall>
        <TypographyLegacy.CaptionSmall
          numberOfLines={2}
          weight={FontWeight.SEMI_BOLD}
          color={isSoldOut ? FontColor.MEDIUM : FontColor.PRIMARY}
        >
          {t.productDetail.getMinimumPurchaseQuantityText(product)}
        </TypographyLegacy.CaptionSmall>
        <View style={styles.tag}>
          {isNewRelease ? (
            <TagImage variant="NEW_RELEASE" size="MEDIUM" />
          ) : (
            !isSoldOut && <TagDiscount size="small" product={product} productPrices={prices} />
          )}
        </View>
      </Pressable>
      <View pointerEvents="box-none" style={styles.buttons}>
        <CorrectButtonTag product={product} quantityAvailable={quantityAvailable} {...quantity} />
      </View>
      <FavoritesIcon
        productExternalId={product.externalId}
        setIsNotificationShown={setIsFavoriteNotificationShown}
        refetchProducts={refetchProducts}
        style={styles.heart}
      />
      <NoStockModal visible={isNoStockShown} onClose={() => setIsNoStockShown(false)} />
    </View>
  );
});

const INSET = gridUnits(2);
const PICTURE_TOP = gridUnits(4);
const PICTURE_SIDE = gridUnits(16);

const styles = StyleSheet.create({
  card: { height: PRODUCT_CARD_HEIGHT },
  face: { flex: 1, gap: gridUnits(0.5), paddingTop: PICTURE_TOP, paddingHorizontal: INSET },
  picture: { alignSelf: 'flex-end', width: PICTURE_SIDE, height: PICTURE_SIDE, marginBottom: gridUnits(4) },
  faded: { opacity: 0.7 },
  tag: { position: 'absolute', top: gridUnits(1.5), left: INSET },
  heart: { top: gridUnits(1.5), right: INSET },
  buttons: { position: 'absolute', top: PICTURE_TOP + PICTURE_SIDE - gridUnits(1), left: INSET, right: INSET },
});
