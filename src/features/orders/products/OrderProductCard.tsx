/*
 * Shows one bought product with its picture, discount, prices, quantity and a favourites icon. The
 * prices are worked out from the locations of the product and the location of the user, then
 * multiplied by the quantity. The line total stands out, and the price of a single item is given
 * at the end.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/layout/Card';
import { FavoritesIcon } from '@/components/marketplace/FavoritesIcon';
import { ProductPicture } from '@/components/marketplace/ProductPicture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import { productPricesFromProductLocationsGivenUserLocationId } from '@/domain/marketplace/productAtLocation';
import { formatPriceMarketplace, getDiscountPercentage } from '@/domain/money';
import { useUserLocationId } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';

export function OrderProductCard({ product, quantity }: { product: Product; quantity: number }) {
  const { t } = useTranslation();
  const { userLocationId } = useUserLocationId();
  // All amounts below come from this one result, so the total, the struck price and the price per
  // item belong to the same location.
  const prices = productPricesFromProductLocationsGivenUserLocationId(product.locations, userLocationId);
  const discount = getDiscountPercentage(prices, product);
  // With priceAfterTaxes 50, oldPrice 60 and quantity 3, the heading shows 150 with 180 struck
  // through, and the last line gives 50 per item. An old price of 0 means that there is none to
  // show. The double negation on discount matters: a bare 0 would be rendered as a child, and
  // React Native does not allow loose text inside a View. The unit is singular for a quantity of
  // exactly 1.
  return (
    <Card style={styles.card}>
      <ProductPicture uri={product.images.mainImage} style={styles.picture} />
      <View style={styles.words}>
        {!!discount && (
          <TypographyLegacy.CaptionSmall color={FontColor.WARNING} weight={FontWeight.BOLD}>
            {t.orderDetail.productCard.discountBy(`-${discount}`)}
          </TypographyLegacy.CaptionSmall>
        )}
        <TypographyLegacy.H4 style={styles.price}>
          {formatPriceMarketplace(prices.priceAfterTaxes * quantity)}{' '}
          {prices.oldPrice > 0 && (
            <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM} style={styles.struck}>
              {formatPriceMarketplace(prices.oldPrice * quantity)}
            </TypographyLegacy.CaptionSmall>
          )}
        </TypographyLegacy.H4>
        <TypographyLegacy.Caption numberOfLines={2}>{product.name}</TypographyLegacy.Caption>
        <TypographyLegacy.CaptionSmall numberOfLines={2} color={FontColor.MEDIUM}>
          {product.displayEquivalence}
        </TypographyLegacy.CaptionSmall>
        <TypographyLegacy.Caption weight={FontWeight.BOLD}>
          {t.productCard.boughtItems(quantity, quantity === 1 ? product.singleDisplayUnit : product.manyDisplayUnit)}
        </TypographyLegacy.Caption>
        <TypographyLegacy.Caption color={FontColor.MEDIUM}>
          {t.productCard.pricePerItem(formatPriceMarketplace(prices.priceAfterTaxes), product.singleDisplayUnit)}
        </TypographyLegacy.Caption>
      </View>
      <FavoritesIcon productExternalId={product.externalId} />
    </Card>
  );
}

/**
 * The words take the width between the picture and the icon, so a long name wraps or is cut after
 * two lines instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(2),
    paddingBottom: gridUnits(1.5),
    borderRadius: 0,
  },
  picture: { width: gridUnits(10), height: gridUnits(10) },
  words: { flex: 1 },
  price: { marginRight: gridUnits(3) },
  struck: { textDecorationLine: 'line-through' },
});
