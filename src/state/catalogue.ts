import { useMutation, useQueries, useQuery } from '@tanstack/react-query';
import type { HomeBrand } from '@/domain/marketplace/catalogue';
import type { Category, Subcategory } from '@/domain/marketplace/Category';
import type { Product } from '@/domain/marketplace/Product';
import { useProductsRepository } from '@/ports/accessors';
import type { CategoriesQuery } from '@/ports/repositories/ProductsRepository';
import { named, writesOf, type ReadOptions } from './operations';

const noCategories: Category[] = [];

/** An empty list until it has been read. */
export function useMarketplaceCategories(filter?: CategoriesQuery, options?: ReadOptions<Category[]>) {
  const { productsRepository } = useProductsRepository();
  const read = useQuery({
    queryKey: filter ? ['marketplaceCategories', JSON.stringify(filter)] : ['marketplaceCategories'],
    queryFn: () => productsRepository.fetchCategories(filter ?? { onlyOffers: false }),
    ...options,
  });
  return named('categories', read, noCategories);
}

/** By character codes: accented letters come after all others. */
const byName = (a: Subcategory, b: Subcategory) => Number(a.name > b.name) - Number(a.name < b.name);

export function useMarketplaceSubcategories(category: { externalCategoryId: string }) {
  const { productsRepository } = useProductsRepository();
  return named(
    'subcategories',
    useQuery({
      queryKey: ['useMarketplaceSubcategories', category],
      queryFn: async () => (await productsRepository.fetchSubcategories(category)).sort(byName),
    }),
  );
}

/** The brands that the home shows; absent until they have been read. */
export function useMarketplaceHomeBrands(): { brands?: HomeBrand[]; isLoading: boolean } {
  const { productsRepository } = useProductsRepository();
  const { data, isLoading } = useQuery({
    queryKey: ['useMarketplaceBrands'],
    queryFn: () => productsRepository.fetchHomeBrands(),
  });
  return { brands: data?.brands, isLoading };
}

/* Products one by one. */

const useProductRead = () => {
  const { productsRepository } = useProductsRepository();
  return (productId: string) => ({
    queryKey: ['productDetails', productId],
    queryFn: () => productsRepository.fetchProductDetails(productId),
  });
};

export function useProductDetails(productId: string, options?: ReadOptions<Product>) {
  const readOf = useProductRead();
  return named('product', useQuery({ ...readOf(productId), ...options }));
}

/** One read per product, in the order of the ids. */
export function useProductsDetails(productIds: string[], options?: ReadOptions<Product>) {
  const readOf = useProductRead();
  const results = useQueries({ queries: productIds.map((productId) => ({ ...readOf(productId), ...options })) });
  return {
    results,
    isLoading: results.some(({ isLoading }) => isLoading),
    isFetching: results.some(({ isFetching }) => isFetching),
  };
}

/** The card terminal, which the marketplace sells as a product. */
export function useGetTpvProductInfo(options?: ReadOptions<Product>) {
  const { productsRepository } = useProductsRepository();
  return named(
    'product',
    useQuery({
      queryKey: ['useGetTpvProductInfo'],
      queryFn: () => productsRepository.fetchGetTpv(),
      ...options,
      retry: false,
    }),
  );
}

const write = writesOf(() => useProductsRepository().productsRepository);

export const useProductsBatch = write('productsBatch', (products, batch: { productIds: string[] }) =>
  products.fetchProductsBatch(batch),
);

/* New releases. */

export function useShouldShowNewReleasesBanner() {
  const { productsRepository } = useProductsRepository();
  const { data, isLoading, error } = useQuery({
    queryKey: ['useShouldShowNewReleasesBanner'],
    queryFn: () => productsRepository.fetchShouldShowNewReleasesBanner(),
    retry: false,
  });
  return { showNewReleasesBanner: data, isLoading, error };
}

/** Read anew at each visit. */
export function useFetchNewReleases() {
  const { productsRepository } = useProductsRepository();
  const { data, isLoading, error, refetch } = useQuery({
    queryKey: ['useFetchNewReleases'],
    queryFn: () => productsRepository.fetchNewReleases(),
    gcTime: 0,
  });
  return { newReleases: data?.products, isLoading, error, refetch };
}

/* Favourites. */

/** A lookup table by the products' ids in the ERP. */
export function useFetchFavorites(options?: ReadOptions<Record<string, true>>) {
  const { productsRepository } = useProductsRepository();
  return named(
    'favorites',
    useQuery({ queryKey: ['favorites'], queryFn: () => productsRepository.fetchFavorites(), ...options }),
  );
}

interface Favorite {
  productExternalId: string;
}

/** Gives the answer's status: 201 for a new favourite. The list of favourites is left as it is. */
export function useAddFavorite() {
  const { productsRepository } = useProductsRepository();
  return useMutation({ mutationFn: (favorite: Favorite) => productsRepository.addFavorite(favorite) });
}

/** Gives the answer's status: 200 for a removed favourite. The list of favourites is left as it is. */
export function useDeleteFavorite() {
  const { productsRepository } = useProductsRepository();
  return useMutation({ mutationFn: (favorite: Favorite) => productsRepository.deleteFavorite(favorite) });
}
