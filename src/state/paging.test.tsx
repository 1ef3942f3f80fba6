import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { SavedCardsParams } from '../domain/savedCards';
import type { TransactionsListParams } from '../domain/sales/transactions';
import { DependencyContainerContext } from '../ports/container';
import type { DependencyContainer } from '../ports/DependencyContainer';
import { useFetchPaymentMethods } from './payments';
import { createQueryClient } from './queryClient';
import { useGetTransactionsList } from './sales';

const queryClient = createQueryClient();
afterEach(() => queryClient.clear());

function within(ports: object) {
  return {
    wrapper: ({ children }: { children: ReactNode }) => (
      <DependencyContainerContext value={ports as DependencyContainer}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </DependencyContainerContext>
    ),
  };
}

/** A shop with so many sales; the total tells the page that it came with. */
const selling = (count: number, asked: number[]) => ({
  transactionsRepository: {
    getTransactionsList: async ({ offset, numberOfItems }: TransactionsListParams) => {
      asked.push(offset);
      const transactions = Array.from({ length: count }, (_, index) => index).slice(offset, offset + numberOfItems);
      return { offset, numberOfItems, transactions, totalSales: 100 + offset };
    },
  },
});

it.each([
  { count: 0, from: 0, asked: [0] },
  { count: 9, from: 0, asked: [0] },
  { count: 10, from: 0, asked: [0, 10] },
  { count: 13, from: 0, asked: [0, 10] },
  { count: 13, from: -5, asked: [0, 10] },
  { count: 33, from: 20, asked: [20, 30] },
])('reads $count sales from $from on by the pages $asked', async ({ count, from, asked }) => {
  const seen: number[] = [];
  const params = { numberOfItems: 10, offset: from, startDate: 'a', endDate: 'b' };
  const { result } = renderHook(() => useGetTransactionsList(params), within(selling(count, seen)));
  expect(result.current).toMatchObject({ transactions: [], totalSales: 0, totalCommissions: 0 });

  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  while (result.current.hasNextPage) await act(() => result.current.fetchNextPage());

  expect(seen).toEqual(asked);
  expect(result.current.transactions).toHaveLength(count - Math.max(from, 0));
  expect(result.current.totalSales).toBe(100 + asked.at(-1)!);
  expect(result.current.totalCommissions).toBe(0);
});

it('reads the first saved cards, and no further page', async () => {
  const fetchPaymentMethods = jest.fn(async (page: SavedCardsParams) => ({ ...page, paymentMethods: ['a card'] }));
  const { result } = renderHook(
    () => useFetchPaymentMethods(10),
    within({ paymentsRepository: { fetchPaymentMethods } }),
  );
  await waitFor(() => expect(result.current.paymentMethods).toEqual(['a card']));
  expect(fetchPaymentMethods).toHaveBeenCalledWith({ numberOfItems: 10, offset: 0 });
  expect(result.current.hasNextPage).toBe(false);
});
