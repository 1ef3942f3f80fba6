import { FlatList, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import type { GTagSelectItemSource } from '@/domain/tracking/analytics';
import { useTranslation } from '@/texts/TranslationProvider';
import { CarouselProductCard } from './CarouselProductCard';

interface ProductsCarouselProps {
  carouselTitle: string;
  products: Product[];
  /** Of the whole list behind the carousel. */
  totalProducts: number;
  userLocationId?: string;
  onSeeMorePress: () => void;
  onProductPress?: () => void;
  presentationSource: GTagSelectItemSource;
}

function SeeAllCard({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable onPress={onPress} style={styles.seeAll}>
      <TablerIcon name="arrow-right" size={30} color={COLORS.SURFACE[100]} />
      <TypographyLegacy.Headline color={FontColor.WHITE} alignment={FontAlignment.CENTER}>
        {t.marketplace.seeAll}
      </TypographyLegacy.Headline>
    </Touchable>
  );
}

export function ProductsCarousel({
  carouselTitle,
  products,
  totalProducts,
  userLocationId,
  onSeeMorePress,
  onProductPress,
  presentationSource,
}: ProductsCarouselProps) {
  const { t } = useTranslation();
  if (products.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <TypographyLegacy.H4 role="heading" style={styles.title}>
          {carouselTitle}
        </TypographyLegacy.H4>
        <Button.Tertiary
          small
          title={t.marketplace.seeMoreWithQuantity(totalProducts)}
          typographyProps={{ weight: FontWeight.REGULAR }}
          onPress={onSeeMorePress}
        />
      </View>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={products}
        extraData={userLocationId}
        keyExtractor={({ productId }) => productId}
        renderItem={({ item }) => (
          <View style={styles.slot}>
            <CarouselProductCard
              product={item}
              userLocationId={userLocationId}
              presentationSource={presentationSource}
              onPress={onProductPress}
            />
          </View>
        )}
        ListFooterComponent={<SeeAllCard onPress={onSeeMorePress} />}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const CARD_WIDTH = 152;

const styles = StyleSheet.create({
  section: { marginTop: gridUnits(2) },
  header: { flexDirection: 'row', alignItems: 'center', marginLeft: gridUnits(2), marginBottom: gridUnits(1) },
  title: { flex: 1 },
  cards: { paddingHorizontal: gridUnits(2) },
  slot: { width: CARD_WIDTH, marginRight: gridUnits(1) },
  seeAll: {
    flexGrow: 1,
    width: CARD_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(1),
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.PRIMARY[500],
  },
});
