import type { Pesos } from '@/domain/money';
import { withDecimalPoint } from '@/domain/numbers';
import type { BillerElement, BillerInfo, BillerVariantInfo as Variant } from '@/domain/sales/billers';
import { isBarCode, isPhoneNumber } from '@/domain/sales/vocabulary';

export interface VariantListOption {
  label: string;
  id: string;
  /** Of a fixed amount. */
  value?: Pesos;
}

const getFixedAmount = ({ amount }: Variant) => (amount.type === 'FIXED' ? amount.value : undefined);
const getListAmounts = ({ amount }: Variant) => (amount.type === 'LIST' ? amount.amounts : []);

export const BillerVariant = {
  isBarCode: (variant: Variant) => isBarCode(variant.clientIdentifier.type),
  isPhoneNumber: (variant: Variant) => isPhoneNumber(variant.clientIdentifier.type),
  hasFixedAmount: ({ amount }: Variant) => amount.type === 'FIXED',
  hasVariableAmount: ({ amount }: Variant) => amount.type === 'VARIABLE',
  hasListAmount: ({ amount }: Variant) => amount.type === 'LIST',
  getFixedAmount,
  /** The whole pesos that lie between the bounds. */
  getAmountRange: ({ amount }: Variant) =>
    amount.type === 'VARIABLE' ? { min: amount.min + 1, max: amount.max - 1 } : undefined,
  isAmountInRange: ({ amount }: Variant, pesos: Pesos) =>
    amount.type === 'VARIABLE' && amount.min < pesos && pesos < amount.max,
  getListAmounts,
  amountToLabelValue: (variant: Variant) => getListAmounts(variant).map((value) => ({ label: String(value), value })),
  amountToValue: (variant: Variant) => getListAmounts(variant).map((value) => ({ value })),
  getCommission: (variant: Variant) => variant.posCommission ?? 0,
  getLabel: (variant: Variant) => variant.label.esMX,
  getClientIdentifierType: (variant: Variant) => variant.clientIdentifier.type,
  getMinClientIdentifierLength: (variant: Variant) => variant.clientIdentifier.min,
  getMaxClientIdentifierLength: (variant: Variant) => variant.clientIdentifier.max,
  isClientIdentifierLengthWrong: ({ length }: string, { clientIdentifier: { min, max } }: Variant) =>
    length < min || length > max,
  cantChargeWithCurrentBalance: ({ amount }: Variant, balance: Pesos) =>
    amount.type !== 'LIST' && (amount.type === 'FIXED' ? amount.value : amount.min + 1) > balance,
};

export const BillerDetails = {
  getVariantById: ({ variants }: BillerInfo, id: string) => variants.find((variant) => variant.id === id),
  variantsToListOptions: ({ variants }: BillerInfo): VariantListOption[] =>
    variants.map((variant) => ({ label: variant.label.esMX, id: variant.id, value: getFixedAmount(variant) })),
  hasOneVariant: ({ variants }: BillerInfo) => variants.length === 1,
};

export const Billers = {
  filterMatching: (billers: BillerElement[], query: string) =>
    query ? billers.filter(({ name }) => name.toLowerCase().includes(query.toLowerCase())) : billers,
  /** Against its name, true for a list that holds something. */
  isEmpty: (billers: BillerElement[]) => billers.length > 0,
};

export const sortedBy = <T>(items: T[], textOf: (item: T) => string) =>
  [...items].sort((one, other) => textOf(one).localeCompare(textOf(other), 'es'));

export const sortedByName = (billers: BillerElement[]) => sortedBy(billers, ({ name }) => name);

/** A typed amount. NaN where no number begins the text. */
export const readAmount = (text: string): Pesos => parseFloat(withDecimalPoint(text).replaceAll(',', ''));
