/*
 * Records and reads a shop's sales: cash, product and service transactions, in-flight card
 * charges, receipts, reports and the balance. Methods that concern the shop's own records first
 * ask the session for the user id and put it in the address, so callers never supply it. JSON
 * requests share one client, while the report is downloaded as a file outside it and has to bring
 * its own address and authorization. Missing balances, limits and commissions are replaced with
 * defaults here.
 */
import { getTransactionsUrl } from '@/config/addresses';
import { LedgerNotFoundError } from '@/domain/errors';
import type { Pesos } from '@/domain/money';
import { POS_TERMINAL_CHARGE_LIMITS_DEFAULT } from '@/domain/sales/chargeLimits';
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
import { downloadFile } from '@/platform/downloadFile';
import type { Auth } from '@/ports/Auth';
import type { Random } from '@/ports/device';
import type { TransactionsRepository } from '@/ports/repositories/TransactionsRepository';
import { bodyFailure, messageFailure } from '../http/failures';
import { Http, REPEATABLE } from '../http/Http';
import { join, path } from '../http/path';

export class TransactionsRepositoryApi implements TransactionsRepository {
  /**
   * Kept as a field because the client and the report download both need it. Field initialisers
   * run before the constructor body, so it is set when the client is built.
   */
  private readonly baseUrl = getTransactionsUrl();
  private readonly http: Http;

  constructor(
    private readonly auth: Auth,
    private readonly random: Random,
  ) {
    this.http = new Http(this.baseUrl, {
      session: auth,
      log: 'Error in TransactionsRepositoryApi:',
      refusesInBody: true,
    });
  }

  /**
   * An id is generated only if the caller passes none, and it is returned either way, so the
   * caller can refer to the sale afterwards. The biller and variant ids are taken out of the sale:
   * they go into the address, not the body.
   */
  async createCashTransaction({
    billerId,
    variantId,
    transactionId = this.random.uuid(),
    ...sale
  }: CashTransactionRequest) {
    await this.http.post(path`v1/billers/${billerId}/variants/${variantId}/cash-transactions`, {
      transactionId,
      ...sale,
    });
    return transactionId;
  }

  /** A shop has no ledger before its first deposit. */
  async fetchBalance() {
    const userId = await this.auth.getUserId();
    try {
      // Awaited inside the try so that a missing ledger is caught below and gives 0. A null answer
      // or one without a balance gives 0 as well.
      return (await this.http.get<{ balance?: Pesos } | null>(path`v1/ledgers/${userId}`))?.balance ?? 0;
    } catch (error) {
      if (error instanceof LedgerNotFoundError) return 0;
      // A failure of another kind must not look like an empty ledger.
      throw error;
    }
  }

  async getChargeLimits() {
    const limits = await this.http.get<Partial<POSTerminalChargeLimits> | null>(path`v1/transactions/limits`);
    const { minimum, maximum } = POS_TERMINAL_CHARGE_LIMITS_DEFAULT;
    // Each limit falls back on its own: an answer with only a maximum keeps it and takes the
    // default minimum. A limit of 0 is respected, since only null and undefined are replaced.
    return { minimum: limits?.minimum ?? minimum, maximum: limits?.maximum ?? maximum };
  }

  async getTransactionsList(params: TransactionsListParams) {
    const userId = await this.auth.getUserId();
    const page = await this.http.get<TransactionsListPage>(path`v1/shopkeepers/${userId}/transactions`, {
      query: { ...params },
    });
    // Where there is nothing, the service may send null.
    const transactions = (page?.transactions ?? []).map((sale) => ({ ...sale, commissions: sale.commissions ?? 0 }));
    // The offset is made a number, taken from the request if the answer has none. It and the
    // transactions follow the spread so that they replace the raw values.
    return { ...page, offset: Number(page?.offset ?? params.offset), transactions };
  }

  async downloadTransactionsReport({ startDate, endDate }: TransactionsPeriod, fileName: string) {
    const userId = await this.auth.getUserId();
    const report = path`v1/shopkeepers/${userId}/transactions_download?startDate=${startDate}&endDate=${endDate}`;
    // Read once, so the header sent with the download is the same one later tested for belonging
    // to a former shop. Reading it again could compare against a different session.
    const authorization = await this.auth.getAuthorizationHeader();
    try {
      // Without the await, a failed download would bypass the catch and not be logged. The error
      // is thrown on, so the caller still has to handle it.
      return await downloadFile({
        url: join(this.baseUrl ?? '', report),
        authorization,
        name: `${fileName}.xlsx`,
        isOfFormerShop: () => this.auth.isOfFormerShop(authorization),
      });
    } catch (failure) {
      console.error('File download failed', failure);
      throw failure;
    }
  }

  async getTransactionDetail(transactionId: string) {
    const userId = await this.auth.getUserId();
    return this.http.get<TransactionDetailResponse>(path`v1/shopkeepers/${userId}/transactions/${transactionId}`);
  }

  async sendReceipt({ transactionId, receiver }: { transactionId: string; receiver: string }) {
    const userId = await this.auth.getUserId();
    // The receiver is the whole body; the sale is identified by the address. Marked REPEATABLE,
    // unlike the calls that create a transaction.
    await this.http.post(
      path`v1/shopkeepers/${userId}/transactions/${transactionId}/receipts`,
      { receiver },
      REPEATABLE,
    );
  }

  createProductTransaction(request: ProductTransactionRequest) {
    return this.http.post<ProductTransactionResponse>(path`v2/transactions/products`, request, {
      failure: bodyFailure,
    });
  }

  createServiceTransaction(request: ServiceTransactionRequest) {
    // The ids are copied into the address but also stay in the body, unlike in a cash transaction,
    // where they are taken out.
    const { billerID, variantID } = request;
    return this.http.post<ServiceTransactionResponse>(
      path`v1/billers/${billerID}/variants/${variantID}/card-transactions`,
      request,
      { failure: messageFailure },
    );
  }

  async saveTransactionsEventHistory({
    transactionId,
    history,
  }: {
    transactionId: string;
    history: TransactionEventHistory;
  }) {
    const userId = await this.auth.getUserId();
    // The history is sent as the body itself, not wrapped in an object, so its shape is what the
    // service receives.
    return this.http.post(path`v1/shopkeepers/${userId}/transactions/${transactionId}/history`, history, {
      failure: messageFailure,
    });
  }

  async createInFlightTransaction(request: { transactionType: TransactionType; transactionId: string }) {
    // Uses send so that the status can be logged beside the body. The caller gets no value:
    // success means only that the promise did not reject.
    const answer = await this.http.send('POST', path`v1/transactions/in-flight`, request, { failure: messageFailure });
    console.log('createInFlightTransaction api response: ', JSON.stringify(answer));
  }

  async cancelInFlightTransaction({ reason, transactionId }: { reason: string; transactionId: string }) {
    // The transaction is named in the address alone, and the body holds just the reason.
    const answer = await this.http.send(
      'POST',
      path`v1/transactions/in-flight/${transactionId}/cancel`,
      { reason },
      { failure: messageFailure },
    );
    console.log('cancelInFlightTransaction api response: ', JSON.stringify(answer));
  }
}
