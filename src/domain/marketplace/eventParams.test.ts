import { aProduct } from '../../../samples/aProduct';
import { anEmptyBasket, type Basket } from './Basket';
import * as params from './eventParams';

const product = aProduct('1');
const dates = { createdAt: new Date(0), updatedAt: new Date(0) };
const basket: Basket = {
  ...anEmptyBasket(),
  basketItems: [product, aProduct('2')].map((one) => ({ product: one, quantity: 8, ...dates })),
  prices: { priceBeforeTaxes: 0, priceAfterTaxes: 185600, taxesBreakdown: [] },
};

test('each service gets money in its own unit', () => {
  expect(params.addCartProductEventParams(product, '17')).toMatchObject({ Price: 116, SKU: '1' });
  expect(params.productToBasketEventParams(product, '17')).toMatchObject({ value: 116, items: [{ quantity: 1 }] });
  expect(params.productToBasketEventParams(product).value).toBe(0);
  expect(params.productToBasketEventAppsFlyerParams(product, '17')).toMatchObject({ af_price: 11600, af_quantity: 4 });
  expect(params.productToGTagViewPromotionEventParams(product, '17', new Date(2026, 0, 5))).toMatchObject({
    promotion_id: 'parrilla_ene_26',
    items: [{ item_id: '1', price: 11600 }],
  });
  expect(params.basketToBrazeMarketplaceTxnEventParams(basket).purchaseAmount).toBe(185600);
  expect(params.basketToBasketEventParams(basket, '17', 'MENOS')).toMatchObject({
    value: 1856,
    items: [{ price: 116, quantity: 8, coupon: 'MENOS' }, {}],
  });
  expect(params.basketPurchaseAppsFlyerParams(basket)).toMatchObject({
    af_revenue: 185600,
    af_content: ['DRINKS'],
    af_content_id: ['1', '2'],
    af_quantity: 16,
  });
});
