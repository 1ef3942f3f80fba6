/*
 * Shows what a product costs, sells for and earns, as three rows on a card. `ProductBreakdown`
 * finds the prices for the user's location, has `breakdownOf` work out the three amounts and hands
 * them to `ProductPriceBreakdown`, which knows nothing of products. Amounts stay in cents until a
 * row formats them.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import {
  FontColor,
  FontWeight,
  TypographyLegacy,
  type TypographyLegacyProps,
} from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import { productPricesFromProductLocationsGivenUserLocationId } from '@/domain/marketplace/productAtLocation';
import { formatPriceMarketplace, type Cents } from '@/domain/money';
import { useUserLocationId } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { breakdownOf } from './breakdown';

interface ProductBreakdownProps {
  product: Product;
  /**
   * Counts as false when left out, and is passed on to `breakdownOf`.
   */
  isBreakDownPerUnit?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What one piece costs the shop, what it sells for, and what is left. */
export function ProductBreakdown({ product, isBreakDownPerUnit = false, style }: ProductBreakdownProps) {
  const { priceBreakdown } = useTranslation().t;
  const { userLocationId } = useUserLocationId();
  // Found first, because the breakdown is worked out from the prices that apply to this user's
  // location.
  const prices = productPricesFromProductLocationsGivenUserLocationId(product.locations, userLocationId);
  const { buy, sell, earn } = breakdownOf(prices, product, isBreakDownPerUnit);
  return (
    <ProductPriceBreakdown
      dropdownLabel={priceBreakdown.buy}
      dropdownAmount={buy}
      neutralLabel={priceBreakdown.sell}
      neutralAmount={sell}
      positiveLabel={priceBreakdown.earn}
      positiveAmount={earn}
      style={style}
    />
  );
}

/**
 * Labels and amounts come in pairs, and the prefix settles place and look: `dropdown` is first,
 * `neutral` second and `positive` last, in semi-bold and the success colour. No row opens or
 * folds.
 */
interface ProductPriceBreakdownProps {
  dropdownLabel: string;
  dropdownAmount: Cents;
  neutralLabel: string;
  neutralAmount: Cents;
  positiveLabel: string;
  positiveAmount: Cents;
  style?: StyleProp<ViewStyle>;
}

/**
 * The last amount is shown as given and not computed from the other two, so the caller must pass
 * three that agree. `rows.style` comes after the card's own style and overrides it.
 */
export const ProductPriceBreakdown = (rows: ProductPriceBreakdownProps) => (
  <View style={[styles.card, rows.style]}>
    <Row label={rows.dropdownLabel} cents={rows.dropdownAmount} />
    <Row label={rows.neutralLabel} cents={rows.neutralAmount} />
    <Row
      label={rows.positiveLabel}
      cents={rows.positiveAmount}
      color={FontColor.SUCCESS}
      weight={FontWeight.SEMI_BOLD}
    />
  </View>
);

/**
 * `accessible` makes the row a single element for screen readers, so the label and its amount are
 * read together. The remaining props style both texts alike.
 */
const Row = ({ label, cents, ...look }: { label: string; cents: Cents } & TypographyLegacyProps) => (
  <View accessible style={styles.row}>
    <TypographyLegacy {...look}>{label}</TypographyLegacy>
    <TypographyLegacy {...look}>{formatPriceMarketplace(cents)}</TypographyLegacy>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: gridUnits(1),
    padding: gridUnits(2),
    borderWidth: 1,
    borderColor: COLORS.SURFACE[500],
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.SURFACE[100],
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
