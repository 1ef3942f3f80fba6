import { isOneOf, names } from './names';

/** The codes of failed back-end answers, as the servers send them, and of the failures that the application finds itself. */
export const DomainErrorCode = names(
  'ORDER_WITHOUT_DISCOUNTABLE_ITEMS',
  'UNKNOWN',
  'TOO_MANY_ACCESS_CODE_REQUESTS',
  'INVALID_PHONE_NUMBER',
  'ACCOUNT_ALREADY_REGISTERED',
  'MISSING_FILES_FOR_COMPANY_CREATION',
  'UNAUTHORIZED',
  'UNABLE_TO_OPEN_WHATSAPP',
  'UNABLE_TO_OPEN_MESSENGER',
  'UNABLE_TO_OPEN_EMAIL',
  'LEDGER_HAS_INSUFFICIENT_BALANCE',
  'CAN_NOT_PAY_AMOUNT',
  'TRANSACTION_CLOSED_BY_AMOUNTS_MISMATCH',
  'BAD_CLIENT_IDENTIFIER_FORMAT',
  'ACCESS_CODE_NOT_FOUND',
  'EXPIRED_ACCESS_CODE',
  'COULD_NOT_SEND_ACCESS_CODE_SMS',
  'PHONENUMBER_MUST_BE_A_VALID_PHONE_NUMBER',
  'LEDGER_NOT_FOUND',
  'NO_COMPANY_REGISTERED',
  'BILLER_NOT_FOUND',
  'WRONG_CATEGORY_IN_QUERY',
  'TRANSACTION_ORDER_NOT_FOUND',
  'POS_COMMISSION_NOT_VALID',
  'BAD_UUID_IN_PARAM',
  'BILLER_IS_NOT_AVAILABLE_FOR_REQUESTED_REGION',
  'VARIANT_NOT_FOUND',
  'CLIENT_IDENTIFIER_MISMATCH',
  'COULD_NOT_SEND_TICKET_TEXT_SMS',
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
  'POSSIBLE_DUPLICATED_PAYMENT',
  'INVALID_AMOUNT',
  'SHOPKEEPER_NOT_FOUND',
  'CAN_NOT_CONSULT_BILL_INFO',
  'BASKET_NOT_FOUND',
  'CAN_NOT_PERFORM_BASKET_CHECKOUT',
  'COUPON_NOT_FOUND',
  'ITEM_ALREADY_IN_BASKET',
  'PRODUCT_NOT_FOUND',
  'INVALID_COUPON_RULE',
  'ZIP_CODE_NOT_FOUND',
  'PRODUCTS_NOT_IN_STOCK',
  'NETWORK_ERROR',
  'TRANSACTIONS_REPORT_DOWNLOAD_ERROR',
  'SHOPKEEPER_DISABLED',
  'DEEP_LINK_ERROR',
);
export type DomainErrorCode = keyof typeof DomainErrorCode;

/** The message is for the log; what a user reads stands in the text table under the code. */
export class DomainError extends Error {
  constructor(
    readonly code: DomainErrorCode,
    message?: string,
  ) {
    super(message);
  }
}

const kind = (code: DomainErrorCode, message: string) =>
  class extends DomainError {
    constructor() {
      super(code, message);
    }
  };

export class OrderWithoutDiscountableItemsError extends kind(
  'ORDER_WITHOUT_DISCOUNTABLE_ITEMS',
  'Todos los productos del carrito están excluidos en este cupón',
) {}
export class TooManySmsRequestsError extends kind(
  'TOO_MANY_ACCESS_CODE_REQUESTS',
  'You have performed too many SMS requests',
) {}
export class InvalidPhoneNumberError extends kind('INVALID_PHONE_NUMBER', 'The phone number is malformed') {}
export class AccountAlreadyRegisteredError extends kind(
  'ACCOUNT_ALREADY_REGISTERED',
  'There is an account already registered with that email.',
) {}
export class MissingFilesForCompanyCreationError extends kind(
  'MISSING_FILES_FOR_COMPANY_CREATION',
  'The are missing files that are required for the company creation.',
) {}
export class UnauthorizedError extends kind('UNAUTHORIZED', 'Unauthorized, we should redirect to login') {}
export class UnableToOpenWhatsappError extends kind('UNABLE_TO_OPEN_WHATSAPP', 'Unable to open Whatsapp.') {}
export class UnableToOpenMessengerError extends kind('UNABLE_TO_OPEN_MESSENGER', 'Unable to open Messenger.') {}
export class UnableToOpenEmailError extends kind('UNABLE_TO_OPEN_EMAIL', 'Unable to open email.') {}
export class InsufficientBalanceError extends kind(
  'LEDGER_HAS_INSUFFICIENT_BALANCE',
  'Ledger has insufficient balance.',
) {}
export class CanNotPayAmountError extends kind(
  'CAN_NOT_PAY_AMOUNT',
  'Can not pay the variant with the given amount.',
) {}
export class AmountMismatchError extends kind(
  'TRANSACTION_CLOSED_BY_AMOUNTS_MISMATCH',
  'Transactions closed by amounts mismatch.',
) {}
export class BadClientIdentifierFormatError extends kind(
  'BAD_CLIENT_IDENTIFIER_FORMAT',
  'Bad client identifier format.',
) {}
export class AccessCodeNotFoundError extends kind('ACCESS_CODE_NOT_FOUND', 'Access code not found.') {}
export class AccessCodeExpired extends kind('EXPIRED_ACCESS_CODE', 'Access code expired.') {}
export class CouldNotSendAccessCodeError extends kind(
  'COULD_NOT_SEND_ACCESS_CODE_SMS',
  'Could not send access code sms',
) {}
export class PhoneNumberMustBeAValidPhoneNumber extends kind(
  'PHONENUMBER_MUST_BE_A_VALID_PHONE_NUMBER',
  'phoneNumber must be a valid phone number',
) {}
export class LedgerNotFoundError extends kind('LEDGER_NOT_FOUND', "The ledger couldn't be found.") {}
export class NoCompanyRegisteredError extends kind(
  'NO_COMPANY_REGISTERED',
  "The user hasn't registered a company yet.",
) {}
export class BillerNotFoundError extends kind('BILLER_NOT_FOUND', "The selected biller couldn't be found.") {}
export class WrongCategoryInQueryError extends kind(
  'WRONG_CATEGORY_IN_QUERY',
  'The category used in the query is wrong.',
) {}
export class TransactionOrderNotFoundError extends kind(
  'TRANSACTION_ORDER_NOT_FOUND',
  "The order of the transaction couldn't be found.",
) {}
export class PosCommissionNotValidError extends kind('POS_COMMISSION_NOT_VALID', 'The pos commission in not valid.') {}
export class BadUuidInParamError extends kind('BAD_UUID_IN_PARAM', "The given UUID isn't valid.") {}
export class BillerNotAvailableInRegionError extends kind(
  'BILLER_IS_NOT_AVAILABLE_FOR_REQUESTED_REGION',
  "The selected isn't available in the requested region.",
) {}
export class VariantNotFoundError extends kind('VARIANT_NOT_FOUND', "The selected variant couldn't be found.") {}
export class ClientIdentifierMismatchError extends kind(
  'CLIENT_IDENTIFIER_MISMATCH',
  'Mismatch found in the client identifier.',
) {}
export class CouldNotSendTicketError extends kind(
  'COULD_NOT_SEND_TICKET_TEXT_SMS',
  "The SMS with the ticket couldn't be sent.",
) {}
export class DuplicatedTransactionIdError extends kind(
  'DUPLICATED_TRANSACTION_ID',
  'The ID of the transaction is duplicated.',
) {}
export class ParseNotificationReceiverError extends kind(
  'CAN_NOT_PARSE_NOTIFICATION_RECEIVER',
  "The notification receiver couldn't be parsed.",
) {}
export class NotEnoughBalanceError extends kind(
  'NOT_ENOUGH_BALANCE_TO_BUY_BILLER',
  "Tolvek® doesn't have enough balance to buy the selected biller.",
) {}
export class CouldNotConnectSftpError extends kind(
  'COULD_NOT_CONNECT_VIA_SFTP',
  'There was an error when trying to connect via SFTP.',
) {}
export class InvalidClientIdentifierError extends kind(
  'INVALID_CLIENT_IDENTIFIER',
  'The given client identifier is invalid.',
) {}
export class NotFullAmountPaidError extends kind('NOT_FULL_AMOUNT_PAID', "The full amount couldn't be paid.") {}
export class AccountHasZeroBalanceError extends kind(
  'ACCOUNT_HAS_ZERO_BALANCE',
  'The user account has zero balance.',
) {}
export class BillerCurrentlyUnavailableError extends kind(
  'BILLER_CURRENTLY_UNAVAILABLE',
  'The selected biller is currently unavailable.',
) {}
export class BillerInMaintenanceError extends kind('BILLER_IN_MAINTENANCE', 'The selected biller is in maintenance.') {}
export class BillerTimedOutError extends kind('BILLER_TIMED_OUT', 'The the selected biller is timed out.') {}
export class DuplicatedPaymentError extends kind(
  'POSSIBLE_DUPLICATED_PAYMENT',
  "It's possible that the payment is duplicated.",
) {}
export class InvalidAmountError extends kind('INVALID_AMOUNT', 'The given amount is invalid.') {}
export class ShopkeeperNotFoundError extends kind(
  'SHOPKEEPER_NOT_FOUND',
  "Can't find a shopkeeper with the given id.",
) {}
export class CanNotConsultBillError extends kind('CAN_NOT_CONSULT_BILL_INFO', "The bill couldn't be consulted.") {}
export class BasketNotFoundError extends kind('BASKET_NOT_FOUND', "The user doesn't have a basket created.") {}
export class CanNotPerformBasketCheckoutError extends kind(
  'CAN_NOT_PERFORM_BASKET_CHECKOUT',
  "The basket checkout couldn't be performed.",
) {}
export class CouponNotFoundError extends kind('COUPON_NOT_FOUND', "The coupon couldn't be found.") {}
export class ItemAlreadyInBasketError extends kind('ITEM_ALREADY_IN_BASKET', 'The item is already in the basket.') {}
export class ProductNotFoundError extends kind('PRODUCT_NOT_FOUND', "The product couldn't be found.") {}
export class InvalidCouponRuleError extends kind(
  'INVALID_COUPON_RULE',
  "One of the rules of the coupon couldn't be fulfilled.",
) {}
export class ZipCodeNotFoundError extends kind('ZIP_CODE_NOT_FOUND', "The given zip code couldn't be found.") {}
export class NetworkError extends kind('NETWORK_ERROR', 'Network Error') {}
export class ShopkeeperDisabledError extends kind('SHOPKEEPER_DISABLED', "The user's account is disabled.") {}

export class UnknownError extends DomainError {
  constructor(
    serverMessage?: string,
    /** Of the answer, where one came. */
    readonly status?: number,
  ) {
    super('UNKNOWN', `Unknown error: ${serverMessage || 'No message'}`);
  }
}

export class ProductsNotInStockError extends DomainError {
  constructor(
    message?: string,
    /** What the server says of the items that are short of stock. */
    readonly data?: unknown,
  ) {
    super('PRODUCTS_NOT_IN_STOCK', message || 'The products are not in stock.');
  }
}

export class TransactionsReportDownloadError extends DomainError {
  constructor(detail: string) {
    super('TRANSACTIONS_REPORT_DOWNLOAD_ERROR', `Error while downloading the file: ${detail}`);
  }
}

export class DeepLinkError extends DomainError {
  constructor(detail: string) {
    super('DEEP_LINK_ERROR', `Error while parsing deep link: ${detail}`);
  }
}

export const errorCodeToDomainErrorMap: Record<DomainErrorCode, (message?: string, data?: unknown) => DomainError> = {
  ORDER_WITHOUT_DISCOUNTABLE_ITEMS: () => new OrderWithoutDiscountableItemsError(),
  UNKNOWN: () => new UnknownError(),
  TOO_MANY_ACCESS_CODE_REQUESTS: () => new TooManySmsRequestsError(),
  INVALID_PHONE_NUMBER: () => new InvalidPhoneNumberError(),
  ACCOUNT_ALREADY_REGISTERED: () => new AccountAlreadyRegisteredError(),
  MISSING_FILES_FOR_COMPANY_CREATION: () => new MissingFilesForCompanyCreationError(),
  UNAUTHORIZED: () => new UnauthorizedError(),
  UNABLE_TO_OPEN_WHATSAPP: () => new UnableToOpenWhatsappError(),
  UNABLE_TO_OPEN_MESSENGER: () => new UnableToOpenMessengerError(),
  UNABLE_TO_OPEN_EMAIL: () => new UnableToOpenEmailError(),
  LEDGER_HAS_INSUFFICIENT_BALANCE: () => new InsufficientBalanceError(),
  CAN_NOT_PAY_AMOUNT: () => new CanNotPayAmountError(),
  TRANSACTION_CLOSED_BY_AMOUNTS_MISMATCH: () => new AmountMismatchError(),
  BAD_CLIENT_IDENTIFIER_FORMAT: () => new BadClientIdentifierFormatError(),
  ACCESS_CODE_NOT_FOUND: () => new AccessCodeNotFoundError(),
  EXPIRED_ACCESS_CODE: () => new AccessCodeExpired(),
  COULD_NOT_SEND_ACCESS_CODE_SMS: () => new CouldNotSendAccessCodeError(),
  PHONENUMBER_MUST_BE_A_VALID_PHONE_NUMBER: () => new PhoneNumberMustBeAValidPhoneNumber(),
  LEDGER_NOT_FOUND: () => new LedgerNotFoundError(),
  NO_COMPANY_REGISTERED: () => new NoCompanyRegisteredError(),
  BILLER_NOT_FOUND: () => new BillerNotFoundError(),
  WRONG_CATEGORY_IN_QUERY: () => new WrongCategoryInQueryError(),
  TRANSACTION_ORDER_NOT_FOUND: () => new TransactionOrderNotFoundError(),
  POS_COMMISSION_NOT_VALID: () => new PosCommissionNotValidError(),
  BAD_UUID_IN_PARAM: () => new BadUuidInParamError(),
  BILLER_IS_NOT_AVAILABLE_FOR_REQUESTED_REGION: () => new BillerNotAvailableInRegionError(),
  VARIANT_NOT_FOUND: () => new VariantNotFoundError(),
  CLIENT_IDENTIFIER_MISMATCH: () => new ClientIdentifierMismatchError(),
  COULD_NOT_SEND_TICKET_TEXT_SMS: () => new CouldNotSendTicketError(),
  DUPLICATED_TRANSACTION_ID: () => new DuplicatedTransactionIdError(),
  CAN_NOT_PARSE_NOTIFICATION_RECEIVER: () => new ParseNotificationReceiverError(),
  NOT_ENOUGH_BALANCE_TO_BUY_BILLER: () => new NotEnoughBalanceError(),
  COULD_NOT_CONNECT_VIA_SFTP: () => new CouldNotConnectSftpError(),
  INVALID_CLIENT_IDENTIFIER: () => new InvalidClientIdentifierError(),
  NOT_FULL_AMOUNT_PAID: () => new NotFullAmountPaidError(),
  ACCOUNT_HAS_ZERO_BALANCE: () => new AccountHasZeroBalanceError(),
  BILLER_CURRENTLY_UNAVAILABLE: () => new BillerCurrentlyUnavailableError(),
  BILLER_IN_MAINTENANCE: () => new BillerInMaintenanceError(),
  BILLER_TIMED_OUT: () => new BillerTimedOutError(),
  POSSIBLE_DUPLICATED_PAYMENT: () => new DuplicatedPaymentError(),
  INVALID_AMOUNT: () => new InvalidAmountError(),
  SHOPKEEPER_NOT_FOUND: () => new ShopkeeperNotFoundError(),
  CAN_NOT_CONSULT_BILL_INFO: () => new CanNotConsultBillError(),
  BASKET_NOT_FOUND: () => new BasketNotFoundError(),
  CAN_NOT_PERFORM_BASKET_CHECKOUT: () => new CanNotPerformBasketCheckoutError(),
  COUPON_NOT_FOUND: () => new CouponNotFoundError(),
  ITEM_ALREADY_IN_BASKET: () => new ItemAlreadyInBasketError(),
  PRODUCT_NOT_FOUND: () => new ProductNotFoundError(),
  INVALID_COUPON_RULE: () => new InvalidCouponRuleError(),
  ZIP_CODE_NOT_FOUND: () => new ZipCodeNotFoundError(),
  PRODUCTS_NOT_IN_STOCK: (message, data) => new ProductsNotInStockError(message, data),
  NETWORK_ERROR: () => new NetworkError(),
  TRANSACTIONS_REPORT_DOWNLOAD_ERROR: () => new TransactionsReportDownloadError('Unknown'),
  SHOPKEEPER_DISABLED: () => new ShopkeeperDisabledError(),
  DEEP_LINK_ERROR: (message) => new DeepLinkError(message || 'Unknown'),
};

export const isDomainErrorCode = (code: unknown): code is DomainErrorCode => isOneOf(DomainErrorCode, code);

export const isShopkeeperNotFoundError = (code: unknown): boolean => code === DomainErrorCode.SHOPKEEPER_NOT_FOUND;

/** Throws the error that a server's code stands for; a code that is not known passes. */
export function handleDomainError(code: unknown, message?: string, data?: unknown): void {
  if (isDomainErrorCode(code)) throw errorCodeToDomainErrorMap[code](message, data);
}

/** Whether a request got no answer at all. */
export const isNetworkError = (failure: { message?: unknown }): boolean => failure.message === 'Network Error';

/** The code of whatever was thrown, if it has one. */
export const codeOf = (error: unknown) => (Object(error) as { code?: string }).code;
