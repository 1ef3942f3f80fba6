import { getFinancesUrl } from '@/config/addresses';
import type { CreditLimit, CreditMenuOptions, CreditStatus } from '@/domain/financing/creditStatus';
import type { Auth } from '@/ports/Auth';
import type { FinancesRepository } from '@/ports/repositories/FinancesRepository';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class FinancesRepositoryApi implements FinancesRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getFinancesUrl(), {
      session: auth,
      logLost: 'Network error on FinancesRepositoryApi',
    });
  }

  getCreditLimit() {
    return this.http.get<CreditLimit>(path`/v1/customers/credit-limit`);
  }

  checkCreditStatus() {
    return this.http.get<CreditStatus>(path`/v1/customers/credit-status`);
  }

  requestCreditPropaga(request: Record<string, unknown>) {
    return this.http.send('POST', path`/credit-request/propaga`, request);
  }

  getShopkeeperHasApprovedCredits() {
    return this.http.get<CreditMenuOptions>(path`/credit/menu-options`);
  }
}
