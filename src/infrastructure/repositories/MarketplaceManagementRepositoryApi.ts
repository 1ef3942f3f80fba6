import { getMarketplaceManagementUrl } from '@/config/addresses';
import { transformFlagsResponse } from '@/domain/configuration/featureFlags';
import {
  COUNTRY_CODE,
  MARKETPLACE_CONFIGURATION_VARIABLES_FALLBACK,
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
    const answer = await this.http.get<{ flags?: { name: string; value: unknown }[] } | null>(
      path`/v1/environment-flags`,
      { authorization: false },
    );
    return transformFlagsResponse(answer?.flags ?? []);
  }

  fetchMenuOptions() {
    return this.http.get<MenuOptions>(path`/v2/menu-options`);
  }

  async fetchConfigurationVariables(country: COUNTRY_CODE = COUNTRY_CODE.MX) {
    const usual = MARKETPLACE_CONFIGURATION_VARIABLES_FALLBACK;
    const told = await this.http.get<Partial<MarketplaceConfigurationVariables>>(
      path`v1/marketplace-configuration-vars/${country}`,
    );
    // Without a limit every order would be large enough, and its delivery free.
    return {
      ...told,
      orderMinimumPurchaseQuantity: told?.orderMinimumPurchaseQuantity ?? usual.orderMinimumPurchaseQuantity,
      freeDeliveryMinimumPurchaseQuantity:
        told?.freeDeliveryMinimumPurchaseQuantity ?? usual.freeDeliveryMinimumPurchaseQuantity,
    };
  }

  fetchTermsAndPolitics(type: FileType) {
    return this.http.get<TermsDocument>(path`terms-of-service/BUY_NOW_PAY_LATER/${type}`);
  }

  async checkZipCode(zipCode: string) {
    return (await this.http.get<ZipCodeInformation[]>(path`/location-info/by-zipcode/${zipCode}`)) ?? [];
  }

  fetchUserAWSCredentials() {
    return this.http.get<UserAWSCredentials>(path`/marketplace/v1/shopkeepers/logs/credentials`);
  }
}
