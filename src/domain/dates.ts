import { addDays } from 'date-fns/addDays';
import { addWeeks } from 'date-fns/addWeeks';
import { endOfDay } from 'date-fns/endOfDay';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { nextDay } from 'date-fns/nextDay';
import { startOfDay } from 'date-fns/startOfDay';
import type { Day } from 'date-fns';
import { es } from 'date-fns/locale/es';
import { isWithoutDeliveries } from './marketplace/deliveryDays';
import { capitalizeAllFirstLetters, capitalizeFirstLetter } from './text';
import { weekDayToNumber, type WeekDay } from './weekDay';

/** The youngest age, in whole years, that counts as adult. */
export const ADULT_AGE = 18;

/** A date in Spanish by a Unicode date pattern, in local time. */
export const formatInSpanish = (date: Date, pattern: string) => format(date, pattern, { locale: es });

export const dateToDay = (date: Date, padded = false) => formatInSpanish(date, padded ? 'dd' : 'd');

/** "Junio 2023" */
export const dateToMonthYear = (date: Date) => capitalizeFirstLetter(formatInSpanish(date, 'MMMM yyyy'));

/** "05 de Junio 2023" */
export const dateToDayMonthYear = (date: Date) => `${dateToDay(date, true)} de ${dateToMonthYear(date)}`;

export const dateToDayMonthForTransactionList = dateToDayMonthYear;

/** "05 de Junio 2023, 06:30 pm" */
export const dateToDayMonthHourForTransactionList = (date: Date) =>
  `${dateToDay(date, true)} de ${capitalizeFirstLetter(formatInSpanish(date, 'MMMM yyyy, hh:mm aaa'))}`;

export const rangeDatesToDayMonthYearDatePicker = (first: Date, last: Date) =>
  `${formatInSpanish(first, 'dd MMM yyyy')} - ${formatInSpanish(last, 'dd MMM yyyy')}`;

/** A birth date is stored at midnight UTC, which is the day before in Mexico: it is read by its UTC day. */
export function personalInformationDateToDayMonthYear(date: Date) {
  const day = new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
  return `${dateToDay(day)} de ${dateToMonthYear(day)}`;
}

/** The name of the sales report, without its ending. */
export const getTransactionsFileName = (first: Date, last: Date) =>
  `misCobros_${formatInSpanish(first, 'PPPP')}-${formatInSpanish(last, 'PPPP')}`;

/** "Hoy 05, Junio" or "Lunes 05, Junio" */
export const dateToDayMonth = (date: Date, now = new Date()) =>
  capitalizeAllFirstLetters(
    isSameDate(date, now) ? `Hoy ${formatInSpanish(date, 'dd, MMMM')}` : formatInSpanish(date, 'EEEE dd, MMMM'),
  );

/** "05 Junio, 18:30", with midnight as 24:00. */
export const dateToDayMonthHour = (date: Date) => capitalizeAllFirstLetters(formatInSpanish(date, 'dd MMMM, kk:mm'));

/** "5 de junio de 2023 , a las 18:30" */
export const dateToDayMonthYearWithHour = (date: Date) =>
  `${dateToDay(date)} de ${formatInSpanish(date, "MMMM 'de' yyyy ', a las' HH:mm")}`;

export const dateToReadFormat = (date?: Date | null) => (date ? formatInSpanish(date, 'dd/MM/yyyy') : 'DD/MM/AAAA');

export const formatFormDate = (value: Date | string) => formatInSpanish(new Date(value), 'yyyy-MM-dd');

export const dateToISOString = (date: Date) => date.toISOString();
export const ISOStringToDate = (text: string) => new Date(text);

export const getTodayDate = () => new Date();
export const getStartOfDayForDate = (date: Date) => startOfDay(date);
export const getEndOfDayForDate = (date: Date) => endOfDay(date);
export const getDateNextWeek = (date: Date) => addWeeks(date, 1);

/** The first such day after the date; for one without deliveries the second Monday. */
export const getNextWeekDayDate = (weekDay: WeekDay, date: Date) =>
  isWithoutDeliveries(weekDay) ? addDays(nextDay(date, 1), 7) : nextDay(date, weekDayToNumber(weekDay) as Day);

export const isSameDate = (a: Date, b: Date) => isSameDay(a, b);

export const isDateInArrayOfDates = (date: Date, dates: Date[]) => dates.some((other) => isSameDate(date, other));

/** Whether two dates fall on the same day in UTC. */
export const isHolidayDate = (a: Date, b: Date) => a.toISOString().slice(0, 10) === b.toISOString().slice(0, 10);

/** By the local day: from 18:00 in Mexico the UTC day is already tomorrow. */
export const isDateInArrayOfHolidays = isDateInArrayOfDates;

export const isBeforeDate = (a: Date, b: Date) => a.getTime() < b.getTime();

export const isWithinRange = (date: Date, start: Date, end: Date) => start <= date && date <= end;

/** In whole years. */
export const getAge = (birthDate: Date | string, now = new Date()) =>
  Math.abs(new Date(now.getTime() - new Date(birthDate).getTime()).getUTCFullYear() - 1970);

export const validateAdult = (birthDate: Date | string, now = new Date()) => getAge(birthDate, now) >= ADULT_AGE;
