/*
 * Shows one brand's products in a chosen order and reports the viewing of that list once per
 * brand. The read's condition is reduced to a single state that picks the failure, the loader, the
 * empty notice or the pages. The sorting control surrounds all four, so it stays in place
 * whichever is shown.
 */
import { useEffect, useRef, useState } from 'react';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { NoResultsInSearch } from '@/components/marketplace/NoResultsInSearch';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { brandAndProductsToListViewEventAppsFlyerParams } from '@/domain/marketplace/eventParams';
import type { ProductSortingMethod } from '@/domain/marketplace/Product';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useProducts } from '@/state/productLists';
import { useSendAppsFlyerEventEvent } from '@/state/tracking';
import { SortProductsController } from './controls/SortProductsController';
import { listState, PAGE_SIZE } from './grid/listState';
import { PagedProducts } from './grid/PagedProducts';
import { ProductsLoader } from './grid/ProductsLoader';
import { useLightStatusBar } from './useLightStatusBar';

export function BrandSearch() {
  const { brandName } = useParams(MarketplaceFlowScreen.BRAND_SEARCH);
  // The request, the list's key and the presentation source use the upper-case form. The tracking
  // event keeps the name as the route gave it.
  const brand = brandName.toUpperCase();
  const [sort, setSort] = useState<ProductSortingMethod>('ASC');
  const read = useProducts({ brand, sort, numberOfItems: PAGE_SIZE });
  const { products } = read;
  const state = listState(read);
  useLightStatusBar();

  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  // A link may bring another brand to the open screen.
  const toldOf = useRef<string>(undefined);
  useEffect(() => {
    // The products change with every further page and every new order, and each change runs this
    // effect again. The remembered name lets only the first run with products send the event. It
    // sits in a ref because changing it needs no render.
    if (!products || toldOf.current === brandName) return;
    toldOf.current = brandName;
    const params = brandAndProductsToListViewEventAppsFlyerParams(brandName, products);
    void sendAppsFlyerEvent(AppsFlyerEventType.LIST_VIEW, params);
  }, [brandName, products, sendAppsFlyerEvent]);

  // The key joins brand and order, so a change of either mounts the paged list anew and nothing of
  // the former list's own state, such as its scroll position, carries over.
  return (
    <SafeAreaScreen>
      <SortProductsController sortParam={sort} setSortParam={setSort} isLoading={read.isLoading}>
        {state === 'failed' && <ReadFailure error={read.error} onRetry={read.refetch} />}
        {state === 'loading' && <ProductsLoader />}
        {state === 'empty' && <NoResultsInSearch hideNotification />}
        {state === 'filled' && <PagedProducts key={`${brand} ${sort}`} read={read} presentationSource={brand} />}
      </SortProductsController>
    </SafeAreaScreen>
  );
}
