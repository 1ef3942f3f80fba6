/*
 * Shows one of three controls for a product's count in the basket: a spinner until the product is
 * there, an add button while the count is zero, and a plus and minus control after that. It holds
 * no state: the count, stock and loading flag come in as props, and presses go out through the two
 * handlers.
 */
import { Button } from '@/components/buttons/Button';
import { Loader } from '@/components/loading/Loader';
import { QuantityController } from '@/components/marketplace/QuantityController';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Product } from '@/domain/marketplace/Product';
import { useTranslation } from '@/texts/TranslationProvider';

interface CloseQuantityUpdaterProps {
  product?: Product;
  /** In units, as the next one. */
  quantityCount: number;
  quantityAvailable: number;
  isLoading: boolean;
  handleAddProduct: () => void;
  handleRemoveProduct: () => void;
}

const greyed = { color: COLORS.SURFACE[500] };

export function CloseQuantityUpdater({
  product,
  quantityCount,
  quantityAvailable,
  isLoading,
  handleAddProduct,
  handleRemoveProduct,
}: CloseQuantityUpdaterProps) {
  const { add, soldOut } = useTranslation().t.productCard;
  if (!product) return <Loader style={{ height: gridUnits(6), justifyContent: 'center' }} />;
  if (quantityCount === 0) {
    return (
      <Button.Primary
        title={quantityAvailable > 0 ? add : soldOut}
        disabled={quantityAvailable <= 0}
        isLoading={isLoading}
        onPress={handleAddProduct}
      />
    );
  }
  // Units are divided by the display size: 1 unit at size 1 gives 1, which greys the plus, while 1
  // unit at size 2 gives 0.5 and greys it only during loading.
  const quantity = quantityCount / product.displaySize;
  return (
    <QuantityController
      product={product}
      quantity={quantity}
      isLoading={isLoading}
      loadingActivate={false}
      onAdd={handleAddProduct}
      onRemove={handleRemoveProduct}
      propStyleIconTrashMinus={isLoading && greyed}
      propStyleIconPlus={(isLoading || quantity >= 1) && greyed}
    />
  );
}
