import { CouponNotFoundError, InvalidCouponRuleError, OrderWithoutDiscountableItemsError } from '@/domain/errors';
import { Basket } from '@/domain/marketplace/Basket';
import type { Coupon, CouponsOrderUsageSummary } from '@/domain/marketplace/Coupon';
import type { CheckedCoupon } from '@/navigation/checkoutParams';

/** The coupon is to blame, and another or none may do. */
export const isAboutTheCoupon = (error: unknown) =>
  [CouponNotFoundError, InvalidCouponRuleError, OrderWithoutDiscountableItemsError].some(
    (kind) => error instanceof kind,
  );

/** A coupon with what the service answered for this basket. */
export const checkedCoupon = (
  coupon: Coupon,
  basket: Basket,
  { couponId, prices, excludedItems }: CouponsOrderUsageSummary['results'][number],
): CheckedCoupon => ({
  couponMask: coupon.couponMask,
  couponValidation: {
    couponId,
    prices,
    excludedItems: (excludedItems ?? []).flatMap(
      (id) => basket.basketItems.find(({ product }) => product.externalId === id) ?? [],
    ),
  },
  coupon,
  pricedContent: Basket.getContent(basket),
});
