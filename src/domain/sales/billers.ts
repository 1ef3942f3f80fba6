import type { Pesos } from '../money';
import type { BillerCategoryType, ClientIdentifierType, UtilitySubcategoryType } from './vocabulary';

export interface BillerElement {
  id: string;
  name: string;
  logo: { uri?: string };
}

/** In pesos. The amount paid lies between `min` and `max` and equals neither. */
export type VariantAmount =
  { type: 'LIST'; amounts: Pesos[] } | { type: 'VARIABLE'; min: Pesos; max: Pesos } | { type: 'FIXED'; value: Pesos };

/** One of the things that a biller sells. */
export interface BillerVariantInfo {
  id: string;
  label: { esMX: string; enUS: string };
  /** Pesos that the customer pays on top. */
  posCommission: Pesos;
  /** With the shortest and the longest reference. */
  clientIdentifier: { type: ClientIdentifierType; min: number; max: number };
  amount: VariantAmount;
}

export interface BillerInfo extends BillerElement {
  category: BillerCategoryType;
  subcategory: UtilitySubcategoryType | null;
  availableRegions: string[];
  canBeCanceled: boolean;
  variants: BillerVariantInfo[];
}

export interface BillAmountRequest {
  clientIdentifier: string;
  billerId: string;
  variantId: string;
}
