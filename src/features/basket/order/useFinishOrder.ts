import { Basket } from '@/domain/marketplace/Basket';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { showAlert } from '@/platform/alert';
import { useAddItemsBatch, useEmptyBasket, useFetchBasket, useGetHeldBasket } from '@/state/basket';
import { useStatusReviewAppContext } from '@/state/holders/statusReview';
import { useOwnSession } from '@/state/useOwnSession';
import { useTranslation } from '@/texts/TranslationProvider';
import { showOutcome } from './outcomes';
import { unlessSilent } from './waiting';

interface StandingOrder {
  paymentMethodSelected?: PaymentOptionName;
  /** The basket that it was placed for. */
  ordered?: Basket;
}

/** What follows an order that stands. Whatever fails on the way, it ends on the success page. */
export function useFinishOrder() {
  const { emptyBasket } = useEmptyBasket();
  const { addItemsBatch } = useAddItemsBatch();
  const getHeldBasket = useGetHeldBasket();
  const { refetch } = useFetchBasket({ enabled: false });
  const { hasSessionEnded, report } = useOwnSession();
  const { inConfirmation, inventoryInValidation } = useTranslation().t.basketCheckout.results;
  const { isAvailableReviewApp, requestAppReview } = useStatusReviewAppContext();

  /** What was put in while the order was under way is not part of it, and stays. */
  async function takeOut(ordered?: Basket) {
    const held = ordered && getHeldBasket();
    const itemsBatch = (held?.basketItems ?? [])
      .map(({ product, quantity }) => ({
        product,
        quantity: quantity - Basket.getProductQuantity(product.productId, ordered),
      }))
      .filter(({ quantity }) => quantity > 0);
    await emptyBasket();
    if (itemsBatch.length && !hasSessionEnded()) await addItemsBatch({ itemsBatch });
  }

  /** Tells whether all of it succeeded. */
  async function tidyUp(ordered?: Basket) {
    let isTidy = true;
    for (const step of [() => takeOut(ordered), () => refetch({ throwOnError: true })]) {
      await step().catch((error: unknown) => {
        isTidy = false;
        report(error);
      });
      if (hasSessionEnded()) return false;
    }
    if (await isAvailableReviewApp().catch(() => false)) requestAppReview();
    return isTidy;
  }

  return async ({ paymentMethodSelected, ordered }: StandingOrder) => {
    const isTidy = await unlessSilent(tidyUp(ordered));
    if (hasSessionEnded() || showOutcome({ kind: 'accepted', paymentMethodSelected })) return;
    // Outside the checkout, an error and a basket that is still full would read as an order that failed.
    if (!isTidy) showAlert(inConfirmation, inventoryInValidation);
  };
}
