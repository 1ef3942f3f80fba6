import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { SavedCardsParams } from '@/domain/savedCards';
import type { TransactionsListParams } from '@/domain/sales/transactions';
import { DependencyContainerContext } from '@/ports/container';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import { useFetchPaymentMethods } from './payments';
import { useCategoryGroupedBrands, useOffers, useProducts } from './productLists';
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

describe('a list of products', () => {
  /** The service answers where its page begins, whatever was asked. */
  const selling = (asked: unknown[], ...pages: { skip: number; count: number }[]) => {
    const answer = async ({ offset }: { offset?: number }) => {
      asked.push(offset);
      const { skip, count } = pages.shift()!;
      return { skip, limit: count, total: 33, products: Array.from({ length: count }, (_, index) => skip + index) };
    };
    return within({ productsRepository: { fetchProducts: answer, fetchOffers: answer } });
  };

  it.each([
    {
      what: 'goes on after a full page, from where that began',
      numberOfItems: 10,
      pages: [20, 10, 30, 4],
      asked: [0, 30],
    },
    { what: 'ends with an empty page', numberOfItems: 10, pages: [0, 10, 10, 0], asked: [0, 10] },
    { what: 'is whole without a page size', numberOfItems: undefined, pages: [0, 33], asked: [undefined] },
  ])('$what', async ({ numberOfItems, pages: [skip = 0, count = 0, nextSkip = 0, nextCount = 0], asked }) => {
    const seen: unknown[] = [];
    const { result } = renderHook(
      () => useProducts({ categoryName: 'DRINKS', numberOfItems }),
      selling(seen, { skip, count }, { skip: nextSkip, count: nextCount }),
    );
    expect(result.current.products).toBeUndefined();
    await waitFor(() => expect(result.current.isSuccess).toBe(true));
    while (result.current.hasNextPage) await act(() => result.current.fetchNextPage());
    expect(seen).toEqual(asked);
    expect(result.current.products).toHaveLength(count + nextCount);
  });

  it('of offers tells how many there are', async () => {
    const { result } = renderHook(() => useOffers({ sort: 'ASC' }), selling([], { skip: 0, count: 8 }));
    expect(result.current).toMatchObject({ products: [], total: 0 });
    await waitFor(() => expect(result.current.total).toBe(33));
    expect(result.current.hasNextPage).toBe(false);
  });
});

it('keeps a category of brands together over several pages', async () => {
  const brands = ['DRINKS', 'DRINKS', 'DRINKS', 'FOOD', 'SNACKS'];
  const fetchCategoryGroupedBrands = async ({ limit, skip }: { limit: number; skip: number }) => {
    const page = brands.map((categoryName, brand) => ({ categoryName, brands: [brand] })).slice(skip, skip + limit);
    return { limit, skip, total: 5, categories: page };
  };
  const { result } = renderHook(
    () => useCategoryGroupedBrands(2),
    within({ productsRepository: { fetchCategoryGroupedBrands } }),
  );
  await waitFor(() => expect(result.current.status).toBe('success'));
  for (let page = 2; page <= 3; page++) await act(() => result.current.fetchNextPage());
  await waitFor(() =>
    expect(result.current.categoryGroupedBrands.map(({ title, data: [{ list }] }) => [title, list])).toEqual([
      ['DRINKS', [0, 1, 2]],
      ['FOOD', [3]],
      ['SNACKS', [4]],
    ]),
  );
});
