import { names } from './names';

export const WeekDay = names('MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY');
export type WeekDay = keyof typeof WeekDay;

/** By the week-day number of a date, which counts from Sunday. */
const byNumber = [
  WeekDay.SUNDAY,
  WeekDay.MONDAY,
  WeekDay.TUESDAY,
  WeekDay.WEDNESDAY,
  WeekDay.THURSDAY,
  WeekDay.FRIDAY,
  WeekDay.SATURDAY,
] as const;

export const dateToWeekDay = (date: Date): WeekDay => byNumber[date.getDay()]!;

export const weekDayToNumber = (weekDay: WeekDay) => byNumber.indexOf(weekDay) as 0 | 1 | 2 | 3 | 4 | 5 | 6;

export const weekDayisSunday = (weekDay?: WeekDay) => weekDay === WeekDay.SUNDAY;
