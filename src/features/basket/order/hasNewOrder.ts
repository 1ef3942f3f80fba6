import { isSameDate } from '@/domain/dates';
import type { OrderListElement } from '@/domain/marketplace/Order';
import type { Cents } from '@/domain/money';

type Listed = Pick<OrderListElement, 'createdAt' | 'deliveryDate' | 'finalPrice'>;

/**
 * Whether an order whose answer was lost is among the newest. The times compared are all the service's own. Another may
 * have come since, made late or on another phone: this one is known by its price.
 */
export const hasNewOrder = (newest: Listed[], knownBefore: Listed[], deliveryDate: number, total: Cents) =>
  newest.some(
    (order) =>
      order.finalPrice === total &&
      order.deliveryDate !== undefined &&
      isSameDate(order.deliveryDate, new Date(deliveryDate)) &&
      knownBefore.every(({ createdAt }) => createdAt && order.createdAt && createdAt < order.createdAt),
  );
