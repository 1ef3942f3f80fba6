import type { Basket } from '@/domain/marketplace/Basket';
import type { CheckedCoupon, ChosenDelivery } from '@/navigation/checkoutParams';
import { useFetchDeliveryAmount } from '@/state/delivery';
import { getRealDeliveryCost } from '../delivery/deliveryDates';

/** What an order costs, in whole cents; nothing until all of it is known. Summary and button both go by this. */
export function useOrderAmounts(basket?: Basket, chosen?: ChosenDelivery, applied?: CheckedCoupon) {
  const { amount } = useFetchDeliveryAmount();
  if (!basket || amount === undefined || !chosen?.selectedDate) return undefined;
  const delivery = getRealDeliveryCost(chosen, amount);
  const withCoupon = applied?.couponValidation.prices;
  return {
    deliveryDate: chosen.selectedDate,
    subtotal: basket.prices.priceBeforeTaxes,
    taxes: withCoupon?.taxesBreakdown ?? basket.prices.taxesBreakdown,
    delivery,
    discount: withCoupon?.couponDiscount ?? 0,
    // A coupon's final price has the delivery in it.
    total: withCoupon?.finalPrice ?? basket.prices.priceAfterTaxes + delivery,
  };
}

export type OrderAmounts = NonNullable<ReturnType<typeof useOrderAmounts>>;
