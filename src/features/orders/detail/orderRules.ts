import { addDays } from 'date-fns/addDays';
import { isMonday } from 'date-fns/isMonday';
import { isBeforeDate, isSameDate } from '@/domain/dates';
import { OrderState, type Order } from '@/domain/marketplace/Order';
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

const NOT_YET_SENT: OrderState[] = ['VALIDATION_IN_PROGRESS', 'CREATION_IN_PROCESS', 'CREATED'];
const CUT_OFF_HOUR = 18;

/** Until the evening of the last working day before the delivery, and again on its own morning. */
export function isOrderCancellable({ state, deliveryDate }: Pick<Order, 'state' | 'deliveryDate'>, now: Date) {
  if (!NOT_YET_SENT.includes(state) || isBeforeDate(deliveryDate, now)) return false;
  const isDueIn = (days: number) => isSameDate(deliveryDate, addDays(now, days));
  const isEvening = now.getHours() >= CUT_OFF_HOUR;
  const isTooLate = isMonday(deliveryDate) ? isDueIn(1) || (isDueIn(2) && isEvening) : isDueIn(1) && isEvening;
  return !isTooLate;
}
