import { object } from 'yup';
import type { PropagaUserInformation, PropagaVerificationRequest } from '@/domain/financing/propaga';
import { isMexicanPhoneNumber, variedDigitsRegex } from '@/domain/phoneNumber';
import { UserInformation } from '@/domain/session/UserInformation';
import type { PropagaReferenceParams } from '@/navigation/financingParams';
import { field, isDate, isFilled, personName, text, type Rule, type RuleTexts } from '../shared/rules';

export interface ApplicantValues {
  name: string;
  lastName: string;
  birthdate?: Date;
}

export const getApplicantSchema = (t: RuleTexts) =>
  object({
    name: personName(t),
    lastName: personName(t),
    birthdate: field([(value) => isDate(value) && value <= new Date(), t.finances.validations.date]),
  });

const DAY = 24 * 60 * 60_000;

export function applicantValuesOf({ firstName, lastName, birthDate }: PropagaUserInformation): ApplicantValues {
  // The text is read as midnight UTC, which is the day before in Mexico.
  const birthdate = new Date(Date.parse(birthDate) + DAY);
  return { name: firstName ?? '', lastName: lastName ?? '', birthdate: isDate(birthdate) ? birthdate : undefined };
}

export type ReferenceValues = Record<`${'first' | 'second'}_${'name' | 'phoneNumber'}`, string>;

export function getReferenceSchema(t: RuleTexts) {
  const { phone, phoneRepeat } = t.finances.validations;
  const isPhone: Rule<string> = [(value) => variedDigitsRegex.test(value) && isMexicanPhoneNumber(value), phone];
  return object({
    first_name: personName(t),
    first_phoneNumber: text(isPhone),
    second_name: personName(t),
    second_phoneNumber: text(isPhone, [(value, form) => value !== (form.first_phoneNumber ?? ''), phoneRepeat]),
  });
}

export const countInputsFilled = (values: object) => Object.values(values).filter(isFilled).length;

export function verificationRequestOf(
  { name, lastName, birthdate }: PropagaReferenceParams,
  references: ReferenceValues,
  user?: UserInformation,
): PropagaVerificationRequest {
  const position = UserInformation.getShop(user)?.position;
  return {
    name,
    lastNames: lastName,
    latitude: position?.latitude ?? 0,
    longitude: position?.longitude ?? 0,
    birthdate,
    contacts: [
      { fullName: references.first_name, phoneNumber: references.first_phoneNumber },
      { fullName: references.second_name, phoneNumber: references.second_phoneNumber },
    ],
    phoneNumber: user?.phoneNumber ?? '',
  };
}
