/*
 * Checks the finance forms without rendering them: which message a field gets, how values are
 * prefilled, and what is sent on to the lender. The schemas are built from the real texts, so a
 * case names a message by its key and not by its wording. The later tests call the converting
 * functions directly.
 */
import { ValidationError, type AnySchema } from 'yup';
import { nationalNumber } from '@/domain/phoneNumber';
import { finances } from '@/texts/financing';
import { common } from '@/texts/shared';
import {
  getConfirmMailSchema,
  getPersonalInformationSchema,
  getRfcInformationSchema,
  prospectOfRfc,
  rfcValuesOf,
} from './giro/forms';
import { getBureauSchema, getMrPrestaAddressSchema, getMrPrestaApplicantSchema, NO, YES } from './mrPresta/forms';
import { applicantValuesOf, getApplicantSchema, getReferenceSchema } from './propaga/forms';

const t = { finances, common };
/**
 * The message for a bad email lies among the shared texts, so it is added here to be named by key
 * like the others.
 */
const says = { ...finances.validations, invalidEmail: common.invalidEmail };

/**
 * Gives the message for one field, or undefined where that field is in order, even if others in
 * the form fail.
 */
function messageOf(schema: AnySchema, values: object, name: string) {
  try {
    // Without abortEarly set to false yup stops at the first error, which could belong to a
    // required field that the case left out.
    schema.validateSync(values, { abortEarly: false });
    return undefined;
  } catch (error) {
    // Anything but a validation error is thrown on, so a broken schema cannot pass for a valid
    // field.
    if (!ValidationError.isError(error)) throw error;
    return error.inner.find(({ path }) => path === name)?.message;
  }
}

/**
 * Built once and shared by all cases, which pick one by its key.
 */
const schemas = {
  applicant: getApplicantSchema(t),
  references: getReferenceSchema(t),
  mail: getConfirmMailSchema(t),
  personal: getPersonalInformationSchema(t),
  rfc: getRfcInformationSchema(t),
  presta: getMrPrestaApplicantSchema(t),
  address: getMrPrestaAddressSchema(t),
  bureau: getBureauSchema(t),
};

/** The field that is asked about stands last. */
test.each<[keyof typeof schemas, object, keyof typeof says | undefined]>([
  ['applicant', { name: 'José María' }, undefined],
  ['applicant', { name: 'J' }, 'required'],
  ['applicant', { name: '7' }, 'type'],
  ['applicant', { name: "O'Hara" }, 'type'],
  ['applicant', { name: '   ' }, 'required'],
  ['applicant', { name: undefined }, 'required'],
  ['applicant', { birthdate: new Date(Date.now() + 86_400_000) }, 'date'],
  ['applicant', { birthdate: '1979-03-14' }, 'date'],
  ['references', { first_phoneNumber: '5512345678' }, undefined],
  ['references', { first_phoneNumber: '5555555555' }, 'phone'],
  ['references', { first_phoneNumber: '1512345678' }, 'phone'],
  ['references', { first_phoneNumber: '55', second_phoneNumber: '55' }, 'phoneRepeat'],
  ['references', { first_phoneNumber: '55', second_phoneNumber: '' }, 'phone'],
  ['mail', { email: 'rosa@' }, 'invalidEmail'],
  ['mail', { email: ' ' }, 'invalidEmail'],
  ['mail', { email: 'rosa@tienda.example ', confirmEmail: 'rosa@tienda.example' }, undefined],
  ['mail', { email: 'rosa@tienda.example', confirmEmail: '' }, 'compareEmails'],
  ['mail', { email: '', confirmEmail: '' }, 'required'],
  ['personal', { secondName: '' }, undefined],
  ['personal', { secondName: 'A2' }, 'type'],
  ['rfc', { rfc: 'tegr790314' }, undefined],
  ['rfc', { rfc: 'TEGR7903141' }, 'rfc'],
  ['rfc', { rfc: 'ÑA' }, 'type'],
  ['rfc', { rfc: '' }, 'required'],
  ['rfc', { rfcPassword: 'A1' }, 'homoclave'],
  ['presta', { name: 'Ana Luisa' }, undefined],
  ['presta', { name: 'José' }, 'type'],
  ['presta', { fathersLastName: 'De Anda' }, 'type'],
  ['presta', { firstEmail: 'ana@tienda.example', secondEmail: 'ana' }, 'emailRepeat'],
  ['presta', { firstEmail: 'ana', secondEmail: 'ana' }, 'email'],
  ['address', { street: 'Av. Juarez' }, 'type'],
  ['address', { zipCode: '640' }, 'type'],
  ['address', { zipCode: '6400' }, undefined],
  ['bureau', { giveBureauInformation: true, hadMortgage: { value: NO } }, undefined],
  ['bureau', { giveBureauInformation: true, hadMortgage: undefined }, 'required'],
  ['bureau', { haveCreditCard: { value: YES }, lastFourDigits: '12a' }, 'type'],
  ['bureau', { haveCreditCard: { value: NO }, lastFourDigits: '12a' }, undefined],
])('the form %s says of %j: %s', (form, values, message) => {
  // The last key is the field judged; those before it only set the scene. With a first and a
  // second phone number given, it is the second whose message counts. An undefined key stays
  // undefined, which means no message.
  expect(messageOf(schemas[form], values, Object.keys(values).at(-1)!)).toBe(message && says[message]);
});

// The country code 52 is taken off with or without a plus, leaving ten digits. The prefix 044
// stays, and a number from abroad keeps its plus and its code.
test.each([
  ['+52 81 2345 6701', '8123456701'],
  ['528123456701', '8123456701'],
  ['044 81 2345 6701', '0448123456701'],
  ['+1 512 345 6789', '+15123456789'],
])('the contact number %s is %s here', (written, number) => expect(nationalNumber(written)).toBe(number));

test('a birth date that the lender lacks leaves the field empty', () => {
  expect(applicantValuesOf({ firstName: 'Rosa', lastName: 'Garza', birthDate: '' }).birthdate).toBeUndefined();
});

test('an RFC is guessed only where there is none', () => {
  const names = { fatherLastName: 'Abc', motherLastName: 'Def', name: 'Ghi Jkl' };
  // Months count from 0, so this is 5 March 1990, the 900305 of the RFC.
  const birthdate = new Date(1990, 2, 5).getTime();
  const guessed = rfcValuesOf({ birthdate }, names);

  // AB comes from Abc, D from Def and G from Ghi. The second RFC differs by one letter, which
  // shows that an entered one is not overwritten by the guess.
  expect(guessed.rfc).toBe('ABDG900305');
  expect(rfcValuesOf({ birthdate }, names, { ...guessed, rfc: 'AEDG900305' }).rfc).toBe('AEDG900305');
});

/**
 * Half past midnight in the zone of the lender's date, early enough that a day's shift would show.
 */
const kept = { rfc: 'TEGR790314AB1', birthdate: Date.parse('1979-03-14T00:30:00-06:00') };

// A whole RFC is ten characters and three more, sent joined and in capitals. A part that is too
// short changes nothing. The same day keeps the stored moment, though 21:00 at -06:00 is already
// the next day in UTC; another day is sent as its noon.
test.each([
  ['a whole RFC', { rfc: 'xarh900101', rfcPassword: 'k72' }, kept, { ...kept, rfc: 'XARH900101K72' }],
  ['half a prefix', { rfc: 'TEGR7903', rfcPassword: 'AB1' }, kept, kept],
  ['half a homoclave', { rfc: 'TEGR790314', rfcPassword: 'A' }, kept, kept],
  ['the first half of a first RFC', { rfc: 'TEGR790314', rfcPassword: '' }, { birthdate: kept.birthdate }, {}],
  ['the same day', { birthDate: new Date('1979-03-14T21:00:00-06:00') }, kept, kept],
  [
    'another day, chosen in the evening',
    { birthDate: new Date('1979-03-15T21:00:00-06:00') },
    kept,
    { birthdate: Date.parse('1979-03-15T12:00:00-06:00') },
  ],
])('the lender is sent %s', (_, entered, stored, sent) => {
  // The birth date starts out as the stored one, so the RFC cases leave it unchanged unless they
  // enter their own.
  const values = { birthDate: new Date(kept.birthdate), rfc: '', rfcPassword: '', ...entered };
  // What is expected is written as the difference from what was stored: an empty object means that
  // nothing new is sent.
  expect(prospectOfRfc(values, stored)).toEqual({ ...stored, ...sent });
});
