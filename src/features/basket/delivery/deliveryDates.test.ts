/*
 * Checks the day arithmetic at fixed moments of June. The clock is handed in as an argument, so
 * the results do not depend on the day of the run. The limits also go through the real
 * `getCalendarDays`, so what is compared is the list of days that can be tapped and not just the
 * bounds.
 */
import { getCalendarDays } from '@/components/calendars/getCalendarDays';
import type { WeekDay } from '@/domain/weekDay';
import {
  calculateFreeDeliveryDate,
  getCalendarLimits,
  getNextDeliveryDate,
  publicHolidaysArrayToArrayOfHolidayDates,
} from './deliveryDates';

/* All days are of June 2026, whose 8th is a Monday. */

const on = (day: number, time: string) => new Date(`2026-06-${String(day).padStart(2, '0')}T${time}`);
/**
 * Goes through the same conversion as the fetched list, so these holidays are local midnights too.
 */
const holidaysOn = (days: number[]) =>
  publicHolidaysArrayToArrayOfHolidayDates(days.map((day) => ({ date: `2026-06-${String(day).padStart(2, '0')}` })));
const offered = (now: Date, holidays: number[] = []) =>
  getCalendarDays({ currentDate: now, ...getCalendarLimits(holidaysOn(holidays), now) }, now).availableDates.map(
    (date) => date.getDate(),
  );

// Each pair holds the day for 17:59:59 and the day for 18:00:00. On Saturday the 13th the two
// columns differ: a delivery could come on Monday the 15th, but the calendar starts at Tuesday the
// 16th. On Sunday the 14th the week ends on the 21st, a Sunday, so the last day offered is the
// 20th.
test.each([
  { today: 8, earliest: [9, 10], first: [9, 10], last: 15 },
  { today: 9, earliest: [10, 11], first: [10, 11], last: 16 },
  { today: 10, earliest: [11, 12], first: [11, 12], last: 17 },
  { today: 11, earliest: [12, 13], first: [12, 13], last: 18 },
  { today: 12, earliest: [13, 15], first: [13, 15], last: 19 },
  { today: 13, earliest: [15, 16], first: [16, 16], last: 20 },
  { today: 14, earliest: [16, 16], first: [16, 16], last: 20 },
])('day $today, a second before the cut-off and at it', ({ today, earliest, first, last }) => {
  const moments = [on(today, '17:59:59'), on(today, '18:00:00')];
  expect(moments.map((now) => getNextDeliveryDate(now).getDate())).toEqual(earliest);
  expect(moments.map((now) => offered(now)[0])).toEqual(first);
  expect(moments.map((now) => offered(now).at(-1))).toEqual([last, last]);
});

test('the calendar offers no Sunday and no holiday', () => {
  // The 14th drops out as a Sunday, and the 15th, a week after the 8th, is still included.
  expect(offered(on(8, '10:00'), [9, 12])).toEqual([10, 11, 13, 15]);
});

// In the last case both Thursdays, the 11th and the 18th, are holidays, and the answer is still
// the 18th.
test.each<{ now: Date; shop?: WeekDay; isLarge?: boolean; holidays?: number[]; free: number }>([
  { now: on(8, '10:00'), shop: 'THURSDAY', isLarge: true, free: 9 },
  { now: on(8, '10:00'), free: 9 },
  { now: on(8, '10:00'), isLarge: true, holidays: [9, 10], free: 10 },
  { now: on(12, '10:00'), isLarge: true, holidays: [13], free: 16 },
  { now: on(8, '17:59:59'), shop: 'TUESDAY', free: 9 },
  { now: on(8, '18:00:00'), shop: 'TUESDAY', free: 16 },
  { now: on(9, '10:00'), shop: 'TUESDAY', free: 16 },
  { now: on(9, '10:00'), shop: 'SUNDAY', free: 22 },
  { now: on(14, '10:00'), shop: 'MONDAY', free: 15 },
  { now: on(8, '10:00'), shop: 'THURSDAY', holidays: [11, 18], free: 18 },
])('the free delivery comes on day $free, case $#', ({ now, shop, isLarge = false, holidays = [], free }) => {
  const facts = { hasFreeDelivery: isLarge, deliveryDay: shop, holidays: holidaysOn(holidays) };
  expect(calculateFreeDeliveryDate(facts, now)).toEqual(on(free, '07:00'));
});
