import type {
  BrandsPage,
  CategoryGroupedBrands,
  CustomSectionPage,
  HomeBrand,
  NewReleasesBanner,
  ProductsBatch,
  ProductsPage,
} from '@/domain/marketplace/catalogue';
import type { Category, Subcategory } from '@/domain/marketplace/Category';
import type { Brand, Product, ProductSortingMethod } from '@/domain/marketplace/Product';

interface PageQuery {
  sort?: ProductSortingMethod;
  offset?: number;
  numberOfItems?: number;
  categoryName?: string;
}

export interface ProductsQuery extends PageQuery {
  query?: string;
  subcategoryExternalId?: string;
  brand?: string;
  searchByKeyword?: boolean;
  onlyFavorites?: boolean;
}

export interface OffersQuery extends PageQuery {
  /** The user's warehouse. */
  locationId?: number | string;
}

export type CustomSectionQuery = PageQuery;

export interface CategoriesQuery {
  onlyOffers?: boolean;
  customSection?: boolean;
}

/** The marketplace's catalogue and the shop keeper's favourites. */
export interface ProductsRepository {
  fetchProducts(query: ProductsQuery): Promise<ProductsPage>;
  fetchOffers(query: OffersQuery): Promise<ProductsPage>;
  fetchCustomSection(query: CustomSectionQuery): Promise<CustomSectionPage>;
  fetchNewReleases(): Promise<{ products: Product[] }>;
  fetchShouldShowNewReleasesBanner(): Promise<NewReleasesBanner>;

  /** By the product's id, or by its id in the ERP. */
  fetchProductDetails(id: string, byExternalId?: boolean): Promise<Product>;
  fetchProductsBatch(request: { productIds: string[] }): Promise<ProductsBatch>;
  /** The card terminal, which the marketplace sells as a product. */
  fetchGetTpv(): Promise<Product>;

  fetchCategories(query: CategoriesQuery): Promise<Category[]>;
  /** The category that holds a subcategory. */
  fetchCategory(request: { subcategoryId: string }): Promise<Category>;
  fetchSubcategories(request: { externalCategoryId: string }): Promise<Subcategory[]>;

  fetchBrand(request: { externalId: string }): Promise<Brand>;
  fetchBrands(query?: Record<string, string | number | boolean | undefined>): Promise<BrandsPage>;
  fetchHomeBrands(): Promise<{ brands: HomeBrand[] }>;
  fetchCategoryGroupedBrands(page: { limit?: number; skip?: number }): Promise<CategoryGroupedBrands>;

  /** A lookup table by the products' ids in the ERP. */
  fetchFavorites(): Promise<Record<string, true>>;
  /** The answer's status: 201 for a new favourite. */
  addFavorite(favorite: { productExternalId: string }): Promise<number>;
  /** The answer's status: 200 for a removed favourite. */
  deleteFavorite(favorite: { productExternalId: string }): Promise<number>;
}
