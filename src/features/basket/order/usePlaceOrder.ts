import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { NetworkError, ProductsNotInStockError } from '@/domain/errors';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { showAlert } from '@/platform/alert';
import { useAuth } from '@/ports/accessors';
import type { CreateOrderInput } from '@/ports/repositories/OrdersRepository';
import { useHandleGlobalError } from '@/state/errorBus';
import { useIsBillingRequestedContext } from '@/state/holders/isBillingRequested';
import { useCreateOrder, useCreateOrderPropaga, useFetchOrdersList, useReadNewestOrders } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';
import { hasNewOrder } from './hasNewOrder';
import { showOutcome } from './outcomes';
import { useFinishOrder } from './useFinishOrder';
import { usePurchaseEvents } from './usePurchaseEvents';
import { answerOf, unlessSilent, withinSession } from './waiting';

/** The lock lives in the cache, which outlasts the screens: going back and forth sends no second order. */
const PLACING = { mutationKey: ['placeOrder'] };

/** How many orders are looked through for one whose answer was lost. */
const NEWEST_ORDERS = 10;

interface Placement {
  order: CreateOrderInput;
  onShortOfStock?: (error: ProductsNotInStockError) => void;
  /** The order waits for the lender's code. */
  onCodeSent: (orderId: string) => void;
}

/** Places one order at a time, and sees it to its end wherever the person has gone by then. */
export function usePlaceOrder() {
  const { t } = useTranslation();
  const { auth } = useAuth();
  const queryClient = useQueryClient();
  const { handleGlobalError } = useHandleGlobalError();
  const { clearRequest } = useIsBillingRequestedContext();
  const { createOrder } = useCreateOrder();
  const { createOrderPropaga } = useCreateOrderPropaga();
  const { readNewestOrders } = useReadNewestOrders();
  const { orders, isSuccess, isFetching } = useFetchOrdersList(1);
  const sendPurchaseProductsEvent = usePurchaseEvents();
  const finishOrder = useFinishOrder();

  async function successfulCheckout({ order, onCodeSent }: Placement, orderId?: string) {
    sendPurchaseProductsEvent(order, orders.length === 0);
    if (orderId) onCodeSent(orderId);
    else await finishOrder();
  }

  function fail({ onShortOfStock }: Placement, error: unknown) {
    const isShort = error instanceof ProductsNotInStockError;
    if (isShort) onShortOfStock?.(error);
    if (!showOutcome({ kind: isShort ? 'shortOfStock' : 'failed' })) handleGlobalError({ error });
  }

  /** Without the list from before, an earlier order could pass for this one. */
  async function wasPlaced({ deliveryDate }: CreateOrderInput) {
    if (!isSuccess || isFetching) return false;
    return hasNewOrder(await readNewestOrders(NEWEST_ORDERS).catch(() => []), orders, deliveryDate);
  }

  /** It binds nobody before its code, so without an answer it has simply failed. */
  async function placeOnCredit(placement: Placement, hasSessionEnded: () => boolean) {
    const answer = (await unlessSilent(answerOf(createOrderPropaga(placement.order)))) ?? { error: new NetworkError() };
    if (hasSessionEnded()) return;
    return 'value' in answer ? successfulCheckout(placement, answer.value) : fail(placement, answer.error);
  }

  async function placeInCash(placement: Placement, hasSessionEnded: () => boolean) {
    const request = answerOf(createOrder(placement.order));
    const answer = await unlessSilent(request);
    if (hasSessionEnded()) return;
    if (answer && 'value' in answer) return successfulCheckout(placement);
    if (answer && !mayHaveBeenDone(answer.error)) return fail(placement, answer.error);

    const isListed = await wasPlaced(placement.order);
    if (hasSessionEnded()) return;
    if (isListed) return successfulCheckout(placement);
    if (!showOutcome({ kind: 'unknown' })) showAlert(t.basketCheckout.results.orderMayExist);

    // A late answer still counts, and until it comes no other order goes out.
    if ('value' in (await request) && !hasSessionEnded()) await successfulCheckout(placement);
  }

  const { mutate } = useMutation({
    ...PLACING,
    mutationFn: (place: () => Promise<void>) => place(),
  });

  return {
    isPlacing: useIsMutating(PLACING) > 0,
    placeOrder: (placement: Placement) => {
      if (queryClient.isMutating(PLACING)) return;
      const place = placement.order.paymentMethod === 'CREDIT' ? placeOnCredit : placeInCash;
      mutate(() => withinSession(auth, (hasEnded) => place(placement, hasEnded)).finally(clearRequest));
    },
  };
}
