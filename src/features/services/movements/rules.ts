import { subDays } from 'date-fns/subDays';
import { formatInSpanish, isSameDate } from '@/domain/dates';
import { parseBillerName } from '@/domain/services/billers';
import type { PaymentMovement, PaymentMovements } from '@/domain/services/movements';
import type { ServiceReceipt } from '@/domain/services/sale';
import { PaymentTransactionState } from '@/domain/services/vocabulary';

export type MovementsDay = PaymentMovements['months'][number]['days'][number];

export interface MonthOption {
  /** From 0 to 11. */
  monthIndex: number;
  year: number;
  label: string;
}

function monthOption(year: number, monthIndex: number): MonthOption {
  const first = new Date(year, monthIndex, 1);
  return { monthIndex: first.getMonth(), year: first.getFullYear(), label: formatInSpanish(first, 'MMMM') };
}

export const getPreviousMonth = ({ year, monthIndex }: MonthOption) => monthOption(year, monthIndex - 1);

/** The present month and the five before it. */
export function buildSelectMonthOptions(now: Date) {
  const options = [monthOption(now.getFullYear(), now.getMonth())];
  while (options.length < 6) options.push(getPreviousMonth(options[options.length - 1]!));
  return options;
}

/** `date` is the day's local midnight. */
export function dayHeading(date: Date, words: { today: string; yesterday: string }, now: Date) {
  if (isSameDate(date, now)) return words.today;
  return isSameDate(date, subDays(now, 1)) ? words.yesterday : formatInSpanish(date, 'dd MMM yyyy');
}

interface ByState<T> {
  item: Pick<PaymentMovement, 'state' | 'success'>;
  success: T;
  failed: T;
  pending: T;
}

export function getTransactionItemState<T>({ success, failed, pending, item }: ByState<T>) {
  if (item.state === PaymentTransactionState.PENDING) return pending;
  return item.success ? success : failed;
}

export const receiptOf = (movement: PaymentMovement): ServiceReceipt => ({
  success: movement.success,
  amountToPay: movement.amount,
  comissionAmount: movement.comissionAmount,
  profit: movement.profit,
  concept: movement.variant,
  date: movement.date,
  billerName: parseBillerName(movement.biller),
  bilerImage: movement.logo,
  reference: movement.reference,
  isTelecomPrepaid: movement.isTelecomPrepaid,
  authorizationId: movement.authorizationId,
  legend: movement.legend,
  idTransaction: movement.idTransaction,
  message: movement.message,
  pin: movement.pin,
});
