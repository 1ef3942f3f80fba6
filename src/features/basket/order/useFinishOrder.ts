import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { showAlert } from '@/platform/alert';
import { useEmptyBasket, useFetchBasket } from '@/state/basket';
import { useStatusReviewAppContext } from '@/state/holders/statusReview';
import { useOwnSession } from '@/state/useOwnSession';
import { useTranslation } from '@/texts/TranslationProvider';
import { showOutcome } from './outcomes';
import { unlessSilent } from './waiting';

/** What follows an order that stands. Whatever fails on the way, it ends on the success page. */
export function useFinishOrder() {
  const { emptyBasket } = useEmptyBasket();
  const { refetch } = useFetchBasket({ enabled: false });
  const { hasSessionEnded, report } = useOwnSession();
  const { inConfirmation, inventoryInValidation } = useTranslation().t.basketCheckout.results;
  const { isAvailableReviewApp, requestAppReview } = useStatusReviewAppContext();

  /** Tells whether all of it succeeded. */
  async function tidyUp() {
    let isTidy = true;
    for (const step of [emptyBasket, () => refetch({ throwOnError: true })]) {
      await step().catch((error: unknown) => {
        isTidy = false;
        report(error);
      });
      if (hasSessionEnded()) return false;
    }
    if (await isAvailableReviewApp().catch(() => false)) requestAppReview();
    return isTidy;
  }

  return async (paymentMethodSelected?: PaymentOptionName) => {
    const isTidy = await unlessSilent(tidyUp());
    if (hasSessionEnded() || showOutcome({ kind: 'accepted', paymentMethodSelected })) return;
    // Outside the checkout, an error and a basket that is still full would read as an order that failed.
    if (!isTidy) showAlert(inConfirmation, inventoryInValidation);
  };
}
