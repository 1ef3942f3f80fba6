/*
 * Draws the scrolling body of a product's detail: the pictures, then the name, one tag, the price
 * and the texts. The prices are worked out once for the user's location and handed to both the
 * discount tag and the unit price, so that the two agree. The breakdown gets the product but no
 * prices from here. Nothing is kept in state, so what is shown follows from the props alone.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TagDiscount } from '@/components/marketplace/TagDiscount';
import { TagImage } from '@/components/marketplace/TagImage';
import { UnitPrice } from '@/components/marketplace/UnitPrice';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import {
  locationOf,
  productPricesFromProductLocationsGivenUserLocationId,
} from '@/domain/marketplace/productAtLocation';
import { useCarouselComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { ProductBreakdown } from './ProductBreakdown';

/** All that there is to see and read of a product. */
export function ProductFacts({ product, userLocationId }: { product: Product; userLocationId: string | undefined }) {
  const { t } = useTranslation();
  const { Carousel } = useCarouselComponent();
  const { locations, images } = product;
  // The main picture comes first. Empty or absent entries are dropped, so the length below counts
  // only pictures that can be shown.
  const pictures = [images.mainImage, ...images.secondaryImages].filter(Boolean);
  const prices = productPricesFromProductLocationsGivenUserLocationId(locations, userLocationId);
  // Stays undefined where no location is found for the user, and the discount tag then gets its
  // turn.
  const isNewRelease = locationOf(product, userLocationId)?.isNewRelease;

  // A new release hides the discount, so at most one tag is shown. Boolean() matters there: a bare
  // rate of 0 would itself be rendered, and React Native does not allow a number outside a text
  // element.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Carousel
        // Without any, one blank stands for the placeholder.
        images={pictures.length > 0 ? pictures : ['']}
        carouselHeight={PICTURE_HEIGHT}
        initialIndex={2}
        defaultImage
        zoom
        cardStyle={styles.card}
        imageStyle={styles.picture}
      />
      <View style={styles.texts}>
        <TypographyLegacy.H3 role="heading">{product.name}</TypographyLegacy.H3>
        {isNewRelease ? (
          <TagImage variant="NEW_RELEASE" size="MEDIUM" />
        ) : (
          Boolean(prices.discountRate) && (
            <TagDiscount size="big" product={product} productPrices={prices} deactivateStyleEmptyDiscountContainer />
          )
        )}
        <UnitPrice large prices={prices} />
        <TypographyLegacy.Caption>{product.displayEquivalence}</TypographyLegacy.Caption>
        <TypographyLegacy.CaptionSemiBold color={FontColor.PRIMARY}>
          {t.productDetail.getMinimumPurchaseQuantityText(product)}
        </TypographyLegacy.CaptionSemiBold>
        <View style={styles.rule} />
        <TypographyLegacy.CaptionSemiBold role="heading">
          {t.productDetail.gainPerUnit}
        </TypographyLegacy.CaptionSemiBold>
        <ProductBreakdown product={product} isBreakDownPerUnit={product.displaySize === 1} style={styles.breakdown} />
        <TypographyLegacy.CaptionSemiBold role="heading">
          {t.productDetail.description}
        </TypographyLegacy.CaptionSemiBold>
        <TypographyLegacy.Caption>{product.description}</TypographyLegacy.Caption>
      </View>
    </ScrollView>
  );
}

/**
 * In points. The component above may use it because it reads it only when it renders, but the
 * styles below read it while the module loads, so it has to stay above them. The carousel, the
 * card and the width of the picture share it and change together.
 */
const PICTURE_HEIGHT = 240;

const styles = StyleSheet.create({
  page: { paddingVertical: gridUnits(2) },
  card: { height: PICTURE_HEIGHT, aspectRatio: undefined, alignItems: 'center', backgroundColor: COLORS.SURFACE[100] },
  picture: { width: PICTURE_HEIGHT },
  texts: { gap: gridUnits(0.5), marginTop: gridUnits(1), paddingHorizontal: gridUnits(2) },
  rule: { height: 1, marginVertical: gridUnits(1.5), backgroundColor: COLORS.SURFACE[400] },
  breakdown: { marginTop: gridUnits(0.5), marginBottom: gridUnits(2) },
});
