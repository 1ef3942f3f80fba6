import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { min } from 'date-fns/min';
import {
  dateToISOString,
  getEndOfDayForDate,
  getStartOfDayForDate,
  isSameDate,
  rangeDatesToDayMonthYearDatePicker,
} from '@/domain/dates';
import type { TransactionsListParams } from '@/domain/sales/transactions';
import type { Texts } from '@/texts/esMxLocale';

const PAGE_SIZE = 10;
const LONGEST_RANGE_IN_MONTHS = 3;

export const startingOn = (day: Date) => ({ startDate: dateToISOString(getStartOfDayForDate(day)) });
export const endingOn = (day: Date) => ({ endDate: dateToISOString(getEndOfDayForDate(day)) });

export const salesOfDay = (day: Date): TransactionsListParams => ({
  numberOfItems: PAGE_SIZE,
  offset: 0,
  ...startingOn(day),
  ...endingOn(day),
});

export const latestEndDay = (start: Date, today: Date) => min([addMonths(start, LONGEST_RANGE_IN_MONTHS), today]);

/** What the range button reads. */
export function datePickerCategorizer(start: Date, end: Date, t: Texts, now: Date) {
  const isOnly = (day: Date) => isSameDate(start, day) && isSameDate(end, day);
  if (isOnly(now)) return t.myBusiness.today;
  if (isOnly(addDays(now, -1))) return t.myBusiness.yesterday;
  return rangeDatesToDayMonthYearDatePicker(start, end);
}
