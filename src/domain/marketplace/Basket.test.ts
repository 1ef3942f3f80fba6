import { aLocation, aProduct, somePrices } from '../../../samples/aProduct';
import { UnknownError } from '../errors';
import { Basket, basketDtoToBasket, basketToBasketDto, type BasketItem } from './Basket';
import type { CategoryName } from './Category';
import type { Product } from './Product';

const now = new Date('2026-03-02T10:00:00Z');
const line = (product: Product, quantity: number): BasketItem => ({
  product,
  quantity,
  createdAt: now,
  updatedAt: now,
});
const basketOf = (...basketItems: BasketItem[]): Basket => ({
  basketItems,
  prices: { priceBeforeTaxes: 0, priceAfterTaxes: 0, taxesBreakdown: [] },
  alert: { alertType: 'MINIMUM_ORDER_PRICE_NOT_REACHED', requiredValue: 30000 },
});
const inCategory = (name: CategoryName) => {
  const { categories } = aProduct('1');
  return { categories: { ...categories, mainCategory: { ...categories.mainCategory!, name } } };
};

it('counts packs and units, categories and products', () => {
  const basket = basketOf(
    line(aProduct('1'), 8),
    line(aProduct('2', { displaySize: 6, ...inCategory('FOOD') }), 6),
    line(aProduct('3'), 4),
  );
  expect(Basket.getTotalQuantity(basket)).toBe(4);
  expect(Basket.getTotalQuantity(basket, false)).toBe(18);
  expect(Basket.getTotalQuantity(basketOf())).toBe(0);
  expect(Basket.getProductQuantity('product-2', basket)).toBe(6);
  expect(Basket.getProductQuantity('product-9', basket)).toBe(0);
  expect(Basket.getProductQuantity('product-2', undefined)).toBe(0);
  expect(Basket.getProductsCategories(basket)).toEqual(['DRINKS', 'FOOD']);
  expect(Basket.getProductsExternalIds(basket)).toEqual(['1', '2', '3']);
});

it.each([
  { what: 'a line in stock', fresh: 5, short: undefined, sale: 60000 },
  { what: 'a line that has sold out since', fresh: 0, short: undefined, sale: 0 },
  { what: 'a line that the order found sold out', fresh: 5, short: 0, sale: 0 },
  { what: 'the whole of a line that is only short', fresh: 5, short: 1, sale: 60000 },
])('suggests a sale of $sale cents for $what', ({ fresh, short, sale }) => {
  const product = aProduct('1');
  const details = [aProduct('1', { locations: [aLocation({ quantityAvailable: fresh })] })];
  const outOfStock = short === undefined ? undefined : [{ productId: product.productId, availableQuantity: short }];
  expect(Basket.getSuggestedSale([line(product, 4)], details, outOfStock, '17')).toBe(sale);
  expect(Basket.getSuggestedSale([line(product, 4)], details, outOfStock, 'elsewhere')).toBe(0);
  expect(Basket.getSuggestedSale([line(product, 4)], [], outOfStock, '17')).toBe(0);
});

it('comes back whole from the wire, where dates are milliseconds', () => {
  const basket = basketOf(line(aProduct('1', { locations: [aLocation({ prices: somePrices() })] }), 4));
  const wire = basketToBasketDto(basket);
  expect(wire.basketItems[0]).toMatchObject({
    createdAt: now.getTime(),
    product: { createdAt: Date.UTC(2024, 0, 15, 16), updatedAt: Date.UTC(2024, 1, 15, 16) },
  });
  expect(basketDtoToBasket(JSON.parse(JSON.stringify(wire)))).toEqual(basket);
});

it('takes an absent list from the wire for an empty one, and a pack without a size for one unit', () => {
  const basket = JSON.parse(JSON.stringify(basketToBasketDto(basketOf(line(aProduct('1'), 4)))));
  Object.assign(basket.basketItems[0].product, { images: null, categories: null, locations: null, displaySize: null });
  expect(basketDtoToBasket(basket).basketItems[0]!.product).toMatchObject({
    images: { secondaryImages: [] },
    categories: { subCategories: [] },
    locations: [],
    displaySize: 1,
  });
  expect(basketDtoToBasket({ ...basket, basketItems: undefined }).basketItems).toEqual([]);
});

it('is not read without its total, unless it is empty', () => {
  const basket = JSON.parse(JSON.stringify(basketToBasketDto(basketOf(line(aProduct('1'), 4)))));
  for (const prices of [undefined, null, {}]) {
    expect(() => basketDtoToBasket({ ...basket, prices })).toThrow(UnknownError);
    expect(basketDtoToBasket({ ...basket, prices, basketItems: [] })).toMatchObject({ prices: { priceAfterTaxes: 0 } });
  }
});
