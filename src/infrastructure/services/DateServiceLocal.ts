import { addDays } from 'date-fns/addDays';
import { isSameDate } from '@/domain/dates';
import type { DateService } from '@/ports/device';

/** The calendar of the phone's time zone. */
export class DateServiceLocal implements DateService {
  today = () => new Date();
  tomorrow = () => addDays(this.today(), 1);
  overmorrow = () => addDays(this.today(), 2);
  isToday = (date: Date) => isSameDate(date, this.today());
  isTomorrow = (date: Date) => isSameDate(date, this.tomorrow());
  isMonday = (date: Date) => date.getDay() === 1;
  isFriday = (date: Date) => date.getDay() === 5;
}
