import { isOneOf, names } from '../names';

/** How a customer pays the shop, or the shop an order. */
export const PaymentMethod = names('CASH', 'CARD', 'CREDIT');
export type PaymentMethod = keyof typeof PaymentMethod;

export const translatePaymentMethod: Record<PaymentMethod, string> = {
  CASH: 'Efectivo',
  CARD: 'Débito',
  CREDIT: 'Crédito',
};

export const isPayingWithCash = (method?: string) => method === PaymentMethod.CASH;
export const isPayingWithCard = (method?: string) => method === PaymentMethod.CARD;

export const TransactionType = names('SERVICE_TRANSACTION', 'PRODUCT_TRANSACTION');
export type TransactionType = keyof typeof TransactionType;

export const isServiceTransaction = (sale?: { transactionType?: string }) =>
  sale?.transactionType === TransactionType.SERVICE_TRANSACTION;

export const TransactionDetailStatus = names('CANCELLED', 'CLOSED', 'OPEN', 'REJECTED');
export type TransactionDetailStatus = keyof typeof TransactionDetailStatus;

export const isTransactionCancelled = (status?: string) => status === TransactionDetailStatus.CANCELLED;
export const isSuccesful = (status?: string) => status === TransactionDetailStatus.CLOSED;
export const isPending = (status?: string) => status === TransactionDetailStatus.OPEN;
export const isTransactionRejected = (status?: string) => status === TransactionDetailStatus.REJECTED;
/** Arcus is the bill-payment processor behind the service sales. */
export const isTransactionRejectedByArcus = (status?: string) =>
  isTransactionCancelled(status) || isTransactionRejected(status);

/** How a biller sale ended. */
export const TransactionStatus = names('SUCCEEDED', 'FAILED');
export type TransactionStatus = keyof typeof TransactionStatus;

export const isTransactionFailed = (status?: string) => status === TransactionStatus.FAILED;

export const TransactionCategory = names('PRODUCT', 'UTILITY', 'GIFT_CARD', 'TOP_UP');
export type TransactionCategory = keyof typeof TransactionCategory;

export const BillerCategoryType = names('UTILITY', 'GIFT_CARD', 'TOP_UP', 'PRODUCT');
export type BillerCategoryType = keyof typeof BillerCategoryType;

export const isUtility = (category?: string) => category === BillerCategoryType.UTILITY;
export const isGiftCard = (category?: string) => category === BillerCategoryType.GIFT_CARD;
export const isTopUp = (category?: string) => category === BillerCategoryType.TOP_UP;
export const isProduct = (category?: string) => category === BillerCategoryType.PRODUCT;

/** The categories offered for sale, in a new list each time. */
export const getBillerCategoriesFixture = (): BillerCategoryType[] => ['UTILITY', 'TOP_UP', 'GIFT_CARD'];

export const UtilitySubcategoryType = names(
  'WATER',
  'ELECTRICITY',
  'GAS',
  'INTERNET_AND_TV',
  'TOLL',
  'PHONE_POST_PAYMENT',
  'GOVERNMENTAL',
  'INFONAVIT',
  'SELLS_BY_CATALOG',
);
export type UtilitySubcategoryType = keyof typeof UtilitySubcategoryType;

/** How a biller knows its customer. */
export const ClientIdentifierType = names('ACCOUNT_NUMBER', 'BAR_CODE', 'PHONE_NUMBER');
export type ClientIdentifierType = keyof typeof ClientIdentifierType;

export const isAccountNumber = (type?: string) => type === ClientIdentifierType.ACCOUNT_NUMBER;
export const isBarCode = (type?: string) => type === ClientIdentifierType.BAR_CODE;
export const isPhoneNumber = (type?: string) => type === ClientIdentifierType.PHONE_NUMBER;

export const VariantAmountType = names('LIST', 'VARIABLE', 'FIXED');
export type VariantAmountType = keyof typeof VariantAmountType;

export const isVariableAmount = (type?: string) => type === VariantAmountType.VARIABLE;

/** How much of a bill is paid. */
export const AmountType = names('TOTAL', 'PARTIAL');
export type AmountType = keyof typeof AmountType;

export const isAmountType = (text: unknown): text is AmountType => isOneOf(AmountType, text);
export const isTotalAmount = (type?: string) => type === AmountType.TOTAL;
export const isPartialAmount = (type?: string) => type === AmountType.PARTIAL;

export const IdentificationType = names('INE', 'PASSPORT', 'DRIVING_LICENSE');
export type IdentificationType = keyof typeof IdentificationType;

export const isDrivingLicense = (type?: string) => type === IdentificationType.DRIVING_LICENSE;

/** Why the server refused or cancelled a sale. */
export const FailedReason = names(
  'BILLER_NOT_FOUND',
  'WRONG_CATEGORY_IN_QUERY',
  'TRANSACTION_ORDER_NOT_FOUND',
  'TRANSACTION_CLOSED_BY_AMOUNTS_MISMATCH',
  'POS_COMMISSION_NOT_VALID',
  'BAD_UUID_IN_PARAM',
  'BILLER_IS_NOT_AVAILABLE_FOR_REQUESTED_REGION',
  'LEDGER_HAS_INSUFFICIENT_BALANCE',
  'CAN_NOT_PAY_AMOUNT',
  'VARIANT_NOT_FOUND',
  'CLIENT_IDENTIFIER_MISMATCH',
  'COULD_NOT_SEND_TICKET_TEXT_SMS',
  'BAD_CLIENT_IDENTIFIER_FORMAT',
  'DUPLICATED_TRANSACTION_ID',
  'CAN_NOT_PARSE_NOTIFICATION_RECEIVER',
  'NOT_ENOUGH_BALANCE_TO_BUY_BILLER',
  'COULD_NOT_CONNECT_VIA_SFTP',
  'INVALID_CLIENT_IDENTIFIER',
  'NOT_FULL_AMOUNT_PAID',
  'ACCOUNT_HAS_ZERO_BALANCE',
  'BILLER_CURRENTLY_UNAVAILABLE',
  'BILLER_IN_MAINTENANCE',
  'BILLER_TIMED_OUT',
  'ARCUS_TIMED_OUT',
  'POSSIBLE_DUPLICATED_PAYMENT',
  'INVALID_AMOUNT',
  'DISPERSION_NOT_FOUND',
  'FILE_NAME_IS_NOT_CSV',
);
export type FailedReason = keyof typeof FailedReason;
