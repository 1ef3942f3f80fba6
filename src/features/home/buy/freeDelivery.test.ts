import { cutOffOn } from '@/domain/marketplace/cutOff';
import { formatCountDown } from '@/domain/numbers';
import { isFreeDeliveryAvailable, timeLeft } from './freeDelivery';

const onTuesday = (time: string) => new Date(`2026-03-03T${time}`);

it.each([
  { day: 'WEDNESDAY', now: onTuesday('17:59:59'), isFree: true },
  { day: 'WEDNESDAY', now: onTuesday('18:00:00'), isFree: false },
  { day: 'TUESDAY', now: onTuesday('09:00:00'), isFree: false },
  { day: 'THURSDAY', now: onTuesday('09:00:00'), isFree: false },
  { day: undefined, now: onTuesday('09:00:00'), isFree: false },
  { day: 'SUNDAY', now: new Date('2026-03-07T09:00:00'), isFree: false },
] as const)('delivery on $day, at $now: free is $isFree', ({ day, now, isFree }) => {
  expect(isFreeDeliveryAvailable(day, now)).toBe(isFree);
});

it.each([
  ['15:59:58', '2h 2s'],
  ['17:59:00', '1m'],
  ['17:59:59.400', '1s'],
  ['18:00:00', undefined],
  ['19:30:00', undefined],
])('at %s the countdown reads %s', (time, text) => {
  const left = timeLeft(cutOffOn(onTuesday(time)), onTuesday(time));
  expect(left && formatCountDown(left)).toBe(text);
});
