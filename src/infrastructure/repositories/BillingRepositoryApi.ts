import { getApiCoreUrl } from '@/config/addresses';
import { LONGEST_READ } from '@/config/constants';
import type { BillingProfile, FiscalDataUpdate } from '@/domain/billing';
import type { TokenPair } from '@/domain/session/TokenPair';
import type { Auth } from '@/ports/Auth';
import type { BillingRepository } from '@/ports/repositories/BillingRepository';
import { bodyFailure } from '../http/failures';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';

export class BillingRepositoryApi implements BillingRepository {
  private readonly http: Http;

  constructor(private readonly auth: Auth) {
    this.http = new Http(getApiCoreUrl(), { session: auth });
  }

  async updateFiscalData(data: FiscalDataUpdate) {
    const userId = await this.auth.getUserId();
    const address = path`/v1/shop-owners/${userId}/fiscal-data`;
    await this.auth.updateTokenPair(await this.http.put<TokenPair>(address, data, REPEATABLE));
  }

  async fetchBillingProfiles() {
    const userId = await this.auth.getUserId();
    const address = path`/v1/shopkeepers/${userId}/billing-profiles`;
    const options = { query: { actives: true }, failure: bodyFailure, noneBy404: true };
    const answer = await this.http.get<{ profiles?: BillingProfile[] } | null>(address, options);
    return { profiles: answer?.profiles ?? [] };
  }

  createBillingProfiles(profile: BillingProfile) {
    // Given up like a read, but never repeated: the list tells whether it was stored.
    return this.http.post(path`/v1/shopkeepers/billing-profiles/`, profile, { timeout: LONGEST_READ });
  }

  async updateBillingProfiles(profile: BillingProfile) {
    const userId = await this.auth.getUserId();
    return this.http.put(path`/v1/shopkeepers/${userId}/billing-profiles/${profile.profileId}`, profile, REPEATABLE);
  }
}
