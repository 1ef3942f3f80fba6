import {
  flow,
  goBack,
  navigate,
  navigateWith,
  popToTop,
  resetTo,
  resetWith,
  silent,
  type BaseNative,
  type Params,
} from './flow';
import { RegistrationFlowScreen, RootFlowName as Route } from './routes';

export interface OnboardingParams {
  skipWalkthrough?: boolean;
}

export interface RegistrationParams {
  toAccountCreated?: boolean;
  toReactivateAccount?: boolean;
  phoneNumber?: string;
}

const steps = {
  resetToHome: resetTo(Route.HOME),
  resetToOnboarding: resetWith<OnboardingParams>(Route.ONBOARDING),
  pushToSellBiller: navigateWith<Params>(Route.SELL_BILLER),
  pushToPayWithCard: navigate(Route.PAY_WITH_CARD),
  pushToHome: navigate(Route.HOME),
  /** A phone number alone belongs to a disabled account, which can be brought back. */
  resetToRegistration: (params?: RegistrationParams) => (base: BaseNative) =>
    base.resetTo(
      Route.REGISTRATION,
      params?.phoneNumber && !params.toAccountCreated
        ? { screen: RegistrationFlowScreen.REACTIVATE_ACCOUNT, params: { phoneNumber: params.phoneNumber } }
        : params,
    ),
  pushToContactTolvek: navigate(Route.CONTACT_TOLVEK),
  pushToPaymentCard: navigateWith<Params>(Route.PAYMENT_CARD),
  resetToPaymentCard: resetWith<Params>(Route.PAYMENT_CARD),
  pushToPaymentCash: navigateWith<Params>(Route.PAYMENT_CASH),
  pushToStartTransactionTPV: navigateWith<Params>(Route.PAYMENT_TPV),
  resetToPaymentResult: resetWith<Params>(Route.PAYMENT_RESULT),
  resetToSendReceipt: resetWith<{ transactionId: string }>(Route.SEND_RECEIPT),
  pushToSendReceipt: navigateWith<{ transactionId: string }>(Route.SEND_RECEIPT),
  pushToBasketCheckout: navigate(Route.BASKET_CHECKOUT),
  popToTopBasketCheckout: popToTop,
  pushToCoupons: navigateWith<Params>(Route.COUPONS),
  pushToBilling: navigateWith<{ orderId: string }>(Route.BILLING),
  pushToFaqsTolvek: navigate(Route.FAQS),
  resetToMarketplace: resetTo(Route.MARKETPLACE),
  canGoToPreviousScreen: () => (base: BaseNative) => base.canGoBack(),
  goToPreviousScreen: goBack,
  resetToUpdateAvailable: resetTo(Route.UPDATE_AVAILABLE),
  pushToMarketplace: navigateWith<Params>(Route.MARKETPLACE),
  pushToMaintenance: navigate(Route.MAINTENANCE),
  pushToMyAccount: navigateWith<{ initialScreen?: string } | undefined>(Route.MY_ACCOUNT),
  pushToFinancesPropaga: (screen: string, params: Params) => (base: BaseNative) =>
    base.navigate(Route.FINANCES_PROPAGA, { screen, params }),
  pushToFinancesGiro: navigateWith<Params>(Route.FINANCES_GIRO),
  pushToFinancesMrPresta: navigate(Route.FINANCES_MRPRESTA),
  pushToServiceAndCharges:
    ({ screen }: { screen?: string }) =>
    (base: BaseNative) =>
      base.navigate(Route.SERVICE_AND_CHARGES, { screen }),
};

export class RootNavigationNative extends flow(steps) {}

class SilentSteps extends silent(steps) {}
export class RootNavigationFake extends SilentSteps {
  override canGoToPreviousScreen = () => false;
}
