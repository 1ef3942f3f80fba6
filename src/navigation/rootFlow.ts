import { flow, goBack, navigate, navigateWith, popToTop, resetTo, resetWith, silent, type BaseNative } from './flow';
import { BasketCheckoutFlowScreen, RegistrationFlowScreen, RootFlowName as Route } from './routes';
import type { PropagaOnboardingParams } from './financingParams';
import type { RegistrationParams } from './rootParams';

const steps = {
  resetToHome: resetTo(Route.HOME),
  resetToOnboarding: resetWith(Route.ONBOARDING),
  pushToSellBiller: navigateWith(Route.SELL_BILLER),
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
  pushToPaymentCard: navigateWith(Route.PAYMENT_CARD),
  resetToPaymentCard: resetWith(Route.PAYMENT_CARD),
  pushToPaymentCash: navigateWith(Route.PAYMENT_CASH),
  pushToStartTransactionTPV: navigateWith(Route.PAYMENT_TPV),
  resetToPaymentResult: resetWith(Route.PAYMENT_RESULT),
  resetToSendReceipt: resetWith(Route.SEND_RECEIPT),
  pushToSendReceipt: navigateWith(Route.SEND_RECEIPT),
  /** Names the basket itself: the checkout's own search and product page lead there too. */
  pushToBasketCheckout: () => (base: BaseNative) =>
    base.navigate(Route.BASKET_CHECKOUT, { screen: BasketCheckoutFlowScreen.BASKET_DETAIL }),
  popToTopBasketCheckout: popToTop,
  pushToCoupons: navigateWith(Route.COUPONS),
  pushToBilling: navigateWith(Route.BILLING),
  pushToFaqsTolvek: navigate(Route.FAQS),
  /** Inside the home, whose first route it is: standing alone it could open neither orders nor help. */
  resetToMarketplace: resetTo(Route.HOME),
  canGoToPreviousScreen: () => (base: BaseNative) => base.canGoBack(),
  goToPreviousScreen: goBack,
  resetToUpdateAvailable: resetTo(Route.UPDATE_AVAILABLE),
  pushToMarketplace: navigateWith(Route.MARKETPLACE),
  pushToMaintenance: navigate(Route.MAINTENANCE),
  pushToMyAccount: navigateWith(Route.MY_ACCOUNT),
  pushToFinancesPropaga: (screen: string, params: PropagaOnboardingParams) => (base: BaseNative) =>
    base.navigate(Route.FINANCES_PROPAGA, { screen, params }),
  pushToFinancesGiro: navigateWith(Route.FINANCES_GIRO),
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
