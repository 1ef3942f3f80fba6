import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ProductPicture } from '@/components/marketplace/ProductPicture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { BasketItem } from '@/domain/marketplace/Basket';
import { BasketCheckoutFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { packsOf } from './couponTexts';

const ExcludedItemListItem = ({ excludedItem, separator }: { excludedItem: BasketItem; separator: boolean }) => (
  <View style={[styles.row, separator && styles.separator]}>
    <ProductPicture uri={excludedItem.product.images.mainImage} style={styles.picture} />
    <View style={styles.words}>
      <TypographyLegacy.CaptionSemiBold>{excludedItem.product.name}</TypographyLegacy.CaptionSemiBold>
      <TypographyLegacy.Caption color={FontColor.MEDIUM}>{packsOf(excludedItem)}</TypographyLegacy.Caption>
    </View>
  </View>
);

/** The lines that a coupon leaves at their price. */
export function ExcludedItems() {
  const { t } = useTranslation();
  const { items } = useParams(Route.EXCLUDED_ITEMS);
  const [sorted] = useState(() => [...items].sort((a, b) => a.product.name.localeCompare(b.product.name)));
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.list}>
        <TypographyLegacy.Caption>{t.basketCheckout.excludedItems.description}</TypographyLegacy.Caption>
        {sorted.map((item, index) => (
          <ExcludedItemListItem key={index} excludedItem={item} separator={index < sorted.length - 1} />
        ))}
      </ScrollView>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  list: { padding: gridUnits(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(2), paddingVertical: gridUnits(2) },
  separator: { borderBottomWidth: 0.8, borderBottomColor: COLORS.NOT_SO_GRAY },
  picture: { width: gridUnits(8), height: gridUnits(8) },
  words: { flex: 1 },
});
