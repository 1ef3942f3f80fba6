/*
 * Defines the messages that pass between the charge's decisions and the code that acts on them. An
 * event goes into advanceCharge, which gives back a new state and a list of effects. useCharge has
 * each effect performed, and an answer, where there is one, goes back in as the next event under
 * the transactionId of its effect.
 */
import type { POSTerminalTransactionData, PragaEvents } from '@/domain/sales/cardReader';
import type { TransactionEventHistory } from '@/domain/sales/transactions';
import type { SaleRequest } from './saleRequests';

/**
 * Stands in two unions: the reader tells it without a transactionId, while a reversal finished
 * after the screen has gone gives it as an answer, with one.
 */
interface ReversalEnded {
  type: 'reversalEnded';
  isError: boolean;
}

export type ReaderEvent =
  | { type: 'status'; told: PragaEvents['onReturnStatusTransaction'] }
  | { type: 'result'; result: POSTerminalTransactionData }
  | { type: 'card'; binCard: string }
  | { type: 'merchants'; merchants: unknown[] }
  | { type: 'voucher'; signed: boolean }
  | ReversalEnded
  | { type: 'cvvRequested' | 'error' | 'cancelled' | 'disconnected' };

/** How an effect ended. */
export type Answer =
  | ReversalEnded
  | { type: 'kitFailed'; code: string }
  | { type: 'saveFailed'; failure: unknown }
  | {
      type: 'kitRuns' | 'withoutSession' | 'startRejected' | 'cardWaitOver' | 'saved' | 'reversalRejected' | 'stopped';
    };

type ScreenEvent =
  | { type: 'retry'; newTransactionId: string }
  | { type: 'signed'; sign: string }
  | { type: 'opened' | 'back' | 'silence' };

/** An answer names its attempt, since it may come after a retry. The reader's events cannot. */
export type ChargeEvent = ReaderEvent | ScreenEvent | (Answer & { transactionId: string });

/**
 * Spliced into the key that is looked up in EventType, so a new moment needs an entry there for
 * each transaction type.
 */
export type Moment = 'STARTED' | 'SUCCESS' | 'FAILED' | 'CANCELLED';

/** Amounts are pesos as text. */
export type Effect = { transactionId: string } & (
  | { type: 'prepareKit' | 'registerInFlight' | 'awaitCard' | 'stop' | 'seekReader' }
  | { type: 'start'; amount: string }
  | { type: 'pay'; merchant: unknown }
  | { type: 'signVoucher'; folio: string; sign: string }
  | { type: 'save' | 'report'; request: SaleRequest }
  | { type: 'reverse'; amount: string; authId: string; invoice: string }
  | { type: 'cancelInFlight'; reason: string }
  | { type: 'sendHistory'; events: TransactionEventHistory['events'] }
  | { type: 'track'; moment: Moment }
);
