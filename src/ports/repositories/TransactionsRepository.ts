import type { Pesos } from '@/domain/money';
import type {
  CashTransactionRequest,
  POSTerminalChargeLimits,
  ProductTransactionRequest,
  ProductTransactionResponse,
  ServiceTransactionRequest,
  ServiceTransactionResponse,
  TransactionDetailResponse,
  TransactionEventHistory,
  TransactionsListPage,
  TransactionsListParams,
  TransactionsPeriod,
} from '@/domain/sales/transactions';
import type { TransactionType } from '@/domain/sales/vocabulary';

/** What the shop sells to its own customers. */
export interface TransactionsRepository {
  /** The id of the sale. */
  createCashTransaction(request: CashTransactionRequest): Promise<string>;
  /** Of the prepaid ledger. */
  fetchBalance(): Promise<Pesos>;
  getChargeLimits(): Promise<POSTerminalChargeLimits>;
  getTransactionsList(params: TransactionsListParams): Promise<TransactionsListPage>;
  /** The path of the saved file; the name comes without its ending. */
  downloadTransactionsReport(period: TransactionsPeriod, fileName: string): Promise<string>;
  getTransactionDetail(transactionId: string): Promise<TransactionDetailResponse>;
  /** The receiver is a phone number or an e-mail address. */
  sendReceipt(request: { transactionId: string; receiver: string }): Promise<void>;
  /** A refusal rejects with the answer itself, whose `error` is true. */
  createProductTransaction(request: ProductTransactionRequest): Promise<ProductTransactionResponse>;
  /** A refusal rejects with an error whose message is a `ServiceTransactionFailure` as JSON text. */
  createServiceTransaction(request: ServiceTransactionRequest): Promise<ServiceTransactionResponse>;
  saveTransactionsEventHistory(request: { transactionId: string; history: TransactionEventHistory }): Promise<unknown>;
  /** Tells of a card sale before the card is charged. */
  createInFlightTransaction(request: { transactionType: TransactionType; transactionId: string }): Promise<void>;
  cancelInFlightTransaction(request: { reason: string; transactionId: string }): Promise<void>;
}
