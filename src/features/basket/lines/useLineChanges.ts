import { useState } from 'react';
import { Basket } from '@/domain/marketplace/Basket';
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
import { useAddProduct, useGetHeldBasket, useRemoveProduct, useUpdateProduct } from '@/state/basket';
import { useGetUserInformation } from '@/state/session';
import {
  useSendAnalyticsEvent,
  useSendAnalyticsGTagViewItemEvent,
  useSendAppsFlyerEventEvent,
  useSendBrazeEvent,
} from '@/state/tracking';
import { LineWrites, type LineActivity } from './LineWrites';
import { useAttempt } from './useAttempt';

/** What the cards of the basket screen do to the basket, with the events that tell of it. */
export function useLineChanges(userLocationId: string | undefined) {
  const [activities, setActivities] = useState<Record<string, LineActivity>>({});
  const [writes] = useState(() => new LineWrites(setActivities));
  const attempt = useAttempt();
  const getHeldBasket = useGetHeldBasket();
  const { addProduct } = useAddProduct();
  const { updateProduct } = useUpdateProduct();
  const { removeProduct } = useRemoveProduct();
  const { userInformation } = useGetUserInformation();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendAnalyticsGTagViewItemEvent } = useSendAnalyticsGTagViewItemEvent();
  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();

  const isHeld = ({ productId }: Product) => Basket.getProductQuantity(productId, getHeldBasket()) > 0;
  const setQuantity = (product: Product, quantity: number) =>
    isHeld(product) ? updateProduct({ productId: product.productId, quantity }) : addProduct({ product, quantity });

  const addProductToBasket = async (product: Product, quantity: number) => {
    await setQuantity(product, quantity);
    if (!userLocationId) return;
    const productPrices = productPricesFromProductLocationsGivenUserLocationId(product.locations, userLocationId);
    const phone = userInformation?.phoneNumber;
    void sendAnalyticsGTagViewItemEvent(productToBasketViewItemData({ product, productPrices, quantity }));
    void sendAnalyticsEvent(EventType.ADD_TO_BASKET, productToBasketEventParams(product, userLocationId));
    void sendAppsFlyerEvent(
      AppsFlyerEventType.ADD_TO_CART,
      productToBasketEventAppsFlyerParams(product, userLocationId),
    );
    sendBrazeEvent(BrazeEventType.ADD_TO_CART, productToBrazeAddToCartEventParams(product, phone));
    sendBrazeEvent(BrazeEventType.ADD_TO_CART_MKTP, addCartProductEventParams(product, userLocationId));
  };

  const eliminate = async (product: Product) => {
    if (!isHeld(product)) return;
    await removeProduct(product.productId);
    sendBrazeEvent(BrazeEventType.PRODUCT_REMOVED, { product_id: product.externalId });
  };

  const removeProductFromBasket = async (product: Product, quantity: number) => {
    if (quantity < product.displaySize) return eliminate(product);
    await setQuantity(product, quantity);
    if (!userLocationId) return;
    void sendAnalyticsEvent(EventType.REMOVE_FROM_BASKET, productToBasketEventParams(product, userLocationId));
    void sendAppsFlyerEvent(AppsFlyerEventType.REMOVE_FROM_CART, productToRemoveFromCartEventAppsFlyerParams(product));
    sendBrazeEvent(BrazeEventType.REMOVE_FROM_CART, removeCartProductEventParams(product, userLocationId));
  };

  return {
    activities,
    writes,
    /** The quantities are units. */
    add: (product: Product, quantity: number) =>
      writes.press(product.productId, 'add', quantity, () => attempt(() => addProductToBasket(product, quantity))),
    lower: (product: Product, quantity: number) =>
      writes.press(product.productId, 'lower', quantity, () =>
        attempt(() => removeProductFromBasket(product, quantity)),
      ),
    remove: (product: Product) => writes.remove(product.productId, () => attempt(() => eliminate(product))),
  };
}

export type LineChanges = ReturnType<typeof useLineChanges>;
