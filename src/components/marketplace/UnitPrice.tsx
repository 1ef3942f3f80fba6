import { StyleSheet, View } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, FontSize, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import type { ProductPrices } from '@/domain/marketplace/Product';
import { formatPriceMarketplace } from '@/domain/money';

interface UnitPriceProps {
  prices: ProductPrices;
  large?: boolean;
  isSoldOut?: boolean;
}

/** What one unit costs and, on offer, what it cost before. */
export const UnitPrice = ({ prices: { priceAfterTaxes, oldPrice }, large, isSoldOut }: UnitPriceProps) => (
  <View style={styles.row}>
    <TypographyLegacy
      size={large ? FontSize.XL : FontSize.BASE}
      weight={large ? FontWeight.SEMI_BOLD : FontWeight.BOLD}
      color={isSoldOut ? FontColor.MEDIUM : FontColor.DARK}
    >
      {formatPriceMarketplace(priceAfterTaxes)}
    </TypographyLegacy>
    {oldPrice > 0 && (
      <TypographyLegacy
        size={large ? FontSize.BASE : FontSize.SM}
        color={isSoldOut ? FontColor.MEDIUM : FontColor.DANGER}
        style={styles.struck}
      >
        {formatPriceMarketplace(oldPrice)}
      </TypographyLegacy>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gridUnits(0.75) },
  struck: { textDecorationLine: 'line-through' },
});
