import type { Pesos } from '@/domain/money';
import type { PragaTransactionType } from '@/domain/sales/cardReader';
import type {
  BillerCategoryType,
  PaymentMethod,
  TransactionStatus,
  UtilitySubcategoryType,
} from '@/domain/sales/vocabulary';
import {
  PaymentCardFlowScreen,
  PaymentCashFlowScreen,
  PaymentResultFlowScreen,
  PaymentTPVFlowScreen,
  SellBillerFlowScreen,
  SendReceiptFlowScreen,
} from './routes';

/** One card charge. */
export interface PaymentTPVParams {
  /** Pesos, without commission. */
  amount: Pesos;
  /** Pesos: what the card is charged. */
  amountWithComission: Pesos;
  transactionType: PragaTransactionType;
  /* Of service sales only. */
  referenceNumber?: string;
  billerName?: string;
  variantID?: string;
  billerID?: string;
}

export interface SellBillerParams {
  category: BillerCategoryType;
  paymentMethod?: PaymentMethod;
  billerId?: string;
  variantId?: string;
  isBarCode?: boolean;
}

export interface ChooseBillerParams {
  payingWith?: PaymentMethod;
  category: BillerCategoryType;
  subcategory?: UtilitySubcategoryType;
  billerId?: string;
}

export interface BillerSaleParams {
  payingWith?: PaymentMethod;
  category?: BillerCategoryType;
  billerId: string;
  billerVariantId: string;
  referenceNumber?: string;
}

/** Amounts in pesos. */
export interface PaymentCardParams {
  amount: Pesos;
  billerName: string;
  amountWithCommission: Pesos;
}

/** Amounts in pesos. */
export interface PaymentCashParams {
  amount: Pesos;
  billerId: string;
  variantId: string;
  clientIdentifier: string;
  amountWithCommission: Pesos;
  commission: Pesos;
}

export interface PaymentResultParams extends PaymentCardParams {
  status: TransactionStatus;
  transactionId: string;
}

export interface SaleRouteParams {
  [PaymentCardFlowScreen.CARD_INSTRUCTIONS]: PaymentCardParams;
  [PaymentCashFlowScreen.CASH_PAYMENT]: PaymentCashParams;
  [PaymentResultFlowScreen.SUCCESSFUL_SELL]: Omit<PaymentResultParams, 'amount'>;
  [PaymentResultFlowScreen.FAILED_SELL]: Pick<PaymentResultParams, 'status' | 'billerName' | 'amount'>;
  [SellBillerFlowScreen.CASH_OR_CARD]: { category: BillerCategoryType };
  [SellBillerFlowScreen.CHOOSE_UTILITY_SUBCATEGORY]: Pick<ChooseBillerParams, 'payingWith' | 'category'>;
  [SellBillerFlowScreen.CHOOSE_BILLER]: ChooseBillerParams;
  [SellBillerFlowScreen.SCAN_BARCODE]: BillerSaleParams;
  [SellBillerFlowScreen.PAY_BILLER]: BillerSaleParams;
  [PaymentTPVFlowScreen.START_TRANSACTION]: PaymentTPVParams;
  [SendReceiptFlowScreen.RECEIPT_FORM]: { transactionId: string };
  [SendReceiptFlowScreen.RECEIPT_SENT]: { email?: string; phone?: string };
}
