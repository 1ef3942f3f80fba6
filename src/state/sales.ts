import { useInfiniteQuery, useMutation, useQuery, type InfiniteData } from '@tanstack/react-query';
import type {
  CashTransactionRequest,
  POSTerminalChargeLimits,
  ProductTransactionRequest,
  ServiceTransactionRequest,
  TransactionEventHistory,
  TransactionListItem,
  TransactionsListPage,
  TransactionsListParams,
} from '../domain/sales/transactions';
import type { TransactionType } from '../domain/sales/vocabulary';
import { useTransactionsRepository } from '../ports/accessors';
import { named, run, withFields, type ReadOptions } from './operations';

export function useTransactionsRepositoryBalance(options?: ReadOptions<number>) {
  const { transactionsRepository } = useTransactionsRepository();
  return named(
    'balance',
    useQuery({ queryKey: ['balance'], queryFn: () => transactionsRepository.fetchBalance(), ...options }),
  );
}

export function useGetChargeLimits(options?: ReadOptions<POSTerminalChargeLimits>) {
  const { transactionsRepository } = useTransactionsRepository();
  return named(
    'posTerminalChargeLimits',
    useQuery({
      queryKey: ['posTerminalChargeLimits'],
      queryFn: () => transactionsRepository.getChargeLimits(),
      ...options,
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

export function useTransactionsRepositoryCashTransaction() {
  const { transactionsRepository } = useTransactionsRepository();
  return run(
    'createCashTransaction',
    useMutation({
      mutationFn: (request: CashTransactionRequest) => transactionsRepository.createCashTransaction(request),
    }),
  );
}

export function useSendReceipt() {
  const { transactionsRepository } = useTransactionsRepository();
  return run(
    'sendReceipt',
    useMutation({
      mutationFn: (request: { transactionId: string; receiver: string }) => transactionsRepository.sendReceipt(request),
    }),
  );
}

/** Card sales of both kinds count as one kind of write. */
const CARD_SALE_KEY = ['createProductTransaction'];

export function useCreateProductTransaction() {
  const { transactionsRepository } = useTransactionsRepository();
  return run(
    'createProductTransaction',
    useMutation({
      mutationKey: CARD_SALE_KEY,
      mutationFn: (request: ProductTransactionRequest) => transactionsRepository.createProductTransaction(request),
    }),
  );
}

export function useCreateServiceTransaction() {
  const { transactionsRepository } = useTransactionsRepository();
  return run(
    'createServiceTransaction',
    useMutation({
      mutationKey: CARD_SALE_KEY,
      mutationFn: (request: ServiceTransactionRequest) => transactionsRepository.createServiceTransaction(request),
    }),
  );
}

export function useSaveTransactionsEventHistory() {
  const { transactionsRepository } = useTransactionsRepository();
  return run(
    'saveTransactionsEventHistory',
    useMutation({
      mutationKey: ['saveTransactionsEventHistory'],
      mutationFn: (request: { transactionId: string; history: TransactionEventHistory }) =>
        transactionsRepository.saveTransactionsEventHistory(request),
    }),
  );
}

export function useCreateInFlightTransaction() {
  const { transactionsRepository } = useTransactionsRepository();
  return run(
    'createInFlightTransaction',
    useMutation({
      mutationKey: ['useCreateInFlightTransaction'],
      mutationFn: (request: { transactionType: TransactionType; transactionId: string }) =>
        transactionsRepository.createInFlightTransaction(request),
    }),
  );
}

export function useCancelInFlightTransaction() {
  const { transactionsRepository } = useTransactionsRepository();
  return run(
    'cancelInFlightTransaction',
    useMutation({
      mutationKey: ['useCancelInFlightTransaction'],
      mutationFn: (request: { reason: string; transactionId: string }) =>
        transactionsRepository.cancelInFlightTransaction(request),
    }),
  );
}
