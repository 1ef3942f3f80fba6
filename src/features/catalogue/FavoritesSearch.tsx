/*
 * Lists the favourite products in a chosen order, with the basket bar below them. Two independent
 * reads decide what is seen: the product list and the basket. A failure is looked at first, then
 * loading, and only then the list or its empty notice. Each return to the screen reads the list
 * again.
 */
import { useState } from 'react';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { Loader } from '@/components/loading/Loader';
import { EmptyProducts } from '@/components/marketplace/EmptyProducts';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { isNetworkError } from '@/domain/errors';
import type { ProductSortingMethod } from '@/domain/marketplace/Product';
import { GTagSelectItemSource } from '@/domain/tracking/analytics';
import { useHasBasket } from '@/state/basket';
import { useOnFocus } from '@/state/hooks/useOnFocus';
import { useProducts } from '@/state/productLists';
import { useTranslation } from '@/texts/TranslationProvider';
import { SortProductsController } from './controls/SortProductsController';
import { listState, PAGE_SIZE } from './grid/listState';
import { PaginationLoader } from './grid/PaginationLoader';
import { ProductRows } from './grid/ProductRows';
import { useCardList } from './useCardList';

export const PRODUCT_FAVORITE_TEST_ID = 'list-favorite-category';

export function FavoritesSearch() {
  const { t } = useTranslation();
  const [sort, setSort] = useState<ProductSortingMethod>('ASC');
  const read = useProducts({ onlyFavorites: true, sort, numberOfItems: PAGE_SIZE });
  // Before the first answer there are no products, and the empty array lets the code below do
  // without a check.
  const { products = [], refetch, fetchNextPage, isFetchingNextPage } = read;
  const basket = useHasBasket();
  // No notice here: whatever this list shows is a favourite already.
  const { card, basketBar } = useCardList(GTagSelectItemSource.FAVORITE);
  const state = listState(read);

  // The list may be out of date: products are added to it and taken from it on every other screen with a heart.
  useOnFocus(() => refetch({ cancelRefetch: false }));

  // A basket error matters here only if it is a network error and no basket is at hand. After any
  // other basket error the favourites are still shown, just without the bar.
  const isBasketOutOfReach = !basket.hasBasket && basket.error !== null && isNetworkError(basket.error);
  // The list's own error goes first when both reads have failed. A retry always repeats the list,
  // but the basket only if there is none yet.
  if (state === 'failed' || isBasketOutOfReach) {
    return (
      <SafeAreaScreen>
        <ReadFailure
          silent
          error={state === 'failed' ? read.error : basket.error}
          onRetry={() => Promise.all([refetch(), !basket.hasBasket && basket.refetch()])}
        />
      </SafeAreaScreen>
    );
  }
  // Waiting for the basket as well keeps the bar from appearing under a list that is already in
  // use.
  if (state === 'loading' || basket.isLoading) {
    return (
      <SafeAreaScreen>
        <Loader testID="loading" />
      </SafeAreaScreen>
    );
  }
  // The sorting control is left out when there are no favourites, as there is nothing to sort. A
  // new order mounts the rows afresh through their key. The cards receive the list's refetch, so
  // that a card can have the list read again.
  return (
    <SafeAreaScreen withoutBottomOffset={state !== 'empty'}>
      <ViewAvoidingKeyboard>
        {state === 'empty' ? (
          <EmptyProducts title={t.favorites.empty} />
        ) : (
          <SortProductsController sortParam={sort} setSortParam={setSort} isLoading={read.isLoading}>
            <ProductRows
              key={sort}
              testID={PRODUCT_FAVORITE_TEST_ID}
              products={products}
              card={{ ...card, refetchProducts: refetch }}
              onEndReached={() => void fetchNextPage({ cancelRefetch: false })}
            />
            <PaginationLoader isFetchingNextPage={isFetchingNextPage} />
            {basket.hasBasket && basketBar}
          </SortProductsController>
        )}
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}
