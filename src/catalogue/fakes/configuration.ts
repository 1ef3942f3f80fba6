import type { AfterSalesRepository } from '@/ports/repositories/AfterSalesRepository';
import type { BannersRepository } from '@/ports/repositories/BannersRepository';
import type { MarketplaceManagementRepository } from '@/ports/repositories/MarketplaceManagementRepository';
import type { MetaRepository } from '@/ports/repositories/MetaRepository';
import type { PublicHolidaysRepository } from '@/ports/repositories/PublicHolidaysRepository';
import {
  createMarketplaceConfigurationVariables,
  getAppRequiredVersionAndroid,
  getFetchFeaturesFlags,
  getFetchUserAWSCredentials,
  getMenuOptions,
  getTermOfService,
} from '../../../samples/configuration';
import { getOrderExperienceReviewPostResponseFixture } from '../../../samples/fixedOrder';
import { getPromotionalBannersFixture, getPublicHolidaysFixture } from '../../../samples/notices';

export class MetaRepositoryFake implements MetaRepository {
  /**
   * Answers with the Android sample whatever platform the app runs on.
   */
  getAppRequiredVersions = async () => getAppRequiredVersionAndroid();
}

export class PublicHolidaysRepositoryFake implements PublicHolidaysRepository {
  fetchPublicHolidays = async () => getPublicHolidaysFixture();
}

export class BannersRepositoryFake implements BannersRepository {
  getBanners = async () => getPromotionalBannersFixture();
}

export class MarketplaceManagementRepositoryFake implements MarketplaceManagementRepository {
  fetchTermsAndPolitics = async () => getTermOfService();
  /**
   * Every zip code is answered with one entry instead of an empty list, so code reading the first
   * result finds an object. Its settlementNames list is empty, so a picker built from it has no
   * options.
   */
  checkZipCode = async () => [{ municipality: '', zipCode: '', stateName: '', settlementNames: [] }];
  fetchFeaturesFlags = async () => getFetchFeaturesFlags();
  fetchMenuOptions = async () => getMenuOptions();
  fetchConfigurationVariables = async () => createMarketplaceConfigurationVariables();
  fetchUserAWSCredentials = async () => getFetchUserAWSCredentials();
}

export class AfterSalesRepositoryFake implements AfterSalesRepository {
  /**
   * Nothing is stored: the review passed in is dropped, and the sample reply comes back as if it
   * had been saved.
   */
  saveOrderExperienceReview = async () => getOrderExperienceReviewPostResponseFixture();
}
