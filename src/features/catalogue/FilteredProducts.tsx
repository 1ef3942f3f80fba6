import { useState, type ReactElement } from 'react';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { ReadFailure } from '@/components/screens/ReadFailure';
import type { CategoryName } from '@/domain/marketplace/Category';
import { CategoryFilterAndSortControls, type CategoryFilter } from './controls/CategoryFilterAndSortControls';
import { listState } from './grid/listState';
import { PagedProducts, type PagedRead } from './grid/PagedProducts';
import { ProductsLoader } from './grid/ProductsLoader';
import { useLightStatusBar } from './useLightStatusBar';

/** Starts at the route's category, and again when a link brings another to the open screen. */
export function useSavedFilter(ofRoute: CategoryName | undefined) {
  const [held, setHeld] = useState({ ofRoute, saved: ofRoute });
  if (held.ofRoute !== ofRoute) setHeld({ ofRoute, saved: ofRoute });
  return {
    savedFilterOption: held.saved,
    setSavedFilterOption: (saved: CategoryName | undefined) => setHeld({ ofRoute, saved }),
  };
}

interface FilteredProductsProps extends CategoryFilter {
  read: PagedRead;
  presentationSource: string;
  /** Takes the whole screen where there is no product. Without it the filter stays. */
  whenEmpty?: ReactElement;
}

/** A screen of products that can be narrowed to one category. */
export function FilteredProducts({ read, presentationSource, whenEmpty, ...filter }: FilteredProductsProps) {
  const state = listState(read);
  useLightStatusBar();

  if (state === 'loading') return <ProductsLoader />;
  return (
    <SafeAreaScreen>
      {state === 'failed' ? (
        <ReadFailure error={read.error} onRetry={read.refetch} />
      ) : state === 'empty' && whenEmpty ? (
        whenEmpty
      ) : (
        <ViewAvoidingKeyboard>
          <CategoryFilterAndSortControls {...filter}>
            <PagedProducts key={filter.savedFilterOption} read={read} presentationSource={presentationSource} />
          </CategoryFilterAndSortControls>
        </ViewAvoidingKeyboard>
      )}
    </SafeAreaScreen>
  );
}
