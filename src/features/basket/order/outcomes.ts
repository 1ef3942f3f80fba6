import { useEffect, useEffectEvent } from 'react';
import type { ProductsNotInStockError } from '@/domain/errors';
import { Basket, shortStockOf } from '@/domain/marketplace/Basket';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { RootFlowName } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { useNavigation } from '@/ports/accessors';
import { useGetHeldBasket } from '@/state/basket';
import { useHandleGlobalError } from '@/state/errorBus';
import { useOnce } from '@/state/hooks/useOnce';
import { useTranslation } from '@/texts/TranslationProvider';
import { useOrderLock } from './useOrderLock';

/** How an order ended. With `unknown` it may exist. */
export type Outcome =
  | { kind: 'accepted'; paymentMethodSelected?: PaymentOptionName }
  | { kind: 'shortOfStock'; error: ProductsNotInStockError }
  | { kind: 'failed' | 'couponRefused' | 'unknown' };

/** An order outlives the screen that placed it, and even its checkout: the one that is open by then shows its end. */
let openCheckout: ((outcome: Outcome) => void) | undefined;

/** False when no checkout is open. */
export function showOutcome(outcome: Outcome) {
  openCheckout?.(outcome);
  return openCheckout !== undefined;
}

function listen(show: (outcome: Outcome) => void) {
  openCheckout = show;
  return () => {
    if (openCheckout === show) openCheckout = undefined;
  };
}

/** Without one, the person would be back at an unchanged basket, and not know why. */
const namesShortLine = (error: ProductsNotInStockError, basket?: Basket) =>
  basket &&
  shortStockOf(error, basket)?.some(
    ({ productId, availableQuantity }) => availableQuantity < Basket.getProductQuantity(productId, basket),
  );

/** For the checkout's first screen, which lives as long as an order can be placed. */
export function useFollowOutcomes(markShortLines: (error: ProductsNotInStockError) => void) {
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { handleGlobalError } = useHandleGlobalError();
  const getHeldBasket = useGetHeldBasket();
  const { orderMayExist } = useTranslation().t.basketCheckout.results;
  const { wasCutOff } = useOrderLock();
  // A basket that is still full would invite ordering again.
  useOnce(() => {
    wasCutOff()
      .then((wasOrdering) => wasOrdering && showAlert(orderMayExist))
      .catch(() => undefined);
  });
  const show = useEffectEvent((outcome: Outcome) => {
    if (outcome.kind === 'accepted') {
      const { paymentMethodSelected } = outcome;
      currentFlow.resetToSuccessfulCheckout(paymentMethodSelected && { paymentMethodSelected });
    } else if (outcome.kind !== 'shortOfStock') {
      currentFlow.pushToFailedCheckout({
        mayExist: outcome.kind === 'unknown',
        isCouponRefused: outcome.kind === 'couponRefused',
      });
    } else {
      // The order may have been placed from a checkout that is closed by now.
      const { error } = outcome;
      markShortLines(error);
      if (!namesShortLine(error, getHeldBasket())) handleGlobalError({ error });
      rootFlow.pushToBasketCheckout();
    }
  });
  useEffect(() => listen((outcome) => show(outcome)), []);
}
