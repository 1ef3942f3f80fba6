import type { Address, Location } from '@/domain/location';
import type { ValidationType } from '@/domain/session/accessCode';
import type { BusinessCategory } from '@/domain/shop';
import { flow, navigate, navigateWith, resetTo, silent } from './flow';
import { OnboardingFlowScreen, RegistrationFlowScreen as Route } from './routes';

export class LaunchScreenFlowNative extends flow({}) {}
export class LaunchScreenFlowFake extends silent({}) {}

export interface AccessCodeParams {
  phoneNumber: string;
  validationType: ValidationType;
}

export interface SignInRouteParams {
  [OnboardingFlowScreen.VALIDATE_ACCESS_CODE]: AccessCodeParams;
  [Route.ZIP_CODE_CHECK_COVERAGE]: { sendAddress?: boolean; zipCode: string };
  [Route.SEARCH_YOUR_SHOP_ADDRESS]: ShopAddressParams;
  [Route.YOUR_SHOP_ADDRESS]: ShopAddressParams;
  [Route.YOUR_SHOP]: Pick<NewShopParams, 'address' | 'location'>;
  [Route.CREATING_SHOP]: NewShopParams;
  [Route.CLIENT_ID_VERIFICATION]: { address: Partial<Address> };
  [Route.REACTIVATE_ACCOUNT]: { phoneNumber?: string };
}

const onboardingSteps = {
  pushToValidateAccessCode: navigateWith(OnboardingFlowScreen.VALIDATE_ACCESS_CODE),
  pushToValidatePhone: navigate(OnboardingFlowScreen.VALIDATE_PHONE),
  resetToValidatePhone: resetTo(OnboardingFlowScreen.VALIDATE_PHONE),
};

export class OnboardingFlowNative extends flow(onboardingSteps) {}
export class OnboardingFlowFake extends silent(onboardingSteps) {}

/** What a registration knows of the shop so far. */
interface ShopAddressParams {
  address?: Partial<Address>;
  location?: Location;
  markerIndex?: number;
  sendAddress?: boolean;
  netsuiteShopInfo?: unknown;
}

export interface NewShopParams {
  address: Address;
  nameShop: string;
  businessCategory: BusinessCategory;
  netsuiteExternalId?: string;
  location: Location;
}

const registrationSteps = {
  resetToIntro: resetTo(Route.ALMOST_THERE),
  resetToAccountCreated: resetTo(Route.ACCOUNT_CREATED),
  resetToSeeYouSoon: resetTo(Route.SEE_YOU_SOON),
  resetToAllSet: resetTo(Route.ALL_SET),
  resetToWelcomeBack: resetTo(Route.WELCOME_BACK),
  pushToYourZipCodeCheckCoverage: navigateWith(Route.ZIP_CODE_CHECK_COVERAGE),
  pushToSearchYourShopAddress: navigateWith(Route.SEARCH_YOUR_SHOP_ADDRESS),
  pushToYourShopAddress: navigateWith(Route.YOUR_SHOP_ADDRESS),
  pushToYourShop: navigateWith(Route.YOUR_SHOP),
  pushToCreatingShop: navigateWith(Route.CREATING_SHOP),
  /** Returns to the question for the postal code, whatever lies above it. */
  resetToZipCodeVerification: navigate(Route.ZIP_CODE_VERIFICATION),
  pushToYourClientIdVerification: navigateWith(Route.CLIENT_ID_VERIFICATION),
  resetToReactivateAccount: resetTo(Route.REACTIVATE_ACCOUNT),
};

export class RegistrationFlowNative extends flow(registrationSteps) {}
export class RegistrationFlowFake extends silent(registrationSteps) {}
