import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { LaunchScreen } from '@/features/launch/LaunchScreen';
import { Maintenance } from '@/features/launch/Maintenance';
import { UpdateAvailable } from '@/features/launch/UpdateAvailable';
import { OnboardingNavigator } from '@/features/onboarding/OnboardingNavigator';
import { RegistrationNavigator } from '@/features/registration/RegistrationNavigator';
import { BasketCheckoutNavigator } from '@/features/basket/BasketCheckoutNavigator';
import { BillingNavigator } from '@/features/orders/BillingNavigator';
import { ContactNavigator } from '@/features/business/ContactNavigator';
import { CouponsNavigator } from '@/features/basket/CouponsNavigator';
import { FaqsNavigator } from '@/features/business/FaqsNavigator';
import { FinancesGiroNavigator } from '@/features/financing/giro/FinancesGiroNavigator';
import { FinancesMrPrestaNavigator } from '@/features/financing/mrPresta/FinancesMrPrestaNavigator';
import { FinancesPropagaNavigator } from '@/features/financing/propaga/FinancesPropagaNavigator';
import { MyAccountNavigator } from '@/features/business/MyAccountNavigator';
import { MyCreditNavigator } from '@/features/financing/myCredit/MyCreditNavigator';
import { PayWithCardNavigator } from '@/features/billers/PayWithCardNavigator';
import { PaymentCardNavigator } from '@/features/billers/PaymentCardNavigator';
import { PaymentCashNavigator } from '@/features/billers/PaymentCashNavigator';
import { PaymentResultNavigator } from '@/features/billers/PaymentResultNavigator';
import { PaymentTPVNavigator } from '@/features/terminal/PaymentTPVNavigator';
import { ProductDetail } from '@/features/catalogue/ProductDetail';
import { ProductSearchMain } from '@/features/catalogue/ProductSearchMain';
import { SellBillerNavigator } from '@/features/billers/SellBillerNavigator';
import { SendReceiptNavigator } from '@/features/terminal/SendReceiptNavigator';
import { ServiceAndChargesNavigator } from '@/features/services/ServiceAndChargesNavigator';
import { LaunchScreenFlowScreen, RootFlowName } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { HomeNavigator } from './HomeNavigator';
import { MarketplaceNavigator } from './MarketplaceNavigator';

const RootStack = createStackNavigator();

const horizontal = { cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS };
const vertical = { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS };

const LaunchStack = createStackNavigator();

const LaunchScreenNavigator = () => (
  <LaunchStack.Navigator screenOptions={stackOptions}>
    <LaunchStack.Screen name={LaunchScreenFlowScreen.LAUNCH_SCREEN} component={LaunchScreen} />
  </LaunchStack.Navigator>
);

const BasketCheckout = () => <BasketCheckoutNavigator SearchPage={ProductSearchMain} ProductPage={ProductDetail} />;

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
      <RootStack.Screen name={RootFlowName.BASKET_CHECKOUT} getComponent={() => BasketCheckout} options={horizontal} />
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
