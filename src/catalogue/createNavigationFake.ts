import { flows, isFlowKey, type FlowKey, type NavigationFlows, type NavigationKey } from '@/navigation/flows';
import { RootNavigationFake } from '@/navigation/rootFlow';

/** The names under which a story may hand in flows of its own. */
const options = {
  ONBOARDING: 'onboardingNavigation',
  REGISTRATION: 'registrationNavigation',
  HOME: 'homeNavigation',
  SELL_BILLER: 'sellBillerNavigation',
  PAY_WITH_CARD: 'payWithCardNavigation',
  PAYMENT_CARD: 'paymentCardNavigation',
  PAYMENT_CASH: 'paymentCashNavigation',
  PAYMENT_RESULT: 'paymentResultNavigation',
  PAYMENT_TPV: 'tpvPaymentNavigation',
  MY_BUSINESS: 'myBusinessNavigation',
  LAUNCH_SCREEN: 'launchScreenNavigation',
  SEND_RECEIPT: 'sendReceiptNavigation',
  MARKETPLACE: 'marketplaceNavigation',
  BASKET_CHECKOUT: 'basketCheckoutNavigation',
  ORDERS: 'ordersNavigation',
  BILLING: 'billingNavigation',
  MY_ACCOUNT: 'myAccountNavigation',
  FINANCES_PROPAGA: 'financesPropagaNavigation',
  FINANCES_GIRO: 'financesGiroNavigation',
  FINANCES_MRPRESTA: 'financesMrPrestaNavigation',
  SERVICE_AND_CHARGES: 'serviceAndChargesNavigation',
  RESTOCK: 'homeTabScreenNavigation',
  MY_BUSINESS_INFORMATION: 'myBusinessInformationNavigation',
  EDIT: 'myBusinessInformationEditNavigation',
  ADDRESS: 'myBusinessInformationEditAddressNavigation',
} as const satisfies Record<FlowKey, string>;

type GivenFlows = { [K in FlowKey as (typeof options)[K]]?: InstanceType<(typeof flows)[K][1]> } & {
  rootNavigation?: RootNavigationFake;
};

/** Flows that go nowhere, made once, for screens that are shown on their own. */
export function createNavigationFake({ rootNavigation = new RootNavigationFake(), ...given }: GivenFlows = {}) {
  const made = Object.fromEntries(
    Object.entries(flows).map(([key, [, Fake]]) => [key, given[options[key as FlowKey]] ?? new Fake()]),
  );
  return function useNavigationFake<K extends NavigationKey>(key: K) {
    return {
      rootFlow: rootNavigation,
      homeFlow: made.HOME,
      currentFlow: isFlowKey(key) ? made[key] : undefined,
    } as NavigationFlows<K>;
  };
}

export const createUseHeaderHeightFake = () => () => 0;
export const createUseIsFocusedFake = () => () => true;
export const createUseParamsFake =
  (params: object = {}) =>
  () =>
    params;
