import { useEffect } from 'react';
import { basketToBasketEventParams } from '@/domain/marketplace/eventParams';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { BasketCheckoutFlowScreen } from '@/navigation/routes';
import { useIsFocused } from '@/ports/accessors';
import { useEmptyBasket } from '@/state/basket';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useSubmit } from '@/state/hooks/useSubmit';
import type { LineWrites } from '@/state/LineWrites';
import { tell, useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import type { BasketLines } from './useBasketLines';

/** "Vaciar carrito": nothing is sent until its notice has run out. */
export function useEmptying({ basket, userLocationId }: BasketLines, writes: LineWrites) {
  const [isNoticeShown, setIsNoticeShown, isStillShown] = useFreshState(false);
  const attempt = useBasketAttempt(BasketCheckoutFlowScreen.BASKET_DETAIL);
  const { emptyBasket } = useEmptyBasket();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();

  // The question goes with its screen. Its time would run on, and hardly any be left on the way back.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) setIsNoticeShown(false);
  }, [isFocused, setIsNoticeShown]);

  const { submit: confirmEmptyBasket, isSubmitting } = useSubmit(async () => {
    if (!isStillShown()) return;
    setIsNoticeShown(false);
    if (basket) {
      tell(() => sendAnalyticsEvent(EventType.EMPTY_BASKET, basketToBasketEventParams(basket, userLocationId)));
    }
    writes.dropWaiting();
    // A write that arrived later would put its line back.
    await writes.settle();
    if (await attempt(emptyBasket)) sendBrazeEvent(BrazeEventType.CART_REMOVED);
  });

  return {
    isNoticeShown,
    isEmptying: isSubmitting,
    handleEmptyBasket: () => setIsNoticeShown(true),
    returnProducts: () => setIsNoticeShown(false),
    confirmEmptyBasket,
  };
}
