import { formatInSpanish } from '../dates';
import { formatPrice, type Pesos } from '../money';

/** Pesos as text: "1,234.50", or "$ 1,234.50" with the sign. */
export const parseDisplayAmount = (amount: Pesos, withSign = false) =>
  withSign ? formatPrice(amount) : formatPrice(amount).replace('$ ', '');

/** By the date's day and time in UTC: a day without a time is read as midnight there, which in Mexico is the day before. */
export const parseDisplayDate = (date: Date, pattern = "dd 'de' MMMM yyyy") =>
  formatInSpanish(new Date(date.getTime() + date.getTimezoneOffset() * 60_000), pattern);

/** A CLABE in groups of 4, 4, 4 and 6 digits. */
export const parseCableAccount = (clabe: string) =>
  [clabe.slice(0, 4), clabe.slice(4, 8), clabe.slice(8, 12), clabe.slice(12)].filter(Boolean).join(' ');

/** The pesos of a typed amount, "$ 1,234.50"; what is no number counts as 0. */
export function amountOrZero(text: string): Pesos {
  const amount = Number(text.replace(/[$,\s]/g, ''));
  return Number.isFinite(amount) ? amount : 0;
}
