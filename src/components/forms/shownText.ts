import { capitalizeFirstLetter, convertStringToDateFormatted } from '@/domain/text';

/** What a text field of a form shows for its value. The names of some fields say how they read. */
export function shownText(name: string, value: string | undefined, firstCapitalLetter = false) {
  if (firstCapitalLetter) return capitalizeFirstLetter(value);
  if (name === 'birthdate' || name === 'birthDate') return convertStringToDateFormatted(value);
  if (name === 'rfcPassword') return value?.toUpperCase();
  return value;
}
