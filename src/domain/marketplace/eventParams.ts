import { dateToMonthYear } from '../dates';
import { parseAmount } from '../numbers';
import { Basket } from './Basket';
import type { Product, ProductPrices } from './Product';
import {
  locationNameFromProductLocationsGivenUserLocationId,
  productPricesFromProductLocationsGivenUserLocationId,
} from './productAtLocation';

/* What the tracking services are told of products and baskets. Each has its own keys and its own unit of money. */

export const EventCurrency = { MXN: 'MXN' } as const;
export const Affiliation = { MARKETPLACE: 'Marketplace' } as const;

const centsAt = ({ locations }: Product, locationId?: string) =>
  productPricesFromProductLocationsGivenUserLocationId(locations, locationId).priceAfterTaxes;
const brandOf = ({ brands }: Product) => brands.mainBrand.name;
const categoryOf = ({ categories }: Product) => categories.mainCategory?.name;

/* Engagement: `Price` in pesos, `purchaseAmount` in cents. */

export const productToBrazeAddToCartEventParams = (product: Product, userPhoneNumber?: string) => ({
  name: product.name,
  category: categoryOf(product),
  userPhoneNumber,
});

export const marketplaceProductViewedEventParams = (product: Product, locationId?: string) => ({
  brand: brandOf(product),
  name_product: product.name,
  Category: categoryOf(product),
  Price: centsAt(product, locationId) / 100,
  SKU: product.externalId,
});
export const addCartProductEventParams = marketplaceProductViewedEventParams;
export const removeCartProductEventParams = marketplaceProductViewedEventParams;

export const basketToBrazeMarketplaceTxnEventParams = (basket: Basket, userPhoneNumber?: string, now = new Date()) => ({
  purchaseAmount: basket.prices.priceAfterTaxes,
  purchaseDate: now,
  userPhoneNumber,
});

/* Analytics: pesos, but for a promotion's item. */

export function productToBasketViewItemData(item: {
  product: Product;
  productPrices: ProductPrices;
  /** In units. */
  quantity: number;
}) {
  const { product, productPrices, quantity } = item;
  const price = parseAmount(productPrices.priceAfterTaxes / 100);
  return {
    currency: EventCurrency.MXN,
    value: price,
    items: [
      {
        item_id: product.productId,
        item_name: product.name,
        item_brand: brandOf(product),
        item_category: categoryOf(product),
        location_id: product.locations[0]?.locationId,
        price,
        quantity,
      },
    ],
  };
}

export const productToProductAnalytics = (
  product: Product,
  locationId?: string,
  quantity = 1,
  coupon = '',
  currency: string = EventCurrency.MXN,
  affiliation: string = Affiliation.MARKETPLACE,
) => ({
  item_brand: brandOf(product),
  item_id: product.productId,
  item_name: product.name,
  item_category: categoryOf(product),
  affiliation,
  currency,
  quantity,
  price: centsAt(product, locationId) / 100,
  coupon,
});

export const productToBasketEventParams = (
  product: Product,
  locationId?: string,
  currency: string = EventCurrency.MXN,
  affiliation: string = Affiliation.MARKETPLACE,
  coupon = '',
) => ({
  affiliation,
  currency,
  items: [productToProductAnalytics(product, locationId)],
  value: centsAt(product, locationId) / 100,
  coupon,
});

export const basketToBasketEventParams = (
  basket: Basket,
  locationId?: string,
  coupon = '',
  currency: string = EventCurrency.MXN,
  affiliation: string = Affiliation.MARKETPLACE,
) => ({
  affiliation,
  currency,
  items: basket.basketItems.map(({ product, quantity }) =>
    productToProductAnalytics(product, locationId, quantity, coupon),
  ),
  value: basket.prices.priceAfterTaxes / 100,
  coupon,
});

/** "parrilla_ene_26" */
export function generateGTagViewPromotionEventPromotionId(now = new Date()) {
  const monthYear = dateToMonthYear(now);
  return `parrilla_${monthYear.slice(0, 3).toLowerCase()}_${monthYear.slice(-2)}`;
}

export function productToGTagViewPromotionEventParams(product: Product, locationId?: string, now = new Date()) {
  const promotion = generateGTagViewPromotionEventPromotionId(now);
  return {
    location_id: locationNameFromProductLocationsGivenUserLocationId(product.locations, locationId),
    promotion_id: promotion,
    promotion_name: promotion,
    items: [{ item_id: product.externalId, item_name: product.name, price: centsAt(product, locationId) }],
  };
}

/* Attribution: cents. */

export const productToRemoveFromCartEventAppsFlyerParams = (product: Product) => ({
  af_content_id: product.externalId,
  af_content_type: categoryOf(product),
});

export const productToBasketEventAppsFlyerParams = (
  product: Product,
  locationId?: string,
  currency: string = EventCurrency.MXN,
) => ({
  af_price: centsAt(product, locationId),
  ...productToRemoveFromCartEventAppsFlyerParams(product),
  af_currency: currency,
  af_quantity: product.displaySize,
});

export const categoryAndProductsToListViewEventAppsFlyerParams = (name: string, products: Product[]) => ({
  af_content_type: name,
  af_content_list: products.map(({ externalId }) => externalId),
});
export const brandAndProductsToListViewEventAppsFlyerParams = categoryAndProductsToListViewEventAppsFlyerParams;

const contentOf = (basket: Basket, currency: string) => ({
  af_content_id: Basket.getProductsExternalIds(basket),
  af_currency: currency,
  af_quantity: Basket.getTotalQuantity(basket, false),
});

export const basketToInitiatedCheckoutAppsFlyerParams = (basket: Basket, currency: string = EventCurrency.MXN) => ({
  af_content_type: Basket.getProductsCategories(basket),
  ...contentOf(basket, currency),
});

export const basketPurchaseAppsFlyerParams = (basket: Basket, currency: string = EventCurrency.MXN) => ({
  af_revenue: basket.prices.priceAfterTaxes,
  af_price: basket.prices.priceAfterTaxes,
  af_content: Basket.getProductsCategories(basket),
  ...contentOf(basket, currency),
});
