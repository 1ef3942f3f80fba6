import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BrandCard, tileStyles } from '@/components/marketplace/BrandCard';
import { CARD_SIZE, CARD_SPACER, SeeAllCardDump } from '@/components/marketplace/CardDump';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RootFlowName } from '@/navigation/routes';
import { useComponentCarousel, useNavigation } from '@/ports/accessors';
import { useMarketplaceHomeBrands } from '@/state/catalogue';
import { useCategoryGroupedBrandsTotal } from '@/state/productLists';
import { useTranslation } from '@/texts/TranslationProvider';

/** The title promises "more than" a number, and keeps this far below the true one. */
const MARGIN = 5;

export function BrandsCarousel() {
  const { t } = useTranslation();
  const { ComponentCarousel } = useComponentCarousel();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { brands, isLoading } = useMarketplaceHomeBrands();
  const total = useCategoryGroupedBrandsTotal();

  if (isLoading) {
    return (
      <ActivityIndicator
        size="large"
        accessibilityLabel={t.common.loading}
        color={COLORS.PRIMARY[400]}
        style={styles.loading}
      />
    );
  }
  return (
    <View style={styles.section}>
      <TypographyLegacy.H4 role="heading" style={styles.title}>
        {total > MARGIN ? t.brands.overNBrands(total - MARGIN) : t.brands.title}
      </TypographyLegacy.H4>
      <ComponentCarousel
        data={brands ? [...brands, null] : []}
        keyExtractor={(brand) => brand?.brandId ?? 'null'}
        renderItem={({ item }) =>
          item ? (
            <BrandCard brand={item} type="CIRCLE" />
          ) : (
            <SeeAllCardDump
              testID="brand-carousel-all-brands"
              text={t.brands.seeAll}
              accessibilityLabel={t.brands.seeAllBrands}
              onPress={currentFlow.pushToAllBrands}
            />
          )
        }
        itemWidth={CARD_SIZE + CARD_SPACER}
        firstItemAlignment="start"
        spaceHeadTail={gridUnits(2)}
        style={tileStyles.carousel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: gridUnits(2) },
  title: { marginHorizontal: gridUnits(2) },
  /** As high as the section, so that nothing below it jumps. */
  loading: { height: CARD_SIZE + 79 },
});
