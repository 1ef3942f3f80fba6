import { object, string } from 'yup';
import type { AddressMarker } from '@/domain/location';
import type { AddressDTO } from '@/domain/session/account';
import type { Texts } from '@/texts/esMxLocale';

export const LONGEST_REFERENCES = 120;

/** The fields that the map has filled and nobody can change. */
export const FOUND = ['zipCode', 'state', 'city', 'colonyOrNeighborhood'] as const;
const SHOWN = [...FOUND, 'street', 'number', 'interiorNumber', 'searchAddress'] as const;
export type ShownField = (typeof SHOWN)[number];

/** From the top. It takes the whole state, whose `errors` are changed in place. */
export const firstFault = (state: { errors: Partial<Record<ShownField, unknown>> }) =>
  SHOWN.find((name) => state.errors[name]);

export const addressOfMarker = ({ address, location }: Partial<AddressMarker> = {}): AddressDTO => ({
  city: address?.city ?? '',
  colonyOrNeighborhood: address?.colonyOrNeighborhood ?? '',
  interiorNumber: address?.interiorNumber ?? '',
  number: address?.number ?? '',
  searchAddress: '',
  state: address?.state ?? '',
  street: address?.street ?? '',
  zipCode: address?.zipCode ?? '',
  delegation: address?.city ?? '',
  latitude: location?.latitude ?? 0,
  longitude: location?.longitude ?? 0,
});

/** The range from "#" to "á" holds digits, letters and most signs. */
const TEXT = /^[\s#-áéíñóúü]*$/;
const HOUSE_NUMBER = /^[\dA-Za-z-]*$/;

/** An empty value breaks no rule of form, so that a required field says only that it is required. */
export function getAddressSchema(t: Texts) {
  const { type, required } = t.myBusinessInformation.editScreens.addressScreens.form.fields.validation;
  const matching = (rule: RegExp, message: string) => string().trim().matches(rule, message);
  const text = matching(TEXT, type.text);
  return object({
    zipCode: matching(/^\d*$/, type.numbers).required(required),
    state: text.required(required),
    city: text.required(required),
    colonyOrNeighborhood: text.required(required),
    street: text.required(required),
    number: matching(HOUSE_NUMBER, type.numbers).required(required),
    interiorNumber: matching(HOUSE_NUMBER, type.textAndNumbers),
    searchAddress: text,
  });
}
