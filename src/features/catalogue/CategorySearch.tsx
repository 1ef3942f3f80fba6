/*
 * Shows a category's products beneath a filter of categories and subcategories, and keeps the list
 * and the subcategory chips in step. One model supplies the products and the chosen category; a
 * second one follows the visible rows and can scroll the list through the callback it is given.
 * Scroll and drag events are passed to that second model so that it learns when a movement is
 * over. The card list hook adds the card's settings, the favourite notice and the basket bar.
 */
import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { NoResultsInSearch } from '@/components/marketplace/NoResultsInSearch';
import { ReadFailure } from '@/components/screens/ReadFailure';
import type { Product } from '@/domain/marketplace/Product';
import { useFling } from '@/platform/useFling';
import { PRODUCT_CARD_HEIGHT } from './card/ProductCard';
import { CategorySubcategoryFilter } from './category/CategorySubcategoryFilter';
import { useCategorySearchProductListViewModel } from './category/useCategorySearchProductListViewModel';
import { useCategorySearchViewModel } from './category/useCategorySearchViewModel';
import { ProductRows } from './grid/ProductRows';
import { ProductsLoader } from './grid/ProductsLoader';
import { useLightStatusBar } from './useLightStatusBar';
import { useCardList } from './useCardList';

export const PRODUCT_CATEGORY_TEST_ID = 'list-product-category';

/**
 * A partly visible row counts once it covers a fifth of the viewport, and no row counts before
 * there has been an interaction. The object lives outside the component because a FlatList does
 * not accept a new viewability configuration while it is mounted.
 */
const viewabilityConfig = { viewAreaCoveragePercentThreshold: 20, waitForInteraction: true };

export function CategorySearch() {
  const list = useRef<FlatList<Product[]>>(null);
  // An item of the list is a whole row of products, so row 3 starts three card heights down. This
  // holds only while each row is exactly one card high with nothing above the first. If the list
  // is not mounted, the call does nothing.
  const scrollTo = (row: number) => list.current?.scrollToOffset({ offset: row * PRODUCT_CARD_HEIGHT, animated: true });
  const model = useCategorySearchViewModel();
  const { currentCategory, products, subcategories, error } = model;
  const { card, favoriteNotice, basketBar } = useCardList(model.productCardPresentationSource);
  const chips = useCategorySearchProductListViewModel(scrollTo, subcategories, products);
  const fling = useFling({
    onEnd: chips.onListScrollEnd,
    // A list that was sent where it stood already has told of no end.
    onDrag() {
      // Tells the list of the touch explicitly, since its viewability reports wait for an
      // interaction.
      list.current?.recordInteraction();
      chips.onListScrollEnd();
    },
  });
  useLightStatusBar();

  // One element serves two places: alone on the screen when the model flags a network error,
  // otherwise below the filter, where another category can still be chosen.
  const failure = <ReadFailure error={error} silent={model.isErrorOfSubcategories} onRetry={model.onNoNetworkRetry} />;
  if (model.isErrorNetworkError) return failure;
  return (
    <SafeAreaScreen>
      <ViewAvoidingKeyboard>
        {favoriteNotice}
        <CategorySubcategoryFilter
          currentCategory={currentCategory}
          setCurrentCategory={model.setCurrentCategory}
          subcategories={subcategories}
          isSubcategoriesListLoading={model.isSubcategoriesListLoading}
          currentSubCategory={chips.currentSubCategory}
          setCurrentSubCategory={chips.setCurrentSubcategory}
        >
          {error ? (
            failure
          ) : !products || model.isProductListLoading ? (
            <ProductsLoader />
          ) : (
            <>
              <ProductRows
                {...fling}
                key={currentCategory.name}
                ref={list}
                testID={PRODUCT_CATEGORY_TEST_ID}
                products={products}
                card={card}
                viewabilityConfig={viewabilityConfig}
                onViewableItemsChanged={chips.onViewableListItemsChanged}
                ListEmptyComponent={model.showEmptyListComponent ? <NoResultsInSearch hideNotification /> : null}
              />
              {basketBar}
            </>
          )}
        </CategorySubcategoryFilter>
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}
