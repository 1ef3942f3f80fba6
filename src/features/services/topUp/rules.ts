import { names } from '@/domain/names';
import { PHONE_LENGTH } from '@/domain/phoneNumber';
import { TOP_UP_SUBCATEGORY_TYPE, type BillerService } from '@/domain/services/billers';
import type { ServiceSale } from '@/domain/services/sale';
import { gainOf, saleOf } from '../billers/offers';

interface Provider {
  providerName?: string;
  providerImage?: string;
}

const saleBy = (offer: BillerService, { providerName, providerImage }: Provider): ServiceSale => ({
  ...saleOf(offer),
  name: providerName,
  image: providerImage || null,
  variableAmount: false,
});

/** A bill like any other. The balance pays the commission, so the customer must too. */
export const postpaidSale = (offer: BillerService, provider: Provider): ServiceSale => ({
  ...saleBy(offer, provider),
  gains: gainOf(offer),
  commission: offer.condition?.commission?.amount,
});

/** A top-up's gain is a percentage, whatever type it names. */
export function prepaidSale(offer: BillerService, provider: Provider, phoneNumber: string): ServiceSale {
  const percent = offer.condition?.commission?.shopkeeperCommision?.amount;
  return {
    ...saleBy(offer, provider),
    reference: phoneNumber,
    phoneSubcategoryType: TOP_UP_SUBCATEGORY_TYPE.PREPAID,
    ...(percent ? { gains: (percent / 100) * (offer.variant.amount ?? 0) } : undefined),
  };
}

export const PhoneNumberInput = names('FIRST', 'SECOND');
export type PhoneNumberInput = keyof typeof PhoneNumberInput;

export const PhoneNumberError = names('LENGTH', 'MATCH');
export type PhoneNumberError = keyof typeof PhoneNumberError;

export type PhoneNumbers = Record<PhoneNumberInput, string>;

export function phoneNumberErrors({
  FIRST,
  SECOND,
}: PhoneNumbers): Partial<Record<PhoneNumberInput, PhoneNumberError>> {
  const byLength = ({ length }: string) => (length > 0 && length < PHONE_LENGTH ? PhoneNumberError.LENGTH : undefined);
  const differ = FIRST.length === PHONE_LENGTH && SECOND.length === PHONE_LENGTH && FIRST !== SECOND;
  return { FIRST: byLength(FIRST), SECOND: differ ? PhoneNumberError.MATCH : byLength(SECOND) };
}
