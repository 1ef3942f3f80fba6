import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brandSpinner } from '@/assets/animations/spinner';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { NoResultsInSearch } from '@/components/marketplace/NoResultsInSearch';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { ProductSortingMethod } from '@/domain/marketplace/Product';
import { GTagSelectItemSource } from '@/domain/tracking/analytics';
import { useAnimationComponent } from '@/ports/accessors';
import { useProducts } from '@/state/productLists';
import { useSearch } from '@/state/search';
import { SortProductsController } from './controls/SortProductsController';
import { listState, PAGE_SIZE } from './grid/listState';
import { PagedProducts } from './grid/PagedProducts';
import { useLightStatusBar } from './useLightStatusBar';

/** What a search finds. As a screen of its own it looks for the text as it is being typed. */
export function ProductSearch({ searchText }: { searchText?: string }) {
  const typed = useSearch().searchText;
  const query = searchText ?? typed;
  const { Animation } = useAnimationComponent();
  const [sort, setSort] = useState<ProductSortingMethod>('ASC');
  const read = useProducts({ query, sort, numberOfItems: PAGE_SIZE, searchByKeyword: true }, { enabled: query !== '' });
  const state = listState(read);
  useLightStatusBar();

  return (
    <SafeAreaScreen>
      {state === 'loading' ? (
        <Animation source={brandSpinner} style={styles.spinner} />
      ) : state === 'empty' && query !== '' ? (
        <NoResultsInSearch hideNotification />
      ) : (
        <SortProductsController sortParam={sort} setSortParam={setSort} isLoading={read.isLoading}>
          {state === 'failed' ? (
            <ReadFailure error={read.error} onRetry={read.refetch} />
          ) : (
            <PagedProducts key={`${query} ${sort}`} read={read} presentationSource={GTagSelectItemSource.SEARCH} />
          )}
        </SortProductsController>
      )}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', width: gridUnits(4), height: gridUnits(4), marginTop: gridUnits(3) },
});
