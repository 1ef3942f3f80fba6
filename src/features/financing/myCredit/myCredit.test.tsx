import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropagaTransactionsParams, PropagaTransactionsResponseSummary } from '@/domain/financing/propaga';
import { queryClient, within } from '@/testing/within';
import { createGetPropagaTransactionsByNetsuiteIdMockResponse } from '../../../../samples/creditPurchases';
import { useGetPropagaTransactionsByNetsuiteId } from './operations';
import { getAmountToPay, getFormattedTransactionListItemDate, getPaymentStatus, isPaymentSoon } from './paymentStatus';

afterEach(() => queryClient.clear());

test.each([
  [{ totalTransactions: 0, latePaymentInterest: 15000 }, 'NO_ORDERS_PLACED', 409500],
  [{ totalTransactions: 2, latePaymentInterest: 15000 }, 'WITH_OVERDUE_PAYMENTS', 424500],
  [{ totalTransactions: 3, latePaymentInterest: 0, nextOrderToPay: new Date(0) }, 'UPCOMING_PAYMENTS', 409500],
  [{ totalTransactions: 3, latePaymentInterest: 0 }, 'NO_OVERDUE_OR_UPCOMING_PAYMENTS', 409500],
])('a credit with %j stands as %s and owes %i cents', (facts, status, cents) => {
  const summary = { totalAmountToPayExpired: 205000, totalAmountToPayUpComing: 204500, ...facts };
  const found = getPaymentStatus(summary);
  expect([found, getAmountToPay(summary as PropagaTransactionsResponseSummary, found)]).toEqual([status, cents]);
});

test('a payment is soon within five whole days, and when it is past', () => {
  const now = new Date(2026, 9, 10, 12);
  const dues = [new Date(2026, 9, 1), new Date(2026, 9, 15, 11), new Date(2026, 9, 15, 12)];
  expect(dues.map((due) => isPaymentSoon(due, now))).toEqual([true, true, false]);
  expect(getFormattedTransactionListItemDate(dues[0]!)).toBe('01 Oct 26');
});

test('purchases are read until a page is short, with their dates', async () => {
  const { transactions, summary } = createGetPropagaTransactionsByNetsuiteIdMockResponse('UPCOMING_PAYMENTS');
  const propagaInterfaceRepository = {
    getPropagaTransactionsByNetsuiteId: async (_: string, { skip, limit }: PropagaTransactionsParams) => ({
      transactions: transactions.slice(skip, skip + limit),
      summary,
      skip,
      limit,
    }),
  };
  const { result } = renderHook(
    () => useGetPropagaTransactionsByNetsuiteId('201001', 2, 'TO_PAY'),
    within({ propagaInterfaceRepository }),
  );
  await waitFor(() => expect(result.current.transactions).toHaveLength(2));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.transactions).toHaveLength(3));

  expect(result.current.hasNextPage).toBe(false);
  expect(result.current.summary?.nextOrderToPay).toEqual(new Date(2023, 10, 26));
  expect(result.current.transactions?.[0]).toMatchObject({ paymentDate: new Date(2023, 11, 2), paidDate: null });
});
