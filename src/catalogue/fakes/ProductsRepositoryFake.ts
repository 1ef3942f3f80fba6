import type { ProductsPage } from '@/domain/marketplace/catalogue';
import type { Product } from '@/domain/marketplace/Product';
import { stringArrayToHashTable } from '@/domain/text';
import type { ProductsQuery, ProductsRepository } from '@/ports/repositories/ProductsRepository';
import {
  createFetchFavoritesReponse,
  getBrandsFixture,
  getCategoriesFixture,
  getCategoryBrandFixture,
  getProductDetailFixture,
  getProductsBatchFixture,
  getProductsFixture,
  getSubcategoriesFixture,
} from '../../../samples/products';

const byName = (one: Product, other: Product) => (one.name < other.name ? -1 : 1);

const isInCategory = ({ categories }: Product, categoryName: string) =>
  [categories.mainCategory, ...categories.subCategories].some((own) => own?.name === categoryName);

export class ProductsRepositoryFake implements ProductsRepository {
  /** The search text is a pattern. Every page is the first, and tells no total. */
  fetchProducts = async ({ query = '', categoryName }: ProductsQuery) => {
    const pattern = new RegExp(query.toLowerCase());
    const products = getProductsFixture()
      .products.filter(({ name }) => pattern.test(name.toLowerCase()))
      .filter((product) => !categoryName || isInCategory(product, categoryName))
      .sort(byName);
    return { products, limit: 10, skip: 0 } as ProductsPage;
  };

  fetchOffers = async () => {
    const products = getProductsFixture().products.sort(byName);
    return { products, total: products.length, limit: 10, skip: 0 };
  };

  fetchCustomSection = async () => ({
    ...(await this.fetchOffers()),
    customSectionName: 'VDM CENTRO VENTA',
    warehouseId: '17',
  });

  fetchProductDetails = async () => getProductDetailFixture();
  fetchGetTpv = this.fetchProductDetails;
  fetchProductsBatch = async () => getProductsBatchFixture();
  fetchCategories = async () => getCategoriesFixture();
  fetchCategory = async () => getCategoriesFixture()[0]!;
  fetchSubcategories = async () => getSubcategoriesFixture();
  fetchBrands = async () => ({ brands: getBrandsFixture(), limit: 0, skip: 0, total: 4 });
  fetchBrand = async () => getBrandsFixture()[0]!;
  fetchHomeBrands = async () => ({ brands: [] });
  fetchCategoryGroupedBrands = async () => getCategoryBrandFixture();
  fetchNewReleases = async () => ({ products: [] });
  fetchShouldShowNewReleasesBanner = async () => ({ showNewReleasesBanner: false, images: {} });
  fetchFavorites = async () =>
    stringArrayToHashTable(createFetchFavoritesReponse().favorites.map(({ productExternalId }) => productExternalId));
  addFavorite = async () => 201;
  deleteFavorite = async () => 200;
}
