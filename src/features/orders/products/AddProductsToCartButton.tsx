import { Button } from '@/components/buttons/Button';
import type { Order } from '@/domain/marketplace/Order';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { useAddItemsBatch, useReadBasketAgain } from '@/state/basket';
import { useProductsBatch } from '@/state/catalogue';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useIsTakingOut } from '@/state/useTakeOut';
import { useTranslation } from '@/texts/TranslationProvider';

/** Orders again what the catalogue still has. */
export function AddProductsToCartButton({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { productsBatch } = useProductsBatch();
  const { addItemsBatch } = useAddItemsBatch();
  const readBasketAgain = useReadBasketAgain();
  const { hasSessionEnded, report } = useOwnSession();

  const isTakingOut = useIsTakingOut();

  async function addAllItemsToBasket() {
    const lines = order.orderItems;
    const { productsFound } = await productsBatch({ productIds: lines.map((line) => line.product.productId) });
    const itemsBatch = productsFound.flatMap((found) => {
      const line = lines.find(({ product }) => product.productId === found.productId);
      return line ? [{ product: found, quantity: line.quantity }] : [];
    });
    if (!hasSessionEnded()) await addItemsBatch({ itemsBatch });
  }
  const { submit, isSubmitting } = useSubmit(() =>
    addAllItemsToBasket().catch(async (error: unknown) => {
      report(error);
      if (mayHaveBeenDone(error)) await readBasketAgain();
    }),
  );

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
