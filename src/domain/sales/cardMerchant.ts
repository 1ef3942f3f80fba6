import type { MenuOptions } from '../configuration/marketplace';
import { names } from '../names';

export const TpvState = {
  IN_PROCESS_TOLVEK: 'PROCESS_TOLVEK',
  IN_PROCESS_MIT: 'PENDING_PAYMENT',
  DONE: 'DONE',
  ERROR: 'ERROR',
} as const;
export const TpvRegisterState = names('REGISTERED', 'UNREGISTERED', 'ACTIVE', 'INACTIVE');
export const BusinessRegistrationStatus = names('UNREGISTERED', 'REGISTERED');
export type BusinessRegistrationStatus = keyof typeof BusinessRegistrationStatus;
export const BusinessStatus = names('PROCESS_TOLVEK');
export const CountryTPV = names('MX');

/* Moments are milliseconds since 1970. */

export interface RegisterBusinessRequest {
  merchant: {
    name: string;
    middleName: string;
    lastName: string;
    mothersName: string;
    /** Day, month and year joined by "/". */
    birthDate: string;
    phoneCityCode: string;
    phoneNumber: string;
    phoneExtension: string;
    cellPhone: string;
    address: {
      street: string;
      externalNumber: string;
      internalNumber: string;
      zipCode: string;
      colony: string;
      municipality: string;
      state: string;
    };
    /** The account's CLABE, without blanks. */
    bankAccount: { account: string; accountType: number };
    /** The shop keeper is the one who receives the money; spelled so here, and only here. */
    checkRecipentResources: boolean;
  };
  tpv: {
    serialNumber: string;
    model: string;
    status: string;
    createdTime: number;
    saleDate: number;
    country: string;
    salesOrderNumber: string;
  };
}

/** The shop's terminal as the service keeps it. For a shop without one any field may be missing. */
export interface POSTerminalInformation {
  businessId: number;
  shopkeeperId: string;
  /** The CLABE that receives the card sales. */
  bankAccount: string;
  serialNumber: string;
  model: string;
  status: string;
  registrationStatus: BusinessRegistrationStatus;
  country: string;
  salesOrderNumber: string;
  createdTime: number;
  saleDate: number;
  registerDate: number;
  activationDate?: number;
}

export interface BusinessRegistration extends POSTerminalInformation {
  _id: string;
}

/** What a refused registration is rejected with. */
export interface BusinessFailure {
  message: string;
  error: true;
  code: string;
}

export interface AssociateTPVRequest {
  businessId: number;
  serialNumber: string;
  model: string;
  createdTime: number;
  country: string;
}

export interface UpdateClabeRequest {
  merchant: { bankAccount: { account: string }; checkRecipientResources: boolean };
}

/** A tax regime: its code and its name. */
export interface FiscalType {
  id: string;
  description: string;
}

export interface FiscalDataRequest {
  rfc: string;
  postalCode: string;
  taxRegimeId: string;
}

export interface ShouldShowBanner {
  showBanner: boolean;
}

export interface TransactionErrorDescriptionRequest {
  isAmex: boolean;
  /** The card reader's rejection code. */
  responseCode: string;
}

export interface TransactionErrorDescription {
  id: string;
  response: string;
  isAmex: boolean;
  canBeDisplayed: boolean;
  userText: string;
}

/** What is open to the shop: the services agree. */
export type PaymentFeatures = MenuOptions;

export interface MerchantCheck {
  /** Digits. */
  businessId: string;
}

export interface TerminalOrderCheck {
  hasTpvOrder: boolean;
  quantity: number;
}
