import { useInfiniteQuery, useMutation, useQuery, type InfiniteData } from '@tanstack/react-query';
import type { SavedCard, SavedCardsPage } from '@/domain/savedCards';
import { usePaymentsRepository } from '@/ports/accessors';
import { named, run, withFields } from './operations';

export function useFetchPaymentOptions() {
  const { paymentsRepository } = usePaymentsRepository();
  return named(
    'options',
    useQuery({ queryKey: ['fetchPaymentOptions'], queryFn: () => paymentsRepository.fetchPaymentOptions() }),
  );
}

const noCards = { paymentMethods: [] as SavedCard[] };

const cardsOfAllPages = ({ pages }: InfiniteData<SavedCardsPage>): typeof noCards => ({
  paymentMethods: pages.flatMap(({ paymentMethods }) => paymentMethods),
});

/** The shop keeper's saved cards: one page of them. */
export function useFetchPaymentMethods(numberOfItems: number) {
  const { paymentsRepository } = usePaymentsRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- there is one page
  const read = useInfiniteQuery({
    queryKey: ['fetchPaymentMethods'],
    queryFn: ({ pageParam: offset }) => paymentsRepository.fetchPaymentMethods({ numberOfItems, offset }),
    initialPageParam: 0,
    getNextPageParam: () => undefined,
    select: cardsOfAllPages,
  });
  return withFields(read, noCards);
}

export function useDeleteCreditCard() {
  const { paymentsRepository } = usePaymentsRepository();
  return run(
    'deleteCreditCard',
    useMutation({
      mutationKey: ['deleteCreditCard'],
      mutationFn: (id: string) => paymentsRepository.deleteCreditCard(id),
    }),
  );
}

export function useFetchEnabledFeatures() {
  const { paymentsRepository } = usePaymentsRepository();
  return named(
    'enabledFeatures',
    useQuery({
      queryKey: ['fetchEnabledFeatures'],
      queryFn: async () => (await paymentsRepository.fetchEnabledFeatures()).enabledFeatures,
    }),
  );
}

/** The tax regimes, asked for anew at each call. */
export function useFetchFiscalTypes() {
  const { paymentsRepository } = usePaymentsRepository();
  return run(
    'fetchFiscalTypes',
    useMutation({ mutationKey: ['fetchFiscalTypes'], mutationFn: () => paymentsRepository.fetchFiscalTypes() }),
  );
}
