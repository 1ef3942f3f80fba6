import type { Brand, Product } from './Product';

/** A page of a list of products. */
export interface ProductsPage {
  products: Product[];
  /** Where the page begins, as the service answers it. */
  skip: number;
  limit: number;
  /** All that match, on every page. */
  total: number;
}

/** What a list of names needs of each product. */
export type ProductListItem = Pick<Product, 'productId' | 'name' | 'locations'>;

export const productsToProductsList = (products: Product[]): ProductListItem[] =>
  products.map(({ productId, name, locations }) => ({ productId, name, locations }));

/** The products that the marketplace gathers under a title of its own. */
export interface CustomSectionPage extends ProductsPage {
  customSectionName: string;
}

export interface ProductsBatch {
  productsFound: Product[];
  productIdsNotFound: string[];
}

export interface BrandsPage {
  brands: Brand[];
  limit: number;
  skip: number;
  total: number;
}

/** A brand as the home shows it. */
export interface HomeBrand extends Pick<Brand, 'brandId' | 'name' | 'isListable' | 'order'> {
  /** Empty for a brand without a picture. */
  imageUrl: string;
}

/** The page counts brands, whatever their category. */
export interface CategoryGroupedBrands {
  limit: number;
  skip: number;
  total: number;
  categories: { categoryName: string; brands: Brand[] }[];
}

export interface NewReleasesBanner {
  showNewReleasesBanner: boolean;
  images: { homeBanner?: string; productsListBanner?: string };
}

export interface PromotionalBanner {
  /** The picture's address. */
  signedUrl: string;
  name: string;
  /** Banners are shown by rising position. */
  position: number;
  /** What a touch opens. */
  redirectUrl: string | null;
}
