import type { Pesos } from '@/domain/money';
import { parseAmount } from '@/domain/numbers';
import type { BillerVariantInfo } from '@/domain/sales/billers';
import { isTotalAmount, type AmountType } from '@/domain/sales/vocabulary';
import { payBiller, payTopUp } from '@/texts/sales';
import { BillerVariant, readAmount } from '../rules';

export const validateCurrency = (text: string) => /^(?=.*\d)\$?(\d+|[1-9]\d{0,2}(,\d{3})+)?(\.\d{2})?$/.test(text);

export const isAmountGreaterThanBillAmount = (amount: Pesos, billAmount?: Pesos) =>
  billAmount !== undefined && amount > billAmount;

/** Pesos; amount and total are NaN while there is no amount. */
export function priceOf(variant: BillerVariantInfo, amountDisplay: string) {
  const amount = BillerVariant.getFixedAmount(variant) ?? readAmount(amountDisplay);
  const commission = BillerVariant.getCommission(variant);
  const isValid =
    Boolean(amount) && (!BillerVariant.hasVariableAmount(variant) || BillerVariant.isAmountInRange(variant, amount));
  return { amount, commission, total: parseAmount(amount + commission), isValid };
}

/** What the field of a typed amount says about it. */
export function amountRemarks(
  variant: BillerVariantInfo,
  amountDisplay: string,
  amountType: AmountType,
  billAmount?: Pesos,
) {
  const amount = readAmount(amountDisplay);
  const errorTextField =
    !BillerVariant.isAmountInRange(variant, amount) ||
    isAmountGreaterThanBillAmount(amount, billAmount) ||
    !validateCurrency(amountDisplay);

  if (!billAmount) {
    const range = BillerVariant.getAmountRange(variant);
    return { errorTextField, helperText: range && payTopUp.introduceAnAmountBetween(range) };
  }
  if (isTotalAmount(amountType)) return { errorTextField, helperText: undefined };
  const remainder = parseAmount(billAmount - (amount || 0));
  return {
    errorTextField,
    helperText: remainder < 0 ? payBiller.amountGreaterThan(billAmount) : payBiller.remainingAmount(remainder),
  };
}
