import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Product, ProductPrices } from '@/domain/marketplace/Product';
import { getDiscountPercentage } from '@/domain/money';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, FontSize, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';

const sizes = {
  small: { pill: { width: 60, height: 20 }, icon: 16, label: FontSize.XS },
  big: { pill: { width: 84, height: 32, marginVertical: gridUnits(1) }, icon: 22, label: FontSize.BASE },
};

interface TagDiscountProps {
  product: Pick<Product, 'displaySize'>;
  productPrices: ProductPrices;
  size: keyof typeof sizes;
  style?: StyleProp<ViewStyle>;
  /** A product that is not on offer keeps no room for the tag. */
  deactivateStyleEmptyDiscountContainer?: boolean;
}

export function TagDiscount({
  product,
  productPrices,
  size,
  style,
  deactivateStyleEmptyDiscountContainer,
}: TagDiscountProps) {
  const percentage = getDiscountPercentage(productPrices, product);
  if (!percentage) return <View style={!deactivateStyleEmptyDiscountContainer && styles.empty} />;
  const { pill, icon, label } = sizes[size];
  return (
    <View style={style}>
      <View testID="tag-discount" style={[styles.pill, pill]}>
        <TablerIcon name="tag" size={icon} color={COLORS.SURFACE[100]} />
        <TypographyLegacy size={label} weight={FontWeight.SEMI_BOLD} color={FontColor.WHITE}>
          {`-${percentage}`}
        </TypographyLegacy>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { height: gridUnits(3) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 4,
    backgroundColor: COLORS.DANGER[500],
  },
});
