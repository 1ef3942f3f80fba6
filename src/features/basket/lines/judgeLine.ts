import type { BasketItem, ShortStock } from '@/domain/marketplace/Basket';
import { isGone, type Product } from '@/domain/marketplace/Product';
import { availableAt, locationOf } from '@/domain/marketplace/productAtLocation';

/** How a line stands with today's stock and prices. All quantities are units. */
export interface LineStanding {
  /** Its details failed: nothing is known, and nothing is done to it. */
  isUnread: boolean;
  productDetails?: Product;
  /** By the details. */
  quantityProductsDetails?: number;
  /** By the last refused order. */
  quantityProductsNetSuite?: number;
  isUnavailable: boolean;
  /** What is left of a line that asks for more; else 0. */
  lessAvailableProduct: number;
  realQuantity: number;
  hasChangedInPrice: boolean;
}

export const unchanged = (quantity: number): LineStanding => ({
  isUnread: false,
  isUnavailable: false,
  lessAvailableProduct: 0,
  realQuantity: quantity,
  hasChangedInPrice: false,
});

function checkDecreaseOrIncreasePrice(product: Product, details: Product | undefined, userLocationId?: string) {
  const fresh = locationOf(details, userLocationId);
  const held = locationOf(product, userLocationId);
  return Boolean(fresh && held && fresh.prices.priceAfterTaxes !== held.prices.priceAfterTaxes);
}

export function judgeLine(
  { product, quantity }: Pick<BasketItem, 'product' | 'quantity'>,
  read: { data?: Product; error?: unknown } | undefined,
  shortStock: ShortStock[] | undefined,
  userLocationId: string | undefined,
): LineStanding {
  const isProductGone = isGone(read?.error);
  const productDetails = read?.error ? undefined : read?.data;
  if (!productDetails && !isProductGone) return { ...unchanged(quantity), isUnread: true };

  const quantityProductsDetails = availableAt(productDetails, userLocationId);
  const quantityProductsNetSuite = shortStock?.find(
    ({ productId }) => productId === product.productId,
  )?.availableQuantity;
  const ifLess = (available = 0) => (available > 0 && available < quantity ? available : 0);
  const lessAvailableProduct = ifLess(quantityProductsNetSuite) || ifLess(quantityProductsDetails);
  return {
    isUnread: false,
    productDetails,
    quantityProductsDetails,
    quantityProductsNetSuite,
    isUnavailable: quantityProductsDetails === 0 || quantityProductsNetSuite === 0,
    lessAvailableProduct,
    realQuantity: lessAvailableProduct || quantity,
    hasChangedInPrice: checkDecreaseOrIncreasePrice(product, productDetails, userLocationId),
  };
}

export const isShort = ({ isUnavailable, lessAvailableProduct }: LineStanding) =>
  !isUnavailable && lessAvailableProduct > 0;

export const isMarked = (line: LineStanding) => line.isUnavailable || isShort(line) || line.hasChangedInPrice;

/** What a press on plus leads to, where it would make so many units. */
export function answerToAdd(
  units: number,
  { limit, available, lessAvailableProduct }: { limit?: number; available: number; lessAvailableProduct: number },
) {
  if (limit !== undefined && units > limit) return 'nothing';
  return units > available || (lessAvailableProduct > 0 && units >= lessAvailableProduct) ? 'notice' : 'add';
}
