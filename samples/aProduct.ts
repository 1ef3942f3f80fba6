import type { Product, ProductPrices } from '../src/domain/marketplace/Product';
import type { PricedLocation } from '../src/domain/marketplace/productAtLocation';
import {
  getCategoriesFixture,
  getProductDetailFixture,
  getProductLocation,
  getProductPricesDetailFixture,
} from './products';

/* For tests: the fixed product with figures that are easy to follow. */

export const somePrices = (more?: Partial<ProductPrices>) =>
  getProductPricesDetailFixture({
    priceAfterTaxes: 11600,
    sellingPrice: 15000,
    taxes: [{ taxType: 'IVA', description: 'IVA', rate: 16 }],
    ...more,
  });

export const aLocation = (more?: Partial<PricedLocation>) =>
  getProductLocation({ locationId: '17', prices: somePrices(), ...more });

/** A drink known by its number. */
export const aProduct = (id: string, more?: Partial<Product>): Product => ({
  ...getProductDetailFixture({
    productId: `product-${id}`,
    externalId: id,
    images: { mainImage: `${id}.png`, secondaryImages: [] },
    categories: { mainCategory: getCategoriesFixture()[1]!, subCategories: [] },
    locations: [aLocation()],
    displaySize: 4,
    createdAt: new Date('2024-01-15T16:00:00Z'),
    updatedAt: new Date('2024-02-15T16:00:00Z'),
  }),
  ...more,
});
