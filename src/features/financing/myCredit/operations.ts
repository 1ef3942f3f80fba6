import { useInfiniteQuery, useQuery, type InfiniteData } from '@tanstack/react-query';
import {
  propagaTransactionDTOtoPropagaTransaction as toTransaction,
  propagaTransactionsResponseSummaryDTOtoPropagaTransactionsResponseSummary as toSummary,
  type PropagaPaymentAuthentication,
  type PropagaTransactionsResponse,
} from '@/domain/financing/propaga';
import type { PROPAGA_TRANSACTION_STATUS } from '@/domain/financing/vocabulary';
import { usePropagaRepository } from '@/ports/accessors';
import { withFields, type PagedReadOptions, type ReadOptions } from '@/state/operations';

const noAuthentication: Partial<PropagaPaymentAuthentication> = {
  authenticationId: undefined,
  wholesalerName: undefined,
};

/** What opens the lender's payment page. */
export function useGetPropagaPaymentAuthIdForUrl(
  netsuiteId: string,
  options?: ReadOptions<PropagaPaymentAuthentication>,
) {
  const { propagaInterfaceRepository } = usePropagaRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- signing out empties the cache
  const read = useQuery({
    queryKey: ['propagaPaymentWebViewUrl'],
    queryFn: () => propagaInterfaceRepository.getPropagaPaymentAuthIdForUrl(netsuiteId),
    ...options,
  });
  return withFields(read, noAuthentication);
}

const joinPages = ({ pages }: InfiniteData<PropagaTransactionsResponse>) => ({
  summary: toSummary(pages[0]?.summary),
  transactions: pages.flatMap(({ transactions }) => transactions ?? []).map(toTransaction),
});

const noPurchases: Partial<ReturnType<typeof joinPages>> = { summary: undefined, transactions: undefined };

/** The purchases in one state, `limit` to a page, and the summary of the whole credit. */
export function useGetPropagaTransactionsByNetsuiteId(
  netsuiteId: string,
  limit: number,
  state: PROPAGA_TRANSACTION_STATUS,
  options?: PagedReadOptions,
) {
  const { propagaInterfaceRepository } = usePropagaRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- all pages have one size
  const read = useInfiniteQuery({
    queryKey: ['propagaTransactionsByNetsuiteId', netsuiteId, state],
    queryFn: ({ pageParam: skip }) =>
      propagaInterfaceRepository.getPropagaTransactionsByNetsuiteId(netsuiteId, { skip, limit, state }),
    initialPageParam: 0,
    getNextPageParam: ({ transactions, skip }) => (transactions?.length === limit ? skip + limit : undefined),
    select: joinPages,
    ...options,
  });
  return withFields(read, noPurchases);
}
