import type { Basket } from '@/domain/marketplace/Basket';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { showAlert } from '@/platform/alert';
import { useFetchBasket } from '@/state/basket';
import { useStatusReviewAppContext } from '@/state/holders/statusReview';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { useLeaving } from '@/state/useLeaving';
import { useOwnSession } from '@/state/useOwnSession';
import { useTakeOut } from '@/state/useTakeOut';
import { useTranslation } from '@/texts/TranslationProvider';
import { showOutcome } from './outcomes';
import { unlessSilent } from './waiting';

interface StandingOrder {
  paymentMethodSelected?: PaymentOptionName;
  ordered: Basket;
}

/** What follows an order that stands. Whatever fails on the way, it ends on the success page. */
export function useFinishOrder() {
  const { takeOut } = useTakeOut();
  const attempt = useBasketAttempt();
  const { refetch } = useFetchBasket({ enabled: false });
  const { hasLeft } = useLeaving();
  const { hasSessionEnded } = useOwnSession();
  const { inConfirmation, inventoryInValidation } = useTranslation().t.basketCheckout.results;
  const { isAvailableReviewApp, requestAppReview } = useStatusReviewAppContext();

  /** Tells whether all of it succeeded. */
  async function tidyUp(ordered: Basket) {
    const isTidy = await attempt(() => takeOut({ ordered, hasLeft: hasLeft() }));
    if (hasSessionEnded()) return false;
    void refetch();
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
