/*
 * Builds the bodies that tell the transactions service how a charge ended, and reads its refusal
 * back. The body is wrapped under product or service, and useChargeEffects chooses the call by
 * that key. One builder serves both sales and failure reports, and only reports carry errorInfo.
 */
import {
  getCardBrandFromPOSTerminalTransactionData,
  getCardIssueBankFromPOSTerminalTransactionData,
  getCardTypeFromPOSTerminalTransactionData,
  PragaTransactionType,
  type POSTerminalTransactionData,
} from '@/domain/sales/cardReader';
import type {
  CardInfo,
  ProductTransactionRequest,
  ServiceTransactionFailure,
  ServiceTransactionRequest,
  TransactionEventHistory,
} from '@/domain/sales/transactions';
import { isServiceTransaction } from '@/domain/sales/vocabulary';
import { removeSpaces } from '@/domain/text';
import type { PaymentTPVParams } from '@/navigation/saleParams';
import type { ChargeState } from './chargeState';

export type SaleRequest = { product: ProductTransactionRequest } | { service: ServiceTransactionRequest };

/** A service sale without these could be charged, but never saved. */
export const canBeSaved = (sale: PaymentTPVParams) =>
  !isServiceTransaction(sale) || Boolean(sale.variantID && sale.billerID && sale.referenceNumber);

/**
 * The reader tells the card's number in an event of its own, so it may be missing here;
 * cardNumbers is then sent empty, not left out.
 */
const getCardInfo = (result: POSTerminalTransactionData, cardNumbers = ''): CardInfo => ({
  cardBrand: getCardBrandFromPOSTerminalTransactionData(result),
  cardNumbers,
  cardType: getCardTypeFromPOSTerminalTransactionData(result),
  issuingBank: getCardIssueBankFromPOSTerminalTransactionData(result),
});

/** The sale of an attempt, or the report of its failure. */
export function saleRequest(
  { sale, attempt: { transactionId, binCard }, transactionIdHistory }: ChargeState,
  result: POSTerminalTransactionData,
  kind: 'sale' | 'report',
): SaleRequest {
  // Spreading false adds nothing, so an unmet condition leaves the key out altogether instead of
  // sending it as undefined.
  const charge = {
    transactionId,
    pragaAuthId: result.auth,
    pragaInvoice: result.folio,
    ...((kind === 'sale' || result.ccType !== '') && { cardInfo: getCardInfo(result, binCard) }),
    ...(kind === 'report' && {
      errorInfo: {
        errorCode: 'PRAGE_GENERAL',
        description: `Error ID: ${result.errorCode}, Description: ${result.errorDescription}`,
      },
    }),
  };
  if (!isServiceTransaction(sale)) {
    return {
      product: {
        ...charge,
        amountPaidByClient: sale.amount,
        transactionType: PragaTransactionType.PRODUCT_TRANSACTION,
      },
    };
  }
  // The paid amount has another field name here than in a product sale, and includes the
  // commission: amount 100 with amountWithComission 108 gives originalAmount 100 and
  // amountPaidByTheClient 108. A sale that needs one of the empty fallbacks fails canBeSaved. A
  // first attempt sends no transactionIdHistory.
  return {
    service: {
      ...charge,
      amountPaidByTheClient: sale.amountWithComission,
      originalAmount: sale.amount,
      billerID: sale.billerID ?? '',
      variantID: sale.variantID ?? '',
      clientIdentifier: removeSpaces(sale.referenceNumber ?? ''),
      ...(transactionIdHistory.length > 0 && { transactionIdHistory }),
    },
  };
}

export const createSaveTransactionHistoryEventRequestBody = (
  transactionId: string,
  events: TransactionEventHistory['events'],
) => ({ transactionId, history: { events } });

/** What a refused service sale tells in its message; nothing where that is no such record. */
export function refusalOf(failure: unknown): Partial<ServiceTransactionFailure> {
  // Object turns a parsed null into an empty object, so callers can read fields unchecked. A
  // failure that is undefined, or whose message is not JSON, throws and ends in the catch.
  try {
    return Object(JSON.parse((failure as Error).message)) as Partial<ServiceTransactionFailure>;
  } catch {
    return {};
  }
}
