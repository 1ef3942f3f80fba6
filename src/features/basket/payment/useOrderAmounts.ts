import type { Basket } from '@/domain/marketplace/Basket';
import type { CheckedCoupon, ChosenDelivery } from '@/navigation/checkoutParams';
import { useFetchDeliveryAmount } from '@/state/delivery';
import { getRealDeliveryCost } from '../delivery/deliveryDates';
import { useCouponFor } from './useCouponFor';

/** What an order costs, in whole cents; nothing until all of it is known. Summary and button both go by this. */
export function useOrderAmounts(basket?: Basket, chosen?: ChosenDelivery, checked?: CheckedCoupon) {
  const { amount } = useFetchDeliveryAmount();
  const delivery = chosen && amount !== undefined ? getRealDeliveryCost(chosen, amount) : undefined;
  const deliveryDate = chosen?.selectedDate;
  const isKnown = basket && delivery !== undefined && deliveryDate;
  const { applied, isAsked, couponFailure } = useCouponFor(
    isKnown ? { basket, deliveryCost: delivery, deliveryDate } : undefined,
    checked,
  );
  if (!isKnown || isAsked) return { couponFailure };
  const withCoupon = applied?.couponValidation.prices;
  return {
    applied,
    amounts: {
      deliveryDate,
      subtotal: basket.prices.priceBeforeTaxes,
      taxes: withCoupon?.taxesBreakdown ?? basket.prices.taxesBreakdown,
      delivery,
      discount: withCoupon?.couponDiscount ?? 0,
      // A coupon's final price has the delivery in it.
      total: withCoupon?.finalPrice ?? basket.prices.priceAfterTaxes + delivery,
    },
  };
}

export type OrderAmounts = NonNullable<ReturnType<typeof useOrderAmounts>['amounts']>;
