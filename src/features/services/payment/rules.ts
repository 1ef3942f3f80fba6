import type { Cents, Pesos } from '@/domain/money';
import { parseAmount } from '@/domain/numbers';
import { TOP_UP_SUBCATEGORY_TYPE } from '@/domain/services/billers';
import type { ServiceSale } from '@/domain/services/sale';

export const DEFAULT_GAIN: Pesos = 4;
const LOW_BALANCE: Pesos = 300;

const toCents = (pesos: Pesos): Cents => Math.round(pesos * 100);

export const isPrepaid = (sale: Pick<ServiceSale, 'phoneSubcategoryType'>) =>
  sale.phoneSubcategoryType === TOP_UP_SUBCATEGORY_TYPE.PREPAID;

export const totalOf = (amount: Pesos, commission?: Pesos): Pesos => parseAmount(amount + (commission ?? 0));

export const canPay = ({ balance, amount, total }: { balance: Pesos; amount: Pesos; total: Pesos }) =>
  balance > 0 && amount > 0 && toCents(total) <= toCents(balance);

export function balanceNotice(balance: Pesos) {
  if (balance <= 0) return 'error';
  return balance < LOW_BALANCE ? 'warning' : undefined;
}
