import { ValidationStatus } from '../src/domain/shop';
import { OrderState } from '../src/domain/marketplace/Order';
import { sampleAccounts } from './accounts';
import { FIXTURE_BASKET_1 } from './baskets';
import { sampleCatalogue } from './catalogue';
import { sampleCreditOrders, sampleOrders } from './orders';
import { totals } from './totals';

it('taxes a basket line as a whole, as the services do', () => {
  expect(FIXTURE_BASKET_1.prices).toEqual({
    priceBeforeTaxes: 10388,
    priceAfterTaxes: 12050,
    taxesBreakdown: [{ type: 'IVA', cost: 1662 }],
  });
});

it('asks in a basket what the shelf says, give or take the rounding of a tax', () => {
  const dearer = sampleCatalogue().products.filter((product) => {
    const { locationId, prices } = product.locations[0]!;
    return Math.abs(totals([{ product, quantity: 1 }], locationId).priceAfterTaxes - prices.priceAfterTaxes) > 1;
  });
  expect(dearer.map(({ name }) => name)).toEqual([]);
});

it('has shops and orders in every state, and no order that the marketplace would not have taken', () => {
  const accounts = sampleAccounts();
  const states = accounts.map(({ shop }) => shop?.validationStatus);
  expect(new Set(states)).toEqual(new Set([undefined, ...Object.values(ValidationStatus)]));

  const terms = [accounts[0]!, sampleCatalogue().products, new Date('2026-03-02T18:00:00Z')] as const;
  const orders = [...sampleOrders(...terms), ...sampleCreditOrders(...terms, 60)];
  expect(new Set(orders.map(({ state }) => state))).toEqual(new Set(Object.values(OrderState)));
  const tooSmall = orders.filter(({ prices }) => prices.priceAfterTaxes < (prices.deliveryCost ? 30000 : 50000));
  expect(tooSmall.map(({ shortId }) => shortId)).toEqual([]);
});
