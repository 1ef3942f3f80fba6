/*
 * Covers the buying side: coupons, orders, payment methods and billing profiles, all answered from
 * samples. Writes such as cancelling an order or deleting a card resolve without changing what
 * later reads return. Three inputs do steer the answers: the typed coupon mask, the order id and
 * the fiscal name, and the orders fake can also be built to list no orders.
 */
import { UnknownError } from '@/domain/errors';
import type { CouponMaskValidation } from '@/domain/marketplace/Coupon';
import { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import type { BillingRepository } from '@/ports/repositories/BillingRepository';
import type { CouponsRepository } from '@/ports/repositories/CouponsRepository';
import type { OrdersRepository } from '@/ports/repositories/OrdersRepository';
import type { PaymentsRepository } from '@/ports/repositories/PaymentsRepository';
import { TRANSACTION_ID } from '../../../samples/baskets';
import { createListEnableFeaturesFixture } from '../../../samples/configuration';
import { CouponMask, COUPONS_BY_MASK } from '../../../samples/coupons';
import { getOrderFixture, getOrdersListFixture, OrderId } from '../../../samples/fixedOrder';
import {
  createFiscalTypesResponse,
  ERROR_BILL_NAME,
  FIXTURE_BILLING_PROFILES,
  FIXTURE_BILLING_REASON,
  FIXTURE_FISCAL_REGIME,
} from '../../../samples/invoicing';
import { getCreditCardsListFixture } from '../../../samples/savedCards';
import { answerNothing } from './nothing';

export class CouponsRepositoryFake implements CouponsRepository {
  fetchCouponsOrderUsageSummary = async () => ({ results: [] });
  fetchUserAvailableCoupons = async () => ({ coupons: [] });

  fetchCouponByMask = async (typed: string): Promise<CouponMaskValidation> => {
    // Lowercases what was typed before comparing, so 'FIXED' and 'fixed' match alike; a value
    // added to CouponMask must therefore be in lower case to be found. Searching the known values
    // also keeps inherited object keys such as 'constructor' from matching.
    const mask = Object.values(CouponMask).find((known) => known === typed.toLowerCase());
    // An unknown mask is an ordinary answer without a coupon, not an error.
    return mask ? { isValid: true, coupon: COUPONS_BY_MASK[mask] } : { isValid: false };
  };
}

export class OrdersRepositoryFake implements OrdersRepository {
  /**
   * Pass false to show the empty list. Only fetchOrders looks at this flag; the single-order
   * methods still return an order.
   */
  constructor(private readonly hasOrders = true) {}

  fetchOrders = async () => getOrdersListFixture(this.hasOrders ? {} : { orders: [] });
  /**
   * Only the sample's cancelled id changes the state; any other id, even an unknown one, gets the
   * default order.
   */
  fetchOrder = async (orderId: string) => getOrderFixture(orderId === OrderId.CANCELLED ? { state: 'CANCELLED' } : {});
  fetchLastUnreviewedOrder = async () => getOrderFixture();
  createOrder = async () => TRANSACTION_ID;
  /**
   * Both ways of ordering share one function and so give the same transaction id. The alias must
   * stay below createOrder, since fields initialise in order.
   */
  createPropagaOrder = this.createOrder;
  fetchFiscalRegime = async () => FIXTURE_FISCAL_REGIME;
  fetchBillingReasons = async () => FIXTURE_BILLING_REASON;
  resendDeliveryWord = async () => 'Delivery Word Resend Successful';
  confirmShoppingOrder = answerNothing;
  resendConfirmationShoppingOrder = answerNothing;
  cancelOrder = answerNothing;
  updateOrder = answerNothing;
}

export class PaymentsRepositoryFake implements PaymentsRepository {
  fetchPaymentMethods = async () => getCreditCardsListFixture();
  deleteCreditCard = answerNothing;
  fetchPaymentOptions = async () => [PaymentOptionName.APP_PAYMENT, PaymentOptionName.ON_DELIVERY];
  fetchEnabledFeatures = async () => createListEnableFeaturesFixture();
  fetchFiscalTypes = async () => createFiscalTypesResponse();
}

export class BillingRepositoryFake implements BillingRepository {
  updateFiscalData = async ({ name }: { name?: string }) => {
    // The match is exact, so the same word in other letter case passes, and so does a missing
    // name. Throwing inside an async function reaches the caller as a rejected promise.
    if (name === ERROR_BILL_NAME) throw new UnknownError();
  };

  fetchBillingProfiles = async () => FIXTURE_BILLING_PROFILES;
  createBillingProfiles = answerNothing;
  updateBillingProfiles = answerNothing;
}
