import { addDays } from 'date-fns/addDays';
import { isBeforeDate, isSameDate } from '@/domain/dates';
import { isBeforeCutOff } from '@/domain/marketplace/cutOff';
import { isWithoutDeliveries } from '@/domain/marketplace/deliveryDays';
import { isCancelled, isRejected, OrderState, type Order } from '@/domain/marketplace/Order';
import { OrderVisualStep } from '@/domain/marketplace/OrderVisualStep';

export const orderStateToVisualStep: Partial<Record<OrderState, OrderVisualStep>> = {
  VALIDATION_IN_PROGRESS: 'VALIDATING',
  CREATION_IN_PROCESS: 'VALIDATING',
  CREATED: 'PREPARING',
  IN_DELIVERY: 'IN_DELIVERY',
  COMPLETED: 'DELIVERED',
  CANCELLED: 'CANCELLED',
  CANCELLATION_IN_PROGRESS: 'CANCELLED',
  REJECTED: 'NOT_DELIVERED',
};

export const visualStepOf = (order: Pick<Order, 'state' | 'stateDetails'>) =>
  orderStateToVisualStep[order.stateDetails?.state ?? order.state];

export const isOrderStatusCancelledOrNotDelivered = (step?: OrderVisualStep) =>
  step === 'CANCELLED' || step === 'NOT_DELIVERED';

/** How far the goods have come: at 0 they have not left the warehouse. */
const orderStateToIndexMap: Record<OrderState, number> = {
  VALIDATION_IN_PROGRESS: 0,
  CREATION_IN_PROCESS: 0,
  CREATED: 0,
  CANCELLATION_IN_PROGRESS: 0,
  CANCELLED: 0,
  REJECTED: 0,
  IN_DELIVERY: 1,
  COMPLETED: 2,
};

/** Until the evening of the last working day before the delivery, and again on its own morning. */
export function isOrderCancellable({ state, deliveryDate }: Pick<Order, 'state' | 'deliveryDate'>, now: Date) {
  if (orderStateToIndexMap[state] !== 0 || isCancelled(state) || isRejected(state)) return false;
  if (!deliveryDate) return true;
  if (isBeforeDate(deliveryDate, now)) return false;
  const isDueIn = (days: number) => isSameDate(deliveryDate, addDays(now, days));
  const isEvening = !isBeforeCutOff(now);
  const isTooLate = isWithoutDeliveries(addDays(deliveryDate, -1))
    ? isDueIn(1) || (isDueIn(2) && isEvening)
    : isDueIn(1) && isEvening;
  return !isTooLate;
}
