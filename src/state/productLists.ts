import { useInfiniteQuery, useQuery, type InfiniteData } from '@tanstack/react-query';
import {
  productsToProductsList,
  type CategoryGroupedBrands,
  type CustomSectionPage,
  type ProductListItem,
  type ProductsPage,
} from '@/domain/marketplace/catalogue';
import type { Brand, Product } from '@/domain/marketplace/Product';
import { useProductsRepository } from '@/ports/accessors';
import type { CustomSectionQuery, OffersQuery, ProductsQuery } from '@/ports/repositories/ProductsRepository';
import { withFields, type PagedReadOptions } from './operations';

/** What a list asks for, without the place where a page begins. */
type Filter<Query> = Omit<Query, 'offset'>;

/** Only a full page is followed by another; without a page size one page holds everything. */
const afterFullPage =
  (numberOfItems?: number) =>
  ({ products, skip }: ProductsPage) =>
    numberOfItems && products.length === numberOfItems ? skip + numberOfItems : undefined;

const productsOf = ({ pages }: InfiniteData<ProductsPage>) => pages.flatMap(({ products }) => products);

const unread = { products: undefined as Product[] | undefined };
const productsOfAllPages = (read: InfiniteData<ProductsPage>): typeof unread => ({ products: productsOf(read) });

/** The products that match; absent until the first page has been read. */
export function useProducts(filter: Filter<ProductsQuery>, options?: PagedReadOptions) {
  const { productsRepository } = useProductsRepository();
  const read = useInfiniteQuery({
    queryKey: ['useProducts', JSON.stringify(filter)],
    queryFn: ({ pageParam: offset }) => productsRepository.fetchProducts({ ...filter, offset }),
    initialPageParam: filter.numberOfItems ? 0 : undefined,
    getNextPageParam: afterFullPage(filter.numberOfItems),
    select: productsOfAllPages,
    ...options,
  });
  return withFields(read, unread);
}

const noOffers = { products: [] as Product[], total: 0 };
const offersOfAllPages = (read: InfiniteData<ProductsPage>): typeof noOffers => ({
  products: productsOf(read),
  total: read.pages[0]?.total ?? 0,
});

export function useOffers(filter: Filter<OffersQuery>, options?: PagedReadOptions) {
  const { productsRepository } = useProductsRepository();
  const read = useInfiniteQuery({
    queryKey: ['offers', JSON.stringify(filter)],
    queryFn: ({ pageParam: offset }) => productsRepository.fetchOffers({ ...filter, offset }),
    initialPageParam: 0,
    getNextPageParam: afterFullPage(filter.numberOfItems),
    select: offersOfAllPages,
    ...options,
  });
  return withFields(read, noOffers);
}

const noSection = { ...noOffers, customSectionName: undefined as string | undefined };
const sectionOfAllPages = (read: InfiniteData<CustomSectionPage>): typeof noSection => ({
  ...offersOfAllPages(read),
  customSectionName: read.pages[0]?.customSectionName,
});

/** The products that the marketplace gathers under a title of its own. */
export function useCustomSection(filter: Filter<CustomSectionQuery>, options?: PagedReadOptions) {
  const { productsRepository } = useProductsRepository();
  const read = useInfiniteQuery({
    queryKey: ['custom-section', JSON.stringify(filter)],
    queryFn: ({ pageParam: offset }) => productsRepository.fetchCustomSection({ ...filter, offset }),
    initialPageParam: 0,
    getNextPageParam: afterFullPage(filter.numberOfItems),
    select: sectionOfAllPages,
    ...options,
  });
  return withFields(read, noSection);
}

const noItems = { products: [] as ProductListItem[] };
const itemsOfAllPages = (read: InfiniteData<ProductsPage>): typeof noItems => ({
  products: productsToProductsList(productsOf(read)),
});

/** Names to choose from. There is always a further page. */
export function useProductsList(
  { query, numberOfItems }: { query: string; numberOfItems: number },
  options?: PagedReadOptions,
) {
  const { productsRepository } = useProductsRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- all pages have one size
  const read = useInfiniteQuery({
    queryKey: ['productsList', query],
    queryFn: ({ pageParam: offset }) => productsRepository.fetchProducts({ offset, numberOfItems, query }),
    initialPageParam: 0,
    getNextPageParam: ({ skip }) => skip + numberOfItems,
    select: itemsOfAllPages,
    ...options,
  });
  return withFields(read, noItems);
}

/** Stands in for a number of brands that is not known. */
const USUAL_NUMBER_OF_BRANDS = 12;

export function useCategoryGroupedBrandsTotal() {
  const { productsRepository } = useProductsRepository();
  const { data } = useQuery({
    queryKey: ['categoryGroupedBrandsTotal'],
    queryFn: async () => (await productsRepository.fetchCategoryGroupedBrands({ limit: 1, skip: 0 })).total,
  });
  return data || USUAL_NUMBER_OF_BRANDS;
}

/** The brands of one category, in the form of a list of sections whose only row holds them all. */
interface BrandSection {
  title: string;
  key: string;
  data: [{ list: Brand[] }];
}

const noSections: BrandSection[] = [];

/** A category that goes on over several pages stays one section. */
function sectionsOfAllPages({ pages }: InfiniteData<CategoryGroupedBrands>): BrandSection[] {
  const brandsOf = new Map<string, Brand[]>();
  for (const { categoryName, brands } of pages.flatMap(({ categories }) => categories)) {
    brandsOf.set(categoryName, [...(brandsOf.get(categoryName) ?? []), ...brands]);
  }
  return [...brandsOf].map(([name, list]) => ({ title: name, key: name, data: [{ list }] }));
}

/** So many brands at a time, below the names of their categories. */
export function useCategoryGroupedBrands(limit: number) {
  const { productsRepository } = useProductsRepository();
  const { data, fetchNextPage, isLoading, status, error, refetch } = useInfiniteQuery({
    queryKey: ['useCategoryGroupedBrands', { pageSize: limit }],
    queryFn: ({ pageParam: skip }) => productsRepository.fetchCategoryGroupedBrands({ limit, skip }),
    initialPageParam: 0,
    getNextPageParam: ({ categories, skip }) =>
      categories.reduce((sum, { brands }) => sum + brands.length, 0) === limit ? skip + limit : undefined,
    select: sectionsOfAllPages,
  });
  return { categoryGroupedBrands: data ?? noSections, fetchNextPage, isLoading, status, error, refetch };
}
