import { QueryClientProvider, useIsFetching } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { NetworkError } from '@/domain/errors';
import { DependencyContainerContext } from '@/ports/container';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import {
  useGetTpvProductInfo,
  useMarketplaceCategories,
  useMarketplaceSubcategories,
  useProductDetails,
  useProductsDetails,
} from './catalogue';
import { useCategoryGroupedBrandsTotal } from './productLists';
import { createQueryClient } from './queryClient';

const queryClient = createQueryClient();
afterEach(() => queryClient.clear());

/** What a screen has once the products service has answered. */
async function read<T>(productsRepository: object, useRead: () => T) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <DependencyContainerContext value={{ productsRepository } as DependencyContainer}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </DependencyContainerContext>
  );
  const { result } = renderHook(() => ({ value: useRead(), isReading: useIsFetching() > 0 }), { wrapper });
  await waitFor(() => expect([result.current.isReading, queryClient.isFetching()]).toEqual([false, 0]));
  return result.current.value;
}

it('asks for the categories once per filter; an empty filter is not the absence of one', async () => {
  const fetchCategories = jest.fn(async (filter: object) => [filter]);
  const lists = await read({ fetchCategories }, () => [
    useMarketplaceCategories().categories,
    useMarketplaceCategories({}).categories,
    useMarketplaceCategories().categories,
  ]);
  expect(lists).toEqual([[{ onlyOffers: false }], [{}], [{ onlyOffers: false }]]);
  expect(fetchCategories).toHaveBeenCalledTimes(2);
});

it('orders subcategories by their character codes', async () => {
  const fetchSubcategories = async () => ['Áreas', 'aceites', 'Latas', 'Cajas'].map((name) => ({ name }));
  const subcategories = await read(
    { fetchSubcategories },
    () => useMarketplaceSubcategories({ externalCategoryId: '601' }).subcategories,
  );
  expect(subcategories!.map(({ name }) => name)).toEqual(['Cajas', 'Latas', 'aceites', 'Áreas']);
});

it('reads a product once for its page and for the basket', async () => {
  const fetchProductDetails = jest.fn(async (productId: string) => productId);
  const products = await read({ fetchProductDetails }, () => [
    useProductDetails('a').product,
    ...useProductsDetails(['b', 'a']).results.map(({ data }) => data),
  ]);
  expect(products).toEqual(['a', 'b', 'a']);
  expect(fetchProductDetails).toHaveBeenCalledTimes(2);
});

it.each([
  { what: 'as told', answer: async () => ({ total: 40 }), total: 40 },
  { what: 'for none', answer: async () => ({ total: 0 }), total: 12 },
  { what: 'after a failure', answer: () => Promise.reject(new Error('down')), total: 12 },
])('counts $total brands $what', async ({ answer, total }) => {
  expect(await read({ fetchCategoryGroupedBrands: answer }, useCategoryGroupedBrandsTotal)).toBe(total);
});

it('asks for the card terminal once, whatever its caller wants', async () => {
  const fetchGetTpv = jest.fn(() => Promise.reject(new NetworkError()));
  await read({ fetchGetTpv }, () => useGetTpvProductInfo({ retry: 3, retryDelay: 0 }));
  expect(fetchGetTpv).toHaveBeenCalledTimes(1);
});
