import { getOrdersUrl } from '@/config/addresses';
import type { BillingReason, FiscalRegime } from '@/domain/billing';
import { UnknownError } from '@/domain/errors';
import { basketToBasketDto } from '@/domain/marketplace/Basket';
import { orderDtoToOrder, orderDtoToOrderListElement, type OrderDto } from '@/domain/marketplace/Order';
import type { Auth } from '@/ports/Auth';
import type { CreateOrderInput, OrdersListPage, OrdersRepository } from '@/ports/repositories/OrdersRepository';
import { detailedFailure } from '../http/failures';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';

/** A refusal tells which products are short of stock. */
const detailed = { failure: detailedFailure };

const orderRequest = ({ basket, ...order }: CreateOrderInput) => ({
  orderItems: basketToBasketDto(basket).basketItems,
  coupon: order.coupon,
  deliveryCost: order.deliveryCost,
  deliveryDate: order.deliveryDate,
  withBill: order.withBill,
  fiscalData: order.fiscalData,
  paymentMethod: order.paymentMethod,
});

export class OrdersRepositoryApi implements OrdersRepository {
  private readonly http: Http;

  constructor(private readonly auth: Auth) {
    this.http = new Http(getOrdersUrl(), {
      session: auth,
      log: 'Error in OrdersRepositoryApi:',
    });
  }

  async createOrder(order: CreateOrderInput) {
    const address = path`/v2/orders/${await this.auth.getUserId()}`;
    // The order stands, whatever its answer lacks.
    return (await this.http.post<{ shortId?: string } | null>(address, orderRequest(order), detailed))?.shortId;
  }

  async createPropagaOrder(order: CreateOrderInput) {
    const address = path`/v1/${await this.auth.getUserId()}/propaga`;
    const answer = await this.http.post<{ orderId?: string } | null>(address, orderRequest(order), detailed);
    // Without it the lender's code, which makes the order binding, cannot be given.
    if (!answer?.orderId) throw new UnknownError();
    return answer.orderId;
  }

  confirmShoppingOrder({ orderId, accessCode }: { orderId: string; accessCode: string }) {
    return this.http.put(path`/v1/propaga/${orderId}/confirm`, { code: accessCode }, detailed);
  }

  resendConfirmationShoppingOrder(orderId: string) {
    return this.http.post(path`/v1/propaga/resend-confirmation-code/${orderId}`, {}, detailed);
  }

  async fetchOrders({
    numberOfItems,
    offset = 0,
  }: {
    numberOfItems?: number;
    offset?: number;
  }): Promise<OrdersListPage> {
    const shopOwnerId = await this.auth.getUserId();
    const page = await this.http.get<{ skip?: number; limit?: number; orders?: OrderDto[] } | null>(path`/orders`, {
      query: { skip: offset, limit: numberOfItems, shopOwnerId },
    });
    return {
      ...page,
      skip: Number(page?.skip ?? offset),
      orders: (page?.orders ?? []).map(orderDtoToOrderListElement),
    };
  }

  async fetchOrder(orderId: string) {
    const userId = await this.auth.getUserId();
    return orderDtoToOrder(await this.http.get<OrderDto>(path`/orders/${userId}/${orderId}`));
  }

  async cancelOrder(orderId: string) {
    await this.http.delete(path`/orders/${await this.auth.getUserId()}/${orderId}`);
  }

  async updateOrder({ orderId, ...changes }: { orderId: string; withBill?: boolean }) {
    await this.http.patch(path`/orders/${await this.auth.getUserId()}/${orderId}`, changes, REPEATABLE);
  }

  async fetchLastUnreviewedOrder() {
    const answer = await this.http.get<OrderDto | null>(path`/orders/evaluation`, { noneBy404: true });
    try {
      // The service answers without an order when there is none to rate.
      return answer?.orderId ? orderDtoToOrder(answer) : null;
    } catch {
      return null;
    }
  }

  resendDeliveryWord(orderId: string) {
    return this.http.get(path`/v1/delivery-word/resend/${orderId}`);
  }

  async fetchFiscalRegime() {
    const answer = await this.http.get<{ regimes?: FiscalRegime[] } | null>(path`/v1/fiscal-regimes`);
    return { regimes: answer?.regimes ?? [] };
  }

  async fetchBillingReasons() {
    const answer = await this.http.get<{ reasons?: BillingReason[] } | null>(path`/v1/billing-reasons`);
    return { reasons: answer?.reasons ?? [] };
  }
}
