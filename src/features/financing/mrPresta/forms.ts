/*
 * Builds the yup schemas for the applicant, second applicant, address and bureau forms. Each is a
 * function of the texts, so its messages come in the language in use. A rule is a pair of a test
 * and its message, and a test that depends on another field reads it from its second argument.
 */
import { object } from 'yup';
import type { SelectItem } from '@/components/forms/InputFormSelect';
import type { Location } from '@/domain/location';
import {
  choice,
  field,
  isDate,
  isEmail,
  isFilled,
  matches,
  rfcFields,
  text,
  valueOfOption,
  type RuleTexts,
} from '../shared/rules';

/** A text that must be there, of the given characters. */
const madeOf = (pattern: RegExp, { finances: { validations } }: RuleTexts) =>
  text([matches(pattern), validations.type], [isFilled, validations.required]);

/**
 * Takes no spaces: "Ana" fits and "Ana Maria" does not, though the pattern of the first name
 * allows it.
 */
const ONE_WORD = /^[A-Za-z]+$/;

/**
 * The repeated address is compared with spaces trimmed on both sides, so a stray blank at the end
 * is no mismatch. An empty first address is read as empty text.
 */
export function getMrPrestaApplicantSchema(t: RuleTexts) {
  const { type, select, email, emailRepeat, required } = t.finances.validations;
  return object({
    name: madeOf(/^[A-Za-z\s]+$/, t),
    middleName: text([matches(ONE_WORD), type]),
    fathersLastName: madeOf(ONE_WORD, t),
    mothersLastName: madeOf(ONE_WORD, t),
    gender: choice(select),
    firstEmail: text([isEmail, email], [isFilled, required]),
    secondEmail: text(
      [isEmail, email],
      [isFilled, required],
      [(value, form) => value.trim() === String(form.firstEmail ?? '').trim(), emailRepeat],
    ),
  });
}

export function getSecondApplicantSchema(t: RuleTexts) {
  const { required, select } = t.finances.validations;
  return object({
    birthPlace: text([isFilled, required]),
    nationality: choice(select),
    birthDate: field([isDate, required]),
    ...rfcFields(t),
  });
}

/**
 * The address schema below has no rule for interiorNumber, city or state, so those raise no
 * message there.
 */
export interface AddressValues extends Location {
  street: string;
  number: string;
  interiorNumber: string;
  zipCode: string;
  /** An option where the postal code has several. */
  colonyOrNeighborhood: string | SelectItem;
  city: string;
  state: string;
}

/**
 * The postal code needs four digits or more: 0670 passes, 067 does not.
 */
export const getMrPrestaAddressSchema = (t: RuleTexts) =>
  object({
    street: madeOf(/^[A-Za-z_ ]+$/, t),
    number: madeOf(/^\d+$/, t),
    zipCode: madeOf(/^\d{4,}$/, t),
    colonyOrNeighborhood: choice(t.finances.validations.required),
  });

/** The values of the options "yes" and "no". */
export const YES = 'true';
export const NO = 'false';

export function getBureauSchema(t: RuleTexts) {
  const { required, type } = t.finances.validations;
  // Shared by the three questions. An unanswered one is a fault only once giveBureauInformation is
  // set. Yup transforms before it tests but leaves undefined alone, so a question without an
  // answer is not mistaken for a "no". A held option becomes true if its value is YES, and false
  // otherwise.
  const answer = field([(value, form) => isFilled(value) || !form.giveBureauInformation, required]).transform(
    (held: unknown) => String(valueOfOption(held)) === YES,
  );
  // Consent must be exactly true. The digit pattern of lastFourDigits also fits empty text, so a
  // user with a card who leaves it blank reads that it is required, not that its type is wrong.
  return object({
    giveBureauInformation: field([(value) => value === true, required]),
    hadMortgage: answer,
    carCreditRecently: answer,
    haveCreditCard: answer,
    // Without a card the field is hidden, and what was left in it could not be mended.
    lastFourDigits: text(
      [(value, form) => !form.haveCreditCard || /^\d*$/.test(value), type],
      [(value, form) => !form.haveCreditCard || isFilled(value), required],
    ),
  });
}
