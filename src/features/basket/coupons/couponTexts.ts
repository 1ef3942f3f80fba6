import type { BasketItem } from '@/domain/marketplace/Basket';
import {
  addCouponRuleMaxDiscount,
  addValidUntilDateTransformed,
  CouponRuleTypesWithDescription,
  type Coupon,
  type CouponRule,
} from '@/domain/marketplace/Coupon';
import { computeSingleDisplayUnit as getDisplayUnit } from '@/domain/marketplace/displayUnits';
import { formatPriceMarketplace, type Cents } from '@/domain/money';
import type { Texts } from '@/texts/esMxLocale';

export function benefitOf({ couponType, discountAmount }: Coupon, texts: Texts['coupons']) {
  if (couponType === 'FIXED') return texts.fixedDiscount(discountAmount / 100);
  return couponType === 'PERCENTAGE' ? texts.percentageDiscount(discountAmount) : '';
}

function describe({ type, value }: CouponRule, texts: Texts['coupons']) {
  const number = Number(value);
  const descriptions: Partial<Record<CouponRule['type'], string>> = {
    FIRST_PURCHASE: texts.onlyFirstOrder,
    GLOBAL_USE: texts.globalUse,
    MINIMUM_AMOUNT_OF_PRODUCTS: texts.inOrdersWithMoreThan(number),
    MINIMUM_PRICE: texts.inOrdersGreaterThan(formatPriceMarketplace(number)),
    PAYMENT_TYPE: value === 'CARD' ? texts.onlyWithCard : texts.onlyInCash,
    PRODUCT_DISCOUNT: texts.onlyForProduct(String(value)),
    USAGE_COUNT: texts.usageCount(number),
    PRESALES_VISIT_DAY: texts.preSalesVisitDay,
    EXCLUDED_BRAND: texts.applyRestriction,
    EXCLUDED_PRODUCT: texts.applyRestriction,
    MAX_DISCOUNT: texts.maxDiscount(formatPriceMarketplace(number)),
  };
  return descriptions[type] ?? [];
}

/** Each condition once, the validity last. */
export const conditionsOf = (coupon: Coupon, texts: Texts['coupons']) => [
  ...new Set(
    [...(coupon.rules ?? []), ...addCouponRuleMaxDiscount(coupon)]
      .filter(({ type }) => CouponRuleTypesWithDescription.includes(type))
      .flatMap((rule) => describe(rule, texts)),
  ),
  ...(coupon.endDate ? [addValidUntilDateTransformed(coupon)] : []),
];

/** Whether a basket reaches the coupon's minimum. */
export function isOfferedFor({ rules }: Pick<Coupon, 'rules'>, total: Cents) {
  const minimum = rules?.find(({ type }) => type === 'MINIMUM_PRICE');
  return !minimum || Number(minimum.value) <= total;
}

/** Every word with a capital, but those that begin like the Spanish "y". */
export const getTextToSentenceType = (text: string) =>
  text.toLocaleLowerCase().replace(/(^|\s)([^\sy])/g, (_, blank: string, first: string) => blank + first.toUpperCase());

/** "2 Cajas" */
export function packsOf({ product, quantity }: Pick<BasketItem, 'product' | 'quantity'>) {
  const count = Math.max(0, quantity / product.displaySize);
  return getTextToSentenceType(`${count} ${getDisplayUnit(product.displayEquivalence)}${count === 1 ? '' : 's'}`);
}
