import { Basket } from '@/domain/marketplace/Basket';
import type { CheckedCoupon } from '@/navigation/checkoutParams';
import type { CouponsOrderUsage } from '@/ports/repositories/CouponsRepository';
import { useOrderWithCoupon } from '@/state/coupons';
import { useReportFailure } from '@/state/errorBus';
import { checkedCoupon, isAboutTheCoupon } from '../coupons/checkedCoupon';

type Order = Pick<CouponsOrderUsage, 'basket' | 'deliveryCost' | 'deliveryDate'>;

/**
 * A coupon holds for the basket that it was priced for. When the basket has changed since, on another phone, it is
 * asked again, and falls away with a word if it is refused.
 */
export function useCouponFor(order?: Order, checked?: CheckedCoupon) {
  // An accepted order leaves an empty basket behind.
  const isOutdated =
    order && checked && order.basket.basketItems.length > 0
      ? checked.pricedContent !== Basket.getContent(order.basket)
      : false;
  const { data, error, refetch } = useOrderWithCoupon(
    checked?.coupon,
    isOutdated && order ? { ...order, paymentMethod: 'CASH', withBill: false } : undefined,
  );
  const isRefused = isAboutTheCoupon(error);
  useReportFailure(isRefused ? error : undefined);

  if (!order || !checked || !isOutdated) return { applied: checked };
  if (isRefused) return {};
  if (data) return { applied: checkedCoupon(checked.coupon, order.basket, data) };
  return { isAsked: true, couponFailure: error ? { error, onRetry: refetch } : undefined };
}
