import { names } from './names';

export const ValidationStatus = names('REJECTED', 'VALIDATED', 'WAITING_FOR_APPROVAL');
export type ValidationStatus = keyof typeof ValidationStatus;

export const isValidated = (status?: ValidationStatus) => status === ValidationStatus.VALIDATED;
export const isValidationRejected = (status?: ValidationStatus) => status === ValidationStatus.REJECTED;
export const isValidationPending = (status?: ValidationStatus) => status === ValidationStatus.WAITING_FOR_APPROVAL;

/** In the order in which a new shop chooses its kind; the servers spell two of them so. */
export const BusinessCategory = names(
  'GROCERY_STORE_AND_MISCELLANEOUS',
  'CREAMERY',
  'CANDY_STORE_AND_RAW_MATERIALS',
  'PHARMACY_WITH_MINI_MARKET',
  'PHARMACY_WITHOUT_MINI_MARKET',
  'MINI_SUPERMARKET',
  'BAKERY_AND_CANDY_STORE',
  'STATIONARY',
  'STAND',
  'ICE_AND_NON_ALCOHOLIC_BEBERAGES_STORE',
  'BEER_SELLING',
  'CIGARETTE_SELLING',
  'GREENGROCERY',
  'LIQUOR_STORE',
);
export type BusinessCategory = keyof typeof BusinessCategory;
