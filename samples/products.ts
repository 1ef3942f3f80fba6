import type {
  CategoryGroupedBrands,
  ProductListItem,
  ProductsBatch,
  ProductsPage,
} from '../src/domain/marketplace/catalogue';
import type { Category, Subcategory } from '../src/domain/marketplace/Category';
import type { Brand, Product, ProductDto, ProductPrices } from '../src/domain/marketplace/Product';
import type { PricedLocation } from '../src/domain/marketplace/productAtLocation';
import { SAMPLE_LOCATION_ID } from './accounts';
import { builder } from './builder';
import { inlinePicture } from './drawings';
import { YESTERDAY } from './instants';

export const getCategoriesFixture = (): Category[] =>
  (
    [
      ['FOOD', '14'],
      ['DRINKS', '14'],
      ['PHARMACY', '14'],
      ['HOME_CARE', '14'],
      ['PERSONAL_CARE', '14'],
      ['ALCOHOLIC_DRINKS', '5'],
      ['SNACKS', '15'],
      ['CIGARETTES', '15'],
    ] as const
  ).map(([name, externalId], index) => ({
    categoryId: String(index + 1),
    externalId,
    name,
    imageUrl: inlinePicture('category', { name }),
    order: 1,
    productsTotal: 1,
  }));

export const getSubcategoriesFixture = (): Subcategory[] => [
  { categoryId: 'a', externalId: 'a', name: 'Aceites', subcategoryId: 'a' },
  { categoryId: 'b', externalId: 'b', name: 'Latas', subcategoryId: 'b' },
  { categoryId: 'c', externalId: 'c', name: 'Cajas', subcategoryId: 'c' },
  { categoryId: 'd', externalId: 'd', name: 'Botellas', subcategoryId: 'd' },
  { categoryId: 'f', externalId: 'f', name: 'Cereales', subcategoryId: 'e' },
];

export const getBrandsFixture = (): Brand[] =>
  [
    { brandId: 'fguj0x1', name: 'COCA COLA' },
    { brandId: 'deffhu2', name: 'SCOTCH BRITE' },
    { brandId: 'ju849j3', name: 'LA MODERNA' },
    { brandId: '1d3hju4', name: 'VERDE VALLE' },
  ].map((brand, index) => ({ ...brand, images: [inlinePicture('brand', brand)], isListable: true, order: index + 1 }));

export const getCategoryBrandFixture = (): CategoryGroupedBrands => ({ limit: 0, skip: 0, total: 0, categories: [] });

export const getProductPricesDetailFixture = builder<ProductPrices>(() => ({
  oldPrice: 20000,
  priceAfterTaxes: 10750,
  priceBeforeTaxes: 10000,
  sellingPrice: 12000,
  taxes: [
    { taxType: 'IVA', description: 'IVA', rate: 5 },
    { taxType: 'IEPS', description: 'IEPS', rate: 2.5 },
  ],
  discountRate: '50',
}));

export const getLocationIdFixture = (id = '5') => id;

/** What a service may leave out is there in every sample. */
export type Whole<P extends Product | ProductDto> = Omit<P, 'locations'> & { locations: PricedLocation[] };

export const getProductLocation = builder<PricedLocation>(() => ({
  locationId: SAMPLE_LOCATION_ID,
  name: 'Monterrey',
  cost: 2242,
  quantityAvailable: 450,
  quantityCommitted: 0,
  quantityOnHand: 0,
  totalValue: 0,
  optimalStock: 100,
  prices: getProductPricesDetailFixture(),
  isNewRelease: false,
}));

export const getProductLocations = () => [
  getProductLocation(),
  getProductLocation({ locationId: '28', name: 'PUEBLA', quantityAvailable: 80 }),
  getProductLocation({ locationId: getLocationIdFixture(), name: 'VDM SUR VENTA', optimalStock: 230 }),
];

export const getProductDetailFixture = builder<Whole<Product>>(() => {
  const mainImage = inlinePicture('product', { shape: 'bag', brand: 'Isadora', thing: 'Avena Natural', size: '1 KG' });
  return {
    productId: '8c979921-a94c-499c-967b-2fffe37abe11',
    externalId: 'ERP-1450',
    name: 'Avena Natural Bueno 1 KG',
    description: 'Lorem ipsum dolor sit amet. Consectetur adipiscing elit. Sed do eiusmod tempor. Ut enim ad minim.',
    hash: '',
    images: { mainImage, secondaryImages: [mainImage, mainImage, mainImage, mainImage] },
    categories: {
      mainCategory: { ...getCategoriesFixture()[0]!, categoryId: '14' },
      subCategories: getSubcategoriesFixture().slice(0, 1),
    },
    brands: { mainBrand: { brandId: '1', images: [], name: 'Isadora', isListable: false, order: 0 } },
    vendor: { vendorId: '1', name: 'Isadora' },
    locations: getProductLocations(),
    isActive: true,
    displaySize: 2,
    displayEquivalence: 'TIRA 12 RASTRILLOS',
    customerPieces: 12,
    singleDisplayUnit: 'tira',
    manyDisplayUnit: 'tiras',
    createdAt: new Date(YESTERDAY),
    updatedAt: new Date(YESTERDAY),
  };
});

export const getProductsFixture = (): Omit<ProductsPage, 'total'> => ({
  products: [getProductDetailFixture()],
  skip: 0,
  limit: 10,
});

export const getSuggestionsFixture = getProductsFixture;

export const getProductsBatchFixture = (): ProductsBatch => ({
  productsFound: [getProductDetailFixture()],
  productIdsNotFound: [],
});

export const getExcludedItemsFixture = () => [{ product: getProductDetailFixture(), quantity: 4 }];

export const getProductListFixture = (): ProductListItem[] => [
  {
    name: 'Frijoles Isadora REF Peruanos 400gr',
    productId: '17485620-79c0-4e72-9284-aa88ebaaddc5',
    locations: getProductLocations(),
  },
];

export const createFetchFavoritesReponse = () => ({
  favorites: ['123', '456', '789'].map((productExternalId) => ({ productExternalId })),
});
