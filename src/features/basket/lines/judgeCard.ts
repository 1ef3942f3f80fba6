import type { Product } from '@/domain/marketplace/Product';
import {
  availableAt,
  locationOf,
  productPricesFromProductLocationsGivenUserLocationId as pricesAt,
} from '@/domain/marketplace/productAtLocation';
import type { LineActivity } from '@/state/LineWrites';
import { isShort, unchanged, type LineStanding } from './judgeLine';

export interface CardFacts {
  product: Product;
  /** Units in the held basket. */
  quantity: number;
  /** Of a line of the basket. A suggestion has none: it goes by its own record, and is added and taken out by steps. */
  standing?: LineStanding;
  userLocationId?: string;
  /** In units. */
  limits: { externalId: string; limit: number }[];
}

/** What a card shows of its product: quantities in units, money in whole cents. */
export function judgeCard(
  { product, quantity, standing = unchanged(quantity), userLocationId, limits }: CardFacts,
  activity?: LineActivity,
) {
  const fresh = standing.productDetails ?? product;
  // The basket may lack the line's own prices.
  const { locations } = locationOf(product, userLocationId) ? product : fresh;
  const prices = pricesAt(locations, userLocationId);
  const freshPrice = pricesAt(fresh.locations, userLocationId).priceAfterTaxes;
  const units = activity?.quantity ?? standing.realQuantity;
  const counted = units || 1;
  return {
    units,
    outOfStock: standing.isUnavailable,
    isReduced: isShort(standing),
    hasNewPrice: standing.hasChangedInPrice && !standing.isUnavailable,
    prices,
    freshPrice,
    totals: {
      total: prices.priceAfterTaxes * counted,
      freshTotal: freshPrice * counted,
      oldTotal: prices.oldPrice * counted,
    },
    /** Of a single piece. */
    unitName: fresh.singleDisplayUnit || product.singleDisplayUnit,
    subcategory: fresh.categories.subCategories[0],
    stock: {
      available: Math.min(availableAt(fresh, userLocationId), standing.quantityProductsNetSuite ?? Infinity),
      limit: limits.find(({ externalId }) => externalId === product.externalId)?.limit,
      lessAvailableProduct: standing.lessAvailableProduct,
    },
  };
}
