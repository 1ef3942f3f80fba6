import type { Pesos } from '../money';
/** A bank at whose counter the shop can add funds. */
export interface ServicePaymentBank {
  bankId: number;
  bankName: string;
  label: string;
  branch: string;
  accountNumber: string;
  accountName: string;
  clabe?: string;
  /** What this bank calls the deposit's reference. */
  field: string;
  /** How to find it on the voucher. */
  legend: string;
  hasReference: boolean;
  paymentMethod: string;
  /** In digits. */
  referenceSize?: { min: number; max: number };
}

export interface BankDeposit {
  /** The bank's id as text. */
  idBankAccount: string;
  reference: string;
  /** Pesos. */
  amount: Pesos;
  /** ISO 8601. */
  dateTime: string;
}

export interface BankDepositResult {
  success: boolean;
  message: string;
}

/** The deposits that the shop reported for one day. */
export interface AccreditationDay {
  /** "2023-03-29" */
  date: string;
  list: { amount: Pesos; reference: string }[];
}
