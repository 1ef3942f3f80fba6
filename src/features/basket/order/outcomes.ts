import { useEffect, useEffectEvent } from 'react';
import type { ProductsNotInStockError } from '@/domain/errors';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { RootFlowName } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { useIsFocused, useNavigation } from '@/ports/accessors';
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

/** For the checkout's first screen, which lives as long as an order can be placed. */
export function useFollowOutcomes(markShortLines: (error: ProductsNotInStockError) => void) {
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const isFocused = useIsFocused();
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
      markShortLines(outcome.error);
      // From the first screen itself this would close the checkout.
      if (!isFocused) rootFlow.popToTopBasketCheckout();
    }
  });
  useEffect(() => listen((outcome) => show(outcome)), []);
}
