import { aLocation, aProduct, somePrices } from '../../../samples/aProduct';
import type { BasketItem } from './Basket';
import { atUserLocation, getBasketPriceAlert, getBasketPrices } from './basketPrices';
import type { ProductLocation, TaxType } from './Product';

const at = (cents: number, rates: Partial<Record<TaxType, number>>, more = {}) =>
  aLocation({
    quantityAvailable: 1000,
    optimalStock: 0,
    prices: somePrices({
      priceBeforeTaxes: cents,
      taxes: Object.entries(rates).map(([type, rate]) => ({ taxType: type as TaxType, description: type, rate })),
    }),
    ...more,
  });
const line = (id: string, quantity: number, ...locations: ProductLocation[]): BasketItem => ({
  product: aProduct(id, { locations }),
  quantity,
  createdAt: new Date(0),
  updatedAt: new Date(0),
});
const productsOf = (items: BasketItem[]) => items.map(({ product }) => product);

test.each([
  { items: [line('a', 4, at(2597, { IVA: 16 }))], total: 12050, taxes: { IVA: 1662 } },
  { items: [line('a', 10, at(1000, { IEPS: 8, IVA: 16 }))], total: 12528, taxes: { IEPS: 800, IVA: 1728 } },
  { items: [line('a', 1, at(3, { IVA: 16 })), line('b', 1, at(3, { IVA: 16 }))], total: 6, taxes: { IVA: 0 } },
  {
    // Any rounding on the way, of a share, an amount or a tax, would change its cents.
    items: [line('a', 13, at(1345.5, { IEPS: 8, IVA: 16 })), line('b', 7, at(2030.5, { IVA: 16 }))],
    total: 38400,
    taxes: { IEPS: 1399, IVA: 5296 },
  },
  { items: [line('a', 2, at(0, { IVA: 16 }))], total: 0, taxes: { IVA: 0 } },
  {
    items: [line('a', 2, at(500, {})), line('b', 2, at(500, { IVA: 16 }, { quantityAvailable: 0 }))],
    total: 1000,
    taxes: {},
  },
])('a basket of $total cents has the taxes $taxes', ({ items, total, taxes }) => {
  const { priceAfterTaxes, taxesBreakdown } = getBasketPrices({ basketItems: items }, productsOf(items));
  expect([priceAfterTaxes, taxesBreakdown.map(({ type, cost }) => [type, cost])]).toEqual([
    total,
    Object.entries(taxes),
  ]);
});

test("prices are today's, rates the line's own, and a refused order leaves lines out or lowers them", () => {
  const basketItems = [line('a', 8, at(100, { IVA: 16 })), line('b', 8, at(100, {})), line('unread', 8, at(100, {}))];
  const details = productsOf([line('a', 0, at(200, { IVA: 50 })), line('b', 0, at(100, {}))]);
  const shortStock = [{ productId: 'product-b', availableQuantity: 0 }];
  expect(getBasketPrices({ basketItems }, details, shortStock, () => 5).priceAfterTaxes).toBe(1160);
});

test("only the user's location counts, and neither stock down to the reserve nor what has no price is charged", () => {
  const items = [
    line('a', 4, at(900, { IVA: 16 }), at(100, {}, { locationId: 'mine' })),
    line('b', 4, at(100, {}, { locationId: 'mine', quantityAvailable: 103, optimalStock: 100 })),
    line('c', 4, at(100, {})),
    line('d', 4, at(100, {}, { locationId: 'mine', prices: undefined })),
  ];
  const reads = productsOf(items).map((data) => ({ data }));
  const { basketItems, productDetails } = atUserLocation({ basketItems: items }, reads, 'mine');
  expect(getBasketPrices({ basketItems }, productDetails).priceAfterTaxes).toBe(400);
});

test("a line that lacks its own taxes is taxed by its product's details", () => {
  const location = at(100, { IVA: 16 });
  const { product } = line('a', 4, location);
  for (const prices of [undefined, { ...location.prices, taxes: undefined! }]) {
    const basketItems = [line('a', 4, { ...location, prices })];
    expect(getBasketPrices({ basketItems }, [product]).priceAfterTaxes).toBe(464);
  }
});

test.each([
  [29999, 'MINIMUM_ORDER_PRICE_NOT_REACHED'],
  [30000, 'MINIMUM_PRICE_FOR_FREE_DELIVERY_NOT_REACHED'],
  [50000, undefined],
])('a total of %i cents gives %s', (total, alert) => {
  const limits = { orderMinimumPurchaseQuantity: 30000, freeDeliveryMinimumPurchaseQuantity: 50000 };
  expect(getBasketPriceAlert(total, limits)).toBe(alert);
});
