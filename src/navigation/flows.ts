import {
  MyAccountFlowFake,
  MyAccountFlowNative,
  MyBusinessFlowFake,
  MyBusinessFlowNative,
  MyBusinessInformationEditAddressFlowFake,
  MyBusinessInformationEditAddressNative,
  MyBusinessInformationEditFlowFake,
  MyBusinessInformationEditNative,
  MyBusinessInformationFlowFake,
  MyBusinessInformationNative,
} from './accountFlows';
import { BasketCheckoutFlowFake, BasketCheckoutFlowNative } from './basketCheckoutFlow';
import {
  FinancesGiroFlowFake,
  FinancesGiroFlowNative,
  FinancesMrPrestaFlowFake,
  FinancesMrPrestaFlowNative,
  FinancesPropagaFlowFake,
  FinancesPropagaFlowNative,
} from './financingFlows';
import {
  HomeFlowFake,
  HomeFlowNative,
  HomeTabScreenFlowFake,
  HomeTabScreenNative,
  MarketplaceFlowFake,
  MarketplaceFlowNative,
} from './homeFlows';
import { BillingFlowFake, BillingFlowNative, OrdersFlowFake, OrdersFlowNative } from './orderFlows';
import type { RootNavigationFake } from './rootFlow';
import type { RootFlowName } from './routes';
import {
  PaymentCardFlowFake,
  PaymentCardFlowNative,
  PaymentCashFlowFake,
  PaymentCashFlowNative,
  PaymentResultFlowFake,
  PaymentResultFlowNative,
  PaymentTPVFlowFake,
  PaymentTPVFlowNative,
  PayWithCardFlowFake,
  PayWithCardFlowNative,
  SellBillerFlowFake,
  SellBillerFlowNative,
  SendReceiptFlowFake,
  SendReceiptFlowNative,
} from './saleFlows';
import { ServiceAndChargesFlowFake, ServiceAndChargesFlowNative } from './serviceAndChargesFlow';
import {
  LaunchScreenFlowFake,
  LaunchScreenFlowNative,
  OnboardingFlowFake,
  OnboardingFlowNative,
  RegistrationFlowFake,
  RegistrationFlowNative,
} from './signInFlows';

/** By the key with which a screen asks for its flow: the real flow, the silent one. */
export const flows = {
  ONBOARDING: [OnboardingFlowNative, OnboardingFlowFake],
  REGISTRATION: [RegistrationFlowNative, RegistrationFlowFake],
  HOME: [HomeFlowNative, HomeFlowFake],
  SELL_BILLER: [SellBillerFlowNative, SellBillerFlowFake],
  PAY_WITH_CARD: [PayWithCardFlowNative, PayWithCardFlowFake],
  PAYMENT_CARD: [PaymentCardFlowNative, PaymentCardFlowFake],
  PAYMENT_CASH: [PaymentCashFlowNative, PaymentCashFlowFake],
  PAYMENT_RESULT: [PaymentResultFlowNative, PaymentResultFlowFake],
  PAYMENT_TPV: [PaymentTPVFlowNative, PaymentTPVFlowFake],
  MY_BUSINESS: [MyBusinessFlowNative, MyBusinessFlowFake],
  LAUNCH_SCREEN: [LaunchScreenFlowNative, LaunchScreenFlowFake],
  SEND_RECEIPT: [SendReceiptFlowNative, SendReceiptFlowFake],
  MARKETPLACE: [MarketplaceFlowNative, MarketplaceFlowFake],
  BASKET_CHECKOUT: [BasketCheckoutFlowNative, BasketCheckoutFlowFake],
  ORDERS: [OrdersFlowNative, OrdersFlowFake],
  BILLING: [BillingFlowNative, BillingFlowFake],
  MY_ACCOUNT: [MyAccountFlowNative, MyAccountFlowFake],
  FINANCES_PROPAGA: [FinancesPropagaFlowNative, FinancesPropagaFlowFake],
  FINANCES_GIRO: [FinancesGiroFlowNative, FinancesGiroFlowFake],
  FINANCES_MRPRESTA: [FinancesMrPrestaFlowNative, FinancesMrPrestaFlowFake],
  SERVICE_AND_CHARGES: [ServiceAndChargesFlowNative, ServiceAndChargesFlowFake],
  RESTOCK: [HomeTabScreenNative, HomeTabScreenFlowFake],
  MY_BUSINESS_INFORMATION: [MyBusinessInformationNative, MyBusinessInformationFlowFake],
  EDIT: [MyBusinessInformationEditNative, MyBusinessInformationEditFlowFake],
  ADDRESS: [MyBusinessInformationEditAddressNative, MyBusinessInformationEditAddressFlowFake],
} as const;

export type FlowKey = keyof typeof flows;

/** A root route without steps of its own gives those of the root and the home alone. */
export type NavigationKey = FlowKey | RootFlowName;

export const isFlowKey = (key: string): key is FlowKey => Object.hasOwn(flows, key);

export type RootNavigation = RootNavigationFake;
export type HomeFlow = HomeFlowFake;

/** The steps that a screen may take: of the root, of the home, and of the stack it asked for. */
export interface NavigationFlows<K extends NavigationKey = NavigationKey> {
  rootFlow: RootNavigation;
  homeFlow: HomeFlow;
  currentFlow: K extends FlowKey ? InstanceType<(typeof flows)[K][1]> : undefined;
}
