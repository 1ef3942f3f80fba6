import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MinimumPurchase } from '@/components/basket/MinimumPurchase';
import { ReadFailure } from '@/components/screens/ReadFailure';
import type { Product } from '@/domain/marketplace/Product';
import { useFling } from '@/platform/useFling';
import { useHasBasket } from '@/state/basket';
import type { CardSettings } from '../card/ProductCard';
import { useLightStatusBar } from '../useLightStatusBar';
import { onListEndReached, openPageGuard } from './pageGuard';
import { PaginationLoader } from './PaginationLoader';
import { ProductRows } from './ProductRows';
import { ProductsLoader } from './ProductsLoader';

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
  const fling = useFling({ onStart: openPageGuard });
  useLightStatusBar();

  if (!hasBasket) return error ? <ReadFailure error={error} onRetry={refetch} /> : <ProductsLoader />;
  return (
    <>
      <ProductRows
        {...fling}
        products={products}
        card={{ ...card, setAddQuantityCount }}
        onEndReached={() => onListEndReached(onEndReached)}
        contentContainerStyle={contentContainerStyle}
      />
      <PaginationLoader isFetchingNextPage={isFetchingNextPage} />
      <MinimumPurchase addQuantityCount={addQuantityCount} setAddQuantityCount={setAddQuantityCount} />
    </>
  );
}
