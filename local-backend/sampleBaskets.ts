import type { Whole } from '../samples/products';
import { unitSummaryOfProduct } from '../src/domain/marketplace/priceSummaries';
import type { ProductDto } from '../src/domain/marketplace/Product';
import { findProduct } from './catalogue';
import { basketLines } from './services/baskets';
import type { World } from './World';

export const productOf = (world: World, externalId: string) =>
  findProduct(world, (product) => product.externalId === externalId);

/** Replaces an account's basket: units by the products' ids in the ERP. */
export function fillBasket(world: World, accountId: string, units: Record<string, number>) {
  const now = world.now().getTime();
  const lines = Object.entries(units).map(([externalId, quantity]) => ({
    product: structuredClone(productOf(world, externalId)),
    quantity,
    createdAt: now,
    updatedAt: now,
  }));
  basketLines(world).set(accountId, lines);
  return lines;
}

/** Moves a product's price before taxes by so many cents, everywhere. */
export function changePrice(product: Whole<ProductDto>, cents: number) {
  for (const location of product.locations) {
    const prices = { ...location.prices, priceBeforeTaxes: location.prices.priceBeforeTaxes + cents };
    location.prices = { ...prices, priceAfterTaxes: unitSummaryOfProduct(prices.taxes, { prices }).priceAfterTaxes };
  }
}

/** A basket from some days ago: since then one line rose in price, one ran short, one sold out and one got cheaper. */
export function fillChangedBasket(world: World, accountId: string) {
  const [dearer, , , cheaper] = fillBasket(world, accountId, { 41002: 10, 41005: 30, 41007: 12, 41055: 12 });
  changePrice(dearer!.product, -250);
  changePrice(cheaper!.product, 100);
}
