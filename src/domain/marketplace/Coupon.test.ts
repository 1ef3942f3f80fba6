import {
  addCouponRuleMaxDiscount,
  addValidUntilDateTransformed,
  getDiscountFromAmount,
  isValidCoupon,
  type Coupon,
} from './Coupon';

it.each([
  { couponType: 'FIXED' as const, discountAmount: 10000, amount: 500, discount: 10000 },
  { couponType: 'PERCENTAGE' as const, discountAmount: 10, amount: 9999, discount: 999.9 },
])('$couponType $discountAmount takes $discount off $amount', ({ amount, discount, ...coupon }) => {
  expect(getDiscountFromAmount(coupon, amount)).toBe(discount);
});

it('is valid between its dates, without them', () => {
  const startDate = new Date(2024, 5, 1).getTime();
  const endDate = new Date(2024, 5, 5, 18, 30).getTime();
  const coupon = { isActive: true, startDate, endDate } as Coupon;
  const validAt = (date: number, more = {}) => isValidCoupon({ ...coupon, ...more }, new Date(date));
  expect([startDate, startDate + 1, endDate - 1, endDate].map((date) => validAt(date))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  expect(validAt(startDate + 1, { isActive: false })).toBe(false);
  // A service may send null for a coupon that never ends.
  expect(validAt(endDate, { endDate: null })).toBe(true);
  expect(addValidUntilDateTransformed(coupon)).toBe('Válido hasta el 05 de junio 2024, a las 18:30');
});

it('tells its largest discount as a rule', () => {
  expect(addCouponRuleMaxDiscount({ maxDiscount: 50000 })).toEqual([{ type: 'MAX_DISCOUNT', value: 50000 }]);
  expect([addCouponRuleMaxDiscount({ maxDiscount: 0 }), addCouponRuleMaxDiscount({})]).toEqual([[], []]);
});
