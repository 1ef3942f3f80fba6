import { differenceInDays } from 'date-fns/differenceInDays';
import { formatInSpanish } from '@/domain/dates';
import type { PropagaTransaction, PropagaTransactionsResponseSummary as Summary } from '@/domain/financing/propaga';
import { CREDIT_PAYMENT_STATUS, type PROPAGA_TRANSACTION_STATUS } from '@/domain/financing/vocabulary';
import type { Cents } from '@/domain/money';
import { capitalizeAllFirstLetters } from '@/domain/text';

export type TransactionsByState = Record<PROPAGA_TRANSACTION_STATUS, PropagaTransaction[]>;

const { NO_ORDERS_PLACED, NO_OVERDUE_OR_UPCOMING_PAYMENTS, WITH_OVERDUE_PAYMENTS, WITH_UPCOMING_PAYMENTS } =
  CREDIT_PAYMENT_STATUS;

/** A credit is overdue when the lender charges for lateness, whatever has expired. */
export function getPaymentStatus({ totalTransactions, latePaymentInterest, nextOrderToPay }: Partial<Summary>) {
  if (!totalTransactions) return NO_ORDERS_PLACED;
  if (latePaymentInterest) return WITH_OVERDUE_PAYMENTS;
  return nextOrderToPay ? WITH_UPCOMING_PAYMENTS : NO_OVERDUE_OR_UPCOMING_PAYMENTS;
}

export const hasPaymentsDue = (status: CREDIT_PAYMENT_STATUS) =>
  status === WITH_OVERDUE_PAYMENTS || status === WITH_UPCOMING_PAYMENTS;

export const getAmountToPay = (summary: Summary, status: CREDIT_PAYMENT_STATUS): Cents =>
  summary.totalAmountToPayExpired +
  summary.totalAmountToPayUpComing +
  (status === WITH_OVERDUE_PAYMENTS ? (summary.latePaymentInterest ?? 0) : 0);

/** Whole days. */
const SOON = 5;

export const isPaymentSoon = (due: Date, now: Date) => differenceInDays(due, now) < SOON;

/** "05 Oct" */
export const getFormattedNextPaymentDate = (date: Date) => capitalizeAllFirstLetters(formatInSpanish(date, 'dd MMM'));

/** "05 Oct 23" */
export const getFormattedTransactionListItemDate = (date: Date | null) =>
  date ? capitalizeAllFirstLetters(formatInSpanish(date, 'dd MMM yy')) : '';
