/*
 * Ties the add and remove presses for one product to the shared basket. A press records the count
 * it aims for and runs its write through the submit and attempt hooks; while that runs the aimed
 * count is given out, and afterwards the one read from the basket. An effect cuts a larger
 * quantity down to one.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Basket } from '@/domain/marketplace/Basket';
import type { Product } from '@/domain/marketplace/Product';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useFetchBasket, useRemoveProduct, useSetQuantity } from '@/state/basket';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useSendBrazeEvent } from '@/state/tracking';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { useIsTakingOut } from '@/state/useTakeOut';

/** Keeps one terminal in the basket at most. The count follows a press at once, and the basket once it has answered. */
export function useTerminalInBasket(product: Product | undefined, isSoldHere: boolean, onAdded: () => void) {
  // This page has no header that reads it.
  const { basket, isFetching } = useFetchBasket({ refetchOnMount: false });
  const setQuantity = useSetQuantity();
  const { removeProduct } = useRemoveProduct();
  const attempt = useBasketAttempt(MarketplaceFlowScreen.BUYTPV);
  const { sendBrazeEvent } = useSendBrazeEvent();
  const isTakingOut = useIsTakingOut();
  const [wanted, setWanted] = useState(0);

  const { submit: change, isSubmitting } = useSubmit((count: number, write: () => Promise<unknown>) => {
    setWanted(count);
    return attempt(write);
  });

  // A product that is missing or not sold here counts as zero, so the effect below leaves it
  // alone.
  const inBasket = product && isSoldHere ? Basket.getProductQuantity(product.productId, basket) : 0;
  const count = isSubmitting ? wanted : inBasket;

  // An effect event sees the latest product and change without being a dependency, so the effect
  // runs again only when the basket's number changes: finding 3 there, it writes 1.
  const cutDown = useEffectEvent(() => {
    if (product) change(1, () => setQuantity(product, 1));
  });
  useEffect(() => {
    if (inBasket > 1) cutDown();
  }, [inBasket]);

  return {
    count,
    isLoading: isSubmitting || isFetching || isTakingOut,
    handleAddProduct() {
      // onAdded waits for the write to succeed; cutting down to one does not call it.
      if (product && count === 0) change(1, () => setQuantity(product, 1).then(onAdded));
    },
    handleRemoveProduct() {
      if (!product || count === 0) return;
      // The event follows the removal, so a failed removal sends none.
      change(0, async () => {
        await removeProduct(product.productId);
        sendBrazeEvent(BrazeEventType.PRODUCT_REMOVED, { product_id: product.externalId });
      });
    },
  };
}
