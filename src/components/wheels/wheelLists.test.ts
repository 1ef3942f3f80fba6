import { formatFormDate } from '@/domain/dates';
import {
  formatTime,
  getCalendarMonths,
  getCalendarYears,
  getTimeHours,
  getTimeMinutesAndSeconds,
  getWheelCalendarDays,
  withDay,
  withMonth,
  withYear,
} from './wheelLists';

const NOW = new Date('2026-08-15T20:00:00-06:00');
const at = (day: string) => new Date(`${day}T20:00:00-06:00`);
const ends = ([blank, first, ...others]: string[]) => [blank, first, ...others.slice(-2)];

it.each([
  ['hours', getTimeHours(), ['', '00', '23', '']],
  ['minutes', getTimeMinutesAndSeconds(), ['', '00', '59', '']],
  ['years', getCalendarYears(NOW), ['', '2026', '1927', '']],
])('the wheel of %s', (_, items, expected) => expect(ends(items)).toEqual(expected));

it.each([
  { shown: '2026-08-03', untilToday: true, lastDay: '15', lastMonth: 'Agosto' },
  { shown: '2026-07-03', untilToday: true, lastDay: '31', lastMonth: 'Diciembre' },
  { shown: '2025-08-03', untilToday: true, lastDay: '31', lastMonth: 'Diciembre' },
  { shown: '2026-08-03', untilToday: false, lastDay: '31', lastMonth: 'Diciembre' },
  { shown: '2024-02-03', untilToday: false, lastDay: '29', lastMonth: 'Diciembre' },
])('$shown, until today: $untilToday', ({ shown, untilToday, lastDay, lastMonth }) => {
  expect(ends(getWheelCalendarDays(at(shown), untilToday, NOW))).toEqual(['', '1', lastDay, '']);
  expect(ends(getCalendarMonths(at(shown), untilToday, NOW))).toEqual(['', 'Enero', lastMonth, '']);
});

it.each([
  ['another day', withDay(at('2026-08-31'), 1), '2026-08-01'],
  ['the same day', withDay(at('2026-08-31'), 31), '2026-08-31'],
  ['a shorter month', withMonth(at('2026-08-31'), 1), '2026-02-28'],
  ['a year without the 29th', withYear(at('2024-02-29'), 2023), '2023-02-28'],
])('turns to %s and keeps the hour', (_, date, expected) => {
  expect([formatFormDate(date), date.getHours()]).toEqual([expected, 20]);
});

it('reads the parts of a time', () => {
  expect(formatTime('00:05:59 GMT-0600')).toEqual({ hours: '00', minutes: '05', seconds: '59' });
});
