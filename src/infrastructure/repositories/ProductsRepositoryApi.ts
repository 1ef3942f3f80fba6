/*
 * Reads the product catalogue and keeps a shop's favourites, turning wire DTOs into domain
 * products on the way. Requests go through one of two clients: the main products service, or an
 * older one for category lookups by external id. Paged product answers pass through one shared
 * helper that fills in a missing list and a missing start, so the page methods differ only in
 * address and query. Methods that return an answer untouched also pass on a null one, which
 * matters before a caller reads fields from it.
 */
import { getBaseUrl, getProductsUrl } from '@/config/addresses';
import type {
  BrandsPage,
  CategoryGroupedBrands,
  CustomSectionPage,
  NewReleasesBanner,
  ProductsBatch,
  ProductsPage,
} from '@/domain/marketplace/catalogue';
import type { Category, Subcategory } from '@/domain/marketplace/Category';
import { productDtoToProduct, type Brand, type ProductDto } from '@/domain/marketplace/Product';
import { stringArrayToHashTable } from '@/domain/text';
import type { Auth } from '@/ports/Auth';
import type {
  CategoriesQuery,
  CustomSectionQuery,
  OffersQuery,
  ProductsQuery,
  ProductsRepository,
} from '@/ports/repositories/ProductsRepository';
import { Http } from '../http/Http';
import { path, type Query } from '../http/path';

/**
 * Describes a page as it comes over the wire: the same fields as the domain page, but with
 * products still unmapped.
 */
type WithDtos<Page> = Omit<Page, 'products'> & { products: ProductDto[] };

/** An answer may leave out an empty list, and where its page begins: then it does where it was asked to. */
const withProducts = <Page extends { products: ProductDto[]; skip?: number }>(page: Page, offset = 0) => ({
  ...page,
  skip: Number(page?.skip ?? offset),
  products: (page?.products ?? []).map(productDtoToProduct),
});

export class ProductsRepositoryApi implements ProductsRepository {
  private readonly http: Http;
  /** An older version of the service, which knows categories by their ids in the ERP. */
  private readonly v1: Http;

  constructor(auth: Auth) {
    this.http = new Http(getProductsUrl(), { session: auth });
    // With raw set, a refusal such as PRODUCT_NOT_FOUND reaches the caller as an HttpFailure and
    // not as the domain error the main client would throw.
    this.v1 = new Http(getBaseUrl(), { session: auth, raw: true });
  }

  async fetchProducts({ query, sort, offset, numberOfItems, ...filter }: ProductsQuery) {
    // Filters are picked by name, so a new field in ProductsQuery is not sent until it is added
    // here. The sorted flag goes out only together with sort; undefined values are left out of the
    // address.
    const page = await this.http.get<WithDtos<ProductsPage>>(path`/products`, {
      query: {
        name: query,
        categoryName: filter.categoryName,
        subcategoryExternalId: filter.subcategoryExternalId,
        brand: filter.brand,
        sort,
        skip: offset,
        limit: numberOfItems,
        sorted: sort ? true : undefined,
        searchByKeyword: filter.searchByKeyword,
        onlyFavorites: filter.onlyFavorites,
      },
    });
    // The offset serves as the start when the answer has none: asked from 20, an answer without
    // skip gives 20, while one with skip '10' gives the number 10. With neither, the page starts
    // at 0.
    return withProducts(page, offset);
  }

  async fetchOffers({ sort, offset, numberOfItems, locationId, categoryName }: OffersQuery) {
    const query = { sort, limit: numberOfItems, skip: offset, locationId, categoryName };
    return withProducts(await this.http.get<WithDtos<ProductsPage>>(path`/product-offers`, { query }), offset);
  }

  async fetchCustomSection({ sort, offset, numberOfItems, categoryName }: CustomSectionQuery) {
    const query = { sort, limit: numberOfItems, skip: offset, categoryName };
    const page = await this.http.get<WithDtos<CustomSectionPage>>(path`/custom-section/products`, { query });
    return withProducts(page, offset);
  }

  async fetchNewReleases() {
    const answer = await this.http.get<{ products: ProductDto[] }>(path`/products/new-release`);
    // Reuses the page helper for its handling of an absent list, then keeps the products alone,
    // because the skip it adds would mean nothing for a list without pages.
    return { products: withProducts(answer).products };
  }

  fetchShouldShowNewReleasesBanner() {
    return this.http.get<NewReleasesBanner>(path`/banners/products/new-release`);
  }

  async fetchProductDetails(id: string, byExternalId = false) {
    // The same product can be asked for by either kind of id, and the flag must match the id that
    // is passed: the two kinds have separate addresses.
    const address = byExternalId ? path`/products/netsuite/${id}` : path`/products/${id}`;
    return productDtoToProduct(await this.http.get<ProductDto>(address));
  }

  async fetchProductsBatch({ productIds }: { productIds: string[] }): Promise<ProductsBatch> {
    // The ids travel as one comma-separated value, 1,2,3 for three products, so an id must not
    // contain a comma itself.
    const batch = await this.http.get<Omit<ProductsBatch, 'productsFound'> & { productsFound: ProductDto[] }>(
      path`/products/batch`,
      { query: { productIds: productIds.join(',') } },
    );
    return {
      productsFound: (batch?.productsFound ?? []).map(productDtoToProduct),
      productIdsNotFound: batch?.productIdsNotFound ?? [],
    };
  }

  async fetchGetTpv() {
    return productDtoToProduct(await this.http.get<ProductDto>(path`/products/get-tpv/`));
  }

  async fetchCategories({ onlyOffers, customSection }: CategoriesQuery) {
    // An empty answer becomes an empty list, so callers can map over the categories without a
    // check.
    return (await this.http.get<Category[]>(path`/api/v1/categories`, { query: { onlyOffers, customSection } })) ?? [];
  }

  fetchCategory({ subcategoryId }: { subcategoryId: string }) {
    return this.v1.get<Category>(path`/subcategories/netsuite/${subcategoryId}/category`);
  }

  async fetchSubcategories({ externalCategoryId }: { externalCategoryId: string }) {
    return (await this.v1.get<Subcategory[]>(path`/categories/netsuite/${externalCategoryId}/subcategory`)) ?? [];
  }

  fetchBrand({ externalId }: { externalId: string }) {
    return this.http.get<Brand>(path`/products/brands/netsuite/${externalId}`);
  }

  fetchBrands(query?: Query) {
    return this.http.get<BrandsPage>(path`/api/v1/brands/shopkeepers`, { query });
  }

  async fetchHomeBrands() {
    const answer = await this.http.get<{ brands: Brand[] }>(path`/v2/brands/shopkeepers`);
    // The fields are copied one by one, so what else the service sends is dropped and a new field
    // must be added here to be seen. Only the first image is used; without one the address is an
    // empty string, not undefined.
    return {
      brands: (answer?.brands ?? []).map(({ brandId, name, isListable, order, images }) => ({
        brandId,
        name,
        isListable,
        order,
        imageUrl: images?.[0] ?? '',
      })),
    };
  }

  async fetchCategoryGroupedBrands({ limit, skip }: { limit?: number; skip?: number }) {
    const query = { limit, skip };
    const page = await this.http.get<CategoryGroupedBrands>(path`/products/brands/categories`, { query });
    // Both levels are guarded: the list of categories may be absent, and so may the brands inside
    // a category.
    const categories = (page?.categories ?? []).map((category) => ({ ...category, brands: category.brands ?? [] }));
    // The repaired fields come after the spread so that they replace the raw ones. The start is
    // taken from the answer, then from the request, then 0.
    return { ...page, skip: Number(page?.skip ?? skip ?? 0), categories };
  }

  async fetchFavorites() {
    const answer = await this.http.get<{ favorites: { productExternalId: string }[] }>(path`/products/v1/favorites`);
    // Gives a table keyed by external id, so a screen can look up one product directly; duplicates
    // in the answer merge into one key.
    return stringArrayToHashTable((answer?.favorites ?? []).map(({ productExternalId }) => productExternalId));
  }

  async addFavorite({ productExternalId }: { productExternalId: string }) {
    // Uses send and not post because the result is the status, not the body: it is how a caller
    // tells a newly added favourite, answered with 201.
    return (await this.http.send('POST', path`/products/v1/favorites`, { productExternalId })).status;
  }

  async deleteFavorite({ productExternalId }: { productExternalId: string }) {
    return (await this.http.send('DELETE', path`/products/v1/favorites/${productExternalId}`)).status;
  }
}
