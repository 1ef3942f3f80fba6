import type { Product, ProductLocation, ProductPrices } from './Product';

/** For tests: prices of one unit, in cents. */
export const somePrices = (more: Partial<ProductPrices> = {}): ProductPrices => ({
  priceBeforeTaxes: 10000,
  priceAfterTaxes: 11600,
  sellingPrice: 15000,
  oldPrice: 0,
  discountRate: '',
  taxes: [{ taxType: 'IVA', description: 'IVA', rate: 16 }],
  ...more,
});

export const aLocation = (more: Partial<ProductLocation> = {}): ProductLocation => ({
  locationId: '17',
  name: 'Monterrey',
  cost: 9000,
  quantityAvailable: 450,
  quantityCommitted: 0,
  quantityOnHand: 450,
  optimalStock: 100,
  totalValue: 0,
  prices: somePrices(),
  isNewRelease: false,
  ...more,
});

/** For tests: a product known by its number. */
export const aProduct = (id: string, more: Partial<Product> = {}): Product => ({
  productId: `product-${id}`,
  externalId: id,
  name: 'Refresco de cola',
  description: '',
  hash: '',
  images: { mainImage: `${id}.png`, secondaryImages: [] },
  categories: {
    mainCategory: { categoryId: '2', externalId: '602', name: 'DRINKS', imageUrl: '', order: 2, productsTotal: 1 },
    subCategories: [],
  },
  brands: { mainBrand: { brandId: '1', name: 'Lunareja', images: [], isListable: true, order: 1 } },
  vendor: { vendorId: '1', name: 'Lunareja' },
  locations: [aLocation()],
  isActive: true,
  displaySize: 4,
  displayEquivalence: 'Botella 600 ml',
  customerPieces: 1,
  singleDisplayUnit: 'botella',
  manyDisplayUnit: 'botellas',
  createdAt: new Date('2024-01-15T16:00:00Z'),
  updatedAt: new Date('2024-02-15T16:00:00Z'),
  ...more,
});
