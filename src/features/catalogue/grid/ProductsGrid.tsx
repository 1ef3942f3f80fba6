/*
 * Puts together the rows of products, the loader of further pages and the basket bar, once the
 * basket is known. Scrolling passes through the page guard: a fling opens it, and the list's end
 * then asks the owner for a page. The cards and the basket bar share one state about adding a
 * quantity, which lives here.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ReadFailure } from '@/components/screens/ReadFailure';
import type { Product } from '@/domain/marketplace/Product';
import { useFling } from '@/platform/useFling';
import { useHasBasket } from '@/state/basket';
import { BasketBar } from '../BasketBar';
import type { CardSettings } from '../card/ProductCard';
import { useLightStatusBar } from '../useLightStatusBar';
import { PaginationLoader } from './PaginationLoader';
import { ProductRows } from './ProductRows';
import { ProductsLoader } from './ProductsLoader';
import { usePageGuard } from './usePageGuard';

/**
 * The setter for adding a quantity is left out because the grid supplies its own to the cards.
 */
interface ProductsGridProps extends Omit<CardSettings, 'setAddQuantityCount' | 'refetchProducts'> {
  /** All that have been read so far. */
  products: Product[];
  onEndReached: () => void;
  isFetchingNextPage: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A list that is read page by page. */
export function ProductsGrid({
  products,
  onEndReached,
  isFetchingNextPage,
  contentContainerStyle,
  ...card
}: ProductsGridProps) {
  const [addQuantityCount, setAddQuantityCount] = useState(false);
  const { hasBasket, error, refetch } = useHasBasket();
  // The count lets the guard tell whether the end that it has seen is still the end, or whether
  // products have been added since.
  const guard = usePageGuard(products.length, onEndReached);
  const fling = useFling({ onStart: guard.onFling });
  useLightStatusBar();

  // This stands below all the hooks, which must run in the same order on each render. A failed
  // basket can be retried; one still unknown shows the loader.
  if (!hasBasket) return error ? <ReadFailure error={error} onRetry={refetch} /> : <ProductsLoader />;
  return (
    <>
      <ProductRows
        {...fling}
        products={products}
        card={{ ...card, setAddQuantityCount }}
        onEndReached={guard.onListEndReached}
        contentContainerStyle={contentContainerStyle}
      />
      <PaginationLoader isFetchingNextPage={isFetchingNextPage} />
      <BasketBar addQuantityCount={addQuantityCount} setAddQuantityCount={setAddQuantityCount} />
    </>
  );
}
