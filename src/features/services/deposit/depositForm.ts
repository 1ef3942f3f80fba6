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

/** Whether the service has the deposit in its list. Short references come again, on other days or with other amounts. */
export const isListed = (days: AccreditationDay[], { reference, amount, date: day }: DepositValues) =>
  days.some(
    ({ date, list }) =>
      date >= formatFormDate(day) &&
      list.some((deposit) => deposit.reference === reference && deposit.amount === amountOrZero(amount)),
  );
