/*
 * Chooses one of three controls for a card: a notice when the product is out of stock, an add
 * button when none of it is taken, or else a stepper. It keeps no state; presses go to the card's
 * two handlers, and the new count comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { QuantityController } from '@/components/marketplace/QuantityController';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import { useTranslation } from '@/texts/TranslationProvider';

/** Quantities are units. */
interface CorrectButtonBasketCardProps {
  productBasket: Product;
  quantityCount: number;
  quantityAvailable: number;
  /**
   * Without a limit it becomes Infinity, which no count reaches.
   */
  limit?: number;
  outOfStock: boolean;
  isInBasket: boolean;
  showAddButton: boolean;
  trashAllowed: boolean;
  isLoading: boolean;
  loadingActivate: boolean;
  handleAddProduct: () => void;
  handleRemoveProduct: () => void;
}

/** What changes a card's quantity, or says that nothing can. */
export function CorrectButtonBasketCard({
  productBasket,
  quantityCount,
  quantityAvailable,
  limit = Infinity,
  outOfStock,
  isInBasket,
  showAddButton,
  handleAddProduct,
  handleRemoveProduct,
  ...others
}: CorrectButtonBasketCardProps) {
  const { t } = useTranslation();
  if (outOfStock) {
    return (
      <View style={[styles.control, styles.soon]}>
        <TablerIcon name="alarm" size={gridUnits(2)} color={COLORS.SURFACE[700]} />
        <TypographyLegacy.CaptionSmall color={FontColor.SURFACE700}>
          {t.basketCheckout.basketChanges.comingSoon}
        </TypographyLegacy.CaptionSmall>
      </View>
    );
  }
  // All three conditions matter. A suggestion just lowered to 0 keeps the stepper while the held
  // basket still contains it, and one just added gets the stepper before the basket does.
  if (showAddButton && !isInBasket && quantityCount === 0) {
    return (
      <Button.Primary
        small
        title={t.productCard.add}
        isLoading={others.isLoading}
        disabled={quantityAvailable === 0}
        onPress={handleAddProduct}
        style={styles.control}
      />
    );
  }
  // The stepper counts packs, not units: 12 units with a displaySize of 6 show as 2. At the limit
  // only the plus changes colour; onAdd stays connected, so the card can still answer the press.
  return (
    <QuantityController
      {...others}
      small
      variantType="PRIMARY"
      product={productBasket}
      quantity={quantityCount / productBasket.displaySize}
      onAdd={handleAddProduct}
      onRemove={handleRemoveProduct}
      propStyle={styles.control}
      propStyleIconPlus={quantityCount >= limit && styles.atLimit}
    />
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, height: gridUnits(4.5) },
  soon: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(0.5),
    borderRadius: gridUnits(3),
    backgroundColor: COLORS.SURFACE[300],
  },
  atLimit: { color: COLORS.SURFACE[500] },
});
