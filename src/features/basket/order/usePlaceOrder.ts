import { useRef } from 'react';
import { NetworkError, ProductsNotInStockError } from '@/domain/errors';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import type { Cents } from '@/domain/money';
import { showAlert } from '@/platform/alert';
import type { CreateOrderInput } from '@/ports/repositories/OrdersRepository';
import { useIsBillingRequestedContext } from '@/state/holders/isBillingRequested';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useCreateOrder, useCreateOrderPropaga, useFetchOrdersList, useReadNewestOrders } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';
import { isAboutTheCoupon } from '../coupons/checkedCoupon';
import { hasNewOrder } from './hasNewOrder';
import { showOutcome } from './outcomes';
import { useFinishOrder } from './useFinishOrder';
import { useOrderLock } from './useOrderLock';
import { usePurchaseEvents } from './usePurchaseEvents';
import { answerOf, unlessSilent } from './waiting';

/** How many orders are looked through for one whose answer was lost. */
const NEWEST_ORDERS = 10;

interface Placement {
  order: CreateOrderInput;
  /** What it costs in cash, with delivery and coupon. */
  total: Cents;
  onShortOfStock?: (error: ProductsNotInStockError) => void;
  /** The order waits for the lender's code. */
  onCodeSent: (orderId: string) => void;
}

/** Places one order at a time, and sees it to its end wherever the person has gone by then. */
export function usePlaceOrder() {
  const { t } = useTranslation();
  const { hasSessionEnded, report } = useOwnSession();
  const { isPlacing, isLocked, lockDuring, sendNoted, settle } = useOrderLock();
  const { clearRequest } = useIsBillingRequestedContext();
  const { createOrder } = useCreateOrder();
  const { createOrderPropaga } = useCreateOrderPropaga();
  const { readNewestOrders } = useReadNewestOrders();
  const { orders, isSuccess, isFetching } = useFetchOrdersList(1);
  const sendPurchaseProductsEvent = usePurchaseEvents();
  const finishOrder = useFinishOrder();
  const hasTriedCredit = useRef(false);

  function successfulCheckout({ order, onCodeSent }: Placement, { awaitsCode }: { awaitsCode?: string } = {}) {
    if (hasSessionEnded()) return;
    sendPurchaseProductsEvent(order, orders.length === 0);
    if (awaitsCode) onCodeSent(awaitsCode);
    else finishOrder({ order, ordered: order.basket });
  }

  function fail({ order, onShortOfStock }: Placement, error: unknown) {
    if (hasSessionEnded()) return;
    void settle(order, { isRefused: true });
    const isShort = error instanceof ProductsNotInStockError;
    if (isShort) onShortOfStock?.(error);
    const kind = isAboutTheCoupon(error) ? 'couponRefused' : 'failed';
    if (!showOutcome(isShort ? { kind: 'shortOfStock', error } : { kind })) report(error);
  }

  /**
   * Without the list from before, an earlier order could pass for this one. So could one that waits for the lender's code:
   * a service may list it, and nobody knows when.
   */
  async function wasPlaced({ order, total }: Placement) {
    if (!isSuccess || isFetching || hasTriedCredit.current) return false;
    return hasNewOrder(await readNewestOrders(NEWEST_ORDERS).catch(() => []), orders, order.deliveryDate, total);
  }

  /** It binds nobody before its code, so without an answer it has simply failed. */
  async function placeOnCredit(placement: Placement) {
    hasTriedCredit.current = true;
    const answer = (await unlessSilent(answerOf(createOrderPropaga(placement.order)))) ?? { error: new NetworkError() };
    return 'value' in answer
      ? successfulCheckout(placement, { awaitsCode: answer.value })
      : fail(placement, answer.error);
  }

  async function placeInCash(placement: Placement) {
    const { order } = placement;
    const request = answerOf(sendNoted(order, () => createOrder(order)));
    const answer = await unlessSilent(request);
    if (answer && 'value' in answer) return successfulCheckout(placement);
    if (answer && !mayHaveBeenDone(answer.error)) return fail(placement, answer.error);

    const isListed = !hasSessionEnded() && (await wasPlaced(placement));
    if (hasSessionEnded()) return;
    if (isListed) return successfulCheckout(placement);
    if (!showOutcome({ kind: 'unknown' })) showAlert(t.basketCheckout.results.orderMayExist);
    void settle(order);

    // A late answer still counts, and while the lock holds no other order goes out.
    if ('value' in (await request)) successfulCheckout(placement);
  }

  return {
    isPlacing,
    isLocked,
    placeOrder: (placement: Placement) => {
      if (isLocked()) return;
      const place = placement.order.paymentMethod === 'CREDIT' ? placeOnCredit : placeInCash;
      lockDuring(() => place(placement).finally(clearRequest));
    },
  };
}
