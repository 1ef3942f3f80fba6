import type { ProductsNotInStockError } from '@/domain/errors';
import { Basket, shortStockOf } from '@/domain/marketplace/Basket';
import { atUserLocation, getBasketPrices, type RealQuantity } from '@/domain/marketplace/basketPrices';
import type { Product } from '@/domain/marketplace/Product';
import { useUserLocationId } from '@/state/session';

export interface PricedBasket {
  basket: Basket;
  /** The `results` of `useProductsDetails`. */
  basketProductDetails?: { data?: Product; isLoading?: boolean }[];
  productsNotInStockError?: ProductsNotInStockError;
  realQuantity?: RealQuantity;
}

/** What the deliverable part of a basket costs at the user's location and what it could be sold for, in whole cents. */
export function useDeliverablePrices({
  basket,
  basketProductDetails = [],
  productsNotInStockError,
  realQuantity,
}: PricedBasket) {
  const { userLocationId } = useUserLocationId({ staleTime: Infinity, gcTime: Infinity });
  const { basketItems, productDetails } = atUserLocation(basket, basketProductDetails, userLocationId);
  const shortStock = shortStockOf(productsNotInStockError, basket);
  const charged = basketItems.map((item) => ({ ...item, quantity: realQuantity?.(item) || item.quantity }));
  return {
    userLocationId,
    prices: getBasketPrices({ basketItems }, productDetails, shortStock, realQuantity),
    suggestedSale: Basket.getSuggestedSale(charged, productDetails, shortStock, userLocationId),
  };
}
