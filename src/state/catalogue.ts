import { useQuery } from '@tanstack/react-query';
import type { Category } from '../domain/marketplace/Category';
import { useProductsRepository } from '../ports/accessors';
import type { CategoriesQuery } from '../ports/repositories/ProductsRepository';
import { named, type ReadOptions } from './operations';

const none: Category[] = [];

/** An empty list until it has been read. */
export function useMarketplaceCategories(filter?: CategoriesQuery, options?: ReadOptions<Category[]>) {
  const { productsRepository } = useProductsRepository();
  const read = useQuery({
    queryKey: filter ? ['marketplaceCategories', JSON.stringify(filter)] : ['marketplaceCategories'],
    queryFn: () => productsRepository.fetchCategories(filter ?? { onlyOffers: false }),
    ...options,
  });
  return named('categories', read, none);
}
