import type { BillingReason, FiscalRegime, OrderBillingProfile } from '@/domain/billing';
import type { Basket } from '@/domain/marketplace/Basket';
import type { Coupon } from '@/domain/marketplace/Coupon';
import type { Order, OrderListElement } from '@/domain/marketplace/Order';
import type { PaymentOptionEnum } from '@/domain/marketplace/paymentOptions';
import type { Cents } from '@/domain/money';

export interface CreateOrderInput {
  basket: Basket;
  coupon?: Coupon;
  deliveryCost: Cents;
  /** Milliseconds since 1970. */
  deliveryDate: number;
  withBill: boolean;
  fiscalData?: OrderBillingProfile;
  paymentMethod: PaymentOptionEnum;
}

export interface OrdersListPage {
  skip: number;
  limit?: number;
  orders: OrderListElement[];
}

export interface OrdersRepository {
  /** The new order's short code, where the answer has it. */
  createOrder(order: CreateOrderInput): Promise<string | undefined>;
  /** The id of an order on credit, which waits for the lender's code. */
  createPropagaOrder(order: CreateOrderInput): Promise<string>;
  confirmShoppingOrder(confirmation: { orderId: string; accessCode: string }): Promise<unknown>;
  resendConfirmationShoppingOrder(orderId: string): Promise<unknown>;

  fetchOrders(page: { numberOfItems?: number; offset?: number }): Promise<OrdersListPage>;
  fetchOrder(orderId: string): Promise<Order>;
  cancelOrder(orderId: string): Promise<void>;
  updateOrder(change: { orderId: string; withBill?: boolean }): Promise<void>;
  /** The last delivered order that nobody has rated; null when there is none. */
  fetchLastUnreviewedOrder(): Promise<Order | null>;
  /** The word by which the courier knows who may take an order on credit. */
  resendDeliveryWord(orderId: string): Promise<unknown>;

  fetchFiscalRegime(): Promise<{ regimes: FiscalRegime[] }>;
  fetchBillingReasons(): Promise<{ reasons: BillingReason[] }>;
}
