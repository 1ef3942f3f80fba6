import type { RequestCreditType } from '../src/domain/financing/vocabulary';

export interface SampleCredit {
  /** The lender that offers or gives it. */
  lender?: RequestCreditType;
  /** Pesos. */
  creditLimit: number;
  /** The application has been approved: the credit can be used. */
  isApproved: boolean;
}

/** What the lenders give and offer, by account; the others have nothing. */
export const sampleCredits: Record<string, SampleCredit> = {
  rosa: { lender: 'PROPAGA', creditLimit: 20000, isApproved: true },
  tomas: { lender: 'PROPAGA', creditLimit: 10000, isApproved: true },
  elena: { lender: 'GIRO', creditLimit: 15000, isApproved: false },
  pilar: { lender: 'PROPAGA', creditLimit: 20000, isApproved: false },
};
