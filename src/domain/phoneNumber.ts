export const PHONE_LENGTH = 10;

/** A typed, pasted or picked number without blanks and country code: "+52 55 1234 5678", "5215512345678". */
export const nationalNumber = (text: string) => text.replace(/\s/g, '').replace(/^\+?521?(?=[2-9]\d{9}$)/, '');

/** A Mexican number as people dial it: ten digits, and no area code begins with 0 or 1. */
export const isMexicanPhoneNumber = (text: string) => /^[2-9]\d{9}$/.test(text);

/** Digits only, and not one digit throughout: that is what people type to get past a field. */
export const variedDigitsRegex = /^(\d)(?!\1+$)\d*$/;

/** The number as its owner writes it. */
export const withoutCountryCode = (phoneNumber: string) => phoneNumber.replace(/^\+52 ?/, '');

/** "5512345678" as "55 1234 5678". */
export const groupPhoneDigits = (digits: string) => digits.replace(/(\d{2})(\d{4})(\d{4})/, '$1 $2 $3');
