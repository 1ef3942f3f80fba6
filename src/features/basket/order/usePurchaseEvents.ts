import {
  basketPurchaseAppsFlyerParams,
  basketToBasketEventParams,
  basketToBrazeMarketplaceTxnEventParams,
  EventCurrency,
} from '@/domain/marketplace/eventParams';
import { locationOf } from '@/domain/marketplace/productAtLocation';
import { EventType } from '@/domain/tracking/analytics';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { BrazeCustomAttributeType, BrazeEventType } from '@/domain/tracking/engagement';
import type { CreateOrderInput } from '@/ports/repositories/OrdersRepository';
import { useGetUserInformation, useUserLocationId } from '@/state/session';
import {
  useSendAnalyticsEvent,
  useSendAppsFlyerEventEvent,
  useSendBrazeEvent,
  useSendBrazePurchaseEvent,
  useSetBrazeCustomAttribute,
  tell,
} from '@/state/tracking';

/** Tells the three tracking services of an order. */
export function usePurchaseEvents() {
  const { userInformation } = useGetUserInformation();
  const { userLocationId } = useUserLocationId();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { setBrazeCustomAttribute } = useSetBrazeCustomAttribute();
  const { sendBrazePurchaseEvent } = useSendBrazePurchaseEvent();

  return function sendPurchaseProductsEvent({ basket, coupon }: CreateOrderInput, isFirstPurchase: boolean) {
    tell(() =>
      sendAnalyticsEvent(EventType.PURCHASE, basketToBasketEventParams(basket, userLocationId, coupon?.couponMask)),
    );
    const attribute = (event: string) => tell(() => sendAppsFlyerEvent(event, basketPurchaseAppsFlyerParams(basket)));
    attribute(AppsFlyerEventType.PURCHASE);
    if (isFirstPurchase) attribute(AppsFlyerEventType.FIRST_PURCHASE);
    tell(() =>
      sendBrazeEvent(
        BrazeEventType.MARKETPLACE_TXN,
        basketToBrazeMarketplaceTxnEventParams(basket, userInformation?.phoneNumber, new Date()),
      ),
    );
    if (isFirstPurchase) setBrazeCustomAttribute(BrazeCustomAttributeType.MARKETPLACE_CLIENT, true);
    for (const { product, quantity } of basket.basketItems) {
      const location = locationOf(product, userLocationId);
      if (!location) continue;
      tell(() =>
        sendBrazePurchaseEvent({
          currencyCode: EventCurrency.MXN,
          params: { isFirstPurchase },
          price: String(location.prices.priceAfterTaxes / 100),
          productId: product.externalId,
          quantity,
        }),
      );
    }
  };
}
