import { AddressErrorType, AddressKey, getAddressFieldError, isRequired } from '@/domain/shopAddress';
import { arrayOfStringsToCommasSeparatedString } from '@/domain/text';
import type { PlaceAddress } from '@/ports/places';

interface ShopAddressForm {
  values: Record<AddressKey, string>;
  errors: Partial<Record<AddressKey, AddressErrorType | null>>;
  /** What the person has typed; no place that is found later replaces it. */
  touched: readonly AddressKey[];
}

export const addressKeys = Object.values(AddressKey);

export const emptyForm: ShopAddressForm = {
  values: {
    street: '',
    number: '',
    interiorNumber: '',
    zipCode: '',
    colonyOrNeighborhood: '',
    delegation: '',
    state: '',
  },
  errors: {},
  touched: [],
};

export const edited = (form: ShopAddressForm, key: AddressKey, value: string): ShopAddressForm => ({
  values: { ...form.values, [key]: value },
  errors: { ...form.errors, [key]: null },
  touched: [...form.touched, key],
});

export const checked = (form: ShopAddressForm, keys: readonly AddressKey[] = addressKeys): ShopAddressForm => ({
  ...form,
  errors: {
    ...form.errors,
    ...Object.fromEntries(keys.map((key) => [key, getAddressFieldError(form.values[key], key, isRequired(key))])),
  },
});

export const firstFault = ({ errors }: ShopAddressForm) => addressKeys.find((key) => errors[key]);

/** Takes what is known of a place into the fields that nobody has typed in. Its interior number is a guess. */
export function filled(form: ShopAddressForm, { city, interiorNumber: _, ...place }: PlaceAddress): ShopAddressForm {
  const found = { ...place, delegation: city };
  const free = addressKeys.filter((key) => key in found && !form.touched.includes(key)) as (keyof typeof found)[];
  return {
    ...form,
    values: { ...form.values, ...Object.fromEntries(free.map((key) => [key, found[key]])) },
    errors: { ...form.errors, ...Object.fromEntries(free.map((key) => [key, null])) },
  };
}

/** Marks the postal code as not served, unless another one stands there by now. */
export const notServed = (form: ShopAddressForm, zipCode: string): ShopAddressForm =>
  form.values.zipCode === zipCode ? { ...form, errors: { ...form.errors, zipCode: AddressErrorType.FORMAT } } : form;

/** The address in one line, without the interior number. */
export const addressLine = ({ values }: ShopAddressForm) =>
  arrayOfStringsToCommasSeparatedString([
    values.street,
    values.number,
    values.colonyOrNeighborhood,
    values.zipCode,
    values.delegation,
    values.state,
  ]);
