import type { Basket } from '@/domain/marketplace/Basket';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { showAlert } from '@/platform/alert';
import { useFetchBasket } from '@/state/basket';
import { useStatusReviewAppContext } from '@/state/holders/statusReview';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { useTakeOut } from '@/state/useTakeOut';
import { useTranslation } from '@/texts/TranslationProvider';
import { showOutcome } from './outcomes';
import { useOrderLock } from './useOrderLock';
import { unlessSilent } from './waiting';

interface StandingOrder {
  /** As it was sent. */
  order: unknown;
  paymentMethodSelected?: PaymentOptionName;
  ordered: Basket;
}

/** What follows an order that stands. Whatever fails on the way, it ends on the success page. */
export function useFinishOrder() {
  const { lockDuring, isOvertaken, settle } = useOrderLock();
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

  async function finish({ order, paymentMethodSelected, ordered }: StandingOrder) {
    // What the basket holds by now belongs to the later order, and so does an open checkout.
    const isLate = isOvertaken(order);
    const isTidy = !isLate && (await unlessSilent(tidyUp(ordered)));
    if (hasSessionEnded()) return;
    void settle(order, { isSeen: isTidy });
    if (!isLate && showOutcome({ kind: 'accepted', paymentMethodSelected })) return;
    // Outside the checkout, an error and a basket that is still full would read as an order that failed.
    if (!isTidy) showAlert(inConfirmation, inventoryInValidation);
  }

  // The order's own lock may have ended before its answer came.
  return (order: StandingOrder) => lockDuring(() => finish(order));
}
