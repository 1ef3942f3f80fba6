import { date, object, string } from 'yup';
import type { SelectItem } from '@/components/forms/InputFormSelect';
import type { BankDeposit } from '@/domain/services/deposits';
import { readAmount } from '@/domain/services/display';
import type { Texts } from '@/texts/esMxLocale';

export interface DepositValues {
  bankId: SelectItem;
  reference: string;
  /** "$ 1,234.50" */
  amount: string;
  date: Date;
  /** "HH:MM:SS", the hours from 01 to 24. */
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

/** The hour 24 is the first of the chosen day: the wheel has no 00. */
export function toBankDeposit({ bankId, reference, amount, date: day, time }: DepositValues): BankDeposit {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  const moment = new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours % 24, minutes, seconds);
  return { idBankAccount: bankId.value, reference, amount: readAmount(amount), dateTime: moment.toISOString() };
}
