/*
 * Joins the basket, the chosen delivery and an optional coupon into one set of amounts. The
 * delivery cost has to be known first, because a coupon that must be priced again is priced with
 * it.
 */
import type { Basket, BasketPrices } from '@/domain/marketplace/Basket';
import type { Cents } from '@/domain/money';
import type { CheckedCoupon, ChosenDelivery } from '@/navigation/checkoutParams';
import { useFetchDeliveryAmount } from '@/state/delivery';
import { getRealDeliveryCost } from '../delivery/deliveryDates';
import { useCouponFor } from './useCouponFor';

export interface OrderAmounts {
  /** Milliseconds since 1970. */
  deliveryDate: number;
  subtotal: Cents;
  taxes: BasketPrices['taxesBreakdown'];
  delivery: Cents;
  discount: Cents;
  total: Cents;
}

/** What an order costs; nothing until all of it is known. Summary and button both go by this. */
export function useOrderAmounts(basket?: Basket, chosen?: ChosenDelivery, checked?: CheckedCoupon) {
  const { amount } = useFetchDeliveryAmount();
  const delivery = chosen && amount !== undefined ? getRealDeliveryCost(chosen, amount) : undefined;
  const deliveryDate = chosen?.selectedDate;
  // Delivery is compared with undefined, so that a free one, 0, counts as known.
  const isKnown = basket && delivery !== undefined && deliveryDate;
  const { applied, isAsked, couponFailure } = useCouponFor(
    isKnown ? { basket, deliveryCost: delivery, deliveryDate } : undefined,
    checked,
  );
  // While a coupon is being priced again no amounts go out, so nothing can be ordered at its
  // outdated price.
  if (!isKnown || isAsked) return { couponFailure };
  // Undefined without a coupon; then 50000 after taxes plus 3000 for delivery gives a total of
  // 53000 and a discount of 0.
  const withCoupon = applied?.couponValidation.prices;
  const amounts: OrderAmounts = {
    deliveryDate,
    subtotal: basket.prices.priceBeforeTaxes,
    taxes: (withCoupon ?? basket.prices).taxesBreakdown ?? [],
    delivery,
    discount: withCoupon?.couponDiscount ?? 0,
    // A coupon's final price has the delivery in it.
    total: withCoupon?.finalPrice ?? basket.prices.priceAfterTaxes + delivery,
  };
  return { applied, amounts };
}
