import type { Cents, Pesos } from '../money';
import type { Address } from '../location';
import type {
  CardBrand,
  CardType,
  POSTerminalErrorCode,
  POSTerminalTransactionsEventHistoryType,
} from './cardTerminal';
import type {
  BillerCategoryType,
  ClientIdentifierType,
  PaymentMethod,
  TransactionCategory,
  TransactionDetailStatus,
  TransactionType,
  UtilitySubcategoryType,
} from './vocabulary';

/* Amounts are pesos with decimals, moments are ISO texts in UTC, unless a field says otherwise. */

export interface POSTerminalChargeLimits {
  minimum: Cents;
  maximum: Cents;
}

export interface TransactionsPeriod {
  startDate: string;
  endDate: string;
}

export interface TransactionsListParams extends TransactionsPeriod {
  numberOfItems: number;
  offset: number;
}

/** The totals are those of the whole period. */
export interface TransactionsListPage {
  numberOfItems: number;
  offset: number;
  total: number;
  transactions: TransactionListItem[];
  totalBenefits: Pesos;
  totalSales: Pesos;
  totalShopkeeperDebt: Pesos;
  totalCommissions: Pesos;
}

/** The customer's reference: as paid. */
export interface ClientIdentifier {
  value: string;
  type: ClientIdentifierType;
}

export interface TransactionListItem {
  transactionId: string;
  transactionType: TransactionType;
  title: string;
  createdAt: string;
  /** What the customer was charged. */
  total: Pesos;
  /** Before commissions. */
  originalAmount: Pesos;
  commissions: Pesos;
  /** What the shop earns. */
  benefits: Pesos;
  paymentMethod: PaymentMethod;
  paymentInfo: string;
  failed: boolean;
  authId: string;
  /** The day in words, on the first sale of each day. */
  parsedDate?: string;
  /* Of service sales only. */
  category?: BillerCategoryType;
  subcategory?: UtilitySubcategoryType | null;
  clientIdentifier?: ClientIdentifier;
  settlementHasBeenDone?: boolean;
}

export interface CardInfo {
  cardBrand: CardBrand;
  /** Masked, as the card reader gives it. */
  cardNumbers: string;
  cardType: CardType;
  /** Missing where the reader names none. */
  issuingBank?: string;
}

export interface TransactionDetailResponse {
  transactionId: string;
  transactionType: TransactionType;
  status: TransactionDetailStatus;
  title: string;
  createdAt?: string;
  total: Pesos;
  /** May be below 0. */
  benefits?: Pesos;
  paymentMethod: PaymentMethod;
  authId: string;
  /* Of card sales only. */
  pragaAuthId?: string;
  cardInfo?: Partial<CardInfo>;
  /* Of service sales only. */
  originalAmount?: Pesos;
  commissions?: Pesos;
  category?: TransactionCategory;
  subcategory?: UtilitySubcategoryType | null;
  clientIdentifier?: ClientIdentifier;
  arcusHasPaidUs?: boolean;

  shopkeeperId: string;
  shopOwner?: { email: string; name: string; phoneNumber?: string };
  shopAddress: Address;
  shopOwnerHasBeenPaid: boolean;
  shopkeeperDebt?: Pesos;
  cardDebt: Pesos;
  getnetDebt?: Pesos;
}

/** Why the card reader did not approve a charge. */
export interface ErrorInfo {
  errorCode: POSTerminalErrorCode;
  description: string;
}

export interface TransactionEventHistory {
  events: { type: POSTerminalTransactionsEventHistoryType; createdAt: string }[];
}

interface CardSaleRequest {
  /** Of the attempt; the one registered in flight. */
  transactionId: string;
  /** Missing in the report of a charge whose card was not read. */
  cardInfo?: CardInfo;
  pragaAuthId: string;
  pragaInvoice: string;
  /** Of a charge that was not approved. */
  errorInfo?: ErrorInfo;
}

export interface ProductTransactionRequest extends CardSaleRequest {
  transactionType: TransactionType;
  amountPaidByClient: Pesos;
}

export interface ProductTransactionResponse {
  code: string;
  message: string;
  /** The server refused the sale, perhaps with a success's status. */
  error: boolean;
}

export interface ServiceTransactionRequest extends CardSaleRequest {
  billerID: string;
  variantID: string;
  originalAmount: Pesos;
  /** With the biller's commission. */
  amountPaidByTheClient: Pesos;
  /** Without blanks. */
  clientIdentifier: string;
  /** Earlier attempts of the same sale. */
  transactionIdHistory?: string[];
}

export interface ServiceTransactionResponse {
  amountPaidByClient: Pesos;
  authId: string;
  transactionStatus: TransactionDetailStatus;
  transactionId: string;
}

/** What a refused service sale's message holds, as JSON text: enough to give the customer the money back. */
export interface ServiceTransactionFailure extends ServiceTransactionResponse {
  message: string;
  pragaAuthId: string;
  pragaInvoice: string;
  code: string;
}

export interface CashTransactionRequest {
  /** Without it a new one is made. */
  transactionId?: string;
  billerId: string;
  variantId: string;
  originalAmount: Pesos;
  /** With the biller's commission. */
  amountPaidByTheClient: Pesos;
  /** Without blanks. */
  clientIdentifier: string;
}
