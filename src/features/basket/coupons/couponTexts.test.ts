import { coupons as texts } from '@/texts/purchases';
import { aProduct } from '../../../../samples/aProduct';
import { getFixedCouponFixture } from '../../../../samples/coupons';
import { benefitOf, conditionsOf, isOfferedFor, packsOf } from './couponTexts';

const coupon = getFixedCouponFixture({
  discountAmount: 5050,
  endDate: new Date(2024, 5, 5, 18, 30).getTime(),
  rules: [
    { type: 'MINIMUM_PRICE', value: 50000 },
    { type: 'GRANTED_ZIP_CODES', value: [] },
    { type: 'PAYMENT_TYPE', value: 'CREDIT' },
    { type: 'EXCLUDED_BRAND', value: [] },
    { type: 'EXCLUDED_PRODUCT', value: [] },
    { type: 'MAX_DISCOUNT', value: 20000 },
  ],
});

test('a card tells each condition once, and the largest discount by its rule', () => {
  expect([benefitOf(coupon, texts), ...conditionsOf(coupon, texts)]).toEqual([
    '- $ 50.5 de descuento',
    'En la compra mayor a $ 500.00',
    'Solo para pagos en efectivo',
    'Aplican restricciones',
    'Máximo de descuento: $ 200.00',
    'Válido hasta el 05 de junio 2024, a las 18:30',
  ]);
});

test('a coupon is offered from its minimum on', () => {
  expect([49999, 50000].map((total) => isOfferedFor(coupon, total))).toEqual([false, true]);
});

test.each([
  [12, 'Caja con 4 Latas de 473ml', '1 Caja'],
  [18, 'TIRA 12 RASTRILLOS', '1.5 Tiras'],
  [24, 'Yogur', '2 yogurs'],
])('%i units of "%s" read "%s"', (quantity, displayEquivalence, text) => {
  expect(packsOf({ product: aProduct('1', { displaySize: 12, displayEquivalence }), quantity })).toBe(text);
});
