import type { RequestCreditType, PROPAGA_TRANSACTION_STATUS } from '../src/domain/financing/vocabulary';

/** A purchase on credit. */
export interface SamplePurchase {
  orderId: string;
  /** Whole cents, without interest. */
  amount: number;
  state: PROPAGA_TRANSACTION_STATUS;
  /** Days until it is due; negative once it is late. */
  dueIn: number;
}

export interface SampleCredit {
  preAuthorized?: RequestCreditType;
  /** Pesos. */
  creditLimit: number;
  /** The application has been approved: the credit can be used. */
  isApproved: boolean;
  purchases: SamplePurchase[];
}

/** What the lenders offer, by account; the others have no offer. */
export const sampleCredits: Record<string, SampleCredit> = {
  rosa: { preAuthorized: 'PROPAGA', creditLimit: 20000, isApproved: false, purchases: [] },
  elena: { preAuthorized: 'GIRO', creditLimit: 15000, isApproved: false, purchases: [] },
  tomas: {
    preAuthorized: 'PROPAGA',
    creditLimit: 10000,
    isApproved: true,
    purchases: [
      { orderId: 'credit-order-1', amount: 100000, state: 'EXPIRED', dueIn: -9 },
      { orderId: 'credit-order-2', amount: 205000, state: 'TO_PAY', dueIn: 3 },
      { orderId: 'credit-order-3', amount: 84500, state: 'TO_PAY', dueIn: 12 },
      { orderId: 'credit-order-4', amount: 132000, state: 'PAID', dueIn: -40 },
    ],
  },
};

/** In percent of a purchase. */
export const CREDIT_INTEREST = 3.5;
export const DAYS_TO_PAY = 15;
