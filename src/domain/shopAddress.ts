export const ZIP_CODE_LENGTH = 5;

/** A postal code as it is typed: digits alone, leading zeros included. */
export const isValidZipCode = (text: string) => /^\d{5}$/.test(text);

/** The fields of a shop's address, in the order in which they are asked for. */
export const AddressKey = {
  STREET: 'street',
  NUMBER: 'number',
  INTERIOR_NUMBER: 'interiorNumber',
  ZIP_CODE: 'zipCode',
  COLONY_OR_NEIGHBORHOOD: 'colonyOrNeighborhood',
  DELEGATION: 'delegation',
  STATE: 'state',
} as const;
export type AddressKey = (typeof AddressKey)[keyof typeof AddressKey];

export const AddressErrorType = { FORMAT: 'format', MISSING: 'missing' } as const;
export type AddressErrorType = (typeof AddressErrorType)[keyof typeof AddressErrorType];

export const isMissingError = (error?: AddressErrorType | null) => error === AddressErrorType.MISSING;

type Rule = (value: string, required?: boolean) => boolean;

/** What need not be given may be blank. */
const orBlank =
  (holds: (value: string) => boolean): Rule =>
  (value, required = true) =>
    (!required && !value.trim()) || holds(value);

/** Letters and blanks. */
export const isValidTextField = orBlank((value) => /^[A-Za-zÁÉÍÓÚáéíóúÑñ ]+$/.test(value));
/** Letters, digits and blanks. */
export const isValidTextFieldWithNumber = orBlank((value) => /^[A-Za-zÁÉÍÓÚáéíóúÑñ0-9 ]+$/.test(value));
/** Looser than that of a typed postal code; whether the zone is served decides. */
const isWholeNumber = orBlank((value) => value.length === ZIP_CODE_LENGTH && Number.isInteger(Number(value)));

const rules: Record<AddressKey, Rule> = {
  street: isValidTextField,
  number: isValidTextFieldWithNumber,
  interiorNumber: isValidTextFieldWithNumber,
  zipCode: isWholeNumber,
  colonyOrNeighborhood: isValidTextFieldWithNumber,
  delegation: isValidTextField,
  state: isValidTextField,
};

export const isRequired = (key: AddressKey) => key !== AddressKey.INTERIOR_NUMBER;

export function getAddressFieldError(value: string, key: AddressKey, required = true): AddressErrorType | null {
  if (required && !value.trim()) return AddressErrorType.MISSING;
  return rules[key](value, required) ? null : AddressErrorType.FORMAT;
}
