import type { Cents, Pesos } from '@/domain/money';
import { withThousands } from '@/domain/numbers';
import { POS_TERMINAL_CHARGE_LIMITS_DEFAULT } from '@/domain/sales/chargeLimits';
import type { HeldAmounts } from '@/state/holders/amounts';

/* What is typed on the pad is a text of digits whose last two are the cents. */

export const INIT_VALUE = '00';

/** The smallest total that the charge button takes. */
export const MINIMUM_AMOUNT: Pesos = POS_TERMINAL_CHARGE_LIMITS_DEFAULT.minimum / 100;

const tidy = (digits: string) => digits.replace(/^0+/, '').padStart(2, '0');

export const withDigit = (digits: string, digit: string) => tidy(digits + digit);
export const withoutLastDigit = (digits: string) => tidy(digits.slice(0, -1));

/** Once all has been emptied elsewhere, in the list or by a charge in doubt, nothing counts as typed. */
export const typedDigits = (typed: string, { amounts, totalAmount }: HeldAmounts) =>
  amounts.length === 0 && totalAmount === 0 ? INIT_VALUE : typed;

/** The pesos, with one comma at most. */
const nonDecimal = (cents: string) => cents.slice(0, -2).replace(/(\d)(\d{3})$/, '$1,$2') || '0';

const decimal = (cents: string) => cents.padStart(2, '0').slice(-2);

/** Without its sign. */
function formatAmount(value: number | string, decimals = 2, decimalSeparator = '.', thousandsSeparator = ',') {
  const [whole = '0', fraction] = (Math.abs(Number(value)) || 0).toFixed(decimals).split('.');
  return withThousands(whole, thousandsSeparator) + (fraction ? decimalSeparator + fraction : '');
}

export const chargeQuantityDisplayNumber = () => ({ nonDecimal, decimal, formatAmount });

/** 100050 cents are "1,000.50". */
export const displayCents = (cents: Cents) => `${nonDecimal(String(cents))}.${decimal(String(cents))}`;
