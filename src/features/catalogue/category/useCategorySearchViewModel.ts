/*
 * Joins three reads, the products of a category, its subcategories and the basket, into what a
 * category screen shows. Products are regrouped by subcategory once both lists are in. A network
 * failure of the products is returned to the screen for a retry, while other product failures go
 * to the error bus. A list-view event is sent when the category or the number of products changes.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { isNetworkError } from '@/domain/errors';
import type { Category } from '@/domain/marketplace/Category';
import { categoryAndProductsToListViewEventAppsFlyerParams } from '@/domain/marketplace/eventParams';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useHasBasket } from '@/state/basket';
import { useMarketplaceSubcategories } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useProducts } from '@/state/productLists';
import { useSendAppsFlyerEventEvent } from '@/state/tracking';
import { arrange } from './arrangement';

/** A whole category in one request, in the order of its subcategories. */
export function useCategorySearchViewModel() {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { category } = useParams(MarketplaceFlowScreen.CATEGORY_SEARCH);
  const read = useProducts({ categoryName: category.name });
  const subcategoriesRead = useMarketplaceSubcategories({ externalCategoryId: category.externalId });
  const basket = useHasBasket();
  const { products: answered } = read;
  const { subcategories } = subcategoriesRead;
  const products = useMemo(
    () => answered && subcategories && arrange(answered, subcategories),
    [answered, subcategories],
  );

  // An error kept from the last attempt is hidden while a new one runs, so a retry takes it off
  // the screen.
  const productsError = read.isFetching ? null : read.error;
  const isErrorNetworkError = productsError !== null && isNetworkError(productsError);
  // Network errors are held back here, since the screen receives them through `error`.
  useReportFailure(!isErrorNetworkError && productsError);
  // Counts only reads that failed with no data at all; one that failed but still holds earlier
  // data is left out. The order of the array matters, because the first entry supplies `error`.
  const missing = [read, subcategoriesRead, basket].filter(({ data, error }) => error && data === undefined);

  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  // Being an effect event, it reads the newest answer without making that answer a trigger.
  const tellOfList = useEffectEvent(() => {
    if (!answered) return;
    const params = categoryAndProductsToListViewEventAppsFlyerParams(category.name, answered);
    void sendAppsFlyerEvent(AppsFlyerEventType.LIST_VIEW, params);
  });
  // Undefined until the products arrive. Going from undefined to 24 sends the event, and a refetch
  // that yields 24 again does not.
  const count = answered?.length;
  useEffect(() => tellOfList(), [category.name, count]);

  return {
    currentCategory: category,
    /** The route holds the category, so the header's title follows. */
    setCurrentCategory: (next: Category) => currentFlow.pushToCategorySearch({ category: next }),
    isErrorNetworkError,
    /** Why there is no list. */
    error: isErrorNetworkError ? productsError : missing[0]?.error,
    isErrorOfSubcategories: missing[0] === subcategoriesRead,
    // The Set keeps the products read from being fetched twice when it has an error and also lacks
    // data.
    onNoNetworkRetry: () => new Set(productsError ? [read, ...missing] : missing).forEach((one) => void one.refetch()),
    products,
    isProductListLoading: !products || !basket.hasBasket,
    showEmptyListComponent: count === 0,
    productCardPresentationSource: category.name,
    subcategories,
    isSubcategoriesListLoading: subcategoriesRead.isLoading,
  };
}
