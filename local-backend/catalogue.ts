import type { Account } from '../samples/accounts';
import { sampleCatalogue, sampleTerminal } from '../samples/catalogue';
import type { Whole } from '../samples/products';
import type { ProductDto } from '../src/domain/marketplace/Product';
import { ProductLocationLogic } from '../src/domain/marketplace/productAtLocation';
import { refusal } from './refusal';
import { part, type World } from './World';

/** What the marketplace sells, with its stock. */
export const catalogue = part(() => ({
  ...sampleCatalogue(),
  terminal: sampleTerminal(),
}));

export function findProduct(world: World, matches: (product: ProductDto) => boolean) {
  const { products, terminal } = catalogue(world);
  const product = [...products, terminal].find(matches);
  if (!product) throw refusal(404, 'PRODUCT_NOT_FOUND', 'Product not found');
  return product;
}

/** How many units an account may still buy. */
export const sellable = ({ locations, displaySize }: Whole<ProductDto>, { locationId }: Pick<Account, 'locationId'>) =>
  ProductLocationLogic.getRealQuantityAvailable(
    locations.find((location) => location.locationId === locationId),
    displaySize,
  );

/** Takes units out of the stock, or puts them back. */
export function takeFromStock(world: World, { locationId }: Account, productId: string, units: number) {
  const location = findProduct(world, (one) => one.productId === productId).locations.find(
    (one) => one.locationId === locationId,
  );
  if (location) location.quantityAvailable -= units;
}

/** For tests: leaves so many units to buy, everywhere. */
export function leaveInStock(world: World, productId: string, units: number) {
  for (const location of findProduct(world, (one) => one.productId === productId).locations) {
    location.quantityAvailable = location.optimalStock + units;
  }
}
