import type { Cents } from '../money';
import type { Product, ProductLocation, ProductPrices, TaxType } from './Product';

const noPrices = (): ProductPrices => ({
  oldPrice: 0,
  priceAfterTaxes: 0,
  priceBeforeTaxes: 0,
  sellingPrice: 0,
  taxes: [],
  discountRate: '0',
});

export interface PricedLocation extends ProductLocation {
  prices: ProductPrices;
}

const atLocation = (locations: ProductLocation[] | undefined, userLocationId: string | undefined) =>
  locations?.find(({ locationId }) => locationId === userLocationId);

const pricedAt = (locations: ProductLocation[] | undefined, userLocationId: string | undefined) => {
  const location = atLocation(locations, userLocationId);
  return location?.prices?.priceAfterTaxes == null ? undefined : (location as PricedLocation);
};

/** All zero for a product that is not sold at the user's location. */
export const productPricesFromProductLocationsGivenUserLocationId = (
  locations: ProductLocation[] | undefined,
  userLocationId: string | undefined,
): ProductPrices => ({ ...noPrices(), ...pricedAt(locations, userLocationId)?.prices });

export const locationNameFromProductLocationsGivenUserLocationId = (
  locations: ProductLocation[] | undefined,
  userLocationId: string | undefined,
) => atLocation(locations, userLocationId)?.name ?? '';

export const ProductPricesLogic = {
  /** Each tax on the price before taxes, in cents, not rounded; the divisor is the pack size or the pieces for resale. */
  getTaxesAmounts: (prices: ProductPrices, divisor: number): { taxType: TaxType; amount: Cents }[] =>
    prices.taxes.map(({ taxType, rate }) => ({
      taxType,
      amount: ((prices.priceBeforeTaxes / divisor) * rate) / 100,
    })),
};

export const ProductLocationLogic = {
  /** Units that can be sold: whole packs above the reserve. */
  getRealQuantityAvailable: (location: ProductLocation | undefined, displaySize = 1) => {
    // Not every warehouse keeps a reserve.
    const surplus = location ? location.quantityAvailable - (location.optimalStock ?? 0) : 0;
    return surplus > 0 ? Math.floor(surplus / displaySize) * displaySize : 0;
  },
};

/** The user's location, if the product is sold there: what has no price cannot be bought. */
export const locationOf = (product: Product | undefined, userLocationId: string | undefined) =>
  pricedAt(product?.locations, userLocationId);

/** Units that can be bought at the user's location. */
export const availableAt = (product: Product | undefined, userLocationId: string | undefined) =>
  ProductLocationLogic.getRealQuantityAvailable(locationOf(product, userLocationId), product?.displaySize);
