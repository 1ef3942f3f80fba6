import type { MarketplaceConfigurationVariables } from '../configuration/marketplace';
import type { Cents } from '../money';
import {
  canBeDelivered,
  type AlertType,
  type Basket,
  type BasketItem,
  type BasketPrices,
  type ShortStock,
} from './Basket';
import type { Product, ProductPrices, TaxType } from './Product';
import { locationOf, ProductLocationLogic } from './productAtLocation';

type TaxesBreakdown = BasketPrices['taxesBreakdown'];

/** The units of a line that will really be bought; 0 or nothing stands for all of them. */
export type RealQuantity = (item: BasketItem) => number | undefined;

const getItemPriceBeforeTaxes = (detail?: Product) => detail?.locations[0]?.prices?.priceBeforeTaxes ?? 0;

const taxesOf = (product?: Product) => product?.locations[0]?.prices?.taxes;

const getBasketItemsPriceBeforeTaxes = (quantity: number, detail?: Product) =>
  quantity * getItemPriceBeforeTaxes(detail);

const getBasketItemSharePercentage = (amount: Cents, subtotal: Cents) => (subtotal > 0 ? amount / subtotal : 0);

function getTaxTypeBreakdown(taxes: ProductPrices['taxes']) {
  const rateOf = (type: TaxType) => (taxes.find(({ taxType }) => taxType === type)?.rate ?? 0) / 100;
  return { IEPS: rateOf('IEPS'), IVA: rateOf('IVA') };
}

/** The way through the share is how the service rounds: the line's amount itself would differ by a cent at times. */
function getItemTaxesBreakdown(taxes: ProductPrices['taxes'], share: number, subtotal: Cents): TaxesBreakdown {
  const rates = getTaxTypeBreakdown(taxes);
  const ieps = Math.round(rates.IEPS * share * subtotal);
  const iva = Math.round(rates.IVA * (share * subtotal + ieps));
  return taxes.map(({ taxType }) => ({ type: taxType, cost: taxType === 'IEPS' ? ieps : iva }));
}

function updateBasketTaxesBreakdown(breakdown: TaxesBreakdown, costs: TaxesBreakdown): TaxesBreakdown {
  const sums = new Map<TaxType, number>();
  for (const { type, cost } of [...breakdown, ...costs]) sums.set(type, (sums.get(type) ?? 0) + cost);
  return [...sums].map(([type, cost]) => ({ type, cost }));
}

/**
 * What can be delivered of a basket, in whole cents. Stock and unit prices are those of the fresh details, tax rates
 * those of the line's own product, if it has any; each at the product's first location.
 */
export function getBasketPrices(
  basket: Pick<Basket, 'basketItems'>,
  productDetails: Product[],
  shortStock?: ShortStock[],
  realQuantity?: RealQuantity,
): BasketPrices {
  const lines = basket.basketItems
    .filter((item) => canBeDelivered(item, productDetails, shortStock))
    .map((item) => {
      const detail = productDetails.find(({ productId }) => productId === item.product.productId);
      return {
        taxes: taxesOf(item.product) ?? taxesOf(detail) ?? [],
        amount: getBasketItemsPriceBeforeTaxes(realQuantity?.(item) || item.quantity, detail),
      };
    });
  const subtotal = lines.reduce((sum, { amount }) => sum + amount, 0);
  const taxesBreakdown = lines
    .map(({ taxes, amount }) => getItemTaxesBreakdown(taxes, getBasketItemSharePercentage(amount, subtotal), subtotal))
    .reduce(updateBasketTaxesBreakdown, []);
  return {
    priceBeforeTaxes: Math.round(subtotal),
    priceAfterTaxes: Math.round(subtotal + taxesBreakdown.reduce((sum, { cost }) => sum + cost, 0)),
    taxesBreakdown,
  };
}

/**
 * A basket and its products' reads as `getBasketPrices` must get them: each product with the user's location alone (that
 * of its details, where the basket's copy lacks the prices), and no details of one whose stock is down to the reserve.
 */
export function atUserLocation(
  { basketItems }: Pick<Basket, 'basketItems'>,
  reads: { data?: Product }[],
  userLocationId: string | undefined,
) {
  const detailsOf = ({ productId }: Product) => reads.find(({ data }) => data?.productId === productId)?.data;
  const narrow = (product: Product) => {
    const location = locationOf(product, userLocationId) ?? locationOf(detailsOf(product), userLocationId);
    return { ...product, locations: location ? [location] : [] };
  };
  return {
    basketItems: basketItems.map((item) => ({ ...item, product: narrow(item.product) })),
    productDetails: reads
      .flatMap(({ data }) => (data ? [narrow(data)] : []))
      .filter(({ locations, displaySize }) => ProductLocationLogic.getRealQuantityAvailable(locations[0], displaySize)),
  };
}

/** Which of the two limits a total has not reached. */
export function getBasketPriceAlert(total: Cents, limits: MarketplaceConfigurationVariables): AlertType | undefined {
  if (total < limits.orderMinimumPurchaseQuantity) return 'MINIMUM_ORDER_PRICE_NOT_REACHED';
  return total < limits.freeDeliveryMinimumPurchaseQuantity ? 'MINIMUM_PRICE_FOR_FREE_DELIVERY_NOT_REACHED' : undefined;
}
