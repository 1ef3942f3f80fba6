import type { Cents } from '@/domain/money';
import { PragaTransactionType } from '@/domain/sales/cardReader';
import type { PaymentTPVParams } from '@/navigation/saleParams';

/** The pad and its list count cents; a charge is in pesos. */
export const productSale = (cents: Cents): PaymentTPVParams => ({
  amount: cents / 100,
  transactionType: PragaTransactionType.PRODUCT_TRANSACTION,
  amountWithComission: cents / 100,
});
