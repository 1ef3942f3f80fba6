import { useInfiniteQuery, useQuery, type InfiniteData } from '@tanstack/react-query';
import type {
  CashTransactionRequest,
  POSTerminalChargeLimits,
  ProductTransactionRequest,
  ServiceTransactionRequest,
  TransactionEventHistory,
  TransactionListItem,
  TransactionsListPage,
  TransactionsListParams,
} from '@/domain/sales/transactions';
import type { TransactionType } from '@/domain/sales/vocabulary';
import { useTransactionsRepository } from '@/ports/accessors';
import { named, withFields, writesOf, type ReadOptions } from './operations';
import { useOnceSignedIn } from './role';

export function useTransactionsRepositoryBalance(options?: ReadOptions<number>) {
  const { transactionsRepository } = useTransactionsRepository();
  return named(
    'balance',
    useQuery({
      queryKey: ['balance'],
      queryFn: () => transactionsRepository.fetchBalance(),
      ...useOnceSignedIn(options),
    }),
  );
}

export function useGetChargeLimits(options?: ReadOptions<POSTerminalChargeLimits>) {
  const { transactionsRepository } = useTransactionsRepository();
  return named(
    'posTerminalChargeLimits',
    useQuery({
      queryKey: ['posTerminalChargeLimits'],
      queryFn: () => transactionsRepository.getChargeLimits(),
      ...useOnceSignedIn(options),
      retry: false,
    }),
  );
}

const noSales = {
  transactions: [] as TransactionListItem[],
  totalBenefits: 0,
  totalSales: 0,
  totalShopkeeperDebt: 0,
  totalCommissions: 0,
};

/** The totals are those of the page that came last. */
const salesOfAllPages = ({ pages }: InfiniteData<TransactionsListPage>): typeof noSales => {
  const { totalBenefits = 0, totalSales = 0, totalShopkeeperDebt = 0, totalCommissions = 0 } = pages.at(-1) ?? noSales;
  const transactions = pages.flatMap((page) => page.transactions);
  return { transactions, totalBenefits, totalSales, totalShopkeeperDebt, totalCommissions };
};

/** The shop's sales of a period, page by page. */
export function useGetTransactionsList(params: TransactionsListParams) {
  const { transactionsRepository } = useTransactionsRepository();
  const read = useInfiniteQuery({
    queryKey: ['transactionsList', { params }],
    queryFn: ({ pageParam: offset }) => transactionsRepository.getTransactionsList({ ...params, offset }),
    initialPageParam: Math.max(params.offset, 0),
    getNextPageParam: ({ transactions, offset }) =>
      transactions.length === params.numberOfItems ? offset + params.numberOfItems : undefined,
    select: salesOfAllPages,
    gcTime: 0,
  });
  return withFields(read, noSales);
}

export function useGetTransactionDetail(transactionId: string) {
  const { transactionsRepository } = useTransactionsRepository();
  return named(
    'transaction',
    useQuery({
      queryKey: ['transactionDetail', transactionId],
      queryFn: () => transactionsRepository.getTransactionDetail(transactionId),
    }),
  );
}

const write = writesOf(() => useTransactionsRepository().transactionsRepository);

export const useTransactionsRepositoryCashTransaction = write(
  'createCashTransaction',
  (sales, request: CashTransactionRequest) => sales.createCashTransaction(request),
);
export const useSendReceipt = write('sendReceipt', (sales, request: { transactionId: string; receiver: string }) =>
  sales.sendReceipt(request),
);

/** Card sales of both kinds count as one kind of write. */
const CARD_SALE_KEY = ['createProductTransaction'];

export const useCreateProductTransaction = write(
  'createProductTransaction',
  (sales, request: ProductTransactionRequest) => sales.createProductTransaction(request),
  CARD_SALE_KEY,
);
export const useCreateServiceTransaction = write(
  'createServiceTransaction',
  (sales, request: ServiceTransactionRequest) => sales.createServiceTransaction(request),
  CARD_SALE_KEY,
);
export const useSaveTransactionsEventHistory = write(
  'saveTransactionsEventHistory',
  (sales, request: { transactionId: string; history: TransactionEventHistory }) =>
    sales.saveTransactionsEventHistory(request),
  ['saveTransactionsEventHistory'],
);
export const useCreateInFlightTransaction = write(
  'createInFlightTransaction',
  (sales, request: { transactionType: TransactionType; transactionId: string }) =>
    sales.createInFlightTransaction(request),
  ['useCreateInFlightTransaction'],
);
export const useCancelInFlightTransaction = write(
  'cancelInFlightTransaction',
  (sales, request: { reason: string; transactionId: string }) => sales.cancelInFlightTransaction(request),
  ['useCancelInFlightTransaction'],
);
