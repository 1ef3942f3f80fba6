import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { useEmptyBasket, useFetchBasket } from '@/state/basket';
import { useHandleGlobalError } from '@/state/errorBus';
import { useStatusReviewAppContext } from '@/state/holders/statusReview';
import { showOutcome } from './outcomes';
import { unlessSilent } from './waiting';

/** What follows an order that stands. Whatever fails on the way, it ends on the success page. */
export function useFinishOrder() {
  const { emptyBasket } = useEmptyBasket();
  const { refetch } = useFetchBasket({ enabled: false });
  const { handleGlobalError } = useHandleGlobalError();
  const { isAvailableReviewApp, requestAppReview } = useStatusReviewAppContext();
  const report = (error: unknown) => handleGlobalError({ error });

  async function tidyUp() {
    await emptyBasket().catch(report);
    await refetch({ throwOnError: true }).catch(report);
    if (await isAvailableReviewApp().catch(() => false)) requestAppReview();
  }

  return async (paymentMethodSelected?: PaymentOptionName) => {
    await unlessSilent(tidyUp());
    showOutcome({ kind: 'accepted', paymentMethodSelected });
  };
}
