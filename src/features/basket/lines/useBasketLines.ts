import { useState } from 'react';
import type { ProductsNotInStockError } from '@/domain/errors';
import { shortStockOf, type BasketItem } from '@/domain/marketplace/Basket';
import { useFetchBasket } from '@/state/basket';
import { useProductsDetails } from '@/state/catalogue';
import { useUserLocationId } from '@/state/session';
import { useIsTakingOut } from '@/state/useTakeOut';
import { judgeLine } from './judgeLine';

/** The held basket, and what is known today of each of its lines. */
export function useBasketLines() {
  const read = useFetchBasket({ enabled: true }, { updateBasket: false });
  const location = useUserLocationId();
  const { userLocationId } = location;
  const items = read.basket?.basketItems ?? [];
  const { results, isFetching } = useProductsDetails(items.map(({ product }) => product.productId));
  const isTakingOut = useIsTakingOut();
  const [productsNotInStockError, setProductsNotInStockError] = useState<ProductsNotInStockError>();

  const shortStock = shortStockOf(productsNotInStockError, { basketItems: items });
  const judge = (item: BasketItem) =>
    judgeLine(
      item,
      results[items.findIndex(({ product }) => product.productId === item.product.productId)],
      shortStock,
      userLocationId,
    );
  const lines = items.map((item) => ({ item, standing: judge(item) }));

  return {
    // Without the location every line would look sold out.
    basket: userLocationId === undefined ? undefined : read.basket,
    error: read.error ?? location.error,
    isLoadingBasket: read.isLoading,
    isRefetchingBasket: read.isRefetching,
    readAgain: () => Promise.all([read.refetch(), location.refetch()]),
    userLocationId,
    lines,
    judge,
    /** Until then its lines are neither shown nor changed. */
    isReadingDetails: isFetching || isTakingOut,
    readUnreadLines: () => lines.forEach(({ standing }, index) => standing.isUnread && void results[index]!.refetch()),
    setProductsNotInStockError,
    /** For the summary and the total bar. */
    pricing: {
      basketProductDetails: lines.map(({ standing }) => ({ data: standing.productDetails })),
      productsNotInStockError,
      realQuantity: (item: BasketItem) => judge(item).realQuantity,
    },
  };
}

export type BasketLines = ReturnType<typeof useBasketLines>;
