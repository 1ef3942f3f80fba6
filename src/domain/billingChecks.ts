import {
  BillingKey,
  BillingProfileType,
  BillingType,
  BillingUsage,
  RequestInvoiceKey,
  type BillingReason,
} from './billing';
import { isOneOf } from './names';

export const RequestInvoiceError = { FORMAT: 'format', MISSING: 'missing' } as const;
export type RequestInvoiceError = (typeof RequestInvoiceError)[keyof typeof RequestInvoiceError];
export type BillingErrorType = RequestInvoiceError;

export type FieldErrors<Key extends string> = Partial<Record<Key, RequestInvoiceError>>;

export const isNotEmpty = (text: string) => text.length > 0;
export const isValidName = (text: string) => /^[A-Za-zÁÉÍÓÚáéíóúñÑ ]+$/.test(text);
export const isValidRfc = (text: string) => /^[A-Za-z\d]{12,13}$/.test(text);
/** The invoicing service takes one dot after the at sign. */
export const isValidEmail = (text: string) =>
  /^[\w!#$%&'*+/=?^`.{|}~-]+@[a-z\d-]+\.[a-z\d-]+$/.test(text.trim().toLowerCase());

export const isBillingType = (value: string): value is BillingType => isOneOf(BillingType, value);
export const isBillingUsage = (value: string): value is BillingUsage => isOneOf(BillingUsage, value);

const ofEverybody = ['legalUserType', 'email', 'rfc', 'zipCode', 'fiscalRegime', 'billingReason'] as const;
export const FIELDS_REQUIRED_FOR_PHYSICAL: RequestInvoiceKey[] = [
  ...ofEverybody,
  'name',
  'paternalSurname',
  'maternalSurname',
];
export const FIELDS_REQUIRED_FOR_MORAL: RequestInvoiceKey[] = [...ofEverybody, 'socialReason'];

export const requiredFields = (legalUserType: BillingProfileType) =>
  legalUserType === 'PHYSICAL' ? FIELDS_REQUIRED_FOR_PHYSICAL : FIELDS_REQUIRED_FOR_MORAL;

const checks: Partial<Record<RequestInvoiceKey | BillingKey, (text: string) => boolean>> = {
  name: isValidName,
  paternalSurname: isValidName,
  maternalSurname: isValidName,
  rfc: isValidRfc,
  email: isValidEmail,
};

export function getBillingFieldError(
  value: string | undefined,
  key: RequestInvoiceKey | BillingKey,
): BillingErrorType | undefined {
  if (!value || !isNotEmpty(value.trim())) return RequestInvoiceError.MISSING;
  return checks[key]?.(value) === false ? RequestInvoiceError.FORMAT : undefined;
}

export const getRequestInvoiceFieldError = (
  value: string | undefined,
  key: RequestInvoiceKey,
  legalUserType: BillingProfileType,
) => (requiredFields(legalUserType).includes(key) ? getBillingFieldError(value, key) : undefined);

export const formHasErrors = (errors: FieldErrors<string>) => Object.values(errors).some(Boolean);

export const filterBillingReasonsByUserType = (legalUserType: BillingProfileType, reasons?: BillingReason[]) =>
  reasons?.filter(({ allowedFor }) => allowedFor?.includes(legalUserType) ?? true);
