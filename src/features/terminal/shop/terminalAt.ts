import type { Product } from '@/domain/marketplace/Product';
import {
  ProductLocationLogic,
  productPricesFromProductLocationsGivenUserLocationId,
} from '@/domain/marketplace/productAtLocation';

/** How the terminal is offered at the shop's warehouse. */
export function terminalAt({ locations, displaySize }: Product, userLocationId?: string) {
  const location = locations.find(({ locationId }) => locationId === userLocationId);
  return {
    isSoldHere: location !== undefined,
    quantityAvailable: ProductLocationLogic.getRealQuantityAvailable(location, displaySize),
    prices: productPricesFromProductLocationsGivenUserLocationId(locations, userLocationId),
  };
}
