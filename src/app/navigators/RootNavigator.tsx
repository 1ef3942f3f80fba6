import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { LaunchScreen } from '../../features/launch/LaunchScreen';
import { Maintenance } from '../../features/launch/Maintenance';
import { UpdateAvailable } from '../../features/launch/UpdateAvailable';
import { LaunchScreenFlowScreen, RootFlowName } from '../../navigation/routes';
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

// A subject is loaded when it is first opened: the start loads only its own screens.
const onboarding = (): ComponentType => require('../../features/onboarding/OnboardingNavigator').OnboardingNavigator;
const registration = (): ComponentType =>
  require('../../features/registration/RegistrationNavigator').RegistrationNavigator;

const RootStack = createStackNavigator();

const horizontal = { cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS };
const vertical = { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS };

const LaunchStack = createStackNavigator();

const LaunchScreenNavigator = () => (
  <LaunchStack.Navigator screenOptions={{ headerShown: false }}>
    <LaunchStack.Screen name={LaunchScreenFlowScreen.LAUNCH_SCREEN} component={LaunchScreen} />
  </LaunchStack.Navigator>
);

export function RootNavigator() {
  return (
    <RootStack.Navigator screenOptions={{ headerShown: false }}>
      <RootStack.Screen name={RootFlowName.LAUNCH_SCREEN} component={LaunchScreenNavigator} />
      <RootStack.Screen name={RootFlowName.ONBOARDING} getComponent={onboarding} />
      <RootStack.Screen name={RootFlowName.REGISTRATION} getComponent={registration} options={horizontal} />
      <RootStack.Screen name={RootFlowName.HOME} component={HomeNavigator} />
      <RootStack.Screen name={RootFlowName.SELL_BILLER} component={SellBillerNavigator} options={vertical} />
      <RootStack.Screen name={RootFlowName.CONTACT_TOLVEK} component={ContactNavigator} />
      <RootStack.Screen name={RootFlowName.PAY_WITH_CARD} component={PayWithCardNavigator} options={vertical} />
      <RootStack.Screen name={RootFlowName.PAYMENT_CARD} component={PaymentCardNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.PAYMENT_CASH} component={PaymentCashNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.PAYMENT_RESULT} component={PaymentResultNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.SEND_RECEIPT} component={SendReceiptNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.BASKET_CHECKOUT} component={BasketCheckoutNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.FAQS} component={FaqsNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.COUPONS} component={CouponsNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.MY_CREDIT} component={MyCreditNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.BILLING} component={BillingNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.UPDATE_AVAILABLE} component={UpdateAvailable} options={horizontal} />
      <RootStack.Screen name={RootFlowName.MARKETPLACE} component={MarketplaceNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.PAYMENT_TPV} component={PaymentTPVNavigator} options={horizontal} />
      <RootStack.Screen name={RootFlowName.MAINTENANCE} component={Maintenance} />
      <RootStack.Screen name={RootFlowName.MY_ACCOUNT} component={MyAccountNavigator} />
      <RootStack.Screen name={RootFlowName.FINANCES_PROPAGA} component={FinancesPropagaNavigator} />
      <RootStack.Screen name={RootFlowName.FINANCES_GIRO} component={FinancesGiroNavigator} />
      <RootStack.Screen name={RootFlowName.FINANCES_MRPRESTA} component={FinancesMrPrestaNavigator} />
      <RootStack.Screen name={RootFlowName.SERVICE_AND_CHARGES} component={ServiceAndChargesNavigator} />
    </RootStack.Navigator>
  );
}
