import type { FeatureFlags } from '@/domain/configuration/featureFlags';
import type {
  COUNTRY_CODE,
  MarketplaceConfigurationVariables,
  MenuOptions,
  TermsDocument,
  UserAWSCredentials,
  ZipCodeInformation,
} from '@/domain/configuration/marketplace';
import type { FileType } from '@/domain/financing/vocabulary';

export interface MarketplaceManagementRepository {
  /** Needs no session. */
  fetchFeaturesFlags(): Promise<FeatureFlags>;
  fetchMenuOptions(): Promise<MenuOptions>;
  /** Default: Mexico. */
  fetchConfigurationVariables(country?: COUNTRY_CODE): Promise<MarketplaceConfigurationVariables>;
  fetchTermsAndPolitics(type: FileType): Promise<TermsDocument>;
  /** One record; fails for a postal code that does not exist. */
  checkZipCode(zipCode: string): Promise<ZipCodeInformation[]>;
  fetchUserAWSCredentials(): Promise<UserAWSCredentials>;
}
