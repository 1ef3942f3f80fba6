import 'react-native-gesture-handler/jestSetup';
import {
  createNavigationContainerRef,
  NavigationContainer,
  useNavigation as useHandle,
  useRoute,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { NavigationHandle } from './flow';
import { flows as allFlows } from './flows';
import { RootNavigationNative } from './rootFlow';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.useFakeTimers();
// The toolkit warns of routes that share a name, as ours do on purpose.
jest.spyOn(console, 'warn').mockImplementation(() => undefined);

type Steps = Record<string, (...args: unknown[]) => void>;
type State = { index?: number; routes: { name: string; state?: State }[] };

const stepsOf = new Map<string, Record<string, unknown>>();

function Screen() {
  const handle = useHandle<NavigationHandle>();
  const every = Object.entries(allFlows).map(([name, [Flow]]) => [name, new Flow(handle)]);
  stepsOf.set(useRoute().key, { root: new RootNavigationNative(handle), ...Object.fromEntries(every) });
  return null;
}

function stack(screens: string, stacks: Record<string, ComponentType> = {}) {
  const Stack = createStackNavigator();
  return function Navigator() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {screens.split(' ').map((name) => (
          <Stack.Screen key={name} name={name} component={stacks[name] ?? Screen} />
        ))}
      </Stack.Navigator>
    );
  };
}

const MY_ACCOUNT = stack('MY_ACCOUNT MY_BUSINESS_INFORMATION', {
  MY_BUSINESS_INFORMATION: stack('DETAIL EDIT', {
    EDIT: stack('ADDRESS', { ADDRESS: stack('SELECT_INPUT_SOURCE PROCESSING') }),
  }),
});
const Root = stack('HOME BASKET_CHECKOUT COUPONS PAYMENT_TPV MY_ACCOUNT SERVICE_AND_CHARGES', {
  HOME: stack('MARKETPLACE ORDERS COUPONS MY_ACCOUNT', {
    MARKETPLACE: stack('RESTOCK', { RESTOCK: stack('BUY') }),
    ORDERS: stack('misPedidos ORDER_DETAIL'),
    MY_ACCOUNT,
  }),
  BASKET_CHECKOUT: stack('BASKET_DETAIL Select_shippingDate ORDER_CONFIRMATION_PAYMENT SUCCESSFUL_CHECKOUT'),
  COUPONS: stack('COUPONS_LIST_HOME'),
  PAYMENT_TPV: stack('START_TRANSACTION'),
  MY_ACCOUNT,
  SERVICE_AND_CHARGES: stack(
    'SERVICE_AND_CHARGES_MAIN_HOME SERVICE_AND_CHARGES_ADD_FOUNDS SERVICE_AND_CHARGES_SPEI_TRANSFER',
  ),
});

/** Stacks nested as the application's are, at the home. Steps are taken by the screen in front. */
function atHome() {
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigation} navigationInChildEnabled>
      <Root />
    </NavigationContainer>,
  );

  /** Each navigator on the way to the screen in front, with its routes up to the one shown. */
  const path = ({ routes, index = 0 }: State): string[] => [
    routes
      .slice(0, index + 1)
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
