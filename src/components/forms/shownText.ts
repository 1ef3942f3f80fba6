import { convertStringToDateFormatted } from '@/domain/text';

/**
 * What a text field of a form shows for its value: a date by its name, else what was typed. Android writes letters twice
 * that are changed while its keyboard composes them, so capitals are left to the keyboard.
 */
export const shownText = (name: string, value?: string) =>
  name === 'birthdate' || name === 'birthDate' ? convertStringToDateFormatted(value) : value;
