/** A card that the shop keeper buys with. The card itself is known to the card gateway alone. */
export interface SavedCard {
  id: string;
  /** The card number's first six digits. */
  binId: number;
  /** Its last four. */
  binRest: number;
  /** The brand, such as Visa. */
  type: string;
  /** "05-2027" */
  expirationDate: string;
  currency: string;
  country: string;
  locale: string;
  decision: string;
  status: string;
  ownerId: string;
  tokenId: string;
  signature: string;
  typeSelection: string;
  createdAt: string;
  updatedAt: string;
}

export interface SavedCardsParams {
  numberOfItems: number;
  offset: number;
}

export interface SavedCardsPage extends SavedCardsParams {
  total: number;
  paymentMethods: SavedCard[];
}

export const PaymentProvider = {
  VISA: 'VISA',
  MASTERCARD: 'MASTERCARD',
  AMEX: 'AMERICAN_EXPRESS',
  CARNET: 'CARNET',
  CASH: 'CASH',
} as const;
