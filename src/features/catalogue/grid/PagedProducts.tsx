/*
 * Joins a paged read to the products grid. The grid's end asks the read for its next page, and a
 * favourite set in a card brings up the notice through the state held here. A failure of the read
 * is reported, while the products already read stay in the grid.
 */
import { useState } from 'react';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { useReportFailure } from '@/state/errorBus';
import { useUserLocationId } from '@/state/session';
import type { ListRead } from './listState';
import { ProductsGrid } from './ProductsGrid';

export interface PagedRead extends ListRead {
  isFetchingNextPage: boolean;
  fetchNextPage: (options: { cancelRefetch: boolean }) => unknown;
  refetch: () => unknown;
}

/** The grid of a read that has answered, with the notice of a new favourite. */
export function PagedProducts({ read, presentationSource }: { read: PagedRead; presentationSource: string }) {
  const { products = [], error, isFetching, isFetchingNextPage, fetchNextPage } = read;
  const { userLocationId } = useUserLocationId();
  const [isNoticeShown, setIsNoticeShown] = useState(false);
  // An error left from before is held back while a new attempt is running.
  useReportFailure(!isFetching && error);
  // With a page already on its way cancelRefetch is false, so that request goes on. Otherwise it
  // is true, and the next page takes precedence over a running refetch.
  return (
    <>
      <UndoNotification.Favorite isNotificationShown={isNoticeShown} setIsNotificationShown={setIsNoticeShown} />
      <ProductsGrid
        products={products}
        onEndReached={() => fetchNextPage({ cancelRefetch: !isFetchingNextPage })}
        isFetchingNextPage={isFetchingNextPage}
        userLocationId={userLocationId}
        presentationSource={presentationSource}
        setIsFavoriteNotificationShown={setIsNoticeShown}
      />
    </>
  );
}
