import type { BillingProfile, OrderBillingProfile } from '@/domain/billing';
import type { ProductsNotInStockError } from '@/domain/errors';
import type { Basket, BasketItem, BasketPrices } from '@/domain/marketplace/Basket';
import type { Coupon, CouponsOrderUsageSummary } from '@/domain/marketplace/Coupon';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import type { Cents } from '@/domain/money';
import type { PaymentMethod } from '@/domain/sales/vocabulary';
import { BasketCheckoutFlowScreen as Route, CouponsFlowScreen } from './routes';

export interface ChosenDelivery {
  isFreeDeliveryOptionSelected: boolean;
  /** Milliseconds since 1970: 07:00 for the free option, 00:00 for a picked day. */
  selectedDate?: number;
  /** The basket is large enough for any day to be free. */
  hasFreeDelivery: boolean;
}

/** A coupon that the service has priced for this order. */
export interface CheckedCoupon {
  couponMask: string;
  couponValidation: Pick<CouponsOrderUsageSummary['results'][number], 'couponId' | 'prices'> & {
    excludedItems: BasketItem[];
  };
  coupon: Coupon;
  /** Of the basket that it was priced for: it holds for no other. */
  pricedContent: string;
}

interface ShippingParams {
  /** Tells the basket screen what a refused order found short. */
  details?: (error: ProductsNotInStockError) => void;
  basketPrices?: BasketPrices;
}

interface PaymentParams extends ShippingParams {
  orderConfirmationPaymentParamsDelivery?: ChosenDelivery;
  /** Asked at the last press: the checkout may have stayed open over night. */
  isDayStillOffered?: () => boolean;
  /** Stays after its coupon was removed. */
  orderConfirmationPaymentParamsMask?: CheckedCoupon;
  fiscalData?: OrderBillingProfile;
}

interface PaymentChoiceParams extends PaymentParams {
  coupon?: Coupon;
}

/** With them the coupons can be chosen for an order; without, only copied. */
export interface CouponsParams {
  deliveryCost?: Cents;
  /** Milliseconds since 1970. */
  deliveryDate?: number;
  paymentMethod?: PaymentMethod;
  basketPrices?: BasketPrices;
}

export interface CheckoutRouteParams {
  [Route.ORDER_CONFIRMATION_SHIPPING]: ShippingParams;
  [Route.ORDER_CONFIRMATION_PAYMENT]: PaymentParams;
  [Route.SELECT_PAYMENT_METHOD]: PaymentChoiceParams;
  [Route.FINAL_CHECKOUT_DETAILS]: PaymentChoiceParams & {
    orderId: string;
    ordered: Basket;
    paymentMethodSelected: PaymentOptionName;
  };
  [Route.REQUEST_INVOICE]: { profiles?: BillingProfile[] };
  [Route.SUCCESSFUL_CHECKOUT]: { paymentMethodSelected?: PaymentOptionName };
  /** With `mayExist` nobody knows whether the order failed. */
  [Route.FAILED_CHECKOUT]: { mayExist?: boolean; isCouponRefused?: boolean };
  [Route.EXCLUDED_ITEMS]: { items: BasketItem[] };
  [CouponsFlowScreen.COUPONS_LIST_CHECKOUT]: CouponsParams;
}
