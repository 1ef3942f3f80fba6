import { names } from '../names';

/** The lenders that may have authorised a shop keeper beforehand. */
export const RequestCreditType = names('PROPAGA', 'GIRO');
export type RequestCreditType = keyof typeof RequestCreditType;

export const RequestCreditResult = names('APPROVED', 'REFUSED');
export type RequestCreditResult = keyof typeof RequestCreditResult;

/** The test group that decides which welcome page a shop keeper sees. */
export const AssignedSegmentation = names('A', 'B');
export type AssignedSegmentation = keyof typeof AssignedSegmentation;

export const FileType = names(
  'TERMS_OF_SERVICE',
  'PRIVACY_AGREEMENT',
  'TERMS_OF_SERVICE_GIRO',
  'PRIVACY_AGREEMENT_GIRO',
  'PRIVACY_AGREEMENT_PROPAGA',
  'TERMS_OF_SERVICE_PROPAGA',
);
export type FileType = keyof typeof FileType;

export const PROPAGA_TRANSACTION_STATUS = names('EXPIRED', 'TO_PAY', 'PENDING', 'PAID', 'CANCELED');
export type PROPAGA_TRANSACTION_STATUS = keyof typeof PROPAGA_TRANSACTION_STATUS;

/** How a shop stands with the payments of its credit. */
export const CREDIT_PAYMENT_STATUS = {
  ...names('NO_ORDERS_PLACED', 'NO_OVERDUE_OR_UPCOMING_PAYMENTS', 'WITH_OVERDUE_PAYMENTS'),
  WITH_UPCOMING_PAYMENTS: 'UPCOMING_PAYMENTS',
} as const;
export type CREDIT_PAYMENT_STATUS = (typeof CREDIT_PAYMENT_STATUS)[keyof typeof CREDIT_PAYMENT_STATUS];

export const ProcessingFinances = names(
  'APPROVED',
  'INCORRECT',
  'EXPIRED',
  'REFUSED',
  'GOOD_NEWS',
  'AWAIT_CONFIRMATION',
  'CREATING_ORDER',
  'GREEN_CHECK',
  'GONE_WRONG',
);
export type ProcessingFinances = keyof typeof ProcessingFinances;

export const Gender = { MASCULINO: 'Masculino', FEMENINO: 'Femenino' } as const;
export type Gender = (typeof Gender)[keyof typeof Gender];

/** How each gender is shown. */
export const mapGender: Record<Gender, string> = { Masculino: 'Masculino', Femenino: 'Femenino' };

export const GiroPersonalInformationKeys = { GENDER: 'gender', MARITAL_STATUS: 'maritalStatus' } as const;
export const GiroPersonalInformationErrorType = { FORMAT: 'format', MISSING: 'missing' } as const;

export const MaritalStatus = {
  CASADO: 'Casado',
  DIVORCIADO: 'Divorciado',
  SOLTERO: 'Soltero',
  UNION_LIBRE: 'Union Libre',
  VIUDO: 'Viudo',
  SEPARADO: 'Separado',
} as const;
export type MaritalStatus = (typeof MaritalStatus)[keyof typeof MaritalStatus];

export const Nationality = { MEXICANA: 'Mexicana' } as const;
export type Nationality = (typeof Nationality)[keyof typeof Nationality];

export const OriginCountry = { MEXICO: 'MEXICO', OTHER: 'Other' } as const;
export type OriginCountry = (typeof OriginCountry)[keyof typeof OriginCountry];

/** The terms that each lender shows to a shop keeper. */
export const lookUpTerms: Record<RequestCreditType, FileType> = {
  PROPAGA: 'TERMS_OF_SERVICE',
  GIRO: 'TERMS_OF_SERVICE_GIRO',
};
