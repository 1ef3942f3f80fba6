import { addDays } from 'date-fns/addDays';
import { getNextWeekDayDate, isSameDate } from '@/domain/dates';
import { isBeforeCutOff } from '@/domain/marketplace/cutOff';
import type { WeekDay } from '@/domain/weekDay';

/** On the day before the shop's delivery day, until the cut-off. */
export const isFreeDeliveryAvailable = (deliveryDay: WeekDay | undefined, now: Date) =>
  !!deliveryDay && isSameDate(getNextWeekDayDate(deliveryDay, now), addDays(now, 1)) && isBeforeCutOff(now);

/** Nothing from the cut-off on. A second that has begun counts whole. */
export function timeLeft(cutOff: Date, now: Date) {
  const seconds = Math.ceil((cutOff.getTime() - now.getTime()) / 1000);
  if (seconds <= 0) return undefined;
  return { hours: Math.floor(seconds / 3600), minutes: Math.floor(seconds / 60) % 60, seconds: seconds % 60 };
}
