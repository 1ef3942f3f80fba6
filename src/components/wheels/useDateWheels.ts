import { getDate } from 'date-fns/getDate';
import { getMonth } from 'date-fns/getMonth';
import { getYear } from 'date-fns/getYear';
import { useMemo, useState } from 'react';
import { useDateService } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { months } from '@/texts/calendar';
import { useTranslation } from '@/texts/TranslationProvider';
import { getCalendarMonths, getCalendarYears, getWheelCalendarDays, withDay, withMonth, withYear } from './wheelLists';

/** A date, and the wheels that turn it. Turning one keeps the rest of the date, its time of day included. */
export function useDateWheels({ selectedDate, untilToday = false }: { selectedDate?: Date; untilToday?: boolean }) {
  const { t } = useTranslation();
  const { dateService } = useDateService();

  const allowed = (date: Date) => {
    const now = dateService.today();
    return untilToday && date > now ? now : date;
  };
  const [date, setDate, freshDate] = useFreshState(() => allowed(selectedDate ?? dateService.today()));
  const turn = (change: (current: Date) => Date) => setDate((current) => allowed(change(current)));

  const lists = useMemo(() => {
    const now = dateService.today();
    return { days: getWheelCalendarDays(date, untilToday, now), months: getCalendarMonths(date, untilToday, now) };
  }, [date, untilToday, dateService]);
  const [years] = useState(() => getCalendarYears(dateService.today()));

  return {
    date,
    freshDate,
    day: {
      label: t.common.day,
      items: lists.days,
      value: `${getDate(date)}`,
      setValue: (day: string) => turn((current) => withDay(current, Number(day))),
    },
    month: {
      label: t.common.month,
      items: lists.months,
      value: months[getMonth(date)]!,
      setValue: (month: string) => turn((current) => withMonth(current, months.indexOf(month))),
    },
    year: {
      label: t.common.year,
      items: years,
      value: `${getYear(date)}`,
      setValue: (year: string) => turn((current) => withYear(current, Number(year))),
    },
  };
}
