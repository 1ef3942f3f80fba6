import { addDays } from 'date-fns/addDays';
import { getDay } from 'date-fns/getDay';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { isDateInArrayOfDates, isSameDate } from '@/domain/dates';
import { isWithoutDeliveries } from '@/domain/marketplace/deliveryDays';
import { DAYS_IN_CALENDAR } from './constants';

export interface CalendarDay {
  /** At local midnight. */
  date: Date;
  disabled: boolean;
  isSundayAndDisabled: boolean;
  isTomorrowAndDisabled: boolean;
  isHolidayAndDisabled: boolean;
}

export interface CalendarLimits {
  minDate?: Date;
  maxDate?: Date;
  disableSundays?: boolean;
  disableTomorrow?: boolean;
  holidayDays?: Date[];
}

export interface CalendarRequest extends CalendarLimits {
  /** Any moment of the month. */
  currentDate: Date;
}

/** The weeks of a month from Sunday to Saturday, with the days of its neighbours that fill them. */
export function getCalendarDays(
  { currentDate, minDate, maxDate, disableSundays, disableTomorrow, holidayDays = [] }: CalendarRequest,
  now = new Date(),
) {
  const firstOfMonth = startOfMonth(currentDate);
  const firstCell = startOfWeek(firstOfMonth);
  const spansSixWeeks = getDay(firstOfMonth) + getDaysInMonth(firstOfMonth) > DAYS_IN_CALENDAR;
  const tomorrow = addDays(now, 1);

  const calendarDays = Array.from({ length: DAYS_IN_CALENDAR + (spansSixWeeks ? 7 : 0) }, (_, index): CalendarDay => {
    const date = addDays(firstCell, index);
    const isSundayAndDisabled = Boolean(disableSundays) && isWithoutDeliveries(date);
    const isTomorrowAndDisabled = Boolean(disableTomorrow) && isSameDate(date, tomorrow);
    const isHolidayAndDisabled = isDateInArrayOfDates(date, holidayDays);
    const isOutside = (minDate && date < startOfDay(minDate)) || (maxDate && date > maxDate);
    return {
      date,
      disabled: isSundayAndDisabled || isTomorrowAndDisabled || isHolidayAndDisabled || Boolean(isOutside),
      isSundayAndDisabled,
      isTomorrowAndDisabled,
      isHolidayAndDisabled,
    };
  });
  return { calendarDays, availableDates: calendarDays.filter(({ disabled }) => !disabled).map(({ date }) => date) };
}
