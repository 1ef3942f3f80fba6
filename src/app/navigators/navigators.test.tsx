import {
  createNavigationContainerRef,
  NavigationContainer,
  useNavigation as useHandle,
  useRoute,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import 'react-native-gesture-handler/jestSetup';
import { settings } from '../../config/settings';
import { createNavigationNative } from '../../navigation/createNavigationNative';
import type { NavigationHandle } from '../../navigation/flow';
import { flows as allFlows } from '../../navigation/flows';
import {
  createUseIsFocusedNative,
  createUseParamsNative,
  createUseSafeAreaNative,
} from '../../navigation/screenAccessors';
import { DependencyContainerContext } from '../../ports/container';
import type { DependencyContainer } from '../../ports/DependencyContainer';
import { locales } from '../../texts/locales';
import { TranslationProvider } from '../../texts/TranslationProvider';
import { RootNavigator } from './RootNavigator';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-async-storage/async-storage', () => ({}));
// Without the steps to try, a screen is drawn in no time.
settings.RELEASE_CHANNEL = 'PRODUCTION';
jest.useFakeTimers();
// The toolkit warns of routes that share a name, as ours do on purpose.
jest.spyOn(console, 'warn').mockImplementation(() => undefined);

type Steps = Record<string, (...args: unknown[]) => void>;
type State = { index?: number; routes: { name: string; state?: State }[] };

/** The application at its home. Steps are taken by the screen in front. */
function atHome() {
  const navigation = createNavigationContainerRef<ParamListBase>();
  const useNavigationNative = createNavigationNative();
  const stepsOf = new Map<string, Record<string, unknown>>();
  function useNavigation(key: string) {
    const flows = useNavigationNative(key);
    const handle = useHandle<NavigationHandle>();
    const every = Object.entries(allFlows).map(([name, [Flow]]) => [name, new Flow(handle)]);
    stepsOf.set(useRoute().key, { root: flows.rootFlow, ...Object.fromEntries(every) });
    return flows;
  }
  const ports = {
    useNavigation,
    useIsFocused: createUseIsFocusedNative(),
    useSafeArea: createUseSafeAreaNative(),
    useParams: createUseParamsNative(),
  };
  render(
    <DependencyContainerContext value={ports as DependencyContainer}>
      <TranslationProvider locales={locales}>
        <NavigationContainer ref={navigation} initialState={{ routes: [{ name: 'HOME' }] }} navigationInChildEnabled>
          <RootNavigator />
        </NavigationContainer>
      </TranslationProvider>
    </DependencyContainerContext>,
  );

  /** Each navigator on the way to the screen in front, with its routes up to the one shown. */
  const path = ({ routes, index = 0 }: State, isTabs = routes[0]!.name === 'MENU'): string[] => [
    routes
      .slice(isTabs ? index : 0, index + 1)
      .map(({ name }) => name)
      .join(' '),
    ...(routes[index]!.state ? path(routes[index]!.state) : []),
  ];
  return {
    take(flow: string, step: string, ...args: unknown[]) {
      act(() => (stepsOf.get(navigation.getCurrentRoute()!.key)![flow] as Steps)[step]!(...args));
      act(() => jest.runOnlyPendingTimers());
    },
    path: () => path(navigation.getRootState() as State).join(' > '),
    params: () => navigation.getCurrentRoute()!.params,
  };
}

it('replaces the params of a route that it returns to, but for the payment page, which keeps what it knew', () => {
  const { take, path, params } = atHome();
  take('root', 'pushToBasketCheckout');
  take('BASKET_CHECKOUT', 'pushToOrderConfirmationShipping', { details: 1, basketPrices: 1 });
  take('BASKET_CHECKOUT', 'pushToOrderConfirmationPayment', { details: 1, basketPrices: 1 });
  take('root', 'pushToCoupons', {});
  take('BASKET_CHECKOUT', 'pushToOrderConfirmationPayment', { basketPrices: 2 });
  expect(path()).toBe('HOME BASKET_CHECKOUT > BASKET_DETAIL Select_shippingDate ORDER_CONFIRMATION_PAYMENT');
  expect(params()).toEqual({ details: 1, basketPrices: 2 });

  take('BASKET_CHECKOUT', 'pushToOrderConfirmationShipping', { basketPrices: 3 });
  expect(params()).toEqual({ basketPrices: 3 });
});

const ADD_FUNDS = { screen: 'SERVICE_AND_CHARGES_ADD_FOUNDS' };

it.each<{ does: string; steps: [string, string, ...unknown[]][]; path: string; params?: object }>([
  {
    does: 'closes the checkout on its way back to the tabs',
    steps: [
      ['root', 'pushToBasketCheckout'],
      ['BASKET_CHECKOUT', 'resetToSuccessfulCheckout'],
      ['MARKETPLACE', 'backToRestock', { paymentMethodSelected: 'CASH' }],
    ],
    path: 'HOME > MARKETPLACE > RESTOCK > BUY',
  },
  {
    does: 'opens one order inside the orders',
    steps: [['HOME', 'navigateToOrders', { orderId: '7' }]],
    path: 'HOME > MARKETPLACE ORDERS > ORDER_DETAIL',
    params: { orderId: '7' },
  },
  {
    does: 'opens no second copy of a screen inside another stack',
    steps: [
      ['root', 'pushToServiceAndCharges', ADD_FUNDS],
      ['SERVICE_AND_CHARGES', 'pushToServiceAndChargesSPEITransfer'],
      ['root', 'pushToServiceAndCharges', ADD_FUNDS],
    ],
    path: 'HOME SERVICE_AND_CHARGES > SERVICE_AND_CHARGES_ADD_FOUNDS',
  },
  {
    does: "lets the home answer for the account, and the account for a reset from the address's depth",
    steps: [
      ['root', 'pushToMyAccount'],
      ['MY_ACCOUNT', 'pushToMyBusinessInformation'],
      ['MY_BUSINESS_INFORMATION', 'pushToEdit', { screen: 'ADDRESS' }],
      ['ADDRESS', 'pushToProcessing'],
      ['MY_ACCOUNT', 'resetToMyBusinessInformation'],
    ],
    path: 'HOME > MARKETPLACE MY_ACCOUNT > MY_BUSINESS_INFORMATION > DETAIL',
  },
  {
    does: 'passes going back outward from the first screen of a stack',
    steps: [
      ['root', 'pushToStartTransactionTPV', {}],
      ['PAYMENT_TPV', 'pushToSendVoucher'],
      ['root', 'pushToBasketCheckout'],
      ['root', 'popToTopBasketCheckout'],
    ],
    path: 'HOME > MARKETPLACE > RESTOCK > BUY',
  },
])('$does', ({ steps, path, params }) => {
  const application = atHome();
  for (const step of steps) application.take(...step);
  expect(application.path()).toBe(path);
  if (params) expect(application.params()).toEqual(params);
});
