import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { LaunchScreen } from '../../features/launch/LaunchScreen';
import { Maintenance } from '../../features/launch/Maintenance';
import { UpdateAvailable } from '../../features/launch/UpdateAvailable';
import { OnboardingNavigator } from '../../features/onboarding/OnboardingNavigator';
import { RegistrationNavigator } from '../../features/registration/RegistrationNavigator';
import { LaunchScreenFlowScreen, RootFlowName } from '../../navigation/routes';
import { stackOptions } from '../../navigation/stackOptions';
import {
  BasketCheckoutNavigator,
  BillingNavigator,
  ContactNavigator,
  CouponsNavigator,
  FaqsNavigator,
  FinancesGiroNavigator,
  FinancesMrPrestaNavigator,
  FinancesPropagaNavigator,
  HomeNavigator,
  MarketplaceNavigator,
  MyAccountNavigator,
  MyCreditNavigator,
  PaymentCardNavigator,
  PaymentCashNavigator,
  PaymentResultNavigator,
  PaymentTPVNavigator,
  PayWithCardNavigator,
  SellBillerNavigator,
  SendReceiptNavigator,
  ServiceAndChargesNavigator,
} from './pending';

const RootStack = createStackNavigator();

const horizontal = { cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS };
const vertical = { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS };

const LaunchStack = createStackNavigator();

const LaunchScreenNavigator = () => (
  <LaunchStack.Navigator screenOptions={stackOptions}>
    <LaunchStack.Screen name={LaunchScreenFlowScreen.LAUNCH_SCREEN} component={LaunchScreen} />
  </LaunchStack.Navigator>
);

/** With `getComponent` a subject is loaded when it is first opened. */
export function RootNavigator() {
  return (
    <RootStack.Navigator screenOptions={stackOptions}>
      <RootStack.Screen name={RootFlowName.LAUNCH_SCREEN} component={LaunchScreenNavigator} />
      <RootStack.Screen name={RootFlowName.ONBOARDING} getComponent={() => OnboardingNavigator} />
      <RootStack.Screen
        name={RootFlowName.REGISTRATION}
        getComponent={() => RegistrationNavigator}
        options={horizontal}
      />
      <RootStack.Screen name={RootFlowName.HOME} getComponent={() => HomeNavigator} />
      <RootStack.Screen name={RootFlowName.SELL_BILLER} getComponent={() => SellBillerNavigator} options={vertical} />
      <RootStack.Screen name={RootFlowName.CONTACT_TOLVEK} getComponent={() => ContactNavigator} />
      <RootStack.Screen
        name={RootFlowName.PAY_WITH_CARD}
        getComponent={() => PayWithCardNavigator}
        options={vertical}
      />
      <RootStack.Screen
        name={RootFlowName.PAYMENT_CARD}
        getComponent={() => PaymentCardNavigator}
        options={horizontal}
      />
      <RootStack.Screen
        name={RootFlowName.PAYMENT_CASH}
        getComponent={() => PaymentCashNavigator}
        options={horizontal}
      />
      <RootStack.Screen
        name={RootFlowName.PAYMENT_RESULT}
        getComponent={() => PaymentResultNavigator}
        options={horizontal}
      />
      <RootStack.Screen
        name={RootFlowName.SEND_RECEIPT}
        getComponent={() => SendReceiptNavigator}
        options={horizontal}
      />
      <RootStack.Screen
        name={RootFlowName.BASKET_CHECKOUT}
        getComponent={() => BasketCheckoutNavigator}
        options={horizontal}
      />
      <RootStack.Screen name={RootFlowName.FAQS} getComponent={() => FaqsNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.COUPONS} getComponent={() => CouponsNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.MY_CREDIT} getComponent={() => MyCreditNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.BILLING} getComponent={() => BillingNavigator} options={horizontal} />
      <RootStack.Screen
        name={RootFlowName.UPDATE_AVAILABLE}
        getComponent={() => UpdateAvailable}
        options={horizontal}
      />
      <RootStack.Screen
        name={RootFlowName.MARKETPLACE}
        getComponent={() => MarketplaceNavigator}
        options={horizontal}
      />
      <RootStack.Screen name={RootFlowName.PAYMENT_TPV} getComponent={() => PaymentTPVNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.MAINTENANCE} getComponent={() => Maintenance} />
      <RootStack.Screen name={RootFlowName.MY_ACCOUNT} getComponent={() => MyAccountNavigator} />
      <RootStack.Screen name={RootFlowName.FINANCES_PROPAGA} getComponent={() => FinancesPropagaNavigator} />
      <RootStack.Screen name={RootFlowName.FINANCES_GIRO} getComponent={() => FinancesGiroNavigator} />
      <RootStack.Screen name={RootFlowName.FINANCES_MRPRESTA} getComponent={() => FinancesMrPrestaNavigator} />
      <RootStack.Screen name={RootFlowName.SERVICE_AND_CHARGES} getComponent={() => ServiceAndChargesNavigator} />
    </RootStack.Navigator>
  );
}
