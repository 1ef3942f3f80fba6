import { flow, navigate, navigateWith, resetTo, silent } from './flow';
import { OnboardingFlowScreen, RegistrationFlowScreen as Route } from './routes';

export class LaunchScreenFlowNative extends flow({}) {}
export class LaunchScreenFlowFake extends silent({}) {}

const onboardingSteps = {
  pushToValidateAccessCode: navigateWith(OnboardingFlowScreen.VALIDATE_ACCESS_CODE),
  pushToValidatePhone: navigate(OnboardingFlowScreen.VALIDATE_PHONE),
  resetToValidatePhone: resetTo(OnboardingFlowScreen.VALIDATE_PHONE),
};

export class OnboardingFlowNative extends flow(onboardingSteps) {}
export class OnboardingFlowFake extends silent(onboardingSteps) {}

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
