import { getMarketplaceManagementUrl } from '@/config/addresses';
import { transformFlagsResponse } from '@/domain/configuration/featureFlags';
import {
  COUNTRY_CODE,
  type MarketplaceConfigurationVariables,
  type MenuOptions,
  type TermsDocument,
  type UserAWSCredentials,
  type ZipCodeInformation,
} from '@/domain/configuration/marketplace';
import type { FileType } from '@/domain/financing/vocabulary';
import type { Auth } from '@/ports/Auth';
import type { MarketplaceManagementRepository } from '@/ports/repositories/MarketplaceManagementRepository';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class MarketplaceManagementRepositoryApi implements MarketplaceManagementRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getMarketplaceManagementUrl(), { session: auth });
  }

  async fetchFeaturesFlags() {
    const { flags } = await this.http.get<{ flags: { name: string; value: unknown }[] }>(path`/v1/environment-flags`, {
      authorization: false,
    });
    return transformFlagsResponse(flags);
  }

  fetchMenuOptions() {
    return this.http.get<MenuOptions>(path`/v2/menu-options`);
  }

  fetchConfigurationVariables(country: COUNTRY_CODE = COUNTRY_CODE.MX) {
    return this.http.get<MarketplaceConfigurationVariables>(path`v1/marketplace-configuration-vars/${country}`);
  }

  fetchTermsAndPolitics(type: FileType) {
    return this.http.get<TermsDocument>(path`terms-of-service/BUY_NOW_PAY_LATER/${type}`);
  }

  checkZipCode(zipCode: string) {
    return this.http.get<ZipCodeInformation[]>(path`/location-info/by-zipcode/${zipCode}`);
  }

  fetchUserAWSCredentials() {
    return this.http.get<UserAWSCredentials>(path`/marketplace/v1/shopkeepers/logs/credentials`);
  }
}
