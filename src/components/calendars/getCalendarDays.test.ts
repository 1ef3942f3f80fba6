import { formatFormDate } from '@/domain/dates';
import { getCalendarDays, type CalendarRequest } from './getCalendarDays';

const NOW = new Date('2026-08-12T22:30:00-06:00');
const at = (text: string) => new Date(`${text}-06:00`);

it.each([
  ['a month in five weeks', '2026-09-15T10:00', 35, '2026-08-30', '2026-10-03'],
  ['the 1st on a Sunday, 28 days', '2026-02-28T23:59', 35, '2026-02-01', '2026-03-07'],
  ['31 days from a Saturday: six weeks', '2026-08-01T00:00', 42, '2026-07-26', '2026-09-05'],
  ['31 days from a Friday: six weeks', '2026-05-31T12:00', 42, '2026-04-26', '2026-06-06'],
  ['30 days from a Friday', '2026-01-10T12:00', 35, '2025-12-28', '2026-01-31'],
  ['a month in which the clocks went forward', '2019-04-20T12:00', 35, '2019-03-31', '2019-05-04'],
])('%s', (_, month, cells, first, last) => {
  const { calendarDays } = getCalendarDays({ currentDate: at(month) }, NOW);
  expect(calendarDays).toHaveLength(cells);
  expect([calendarDays[0]!.date, calendarDays.at(-1)!.date].map(formatFormDate)).toEqual([first, last]);
  expect(calendarDays.every(({ date }) => date.getHours() === 0)).toBe(true);
});

it.each<[string, Omit<CalendarRequest, 'currentDate'>, string[]]>([
  [
    'the days of both limits are allowed',
    { minDate: at('2026-08-12T22:30'), maxDate: at('2026-08-15T00:00') },
    ['12', '13', '14', '15'],
  ],
  [
    'neither Sunday, nor tomorrow, nor a holiday',
    {
      minDate: NOW,
      maxDate: at('2026-08-18T09:00'),
      disableSundays: true,
      disableTomorrow: true,
      holidayDays: [at('2026-08-17T23:00')],
    },
    ['12', '14', '15', '18'],
  ],
])('%s', (_, limits, allowed) => {
  const { availableDates } = getCalendarDays({ currentDate: NOW, ...limits }, NOW);
  expect(availableDates.map((date) => formatFormDate(date).slice(-2))).toEqual(allowed);
});

it('tells why a day is disabled, whatever else disables it', () => {
  const { calendarDays } = getCalendarDays(
    { currentDate: NOW, maxDate: at('2026-08-10T12:00'), disableSundays: true, disableTomorrow: true },
    NOW,
  );
  const day = (text: string) => calendarDays.find(({ date }) => formatFormDate(date) === text);
  expect(day('2026-08-13')).toMatchObject({ disabled: true, isTomorrowAndDisabled: true, isSundayAndDisabled: false });
  expect(day('2026-08-16')).toMatchObject({ disabled: true, isTomorrowAndDisabled: false, isSundayAndDisabled: true });
});
