import { date, object, string } from 'yup';
import type { Texts } from '@/texts/esMxLocale';

export const alphabetWithSpaceRegex = /^(?! )[A-Za-zÁÉÍÓÚáéíóúÑñ\s]+$/;

export interface ActivationValues {
  firstName: string;
  fathersSurname: string;
  mothersSurname: string;
  dateOfBirth: Date;
}

export function getUserPaymentSchema(t: Texts) {
  const { type, required } = t.finances.validations;
  const name = string().typeError(type).matches(alphabetWithSpaceRegex, type).required(required);
  return object({
    firstName: name,
    fathersSurname: name,
    mothersSurname: name,
    dateOfBirth: date().required(required),
  });
}

/** ISO text whose date is the chosen day, also from 18:00 on, when the day in UTC is already the next. */
export function birthDateText(chosen: Date) {
  const sent = new Date(chosen);
  sent.setUTCFullYear(chosen.getFullYear(), chosen.getMonth(), chosen.getDate());
  return sent.toISOString();
}
