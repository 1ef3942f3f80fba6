import type { POSTerminalTransactionData } from '@/domain/sales/cardReader';
import type { TransactionEventHistory } from '@/domain/sales/transactions';
import { isServiceTransaction } from '@/domain/sales/vocabulary';
import type { PaymentTPVParams } from '@/navigation/saleParams';

export type Outcome =
  | { view: 'decline'; code: string; isAmex: boolean }
  /** `card` is set where the card was, or may have been, charged: nobody must be invited to charge it again. */
  | { view: 'error'; code: string; card?: 'unknown' | 'charged' };

/** What an attempt tells the transactions service: one sale or one failure report, never both and never twice. */
type Message =
  | { kind: 'report'; stage: 'awaitingCard' | 'sent' }
  | { kind: 'sale'; stage: 'awaitingCard' | 'sent' | 'accepted' | 'failed' }
  | { kind: 'sale'; stage: 'reversing' | 'reversed'; refusalCode: string };

export interface Attempt {
  transactionId: string;
  /** The reader is at this charge. What it tells otherwise belongs to another. */
  isStarted: boolean;
  /** What the reader last asked for; nothing between a retry and the reader's new start. */
  step?: 'card' | 'pin' | 'cvv' | 'validation';
  /** `sendPay` has gone out, which is what charges the card: without the bank's answer nobody knows whether it did. */
  hasPaid: boolean;
  /** Since then the reader has not turned to the card again: a further list of merchants is the first one told twice. */
  isPaying: boolean;
  /** The reader has said "successful", whether or not its result has come. */
  isToldSuccessful: boolean;
  /** After a retry: the former attempt's decline may still be on its way. */
  ignoresDeclines: boolean;
  isInFlightCancelled: boolean;
  /** The person has gone back, and the reader is being stopped. */
  isStopping: boolean;
  result?: POSTerminalTransactionData;
  binCard?: string;
  isSignatureDue: boolean;
  message?: Message;
  outcome?: Outcome;
  events: TransactionEventHistory['events'];
}

export interface ChargeState {
  sale: PaymentTPVParams;
  attempt: Attempt;
  /** The ids of the earlier attempts, oldest first. */
  transactionIdHistory: string[];
  /** The screen is to go back. */
  isClosed: boolean;
}

export const newAttempt = (transactionId: string, isRetry: boolean): Attempt => ({
  transactionId,
  isStarted: false,
  step: isRetry ? undefined : 'card',
  hasPaid: false,
  isPaying: false,
  isToldSuccessful: false,
  ignoresDeclines: isRetry,
  isInFlightCancelled: false,
  isStopping: false,
  isSignatureDue: false,
  events: [],
});

export const newCharge = (sale: PaymentTPVParams, transactionId: string): ChargeState => ({
  sale,
  attempt: newAttempt(transactionId, false),
  transactionIdHistory: [],
  isClosed: false,
});

type ChargeView = NonNullable<Attempt['step']> | Outcome['view'] | 'signature' | 'success' | 'waiting';

/** The one view that an attempt shows. */
export function viewOf({ outcome, isSignatureDue, message, result, isStopping, step }: Attempt): ChargeView {
  if (outcome) return outcome.view;
  if (isSignatureDue) return 'signature';
  if (message?.stage === 'accepted') return 'success';
  if (result) return 'validation';
  return isStopping || !step ? 'waiting' : step;
}

/** Whether only the bank or the service is waited for. Until the payment the customer may take any time at the reader. */
export function awaitsAnswer(attempt: Attempt) {
  const view = viewOf(attempt);
  return (
    view === 'validation' || ((attempt.hasPaid || attempt.isToldSuccessful) && view === (attempt.step ?? 'waiting'))
  );
}

/**
 * Whether going back needs more than leaving: the reader may be at work, the sale is not saved yet, or the screen is
 * about to go back by itself.
 */
export const holdsBack = ({ attempt, isClosed }: ChargeState) =>
  isClosed || (!attempt.outcome && viewOf(attempt) !== 'success');

/** It ended without a success although the card was, or may have been, charged. */
export const mayBeCharged = ({ attempt: { outcome } }: ChargeState) =>
  outcome?.view === 'error' && Boolean(outcome.card);

/** The card of a biller sale was, or may have been, charged: its filled form lies below, ready to charge again. */
export const endsAtHome = (state: ChargeState) =>
  isServiceTransaction(state.sale) && (viewOf(state.attempt) === 'success' || mayBeCharged(state));
