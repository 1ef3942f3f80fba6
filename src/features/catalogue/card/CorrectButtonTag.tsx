import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { QuantityController, VariantTypeButton } from '@/components/marketplace/QuantityController';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useTranslation } from '@/texts/TranslationProvider';

export const CircularButton = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.round, styles.circle, style]}>{children}</View>
);

interface CorrectButtonTagProps {
  product: Product;
  isInBasket: boolean;
  /** In units, as the next one. */
  quantityCount: number;
  quantityAvailable: number;
  isLoading: boolean;
  handleAddProduct: () => void;
  handleRemoveProduct: () => void;
}

/** What a card offers: nothing yet, the first pack, or more and fewer. */
export function CorrectButtonTag({
  product,
  isInBasket,
  quantityCount,
  quantityAvailable,
  isLoading,
  handleAddProduct,
  handleRemoveProduct,
}: CorrectButtonTagProps) {
  const { t } = useTranslation();
  const { inFront } = useLeaving();
  if (quantityAvailable === 0) {
    return (
      <View style={[styles.round, styles.soon]}>
        <TablerIcon name="alarm" size={gridUnits(2)} color={COLORS.SURFACE[800]} />
        <TypographyLegacy.CaptionSmall weight={FontWeight.SEMI_BOLD} style={styles.soonText}>
          {t.basketCheckout.basketChanges.comingSoon}
        </TypographyLegacy.CaptionSmall>
      </View>
    );
  }
  if (isInBasket) {
    return (
      <QuantityController
        small
        variantType={VariantTypeButton.PRIMARY}
        product={product}
        quantity={quantityCount / product.displaySize}
        isLoading={isLoading}
        onAdd={handleAddProduct}
        onRemove={handleRemoveProduct}
      />
    );
  }
  return (
    <Pressable
      testID="add-button"
      role="button"
      aria-label={`${t.productCard.add} ${product.name}`}
      aria-busy={isLoading}
      disabled={isLoading}
      hitSlop={gridUnits(1)}
      onPress={inFront(handleAddProduct)}
      style={styles.add}
    >
      {({ pressed }) => (
        // Darker also while the press waits to be sent: it has been taken.
        <CircularButton style={(pressed || quantityCount > 0) && styles.pressed}>
          {isLoading ? (
            <ActivityIndicator aria-hidden size="small" color={COLORS.WHITE} />
          ) : (
            <TablerIcon name="plus" size={gridUnits(2.5)} color={COLORS.WHITE} />
          )}
        </CircularButton>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  round: { height: gridUnits(4), borderRadius: gridUnits(2), alignItems: 'center', justifyContent: 'center' },
  circle: { width: gridUnits(4), backgroundColor: COLORS.PRIMARY[500] },
  pressed: { backgroundColor: COLORS.PRIMARY[700] },
  add: { alignSelf: 'flex-start' },
  soon: { flexDirection: 'row', gap: gridUnits(0.5), backgroundColor: COLORS.SURFACE[400] },
  soonText: { color: COLORS.SURFACE[800] },
});
