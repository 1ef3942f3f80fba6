import { names } from '../names';

export const CardBrand = names('AMEX', 'MASTERCARD', 'VISA');
export type CardBrand = keyof typeof CardBrand;

/** CARD is a credit card. */
export const CardType = names('CARD', 'DEBIT', 'UNKNOWN');
export type CardType = keyof typeof CardType;

const numbered = Array.from({ length: 33 }, (_, index) => `PRAGA_E${String(index + 1).padStart(3, '0')}`);

/** PRAGA_E001 to PRAGA_E033, and the general one, which is spelled so. */
export const POSTerminalErrorCode: Readonly<Record<string, string>> = names(...numbered, 'PRAGE_GENERAL');
export type POSTerminalErrorCode = string;

/** What may happen to a card attempt; the servers spell RECONCILIED so. */
export const POSTerminalTransactionsEventHistoryType = names(
  'ARCUS_DEBT_PAID',
  'ARCUS_OPENED',
  'ARCUS_REJECTED',
  'CANCELLED_TRANSACTION',
  'ENDED_TRANSACTION',
  'GETNET_DEBT_PAID',
  'OPENED_TRANSACTION',
  'PENDING_SHOPKEEPER_DISPERSION',
  'PERFORMING_SHOPKEEPER_DISPERSION',
  'PHAROS_DEBT_PAID',
  'PRAGA_CANCEL_ENDED',
  'PRAGA_CANCEL_STARTED',
  'PRAGA_CLOSED',
  'PRAGA_OPENED',
  'PRAGA_REJECTED',
  'RECONCILIED_WITH_ARCUS',
  'REJECTED_TRANSACTION',
  'SHOPKEEPER_DEBT_PAID',
  'SHOPKEEPER_DISPERSED',
  'SHOPKEEPER_DISPERSION_FAILED',
);
export type POSTerminalTransactionsEventHistoryType = keyof typeof POSTerminalTransactionsEventHistoryType;
