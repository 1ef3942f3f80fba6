import { WeekDay } from '@/domain/weekDay';

export const WORK_DAYS = Object.values(WeekDay).filter((day) => day !== WeekDay.SUNDAY);

/** The work days that are chosen after a press on one of them, in the order of the week. */
export const toggleDay = (chosen: readonly WeekDay[], pressed: WeekDay) =>
  WORK_DAYS.filter((day) => chosen.includes(day) !== (day === pressed));
