import type { Pesos } from '../money';
import type { AssignedSegmentation, RequestCreditType } from './vocabulary';

/** What Propaga offers; the amounts are pesos as decimal numbers in text. */
export interface PropagaCreditData {
  creditLimit: string;
  creditLimitAvailable: string;
  propagaUserId: string;
  propagaCornerStoreId: string;
}

export interface GiroCreditData {
  creditLimitProvider: Pesos;
}

/** The shop's group in the test of the welcome pages. */
export interface UserSegmentation {
  _id: string;
  netsuiteId: string;
  assignedSegmentation?: AssignedSegmentation;
  /** Milliseconds since 1970. */
  segmentationDate: number;
  segmentationType: string;
}

/** Whether a lender has authorised the shop beforehand, and on which terms. */
export interface CreditStatus {
  id: string;
  customerId: string;
  netsuiteId: string;
  /** ISO 8601 with an offset, like the next. */
  authorizationDate: string;
  authorizationExpirationDate: string;
  /** Absent for a shop without an offer. */
  preAuthorized?: RequestCreditType;
  propagaCreditData?: PropagaCreditData;
  giroCreditData?: GiroCreditData;
  userSegmentation?: UserSegmentation;
}

export interface CreditLimit {
  /** Nobody reads it, and nobody has said whether it is cents or pesos. */
  creditLimit: number;
}

export interface CreditMenuOptions {
  /** The shop keeper has an approved credit. */
  miCreditOption: boolean;
}

export type PropagaCreditRequest = Record<string, unknown>;
