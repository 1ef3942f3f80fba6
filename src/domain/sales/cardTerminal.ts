import { names } from '../names';

export const CardBrand = names('AMEX', 'MASTERCARD', 'VISA');
export type CardBrand = keyof typeof CardBrand;

/** CARD is a credit card. */
export const CardType = names('CARD', 'DEBIT', 'UNKNOWN');
export type CardType = keyof typeof CardType;

const codes = (prefix: string, first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => `${prefix}${String(first + index).padStart(3, '0')}`);

/** The codes of the card reader's kit, in its own order and spelling. */
export const POSTerminalErrorCode: Readonly<Record<string, string>> = names(
  ...codes('PRAGA_E', 1, 51),
  ...codes('PRAGA_E0', 152, 155),
  ...codes('PRAGA_E', 52, 61),
  'PRAGA_506',
  ...codes('PRAGA_E', 63, 79),
  'PRAGA_E090',
  ...codes('PRAGA_E0', 131, 151),
  'PRAGE_GENERAL',
);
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

/** Whether the shop may charge cards, and under which merchant. */
export interface PragaStatus {
  businessID?: number;
  registered: boolean;
}

/** All texts, as the reader tells them. */
export interface POSTerminalHardwareInfo {
  serialNumber: string;
  modelDevice: string;
  /** Ends in "%". */
  levelBattery: string;
  bootLoaderVersion: string;
  firmwareVersion: string;
  hardwareVersion: string;
}

/** A card reader nearby. */
export interface POSTerminalDeviceDetail {
  name: string;
  address: string;
  isBonded: boolean;
}

/** The card reader that belongs to this phone. */
export interface TPVStatus {
  connected: boolean;
  allowReconnection: boolean;
  hardwareInfo?: POSTerminalHardwareInfo | null;
  /** The reader that was chosen from those nearby. */
  detail?: POSTerminalDeviceDetail | null;
}
