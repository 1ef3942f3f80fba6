import { PortalHost, PortalProvider } from '@gorhom/portal';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { HeaderHome } from '@/components/headers/HeaderHome';
import { BalanceRecharge } from '@/features/billers/BalanceRecharge';
import { CouponsNavigator } from '@/features/basket/CouponsNavigator';
import { FinancesPropagaNavigator } from '@/features/financing/propaga/FinancesPropagaNavigator';
import { HelpNavigator } from '@/features/business/HelpNavigator';
import { MyAccountNavigator } from '@/features/business/MyAccountNavigator';
import { MyBusinessNavigator } from '@/features/business/MyBusinessNavigator';
import { MyCreditNavigator } from '@/features/financing/myCredit/MyCreditNavigator';
import { OffersNavigator } from '@/features/catalogue/OffersNavigator';
import { ProductDetail } from '@/features/catalogue/ProductDetail';
import { OrdersNavigator } from '@/features/orders/OrdersNavigator';
import { HomeFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { useSetScreenAnalytics } from '@/state/tracking';
import { MarketplaceNavigator } from './MarketplaceNavigator';

const Stack = createStackNavigator();

const homeHeader: StackNavigationOptions = {
  headerShown: true,
  headerMode: 'screen',
  header: ({ navigation }) => <HeaderHome stack onPressAction={navigation.goBack} />,
};

const Orders = () => <OrdersNavigator ProductPage={ProductDetail} />;

export function HomeNavigator() {
  useSetScreenAnalytics(RootFlowName.HOME);
  return (
    <PortalProvider>
      <PortalHost name="bottom-sheet" />
      <Stack.Navigator screenOptions={stackOptions}>
        <Stack.Screen name={Route.MARKETPLACE} getComponent={() => MarketplaceNavigator} />
        <Stack.Screen name={Route.ORDERS} getComponent={() => Orders} />
        <Stack.Screen name={Route.OFFERS} getComponent={() => OffersNavigator} />
        <Stack.Screen name={Route.COUPONS} getComponent={() => CouponsNavigator} />
        <Stack.Screen name={Route.MY_BUSINESS} getComponent={() => MyBusinessNavigator} />
        <Stack.Screen name={Route.MY_ACCOUNT} getComponent={() => MyAccountNavigator} />
        <Stack.Screen name={Route.HELP} getComponent={() => HelpNavigator} />
        <Stack.Screen name={Route.BALANCE_RECHARGE} getComponent={() => BalanceRecharge} options={homeHeader} />
        <Stack.Screen name={Route.FINANCES} getComponent={() => FinancesPropagaNavigator} />
        <Stack.Screen name={Route.MY_CREDIT} getComponent={() => MyCreditNavigator} />
      </Stack.Navigator>
    </PortalProvider>
  );
}
