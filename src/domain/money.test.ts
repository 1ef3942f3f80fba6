import { formatPrice, formatPriceMarketplace, formatPriceWithoutDecimal, getDiscountPercentage } from './money';
import { applyRate, formatCountDown, parseAmount, toFixedIntegerDigits } from './numbers';

it.each([
  { text: formatPrice(), reads: '$ 0.00' },
  { text: formatPrice(9876543.219), reads: '$ 9,876,543.22' },
  { text: formatPrice(-4321.5), reads: '$ -4,321.50' },
  { text: formatPrice(0.3 - 0.1 - 0.2), reads: '$ 0.00' },
  { text: formatPriceWithoutDecimal(1234.5), reads: '$ 1234.5' },
  { text: formatPriceMarketplace(987654), reads: '$ 9,876.54' },
  { text: formatPriceMarketplace(987654, { decimals: 0 }), reads: '$ 9,877' },
  { text: formatPriceMarketplace(987654, { spaced: false }), reads: '$9,876.54' },
])('an amount reads $reads', ({ text, reads }) => {
  expect(text).toBe(reads);
});

it.each([
  { priceAfterTaxes: 835, oldPrice: 1000, saves: '16%' },
  { priceAfterTaxes: 835, oldPrice: 0, saves: '' },
])('$priceAfterTaxes in place of $oldPrice saves "$saves"', ({ saves, ...prices }) => {
  expect(getDiscountPercentage(prices, { displaySize: 12 })).toBe(saves);
});

it('rounds and pads numbers', () => {
  expect([parseAmount(10.129), applyRate(99.9, 3.6)]).toEqual([10.13, 3.6]);
  expect([toFixedIntegerDigits(7, 2), toFixedIntegerDigits(123, 2)]).toEqual(['07', '123']);
  expect(formatCountDown({ hours: 0, minutes: 5, seconds: 3 })).toBe('5m 3s');
});
