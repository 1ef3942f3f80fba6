import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { format } from 'date-fns/format';
import { getDate } from 'date-fns/getDate';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { getMonth } from 'date-fns/getMonth';
import { getYear } from 'date-fns/getYear';
import { toFixedIntegerDigits } from '@/domain/numbers';
import { months } from '@/texts/calendar';

const YEARS = 100;

/** The blanks let the first and the last item reach the middle of the wheel. They can never be chosen. */
const wheel = (items: string[]) => ['', ...items, ''];
const numbersTo = (last: number) => Array.from({ length: last }, (_, index) => `${index + 1}`);
const twoDigits = (length: number) => Array.from({ length }, (_, index) => toFixedIntegerDigits(index, 2));

/** Whether the date is in this year, in the current month or later. */
export const validateUntilToday = (date: Date, now = new Date()) =>
  getYear(date) === getYear(now) && getMonth(date) >= getMonth(now);

export const getWheelCalendarDays = (date: Date, untilToday = false, now = new Date()) =>
  wheel(numbersTo(untilToday && validateUntilToday(date, now) ? getDate(now) : getDaysInMonth(date)));

export const getCalendarMonths = (date: Date, untilToday = false, now = new Date()) =>
  wheel(months.slice(0, untilToday && validateUntilToday(date, now) ? getMonth(now) + 1 : undefined));

/** This year first. */
export const getCalendarYears = (now = new Date()) =>
  wheel(Array.from({ length: YEARS }, (_, index) => `${getYear(now) - index}`));

export const getTimeHours = () => wheel(twoDigits(24));
export const getTimeMinutesAndSeconds = () => wheel(twoDigits(60));

export interface TimeParts {
  hours: string;
  minutes: string;
  seconds: string;
}

/** The parts of "HH:MM:SS", whatever follows a blank. */
export function formatTime(time: string): TimeParts {
  const [hours = '', minutes = '', seconds = ''] = time.split(' ')[0]!.split(':');
  return { hours, minutes, seconds };
}

export const timeOfDay = (date: Date) => format(date, 'HH:mm:ss');

/** Each keeps everything else of the date; a day that the new month lacks becomes its last one. */
export const withDay = (date: Date, day: number) => addDays(date, day - getDate(date));
/** `month` counts from 0. */
export const withMonth = (date: Date, month: number) => addMonths(date, month - getMonth(date));
export const withYear = (date: Date, year: number) => addYears(date, year - getYear(date));
