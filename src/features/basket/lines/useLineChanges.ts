import type { Product } from '@/domain/marketplace/Product';
import { BasketCheckoutFlowScreen } from '@/navigation/routes';
import { useGetProductQuantity, useRemoveProduct, useSetQuantity } from '@/state/basket';
import { useLineWrites } from '@/state/LineWrites';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { useBasketEvents } from '@/state/useBasketEvents';

/** What the cards of the basket screen do to the basket, with the events that tell of it. */
export function useLineChanges(userLocationId: string | undefined) {
  const { activities, writes } = useLineWrites();
  const attempt = useBasketAttempt(BasketCheckoutFlowScreen.BASKET_DETAIL);
  const getProductQuantity = useGetProductQuantity();
  const setQuantity = useSetQuantity();
  const { removeProduct } = useRemoveProduct();
  const events = useBasketEvents(userLocationId);

  const addProductToBasket = async (product: Product, quantity: number) => {
    await setQuantity(product, quantity);
    events.sendAddToBasketEvent(product, quantity, 'card');
  };

  const eliminate = async (product: Product) => {
    if (getProductQuantity(product.productId) === 0) return;
    await removeProduct(product.productId);
    events.sendProductRemovedEvent(product);
  };

  const removeProductFromBasket = async (product: Product, quantity: number) => {
    if (quantity < product.displaySize) return eliminate(product);
    await setQuantity(product, quantity);
    events.sendRemoveFromBasketEvent(product);
  };

  return {
    activities,
    writes,
    /** The quantities are units. */
    add: (product: Product, quantity: number) =>
      writes.press(product.productId, 'add', quantity, () => attempt(() => addProductToBasket(product, quantity))),
    lower: (product: Product, quantity: number) =>
      writes.press(product.productId, 'lower', quantity, () =>
        attempt(() => removeProductFromBasket(product, quantity)),
      ),
    remove: (product: Product) => writes.remove(product.productId, () => attempt(() => eliminate(product))),
  };
}

export type LineChanges = Omit<ReturnType<typeof useLineChanges>, 'activities'>;
