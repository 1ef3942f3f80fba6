import type { PersonalInformationChange } from '@/domain/session/account';
import type { UserInformation } from '@/domain/session/UserInformation';

export type Mode = 'registration' | 'personalData' | 'bankAccount';

/** Whole numbers without leading zeros, the month from 1 to 12; all empty until a date is known. */
export interface BirthDate {
  day: string;
  month: string;
  year: string;
}

interface InformationValues {
  name: string;
  fatherLastName: string;
  motherLastName: string;
  birthDate: BirthDate;
  email: string;
  /* Both as shown, with the blanks of the mask. */
  clabeAccount: string;
  repeatClabeAccount: string;
}
export type TextKey = Exclude<keyof InformationValues, 'birthDate'>;

export interface InformationForm {
  values: InformationValues;
  flags: Partial<Record<keyof InformationValues, boolean>>;
  /** Where a field shows another hint than its first one. */
  hints: Partial<Record<TextKey, 'invalid' | 'different'>>;
  checkRecipientResources: boolean;
  acceptsTerms: boolean;
}

export const NAME_KEYS = ['name', 'fatherLastName', 'motherLastName'] as const;

export const validateText = (text: string) => /^[a-z ñáéíóúü]*$/i.test(text);
export const validateEmail = (text: string) => /^[\w.-]+@([\w-]+\.)+[\w-]{2,4}$/.test(text);
export const validateClabeAccount = (text: string) => /^\d{18}$/.test(text.replaceAll(' ', ''));

const birthDate = (year: number, monthIndex: number, day: number): BirthDate => ({
  day: String(day),
  month: String(monthIndex + 1),
  year: String(year),
});
export const birthDateOf = (date: Date) => birthDate(date.getFullYear(), date.getMonth(), date.getDate());
export const dateOf = ({ day, month, year }: BirthDate) =>
  day ? new Date(Number(year), Number(month) - 1, Number(day)) : undefined;

export function startingForm({ profile, email }: UserInformation): InformationForm {
  // Stored at midnight UTC, which in Mexico is the day before.
  const born = new Date(profile.birthDate);
  return {
    values: {
      name: profile.name,
      fatherLastName: profile.fatherLastName,
      motherLastName: profile.motherLastName,
      birthDate: Number.isNaN(born.getTime())
        ? { day: '', month: '', year: '' }
        : birthDate(born.getUTCFullYear(), born.getUTCMonth(), born.getUTCDate()),
      email: email ?? '',
      clabeAccount: '',
      repeatClabeAccount: '',
    },
    flags: {},
    hints: {},
    checkRecipientResources: false,
    acceptsTerms: false,
  };
}

/** Keyboards add a blank behind a word that they complete. */
const isValidEmailEntry = (text: string) => text.trim() === '' || validateEmail(text.trim());

/** The form after a key stroke in one of its fields. */
export function typeInto(form: InformationForm, key: TextKey, text: string): InformationForm {
  const next = { ...form, values: { ...form.values, [key]: text }, flags: { ...form.flags }, hints: { ...form.hints } };
  const judge = (field: TextKey, hint?: 'invalid' | 'different', isFlagged = Boolean(hint)) => {
    next.hints[field] = hint;
    next.flags[field] = isFlagged;
  };
  const unless = (passes: boolean) => (passes ? undefined : 'invalid');
  const { clabeAccount, repeatClabeAccount } = next.values;
  const differs = clabeAccount !== repeatClabeAccount;

  if (key === 'clabeAccount') {
    const passes = validateClabeAccount(text);
    judge(key, unless(passes));
    judge('repeatClabeAccount', repeatClabeAccount && passes && differs ? 'different' : undefined);
  } else if (key === 'repeatClabeAccount') {
    if (!clabeAccount) judge(key, unless(validateClabeAccount(text)));
    else if (differs) judge(key, 'different');
    else judge(key, unless(validateClabeAccount(text)), false);
  } else {
    judge(key, unless(key === 'email' ? isValidEmailEntry(text) : validateText(text)));
  }
  return next;
}

/** Whether the button takes a press. */
export function isFilledIn({ values, checkRecipientResources, acceptsTerms }: InformationForm, mode: Mode) {
  if (mode === 'personalData') return true;
  const isKnown = Boolean(values.birthDate.day) && NAME_KEYS.every((key) => values[key].trim());
  const hasAccount = values.clabeAccount !== '' && values.clabeAccount === values.repeatClabeAccount;
  return (isKnown || mode === 'bankAccount') && hasAccount && checkRecipientResources && acceptsTerms;
}

/** The flags after a press of the button. With any of them set nothing is sent. */
export function flagsOnPress({ values }: InformationForm, mode: Mode): InformationForm['flags'] {
  const { clabeAccount, repeatClabeAccount, email } = values;
  const person = {
    ...Object.fromEntries(NAME_KEYS.map((key) => [key, !values[key].trim() || !validateText(values[key])])),
    birthDate: !values.birthDate.day,
  };
  const account = {
    clabeAccount: !validateClabeAccount(clabeAccount),
    repeatClabeAccount: !validateClabeAccount(repeatClabeAccount) || repeatClabeAccount !== clabeAccount,
  };
  if (mode === 'personalData') return { ...person, email: !isValidEmailEntry(email) };
  return mode === 'bankAccount' ? account : { ...person, ...account };
}

export const hasChanges = (form: InformationForm, start: InformationForm) =>
  form.checkRecipientResources || JSON.stringify(form.values) !== JSON.stringify(start.values);

export function personalInformationBody(values: InformationValues): PersonalInformationChange {
  const { name, fatherLastName, motherLastName } = values;
  const { day, month, year } = values.birthDate;
  const fullName = `${name} ${fatherLastName} ${motherLastName}`;
  const email = values.email.trim();
  return { fullName, name, fatherLastName, motherLastName, birthDate: `${month}/${day}/${year}`, email };
}
