import { basketToBasketEventParams } from '@/domain/marketplace/eventParams';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { BasketCheckoutFlowScreen } from '@/navigation/routes';
import { useEmptyBasket } from '@/state/basket';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { useFreshState } from '@/state/useFreshState';
import { useInFront } from '@/state/useInFront';
import { useSubmit } from '@/state/useSubmit';
import type { LineWrites } from './LineWrites';
import type { BasketLines } from './useBasketLines';

/** "Vaciar carrito": nothing is sent until its notice has run out. */
export function useEmptying({ basket, userLocationId }: BasketLines, writes: LineWrites) {
  const [isNoticeShown, setIsNoticeShown, isStillShown] = useFreshState(false);
  const attempt = useBasketAttempt(BasketCheckoutFlowScreen.BASKET_DETAIL);
  const { emptyBasket } = useEmptyBasket();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();

  const inFront = useInFront();
  const { submit, isSubmitting } = useSubmit(async () => {
    if (basket) void sendAnalyticsEvent(EventType.EMPTY_BASKET, basketToBasketEventParams(basket, userLocationId));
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
    confirmEmptyBasket() {
      if (!isStillShown()) return;
      setIsNoticeShown(false);
      // Its time runs on when the notice has gone with its screen.
      inFront(submit)();
    },
  };
}
