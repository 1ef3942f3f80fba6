import { addDays } from 'date-fns/addDays';
import { MAX_DISCOUNT_AUX_RULE, type Coupon, type CouponRule } from '../src/domain/marketplace/Coupon';
import type { PaymentMethod } from '../src/domain/sales/vocabulary';
import { builder } from './builder';
import { sampleId } from './ids';
import { TOMORROW, YESTERDAY } from './instants';
import { brandNames } from './shelves';

/** What the service may leave out is there in every sample. */
export type WholeCoupon = Coupon & Required<Pick<Coupon, 'endDate' | 'rules'>>;

/** With every rule that a coupon card can tell. */
const termsFor = (paymentMethod: PaymentMethod) => ({
  couponDescription: 'Test coupon',
  isActive: true,
  isListable: true,
  startDate: YESTERDAY.getTime(),
  endDate: TOMORROW.getTime(),
  createdAt: YESTERDAY.getTime(),
  updatedAt: YESTERDAY.getTime(),
  hash: '',
  rules: [
    { type: 'GLOBAL_USE', value: 1 },
    { type: 'USAGE_COUNT', value: 1 },
    { type: 'FIRST_PURCHASE', value: false },
    { type: 'MINIMUM_PRICE', value: 50000 },
    { type: 'PAYMENT_TYPE', value: paymentMethod },
    { type: 'MINIMUM_AMOUNT_OF_PRODUCTS', value: 50000 },
    { type: MAX_DISCOUNT_AUX_RULE, value: 50000 },
    { type: 'EXCLUDED_BRAND', value: [] },
    { type: 'EXCLUDED_PRODUCT', value: [] },
    { type: 'PRESALES_VISIT_DAY', value: 1 },
    { type: 'PRODUCT_DISCOUNT', value: '' },
  ] satisfies CouponRule[],
});

export const getPercentageCouponFixture = builder<WholeCoupon>(() => ({
  ...termsFor('CASH'),
  couponId: '3ad8c344-2931-4669-9d20-90591f7697d3',
  couponMask: 'TESTCOUPON',
  couponType: 'PERCENTAGE',
  discountAmount: 10,
}));

export const getFixedCouponFixture = builder<WholeCoupon>(() => ({
  ...termsFor('CARD'),
  couponId: '3ad8c344-2931-4669-9d20-90591f7697d6',
  couponMask: 'TESTCOUPON2',
  couponType: 'FIXED',
  discountAmount: 10000,
}));

export const getCouponsFixture = () => ({
  skip: 0,
  limit: 0,
  coupons: [getFixedCouponFixture(), getPercentageCouponFixture()],
});

/** What is typed in the component catalogue to get one of the two. */
export const CouponMask = { FIXED: 'fixed', PERCENTAGE: 'percentage' } as const;
export type CouponMask = (typeof CouponMask)[keyof typeof CouponMask];

export const COUPONS_BY_MASK: Record<CouponMask, Coupon> = {
  fixed: getFixedCouponFixture(),
  percentage: getPercentageCouponFixture(),
};

type Offer = Pick<Coupon, 'couponMask' | 'couponDescription' | 'couponType' | 'discountAmount'> &
  Partial<Coupon> & { lastsDays?: number };

/** No order could meet all the rules of a fixed coupon: the service keeps those of use, amount and payment. */
const usable = (coupon: WholeCoupon): Offer => ({
  ...coupon,
  maxDiscount: 50000,
  rules: coupon.rules.filter(({ type }) =>
    ['GLOBAL_USE', 'USAGE_COUNT', 'MINIMUM_PRICE', 'PAYMENT_TYPE'].includes(type),
  ),
});

/** Amounts in whole cents. */
const offers: Offer[] = [
  usable(getPercentageCouponFixture()),
  usable(getFixedCouponFixture()),
  {
    couponMask: 'MENOS50',
    couponDescription: '50 pesos menos',
    couponType: 'FIXED',
    discountAmount: 5000,
    rules: [
      { type: 'MINIMUM_PRICE', value: 80000 },
      { type: 'PAYMENT_TYPE', value: 'CASH' },
      { type: 'USAGE_COUNT', value: 3 },
    ],
  },
  {
    couponMask: 'BIENVENIDA',
    couponDescription: '15 % en tu primer pedido',
    couponType: 'PERCENTAGE',
    discountAmount: 15,
    maxDiscount: 20000,
    rules: [{ type: 'FIRST_PURCHASE', value: true }],
  },
  {
    couponMask: 'SINTABACO',
    couponDescription: '8 % sin tabaco',
    couponType: 'PERCENTAGE',
    discountAmount: 8,
    rules: [{ type: 'EXCLUDED_BRAND', value: brandNames.CIGARETTES }],
  },
  {
    couponMask: 'MUCHASPIEZAS',
    couponDescription: '5 % por volumen',
    couponType: 'PERCENTAGE',
    discountAmount: 5,
    rules: [
      { type: 'MINIMUM_AMOUNT_OF_PRODUCTS', value: 60 },
      { type: 'GLOBAL_USE', value: 1000 },
    ],
  },
  // The next ones must be typed.
  {
    couponMask: 'SECRETO20',
    couponDescription: '20 pesos menos',
    couponType: 'FIXED',
    discountAmount: 2000,
    isListable: false,
  },
  {
    couponMask: 'VERANO',
    couponDescription: 'Terminó en verano',
    couponType: 'PERCENTAGE',
    discountAmount: 20,
    isListable: false,
    lastsDays: -10,
  },
  {
    couponMask: 'AGOTADO',
    couponDescription: 'Ya no hay más',
    couponType: 'FIXED',
    discountAmount: 10000,
    isListable: false,
    rules: [{ type: 'GLOBAL_USE', value: 0 }],
  },
];

export const sampleCoupons = (now: Date): WholeCoupon[] =>
  offers.map(({ lastsDays = 45, ...offer }, index) => {
    const startDate = addDays(now, -60).getTime();
    return {
      couponId: sampleId(4, index + 1),
      isActive: true,
      isListable: true,
      rules: [],
      hash: '',
      ...offer,
      startDate,
      endDate: addDays(now, lastsDays).getTime(),
      createdAt: startDate,
      updatedAt: startDate,
    };
  });
