import { dateToWeekDay, weekDayisSunday, type WeekDay } from '../weekDay';

/** Nothing is delivered on a Sunday. */
export const isWithoutDeliveries = (day: Date | WeekDay) =>
  weekDayisSunday(day instanceof Date ? dateToWeekDay(day) : day);
