/*
 * Carries out the invoice request that the form passed as route parameters: it saves the tax data,
 * flags the order if there is one, and moves on to success or failure. Focus starts the work, so
 * the screen needs no button. The failure screen receives the same request.
 */
import { clock3DPng } from '@/assets/illustrations/illustrations';
import { StatusScreen } from '@/components/screens/StatusScreen';
import { gridUnits } from '@/components/tokens/gridUnits';
import { BillingFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useUpdateFiscalData } from '@/state/billing';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnFocus } from '@/state/hooks/useOnFocus';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useFetchOrder, useUpdateOrder } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';

/** Sends the request each time that it comes to the front: a retry is a step back to it. */
export function BillingLoading() {
  const texts = useTranslation().t.basketCheckout.shoppingBasket.billing.billingLoading;
  const request = useParams(BillingFlowScreen.BILLING_LOADING);
  const { orderId } = request;
  const { currentFlow } = useNavigation(RootFlowName.BILLING);
  const { updateFiscalData } = useUpdateFiscalData();
  const { updateOrder } = useUpdateOrder();
  // Hooks cannot be called conditionally, so without an order this one is called too, but
  // disabled.
  const { refetch } = useFetchOrder(orderId ?? '', { enabled: Boolean(orderId) });
  const { leave } = useLeaving();

  async function requestInvoice() {
    // Comes first: if saving fails, the order is not flagged. A retry runs both steps again, even
    // when just the second one failed.
    await updateFiscalData(request);
    if (!orderId) return;
    await updateOrder({ orderId, withBill: true });
    // Not awaited, so a slow or failing refresh neither delays the success screen nor turns the
    // result into an error.
    void refetch();
  }
  const { submit } = useSubmit(() =>
    requestInvoice().then(
      () => leave(() => currentFlow.pushToBillingSuccess()),
      () => leave(() => currentFlow.pushToBillingError(request)),
    ),
  );

  useOnFocus(() => submit());

  return (
    <StatusScreen picture={clock3DPng} size={gridUnits(20)} title={texts.title} text={texts.contextBilling} isBusy />
  );
}
