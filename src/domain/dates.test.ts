import * as dates from './dates';
import { dateToWeekDay, WeekDay } from './weekDay';

const evening = new Date('2023-06-05T18:30:00');
const midnight = new Date('2023-06-05T00:00:00');

describe('a date in words', () => {
  it.each([
    { text: dates.dateToDay(evening), reads: '5' },
    { text: dates.dateToDay(evening, true), reads: '05' },
    { text: dates.dateToMonthYear(evening), reads: 'Junio 2023' },
    { text: dates.dateToDayMonthYear(evening), reads: '05 de Junio 2023' },
    { text: dates.dateToDayMonthForTransactionList(evening), reads: '05 de Junio 2023' },
    { text: dates.dateToDayMonthHourForTransactionList(evening), reads: '05 de Junio 2023, 06:30 pm' },
    { text: dates.rangeDatesToDayMonthYearDatePicker(midnight, evening), reads: '05 jun 2023 - 05 jun 2023' },
    {
      text: dates.getTransactionsFileName(evening, new Date('2023-06-11T10:00:00')),
      reads: 'misCobros_lunes, 5 de junio de 2023-domingo, 11 de junio de 2023',
    },
    { text: dates.dateToDayMonth(evening, midnight), reads: 'Hoy 05, Junio' },
    { text: dates.dateToDayMonth(evening, new Date('2023-06-06T00:00:00')), reads: 'Lunes 05, Junio' },
    { text: dates.dateToDayMonthHour(evening), reads: '05 Junio, 18:30' },
    { text: dates.dateToDayMonthHour(midnight), reads: '05 Junio, 24:00' },
    { text: dates.dateToDayMonthYearWithHour(evening), reads: '5 de junio de 2023 , a las 18:30' },
    { text: dates.dateToReadFormat(evening), reads: '05/06/2023' },
    { text: dates.dateToReadFormat(), reads: 'DD/MM/AAAA' },
    { text: dates.formatFormDate('2023-06-06T02:00:00.000Z'), reads: '2023-06-05' },
  ])('reads "$reads"', ({ text, reads }) => {
    expect(text).toBe(reads);
  });

  it('names a birth date by the day on which it is stored, which in Mexico has not begun', () => {
    expect(dates.personalInformationDateToDayMonthYear(new Date('1990-05-01T00:00:00.000Z'))).toBe('1 de Mayo 1990');
  });
});

it.each([
  { from: '2023-06-07', weekDay: WeekDay.FRIDAY, next: '2023-06-09' },
  { from: '2023-06-05', weekDay: WeekDay.MONDAY, next: '2023-06-12' },
  { from: '2023-06-07', weekDay: WeekDay.SUNDAY, next: '2023-06-19' },
  { from: '2023-06-11', weekDay: WeekDay.SUNDAY, next: '2023-06-19' },
])('after $from the next $weekDay is $next', ({ from, weekDay, next }) => {
  const date = dates.getNextWeekDayDate(weekDay, new Date(`${from}T10:15:00`));
  expect(date).toEqual(new Date(`${next}T10:15:00`));
  expect(dateToWeekDay(date)).toBe(weekDay === WeekDay.SUNDAY ? WeekDay.MONDAY : weekDay);
});

it('takes a holiday by the local day, although the evening before is already that day in UTC', () => {
  const holidays = [new Date('2023-09-16T00:00:00')];
  const [eve, day] = [new Date('2023-09-15T19:00:00'), new Date('2023-09-16T19:00:00')];

  expect(dates.isDateInArrayOfHolidays(eve, holidays)).toBe(false);
  expect(dates.isDateInArrayOfHolidays(day, holidays)).toBe(true);
  expect(dates.isHolidayDate(eve, new Date('2023-09-16T00:00:00.000Z'))).toBe(true);
});

it.each([
  { date: '2023-06-05T00:00:00.000', within: true },
  { date: '2023-06-05T23:59:59.999', within: true },
  { date: '2023-06-04T23:59:59.999', within: false },
  { date: '2023-06-06T00:00:00.000', within: false },
])('$date lies within 5 June: $within', ({ date, within }) => {
  const [start, end] = [dates.getStartOfDayForDate(evening), dates.getEndOfDayForDate(evening)];
  expect(dates.isWithinRange(new Date(date), start, end)).toBe(within);
});

it.each([
  { birthDate: '2005-06-04', adult: true },
  { birthDate: '2005-06-10', adult: false },
])('on 5 June 2023 somebody born on $birthDate is an adult: $adult', ({ birthDate, adult }) => {
  expect(dates.validateAdult(birthDate, evening)).toBe(adult);
});
