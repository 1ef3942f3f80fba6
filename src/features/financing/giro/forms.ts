import { object } from 'yup';
import { dateToReadFormat, isSameDate } from '@/domain/dates';
import type { GiroOnboarding, GiroProspect } from '@/domain/financing/giro';
import { Gender, MaritalStatus, Nationality } from '@/domain/financing/vocabulary';
import type { GiroRfcParams } from '@/navigation/financingParams';
import { calculateRFC } from '../shared/calculateRFC';
import {
  asOption,
  choice,
  field,
  isDate,
  isEmail,
  isFilled,
  optionalName,
  personName,
  rfcFields,
  text,
  type Rule,
  type RuleTexts,
} from '../shared/rules';
import type { GiroEdit } from './operations';

export type Prospect = GiroOnboarding['prospect'];

type Option<Text> = { key: Text; value: Text };

export const genderOptions = Object.values(Gender).map(asOption);
export const maritalStatusOptions = Object.values(MaritalStatus).map(asOption);
export const nationalityOptions = Object.values(Nationality).map(asOption);

const optionOf = <Text>(options: Option<Text>[], stored?: Text) => options.find(({ key }) => key === stored);

/** The phone and e-mail pages send the applicant alone. */
export const withContact =
  (shown: Prospect, contact: GiroProspect['contact']): GiroEdit =>
  (stored) => {
    const prospect = stored?.prospect ?? shown;
    return { prospect: { ...prospect, contact: { ...prospect.contact, ...contact } } };
  };

export interface MailValues {
  email: string;
  confirmEmail: string;
}

export function getConfirmMailSchema(t: RuleTexts & { common: { invalidEmail: string } }) {
  const { required, compareEmails } = t.finances.validations;
  const rules: Rule<string>[] = [
    [isEmail, t.common.invalidEmail],
    [isFilled, required],
  ];
  return object({
    email: text(...rules),
    confirmEmail: text(...rules, [(value, form) => value.trim() === String(form.email ?? '').trim(), compareEmails]),
  });
}

export interface PersonalValues {
  firstName: string;
  secondName: string;
  fatherLastName: string;
  motherLastName: string;
  gender?: Option<Gender>;
  maritalStatus?: Option<MaritalStatus>;
}

export const getPersonalInformationSchema = (t: RuleTexts) =>
  object({
    firstName: personName(t),
    secondName: optionalName(t),
    fatherLastName: personName(t),
    motherLastName: personName(t),
    gender: choice(t.finances.validations.select),
    maritalStatus: choice(t.finances.validations.select),
  });

export const personalValuesOf = (prospect: Prospect): PersonalValues => ({
  firstName: prospect.firstName ?? '',
  secondName: prospect.middleName ?? '',
  fatherLastName: prospect.firstLastName ?? '',
  motherLastName: prospect.secondLastName ?? '',
  gender: optionOf(genderOptions, prospect.gender),
  maritalStatus: optionOf(maritalStatusOptions, prospect.maritalStatus),
});

export const prospectOfPersonal = (values: PersonalValues): Prospect => ({
  firstName: values.firstName,
  middleName: values.secondName,
  firstLastName: values.fatherLastName,
  secondLastName: values.motherLastName,
  gender: values.gender?.key,
  maritalStatus: values.maritalStatus?.key,
});

export interface RfcValues {
  nationality?: Option<Nationality>;
  birthDate?: Date;
  rfc: string;
  rfcPassword: string;
}

export const getRfcInformationSchema = (t: RuleTexts) =>
  object({
    nationality: choice(t.finances.validations.select),
    birthDate: field([isDate, t.finances.validations.required]),
    ...rfcFields(t),
  });

/** The letters of a whole prefix are true, or were corrected: another birth date changes its digits alone. */
export function rfcPrefixOf(names: GiroRfcParams, birthDate?: Date, held = '') {
  if (!birthDate) return '';
  const guess = calculateRFC(names.fatherLastName, names.motherLastName, names.name, dateToReadFormat(birthDate));
  return held.length === 10 ? held.slice(0, 4) + guess.slice(-6) : guess;
}

/** A stored RFC is the true one; a prefix is guessed only where there is none, in the record or in the form. */
export function rfcValuesOf(prospect: Prospect, names: GiroRfcParams, held?: RfcValues): RfcValues {
  const birthDate = isFilled(prospect.birthdate) ? new Date(prospect.birthdate!) : undefined;
  const stored = prospect.rfc ?? '';
  return {
    nationality: optionOf(nationalityOptions, prospect.nationality),
    birthDate,
    rfc: stored.slice(0, 10) || held?.rfc || rfcPrefixOf(names, birthDate),
    rfcPassword: stored.slice(10, 13),
  };
}

/** A newly chosen day goes out as its noon: the evening is already the next day in UTC. A part of an RFC stays here. */
export function prospectOfRfc({ nationality, birthDate, rfc, rfcPassword }: RfcValues, stored: Prospect): Prospect {
  const isNewDay = birthDate && !(isFilled(stored.birthdate) && isSameDate(birthDate, new Date(stored.birthdate!)));
  const isWhole = rfc.length === 10 && rfcPassword.length === 3;
  return {
    nationality: nationality?.key,
    birthdate: isNewDay ? new Date(birthDate).setHours(12, 0, 0, 0) : stored.birthdate,
    rfc: isWhole ? (rfc + rfcPassword).toUpperCase() : stored.rfc,
  };
}
