/*
 * Asks three things about one product with the same location id, so that whether it is sold, how
 * many are available and the prices speak of one place.
 */
import type { Product } from '@/domain/marketplace/Product';
import {
  availableAt,
  locationOf,
  productPricesFromProductLocationsGivenUserLocationId,
} from '@/domain/marketplace/productAtLocation';

/** How the terminal is offered at the shop's warehouse. */
export function terminalAt(product: Product, userLocationId?: string) {
  return {
    isSoldHere: locationOf(product, userLocationId) !== undefined,
    quantityAvailable: availableAt(product, userLocationId),
    prices: productPricesFromProductLocationsGivenUserLocationId(product.locations, userLocationId),
  };
}
