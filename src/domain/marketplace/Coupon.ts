import { formatInSpanish } from '../dates';
import type { Cents } from '../money';
import { names } from '../names';
import type { TaxType } from './Product';

export const CouponType = names('FIXED', 'PERCENTAGE');
export type CouponType = keyof typeof CouponType;

export const CouponRuleType = names(
  'EXCLUDED_BRAND',
  'EXCLUDED_CATEGORY',
  'EXCLUDED_PRODUCT',
  'EXCLUDED_SHOPKEEPERS',
  'FIRST_PURCHASE',
  'GLOBAL_USE',
  'GRANTED_LOCATION',
  'GRANTED_ZIP_CODES',
  'GROUP_OF_SHOPKEEPERS',
  'INCLUDED_PRODUCT',
  'MINIMUM_AMOUNT_OF_PRODUCTS',
  'MINIMUM_PRICE',
  'PAYMENT_TYPE',
  'PRESALES_VISIT_DAY',
  'PRODUCT_DISCOUNT',
  'REQUIRED_COUPON',
  'RESTRICTED_LOCATION',
  'RESTRICTED_STATE',
  'RESTRICTED_ZIP_CODES',
  'SALES_CHANNEL',
  'USAGE_COUNT',
);
export type CouponRuleType = keyof typeof CouponRuleType;

/** The kind of a rule that only the coupon card shows: the coupon's largest discount. */
export const MAX_DISCOUNT_AUX_RULE = 'MAX_DISCOUNT';

export interface CouponRule {
  type: CouponRuleType | typeof MAX_DISCOUNT_AUX_RULE;
  value: unknown;
}

export interface Coupon {
  couponId: string;
  /** The code that the shop keeper types or copies. */
  couponMask: string;
  couponDescription: string;
  couponType: CouponType;
  /** A percentage, or whole cents for a fixed coupon. */
  discountAmount: number;
  maxDiscount?: Cents;
  /** Milliseconds since 1970, as all dates of a coupon. */
  startDate: number;
  endDate?: number;
  isActive: boolean;
  isListable: boolean;
  rules?: CouponRule[];
  createdAt: number;
  updatedAt: number;
  hash: string;
}

export interface CouponMaskValidation {
  isValid: boolean;
  coupon?: Coupon;
  /** Why the code is refused. */
  reasons?: string[];
}

/** What an order costs with each of the coupons sent. */
export interface CouponsOrderUsageSummary {
  results: {
    couponId: string;
    /** Why the coupon does not apply. */
    failReason?: string;
    /** The ERP ids of the products that the coupon leaves at their price. */
    excludedItems: string[];
    prices: { finalPrice: Cents; couponDiscount: Cents; taxesBreakdown: { type: TaxType; cost: Cents }[] };
  }[];
}

/** The kinds of rule that a coupon card tells; the others are the service's own affair. */
export const CouponRuleTypesWithDescription: CouponRule['type'][] = [
  'FIRST_PURCHASE',
  'GLOBAL_USE',
  'MINIMUM_AMOUNT_OF_PRODUCTS',
  'MINIMUM_PRICE',
  'PAYMENT_TYPE',
  'PRODUCT_DISCOUNT',
  'USAGE_COUNT',
  'PRESALES_VISIT_DAY',
  'EXCLUDED_BRAND',
  'EXCLUDED_PRODUCT',
  MAX_DISCOUNT_AUX_RULE,
];

export const isFixedCoupon = ({ couponType }: Pick<Coupon, 'couponType'>) => couponType === CouponType.FIXED;
export const isPercentageCoupon = ({ couponType }: Pick<Coupon, 'couponType'>) => couponType === CouponType.PERCENTAGE;

/** What comes off an amount, not rounded and without the coupon's cap. */
export const getDiscountFromAmount = (coupon: Pick<Coupon, 'couponType' | 'discountAmount'>, amount: Cents): Cents =>
  isPercentageCoupon(coupon) ? (amount * (coupon.discountAmount ?? 0)) / 100 : coupon.discountAmount;

export const getCouponHashingPayload = ({ couponId, couponMask, endDate, rules, startDate, maxDiscount }: Coupon) => ({
  couponId,
  couponMask,
  endDate,
  rules,
  startDate,
  maxDiscount,
});

export const isValidCoupon = ({ isActive, startDate, endDate }: Coupon, date: Date) =>
  isActive && date.getTime() < (endDate ?? Infinity) && date.getTime() > startDate;

export const addCouponRuleMaxDiscount = ({ maxDiscount }: Pick<Coupon, 'maxDiscount'>): CouponRule[] =>
  maxDiscount ? [{ type: MAX_DISCOUNT_AUX_RULE, value: maxDiscount }] : [];

export const addValidUntilDateTransformed = ({ endDate }: Pick<Coupon, 'endDate'>) =>
  formatInSpanish(new Date(endDate!), "'Válido hasta el' dd 'de' MMMM yyyy, 'a las' HH:mm");
