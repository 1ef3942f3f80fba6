import { isSameDate } from '@/domain/dates';
import type { OrderListElement } from '@/domain/marketplace/Order';

type Listed = Pick<OrderListElement, 'createdAt' | 'deliveryDate'>;

/** Whether an order whose answer was lost is among the newest. The times compared are all the service's own. */
export const hasNewOrder = (newest: Listed[], knownBefore: Listed[], deliveryDate: number) =>
  newest.some(
    (order) =>
      order.deliveryDate !== undefined &&
      isSameDate(order.deliveryDate, new Date(deliveryDate)) &&
      knownBefore.every(({ createdAt }) => createdAt < order.createdAt),
  );
