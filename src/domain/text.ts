import { groupPhoneDigits } from './phoneNumber';

export const removeSpaces = (text: string) => text.replace(/\s/g, '');

/** A code without the blanks and hyphens that people and papers put into it. */
export const withoutGaps = (text: string) => text.replace(/[\s-]/g, '');

/** A form as it is judged and sent: keyboards add a blank behind a word. */
export const withoutOuterBlanks = <Form extends object>(form: Form) =>
  Object.fromEntries(
    Object.entries(form).map(([key, value]) => [key, typeof value === 'string' ? value.trim() : (value as unknown)]),
  ) as Form;

export const digitsOf = (text: string) => text.replace(/\D/g, '');

export const capitalizeFirstLetter = (text?: string) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

export const capitalizeAllFirstLetters = (text: string) => text.split(/\s/).map(capitalizeFirstLetter).join(' ');

/** "5512345678" as "+52 55 1234 5678". */
export const parsePhoneNumber = (digits: string) => `+52 ${groupPhoneDigits(digits)}`;

export const arrayOfStringsToCommasSeparatedString = (texts: (string | undefined | null)[]) =>
  texts.filter(Boolean).join(', ');

/** The typing mask of a DD/MM/YYYY field, applied at every change. */
export function convertStringToDateFormatted(text?: string): string {
  if (!text) return '';
  const typed = text.replaceAll('/', '');
  if (!/^\d*$/.test(typed)) return typed.slice(0, -1);
  if (typed.length < 3) return text;
  const [day, month, year] = [typed.slice(0, 2), typed.slice(2, 4), typed.slice(4)];
  return [day, month, year].filter(Boolean).join('/');
}

/** A lookup table with each text as a key. */
export const stringArrayToHashTable = (texts: string[]): Record<string, true> =>
  Object.fromEntries(texts.map((text) => [text, true as const]));
