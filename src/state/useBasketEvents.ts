import {
  addCartProductEventParams,
  productToBasketEventAppsFlyerParams,
  productToBasketEventParams,
  productToBasketViewItemData,
  productToBrazeAddToCartEventParams,
  productToRemoveFromCartEventAppsFlyerParams,
  removeCartProductEventParams,
} from '@/domain/marketplace/eventParams';
import type { Product } from '@/domain/marketplace/Product';
import { productPricesFromProductLocationsGivenUserLocationId } from '@/domain/marketplace/productAtLocation';
import { EventType } from '@/domain/tracking/analytics';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { useAnalytics, useAppsFlyer, useBraze } from '@/ports/accessors';
import { useGetUserInformation } from './session';
import { tell, useSendAnalyticsGTagViewItemEvent } from './tracking';

/** What the tracking services hear of a pack that goes in or out. Without a location there is no price to tell. */
export function useBasketEvents(userLocationId: string | undefined) {
  const { analytics } = useAnalytics();
  const { sendAnalyticsGTagViewItemEvent } = useSendAnalyticsGTagViewItemEvent();
  const { appsFlyer } = useAppsFlyer();
  const { braze } = useBraze();
  // The header has read it; a card that scrolls into sight asks for nothing.
  const { userInformation } = useGetUserInformation({ enabled: false });

  /** The quantity is in units: before the change in the catalogue, after it in the basket. */
  function sendAddToBasketEvent(product: Product, quantity: number, from: 'card' | 'detail') {
    if (!userLocationId) return;
    const productPrices = productPricesFromProductLocationsGivenUserLocationId(product.locations, userLocationId);
    const attribute = () =>
      tell(() =>
        appsFlyer.logEvent(
          AppsFlyerEventType.ADD_TO_CART,
          productToBasketEventAppsFlyerParams(product, userLocationId),
        ),
      );

    tell(() => sendAnalyticsGTagViewItemEvent(productToBasketViewItemData({ product, productPrices, quantity })));
    tell(() => analytics.logEvent(EventType.ADD_TO_BASKET, productToBasketEventParams(product, userLocationId)));
    if (from === 'card') attribute();
    tell(() =>
      braze.logEvent(
        BrazeEventType.ADD_TO_CART,
        productToBrazeAddToCartEventParams(product, userInformation?.phoneNumber),
      ),
    );
    if (from === 'detail') attribute();
    tell(() => braze.logEvent(BrazeEventType.ADD_TO_CART_MKTP, addCartProductEventParams(product, userLocationId)));
  }

  function sendRemoveFromBasketEvent(product: Product) {
    if (!userLocationId) return;
    tell(() => analytics.logEvent(EventType.REMOVE_FROM_BASKET, productToBasketEventParams(product, userLocationId)));
    tell(() =>
      appsFlyer.logEvent(AppsFlyerEventType.REMOVE_FROM_CART, productToRemoveFromCartEventAppsFlyerParams(product)),
    );
    tell(() => braze.logEvent(BrazeEventType.REMOVE_FROM_CART, removeCartProductEventParams(product, userLocationId)));
  }

  const sendProductRemovedEvent = (product: Product) =>
    braze.logEvent(BrazeEventType.PRODUCT_REMOVED, { product_id: product.externalId });

  return { sendAddToBasketEvent, sendRemoveFromBasketEvent, sendProductRemovedEvent };
}
