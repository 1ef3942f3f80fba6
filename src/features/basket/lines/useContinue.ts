import type { BasketItem } from '@/domain/marketplace/Basket';
import { basketToInitiatedCheckoutAppsFlyerParams } from '@/domain/marketplace/eventParams';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { BasketCheckoutFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useGetHeldBasket, useRefreshBasket, useRemoveProduct, useUpdateProduct } from '@/state/basket';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import type { LineWrites } from '@/state/LineWrites';
import { useGetUserInformation } from '@/state/session';
import { tell, useSendAppsFlyerEventEvent, useSendBrazeEvent } from '@/state/tracking';
import { useBasketAttempt } from '@/state/useBasketAttempt';
import { isShort } from './judgeLine';
import type { BasketLines } from './useBasketLines';

/** "Siguiente": brings the basket in line with today's stock and prices, then opens the delivery step. */
export function useContinue({ basket, judge, setProductsNotInStockError }: BasketLines, writes: LineWrites) {
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { hasLeft, leave } = useLeaving();
  const attempt = useBasketAttempt(BasketCheckoutFlowScreen.BASKET_DETAIL);
  const getHeldBasket = useGetHeldBasket();
  const { removeProduct } = useRemoveProduct();
  const { updateProduct } = useUpdateProduct();
  const { refreshBasket } = useRefreshBasket();
  const { userInformation } = useGetUserInformation();
  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();

  async function updateBasketWithProductsNotInStock(items: BasketItem[]) {
    for (const item of items) if (judge(item).isUnavailable) await removeProduct(item.product.productId);
  }

  async function updateBasketWithAvailableProduct(items: BasketItem[]) {
    for (const item of items) {
      const standing = judge(item);
      if (!isShort(standing)) continue;
      await updateProduct({ productId: item.product.productId, quantity: standing.lessAvailableProduct });
    }
  }

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!basket || hasLeft()) return;
    tell(() =>
      sendAppsFlyerEvent(AppsFlyerEventType.INITIATED_CHECKOUT, basketToInitiatedCheckoutAppsFlyerParams(basket)),
    );
    sendBrazeEvent(BrazeEventType.CHECKOUT, { userPhoneNumber: userInformation?.phoneNumber });
    if (!(await writes.settle())) return;

    await attempt(async () => {
      const items = getHeldBasket()?.basketItems ?? [];
      await updateBasketWithProductsNotInStock(items);
      await updateBasketWithAvailableProduct(items);
      const { basketItems, prices } = await refreshBasket();
      if (!basketItems.length) return;
      leave(() =>
        currentFlow.pushToOrderConfirmationShipping({ details: setProductsNotInStockError, basketPrices: prices }),
      );
    });
  });
  return { navigateToCheckout: submit, isContinuing: isSubmitting };
}
