/*
 * Works out on which days a delivery can come, for the free option and for the calendar. Functions
 * that depend on the time take it as `now`, so a caller can judge an earlier choice again at a
 * later moment. The two paths treat holidays differently: the free day moves on once from a
 * holiday, while the calendar gets the whole list and leaves those days out.
 */
import { addDays } from 'date-fns/addDays';
import { setHours } from 'date-fns/setHours';
import { startOfDay } from 'date-fns/startOfDay';
import { getCalendarDays } from '@/components/calendars/getCalendarDays';
import { getDateNextWeek, getNextWeekDayDate, isDateInArrayOfHolidays, isSameDate } from '@/domain/dates';
import { isBeforeCutOff } from '@/domain/marketplace/cutOff';
import { isWithoutDeliveries } from '@/domain/marketplace/deliveryDays';
import type { Cents } from '@/domain/money';
import type { WeekDay } from '@/domain/weekDay';
import type { ChosenDelivery } from '@/navigation/checkoutParams';

const FREE_DELIVERY_HOUR = 7;

/** Each at local midnight. */
export const publicHolidaysArrayToArrayOfHolidayDates = (holidays: { date: string }[]) =>
  holidays.map(({ date }) => new Date(`${date}T00:00:00`));

/** The earliest day of a delivery, holidays aside. */
export function getNextDeliveryDate(now: Date) {
  const [tomorrow, overmorrow] = [addDays(now, 1), addDays(now, 2)];
  const next = (weekDay: WeekDay) => getNextWeekDayDate(weekDay, now);
  // With Sunday as the day without deliveries: on Saturday morning the answer is Monday, but on
  // Sunday it is Tuesday, although Monday is then tomorrow.
  if (isBeforeCutOff(now)) {
    if (isWithoutDeliveries(tomorrow)) return next('MONDAY');
    return isWithoutDeliveries(now) ? next('TUESDAY') : tomorrow;
  }
  // From the cut-off on, a day more is needed. Friday evening leads past Sunday to Monday, and
  // Saturday evening to Tuesday.
  if (isWithoutDeliveries(tomorrow)) return next('TUESDAY');
  return isWithoutDeliveries(overmorrow) ? next('MONDAY') : overmorrow;
}

function earliestWorkingDay(holidays: Date[], now: Date) {
  const earliest = getNextDeliveryDate(now);
  if (!isDateInArrayOfHolidays(earliest, holidays)) return earliest;
  // If Saturday the 13th is a holiday, the day after is Sunday the 14th, and two more days give
  // Tuesday the 16th. The new day is not compared with the holidays again.
  const after = addDays(earliest, 1);
  return isWithoutDeliveries(after) ? addDays(after, 2) : after;
}

function shopsOwnDay(deliveryDay: WeekDay, holidays: Date[], now: Date) {
  const next = getNextWeekDayDate(deliveryDay, now);
  // The shop's day is missed only if it is tomorrow and the cut-off has passed: for a Tuesday
  // shop, Monday the 8th gives the 9th at 17:59:59 and the 16th at 18:00:00.
  const open = isSameDate(next, addDays(now, 1)) && !isBeforeCutOff(now) ? getDateNextWeek(next) : next;
  return isDateInArrayOfHolidays(open, holidays) ? getDateNextWeek(open) : open;
}

interface FreeDeliveryFacts {
  hasFreeDelivery: boolean;
  /**
   * Without it a small basket gets the earliest working day, like a large one.
   */
  deliveryDay?: WeekDay;
  holidays: Date[];
}

/** A large basket comes as soon as possible, a small one on the shop's own day. Only one holiday is stepped over. */
export function calculateFreeDeliveryDate({ hasFreeDelivery, deliveryDay, holidays }: FreeDeliveryFacts, now: Date) {
  const day =
    hasFreeDelivery || !deliveryDay ? earliestWorkingDay(holidays, now) : shopsOwnDay(deliveryDay, holidays, now);
  // `setHours` leaves minutes and seconds alone, so the day is first cut to midnight. Two moments
  // that lead to the same day thus give equal times, which comparisons with `<=` rely on.
  return setHours(startOfDay(day), FREE_DELIVERY_HOUR);
}

/** What the calendar goes by. */
export function getCalendarLimits(holidayDays: Date[], now: Date) {
  // Tomorrow is the lower bound even when it cannot be had; `disableTomorrow` then takes it out.
  // On a Sunday that leaves Tuesday as the first day.
  const tomorrow = addDays(now, 1);
  return {
    minDate: isWithoutDeliveries(tomorrow) ? getNextWeekDayDate('TUESDAY', now) : tomorrow,
    maxDate: getDateNextWeek(now),
    disableSundays: true,
    disableTomorrow:
      !isBeforeCutOff(now) ||
      isWithoutDeliveries(now) ||
      isWithoutDeliveries(tomorrow) ||
      isDateInArrayOfHolidays(tomorrow, holidayDays),
    holidayDays,
  };
}

/** The days that the calendar offers, in their order; some of them twice. */
export function getOfferedDays(holidayDays: Date[], now: Date) {
  // `getCalendarDays` is asked once for the month of today and once for that of the last day, so a
  // week from 28 June to 5 July is covered. In mid-month both are the same month, hence the
  // repeated days.
  const limits = getCalendarLimits(holidayDays, now);
  return [now, limits.maxDate].flatMap(
    (month) => getCalendarDays({ currentDate: month, ...limits }, now).availableDates,
  );
}

/** `amount` is what a delivery costs that is not free. */
export const getRealDeliveryCost = (delivery: ChosenDelivery, amount: Cents): Cents =>
  delivery.isFreeDeliveryOptionSelected || delivery.hasFreeDelivery ? 0 : amount;
