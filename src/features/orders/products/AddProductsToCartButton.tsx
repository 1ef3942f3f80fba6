/*
 * Puts the products of an earlier order into the basket with one press. It looks the products up
 * by id, pairs each one found with the quantity once ordered, and adds the result as a single
 * batch. The button shows as loading during its own run and also while isTakingOut holds.
 */
import { Button } from '@/components/buttons/Button';
import type { Order } from '@/domain/marketplace/Order';
import { useAddItemsBatch } from '@/state/basket';
import { useProductsBatch } from '@/state/catalogue';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { useIsTakingOut } from '@/state/useTakeOut';
import { useTranslation } from '@/texts/TranslationProvider';

/** Orders again what the catalogue still has. */
export function AddProductsToCartButton({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { productsBatch } = useProductsBatch();
  const { addItemsBatch } = useAddItemsBatch();
  const attempt = useBasketAttempt();
  const { hasSessionEnded } = useOwnSession();
  const isTakingOut = useIsTakingOut();

  async function addAllItemsToBasket() {
    const lines = order.orderItems;
    const { productsFound } = await productsBatch({ productIds: lines.map((line) => line.product.productId) });
    // Uses the product just looked up and not the copy inside the order. For an order of 3 × A and
    // 2 × B where just A is found, the batch is A with quantity 3; B drops out without an error.
    const itemsBatch = productsFound.flatMap((found) => {
      const line = lines.find(({ product }) => product.productId === found.productId);
      return line ? [{ product: found, quantity: line.quantity }] : [];
    });
    // The session can end while the look-up is awaited, so this is asked afterwards, right before
    // the basket is changed.
    if (!hasSessionEnded()) await addItemsBatch({ itemsBatch });
  }
  const { submit, isSubmitting } = useSubmit(() => attempt(addAllItemsToBasket));

  return (
    <Button.Tertiary
      small
      icon="shopping-cart"
      title={t.orderDetail.orderAgain}
      isLoading={isSubmitting || isTakingOut}
      onPress={() => submit()}
    />
  );
}
