import type { OrderState } from '@/domain/marketplace/Order';
import { isOrderCancellable, visualStepOf } from './orderRules';

// 8 June 2026 is a Monday.
const june = (dayAndTime: string) => new Date(`2026-06-${dayAndTime}:00-06:00`);

test.each<[when: string, state: OrderState, delivery: string, now: string, isCancellable: boolean]>([
  ['the afternoon before', 'CREATED', '09T07:00', '08T17:59', true],
  ['the evening before', 'CREATED', '09T07:00', '08T18:00', false],
  ['two evenings before', 'VALIDATION_IN_PROGRESS', '10T07:00', '08T23:00', true],
  ['on Friday evening for Monday', 'CREATION_IN_PROCESS', '08T07:00', '05T20:00', true],
  ['on Saturday afternoon for Monday', 'CREATED', '08T07:00', '06T17:59', true],
  ['on Saturday evening for Monday', 'CREATED', '08T07:00', '06T18:00', false],
  ['on Sunday morning for Monday', 'CREATED', '08T07:00', '07T08:00', false],
  ['on its own morning', 'CREATED', '09T07:00', '09T06:59', true],
  ['once it is due', 'CREATED', '09T07:00', '09T07:01', false],
  ['on its way', 'IN_DELIVERY', '20T07:00', '08T10:00', false],
  ['while being cancelled', 'CANCELLATION_IN_PROGRESS', '20T07:00', '08T10:00', false],
  ['after a refusal', 'REJECTED', '20T07:00', '08T10:00', false],
])('cancelling %s', (_, state, delivery, now, isCancellable) => {
  expect(isOrderCancellable({ state, deliveryDate: june(delivery) }, june(now))).toBe(isCancellable);
});

test('the bar follows the details of the state, and the state where there are none', () => {
  expect(visualStepOf({ state: 'CREATED', stateDetails: { id: '', text: '', state: 'IN_DELIVERY' } })).toBe(
    'IN_DELIVERY',
  );
  expect(visualStepOf({ state: 'REJECTED' })).toBe('NOT_DELIVERED');
});
