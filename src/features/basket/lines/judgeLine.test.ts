import { NetworkError, ProductNotFoundError, UnknownError } from '@/domain/errors';
import { shortStockOf } from '@/domain/marketplace/Basket';
import { aLocation, aProduct, somePrices } from '../../../../samples/aProduct';
import { answerToAdd, isMarked, isShort, judgeLine } from './judgeLine';

const stocked = (units: number, more = {}) =>
  aProduct('1', {
    displaySize: 6,
    locations: [aLocation({ optimalStock: 100, quantityAvailable: 100 + units, ...more })],
  });

test.each([
  { read: { data: stocked(18) }, is: 'fine', quantity: 18 },
  { read: { data: stocked(5) }, is: 'unavailable' },
  { read: { data: stocked(17) }, is: 'short', quantity: 12 },
  { read: { data: stocked(12) }, refused: 6, is: 'short', quantity: 6 },
  { read: { data: stocked(12) }, refused: 0, is: 'unavailable' },
  { read: { data: stocked(60) }, refused: 16, is: 'short', quantity: 12 },
  { read: { data: stocked(60) }, refused: 5, is: 'unavailable' },
  { read: { data: stocked(60) }, refused: -12, is: 'unavailable' },
  { read: { data: stocked(0) }, refused: 6, is: 'unavailable' },
  { read: { data: stocked(60, { locationId: 'elsewhere' }) }, is: 'unavailable' },
  { read: { data: stocked(60, { prices: undefined }) }, is: 'unavailable' },
  { read: { data: stocked(60, { prices: somePrices({ priceAfterTaxes: 1 }) }) }, is: 'marked', quantity: 18 },
  { read: { data: stocked(60), error: new ProductNotFoundError() }, is: 'unavailable' },
  { read: { error: new UnknownError('Not Found', 404) }, is: 'unavailable' },
  { read: { error: new UnknownError(undefined, 500) }, is: 'unread', quantity: 18 },
  { read: { data: stocked(0), error: new NetworkError() }, is: 'unread', quantity: 18 },
])('a line of 18 units is $is, case $#', ({ read, refused, is, quantity }) => {
  const item = { product: stocked(60), quantity: 18, createdAt: new Date(0), updatedAt: new Date(0) };
  const refusal = { data: refused === undefined ? [] : [{ productId: 'product-1', availableQuantity: refused }] };
  const line = judgeLine(item, read, shortStockOf(refusal, { basketItems: [item] }), '17');
  const standings = {
    unavailable: line.isUnavailable,
    short: isShort(line),
    marked: isMarked(line),
    unread: line.isUnread,
  };
  expect(Object.entries(standings).find(([, holds]) => holds)?.[0] ?? 'fine').toBe(is);
  if (quantity) expect(line.realQuantity).toBe(quantity);
});

test.each([
  [12, { available: 12, lessAvailableProduct: 0 }, 'add'],
  [18, { available: 12, lessAvailableProduct: 0 }, 'notice'],
  [12, { available: 12, lessAvailableProduct: 12 }, 'notice'],
  [2, { available: 1, lessAvailableProduct: 0, limit: 1 }, 'nothing'],
])('a plus to %i units with %j leads to: %s', (units, facts, answer) => {
  expect(answerToAdd(units, facts)).toBe(answer);
});
