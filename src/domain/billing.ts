import { names } from './names';

/** Who an invoice profile is for: an individual or a company. */
export const BillingProfileType = names('PHYSICAL', 'MORAL');
export type BillingProfileType = keyof typeof BillingProfileType;
export const BillingProfileTypeData = Object.values(BillingProfileType);

/** The same two, as the fiscal data name them. */
export const BillingType = names('PHYSICAL_PERSON', 'MORAL_PERSON');
export type BillingType = keyof typeof BillingType;

/** The tax authority's codes for what an invoice is used for. */
export const BillingUsage = names('P01', 'G01', 'G02', 'G03');
export type BillingUsage = keyof typeof BillingUsage;

/** Why an invoice is asked for; each has a text of its own. */
export const BillingReasonType = names(
  'MX_ACQUISITION_OF_GOODS',
  'MX_RETURNS_DISCOUNTS_BONUSES',
  'MX_GENERAL_EXPENSES',
  'MX_BUILDINGS',
  'MX_FURNITURE_OFFICE_EQUIPMENT_FOR_INVESTMENTS',
  'MX_TRANSPORT_EQUIPMENT',
  'MX_COMPUTER_EQUIPMENT_AND_ACCESSORIES',
  'MX_DIES_MOLDS_TOOLING',
  'MX_TELEPHONE_COMMUNICATIONS',
  'MX_SATELLITE_COMMUNICATIONS',
  'MX_OTHER_MACHINERY_AND_EQUIPMENT',
  'MX_MEDICAL_DENTAL_HOSPITAL_FEES',
  'MX_MEDICAL_EXPENSES_FOR_INCAPACITY_OR_DISABILITY',
  'MX_FUNERAL_EXPENSES',
  'MX_DONATIONS',
  'MX_INTEREST_PAID_FOR_MORTGAGE',
  'MX_VOLUNTARY_CONTRIBUTIONS_TO_SAR',
  'MX_PREMIUMS_MEDICAL_EXPENSES_INSURANCE',
  'MX_SCHOOL_TRANSPORTATION_EXPENSES',
  'MX_DEPOSITS_IN_SAVINGS_ACCOUNTS',
  'MX_PAYMENTS_FOR_EDUCATIONAL_SERVICES',
  'MX_TO_DEFINE',
);
export type BillingReasonType = keyof typeof BillingReasonType;

/** The fields of the invoice-profile form, in the order in which they are checked. */
export const RequestInvoiceKey = {
  LEGAL_USER_TYPE: 'legalUserType',
  NAME: 'name',
  PATERNAL_SURNAME: 'paternalSurname',
  MATERNAL_SURNAME: 'maternalSurname',
  RFC: 'rfc',
  ZIPCODE: 'zipCode',
  EMAIL: 'email',
  SOCIAL_REASON: 'socialReason',
  FISCAL_REGIME: 'fiscalRegime',
  BILLING_REASON: 'billingReason',
} as const;
export type RequestInvoiceKey = (typeof RequestInvoiceKey)[keyof typeof RequestInvoiceKey];

/** The fields of the fiscal-data form. */
export const BillingKey = { NAME: 'name', RFC: 'rfc', EMAIL: 'email', TYPE: 'type', USAGE: 'usage' } as const;
export type BillingKey = (typeof BillingKey)[keyof typeof BillingKey];

/** Data to which invoices of orders are made out. A field that the kind of person does not use is empty. */
export interface BillingProfile extends Record<Exclude<RequestInvoiceKey, 'legalUserType'>, string> {
  /** Made on the phone when the profile is created. */
  profileId: string;
  legalUserType: BillingProfileType;
  shopkeeperNetsuiteId: string;
}

/** The shop owner's own data for invoices; the access token carries them. */
export interface FiscalData {
  name: string;
  rfc: string;
  email: string;
  type: BillingType;
  usage: BillingUsage;
}

export interface FiscalDataUpdate extends FiscalData {
  /** The placed order that the invoice is for. */
  orderId?: string;
}

/** A profile as it travels with an order. */
export type OrderBillingProfile = Omit<BillingProfile, 'shopkeeperNetsuiteId'> & { userExternalId: string };

/** A tax regime that a profile may name by its code. */
export interface FiscalRegime {
  code: string;
  description: string;
  type: string;
}

/** A reason for an invoice that a profile may name by its code. */
export interface BillingReason {
  code: string;
  /** The service's words; a user reads the text of the type. */
  description: string;
  /** Without them it is for everybody. */
  allowedFor?: BillingProfileType[];
  type: BillingReasonType;
}
