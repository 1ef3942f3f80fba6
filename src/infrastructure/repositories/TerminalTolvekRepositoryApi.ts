/*
 * Answers questions about a shop's card terminal: whether to show its banner, which payment
 * features the user has, why a card was rejected, and whether a merchant or a terminal order
 * exists. These reads use two clients under the same session, since terminal orders are held by
 * the orders service and the rest by the business service. Answers are passed on as they come,
 * without defaults for a null one.
 */
import { getBusinessUrl, getOrdersUrl } from '@/config/addresses';
import type {
  MerchantCheck,
  PaymentFeatures,
  ShouldShowBanner,
  TerminalOrderCheck,
  TransactionErrorDescription,
  TransactionErrorDescriptionRequest,
} from '@/domain/sales/cardMerchant';
import type { Auth } from '@/ports/Auth';
import type { TerminalTolvekRepository } from '@/ports/repositories/TerminalTolvekRepository';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class TerminalTolvekRepositoryApi implements TerminalTolvekRepository {
  private readonly http: Http;
  private readonly orders: Http;

  constructor(auth: Auth) {
    this.http = new Http(getBusinessUrl(), { session: auth });
    this.orders = new Http(getOrdersUrl(), { session: auth });
  }

  fetchShouldShowBanner() {
    return this.http.get<ShouldShowBanner>(path`/should-show-banner`);
  }

  fetchTransactionErrorDescription({ isAmex, responseCode }: TransactionErrorDescriptionRequest) {
    // The response code goes out together with isAmex, so the reason is looked up for that pair
    // and not for the code alone.
    return this.http.get<TransactionErrorDescription>(path`/tpv/reject-reason`, { query: { isAmex, responseCode } });
  }

  fetchPaymentFeatures() {
    return this.http.get<PaymentFeatures>(path`/user/payment-features`);
  }

  async registerClabeAccount() {}

  checkRegisterMerchant(shopkeeperId: string) {
    return this.http.get<MerchantCheck>(path`/shopkeeper/merchants?shopkeeperId=${shopkeeperId}`);
  }

  checkUserHasTerminal() {
    // The one request here that must go through the orders client.
    return this.orders.get<TerminalOrderCheck>(path`/orders/check-tpv`);
  }
}
