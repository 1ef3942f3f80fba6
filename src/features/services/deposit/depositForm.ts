import { date, object, string } from 'yup';
import type { SelectItem } from '@/components/forms/InputFormSelect';
import { formatFormDate } from '@/domain/dates';
import type { AccreditationDay, BankDeposit } from '@/domain/services/deposits';
import { amountOrZero } from '@/domain/services/display';
import type { Texts } from '@/texts/esMxLocale';

export interface DepositValues {
  bankId: SelectItem;
  reference: string;
  /** "$ 1,234.50" */
  amount: string;
  date: Date;
  /** "HH:MM:SS" */
  time: string;
}

export function getBankReferenceSchema(t: Texts, { min, max }: { min: number; max: number }) {
  const { type, required } = t.finances.validations;
  const lengths = t.serviceAndChargesReference.validations;
  return object({
    amount: string().typeError(type).required(required),
    reference: string()
      .typeError(type)
      .matches(/^\d+$/, type)
      .min(min, lengths.min(min))
      .max(max, lengths.max(max))
      .required(required),
    date: date().required(required),
    time: string().typeError(type).required(required),
  }).required();
}

export function toBankDeposit({ bankId, reference, amount, date: day, time }: DepositValues): BankDeposit {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  const moment = new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes, seconds);
  return { idBankAccount: bankId.value, reference, amount: amountOrZero(amount), dateTime: moment.toISOString() };
}

/** What makes two confirmations the same deposit. The time is often the one of the typing. */
export function keyOf(values: DepositValues) {
  const { idBankAccount, reference, amount } = toBankDeposit(values);
  return [idBankAccount, reference, amount, formatFormDate(values.date)].join();
}

/** How many such deposits the service lists: of their day or later, or with `onItsDay` of that day, here or in UTC. */
export function countListed(days: AccreditationDay[], deposit: DepositValues, { onItsDay = false } = {}) {
  const { reference, amount, dateTime } = toBankDeposit(deposit);
  const day = formatFormDate(deposit.date);
  const isMeant = (date: string) => (onItsDay ? date === day || date === dateTime.slice(0, 10) : date >= day);
  return days
    .filter(({ date }) => isMeant(date))
    .flatMap(({ list }) => list)
    .filter((listed) => listed.reference === reference && listed.amount === amount).length;
}
