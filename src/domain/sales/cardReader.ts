import { names } from '../names';
import { CardBrand, CardType, type POSTerminalDeviceDetail, type POSTerminalHardwareInfo } from './cardTerminal';
import { TransactionType } from './vocabulary';

/* The words of the card reader's kit, and the records that it hands over. */

export const PragaTransactionType = TransactionType;
export type PragaTransactionType = TransactionType;

export const PragaTransactionStatus = names(
  'STARTING_TRANSACTION',
  'WAITING_CARD',
  'WAITING_PIN',
  'READING_CARD',
  'SWIPED_CARD',
  'APPROACHED_CARD',
  'PLEASE_WAIT',
  'PROCESSING',
  'WAITING_AUTHORIZATION',
  'TRANSACTION_FINISHED',
  'TRANSACTION_CANCELLED',
  'TRANSACTION_SUCCESSFUL',
  'TRANSACTION_DECLINED',
  'WITHDRAW_CARD',
);
export type PragaTransactionStatus = keyof typeof PragaTransactionStatus;

export const PragaStatusError = names(
  'HAS_NOT_BUSINESS_ID',
  'SERVICE_ERROR',
  'NO_CONNECTED',
  'SDK_ERROR',
  'TRANSACTION_DECLINED',
);
export type PragaStatusError = keyof typeof PragaStatusError;

/** What a shop keeper reads out to the help desk. */
export const mapPragaStatusErrorCode = {
  HAS_NOT_BUSINESS_ID: 'PRG_T10',
  NO_CONNECTED: 'PRG_T20',
  SERVICE_ERROR: 'TVK_T10',
  SDK_ERROR: 'PRG_T30',
  TRANSACTION_DECLINED: 'PRG_T40',
} as const satisfies Record<PragaStatusError, string>;

export const TPVPairingStatus = names('CONNECTING', 'ERROR', 'SUCCESS');
export type TPVPairingStatus = keyof typeof TPVPairingStatus;

export const PragaTPVEnvironment = names('DEV', 'QA', 'PROD');
export const PragaScanProcess = names('SCANNING', 'CANCELED', 'FINISHED');
export const PragaRedingType = names('CONTACTLESS', 'CHIP', 'SWIPE');
export const PragaTypeTransaction = names('SELL', 'CANCELLATION', 'ERROR', 'PAYMENTLINK');

export interface PragaConfiguration {
  apiKey?: string;
  encryptionKey?: string;
  userCode?: string;
  businessID: number;
  environment?: string;
}

/** How a charge ended on the reader. */
export interface POSTerminalTransactionData {
  approved: boolean;
  /** With this or the next an approved charge needs no signature. */
  isChipPin: boolean;
  isQPS: boolean;
  auth: string;
  /** The kit's invoice number. */
  folio: string;
  /** Card type, issuing bank and brand, joined by "/"; may be empty. */
  ccType: string;
  /** The processor's response code. */
  errorCode: string;
  errorDescription: string;
}

export interface POSTerminalCardInformation {
  /** The masked card number. */
  binCard: string;
}

/** What the kit tells, by the name of the event. No event says which attempt it belongs to. */
export interface PragaEvents {
  onDeviceDiscovered: { devices: POSTerminalDeviceDetail[] };
  onDeviceConnected: { connected: boolean };
  onReturnDeviceInfo: POSTerminalHardwareInfo;
  onReturnMerchants: { merchants: unknown[] };
  onReturnCardInformation: POSTerminalCardInformation;
  onReturnStatusTransaction: { status: PragaTransactionStatus };
  onReturnTransactionResult: POSTerminalTransactionData;
  onRequestAmexCVV: unknown;
  onCancelTPVTransaction: unknown;
  onError: unknown;
  onReturnSignVoucher: { signed: boolean };
  onReturnVoucher: { voucher: unknown };
  onReturnCancelTransaction: { pragaError?: { isError: boolean } };
}

type WithCard = Pick<POSTerminalTransactionData, 'ccType'>;

export const getCardTypeFromPOSTerminalTransactionData = ({ ccType }: WithCard) =>
  ccType.split('/')[0] === 'DEBITO' ? CardType.DEBIT : CardType.CARD;

export function getCardBrandFromPOSTerminalTransactionData({ ccType }: WithCard) {
  const brand = ccType.split('/')[2] ?? '';
  if (brand === 'PENDING' || brand.toLowerCase() === 'amex') return CardBrand.AMEX;
  return brand.toLowerCase() === 'mastercard' ? CardBrand.MASTERCARD : CardBrand.VISA;
}

export const getCardIssueBankFromPOSTerminalTransactionData = ({ ccType }: WithCard) =>
  ccType ? ccType.split('/')[1] : '';
