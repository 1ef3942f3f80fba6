/*
 * Converts billing profiles between the stored shape, the form and the order, and looks up the
 * texts for their codes. The form helpers walk through the values of `RequestInvoiceKey`, so a
 * field added there is filled and checked without a change to the loops, but needs a default here.
 */
import {
  RequestInvoiceKey,
  type BillingProfile,
  type BillingReason,
  type FiscalRegime,
  type OrderBillingProfile,
} from '@/domain/billing';
import { getRequestInvoiceFieldError, requiredFields, type FieldErrors } from '@/domain/billingChecks';

export const MAX_QUANTITY_BILLING_PROFILE = 2;

export type ProfileForm = Pick<BillingProfile, RequestInvoiceKey>;

export const defaultRequestInvoiceState: ProfileForm = {
  legalUserType: 'PHYSICAL',
  name: '',
  paternalSurname: '',
  maternalSurname: '',
  rfc: '',
  zipCode: '',
  email: '',
  socialReason: '',
  fiscalRegime: '',
  billingReason: '',
};

/**
 * `Object.fromEntries` forgets which keys it was given; the cast is right because each key of the
 * enumeration is visited.
 */
const eachField = <T>(valueOf: (key: RequestInvoiceKey) => T) =>
  Object.fromEntries(Object.values(RequestInvoiceKey).map((key) => [key, valueOf(key)])) as Record<
    RequestInvoiceKey,
    T
  >;

/**
 * Null and missing fields get the default, while an empty text is kept. The ids are dropped here
 * and have to be added again on saving.
 */
export const profileToForm = (profile?: BillingProfile) =>
  eachField((key) => profile?.[key] ?? defaultRequestInvoiceState[key]) as ProfileForm;

export const getInitialErrors = (legalUserType: ProfileForm['legalUserType']): FieldErrors<RequestInvoiceKey> =>
  Object.fromEntries(requiredFields(legalUserType).map((key) => [key, undefined]));

export const checkFields = (form: ProfileForm) =>
  eachField((key) => getRequestInvoiceFieldError(form[key], key, form.legalUserType));

/**
 * Renames one field and passes the others on, `profileId` included.
 */
export const transformProfileToCreateOrder = ({
  shopkeeperNetsuiteId,
  ...profile
}: BillingProfile): OrderBillingProfile => ({ ...profile, userExternalId: shopkeeperNetsuiteId });

/**
 * Undefined for an unknown code as well as for a list not yet read.
 */
export const getDescriptionOfFiscalRegimeByCode = (code: string, regimes?: FiscalRegime[]) =>
  regimes?.find((regime) => regime.code === code)?.description;

export const getTypeOfBillingReasonByCode = (code: string, reasons?: BillingReason[]) =>
  reasons?.find((reason) => reason.code === code)?.type;
