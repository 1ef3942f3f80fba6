import { createStackNavigator } from '@react-navigation/stack';
import { BLUE_HEADER, stackHeader } from '@/components/headers/stackHeader';
import { CouponsFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { horizontalStack } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { CouponsList } from './coupons/CouponsList';
import { CouponsListHome } from './coupons/CouponsListHome';

const Stack = createStackNavigator();

/** The coupons: to choose one where it is opened for an order, else to copy one. */
export function CouponsNavigator() {
  const { t } = useTranslation();
  const { deliveryCost, deliveryDate, paymentMethod, basketPrices } = useParams(RootFlowName.COUPONS);
  const isForOrder = deliveryCost !== undefined && deliveryCost >= 0 && deliveryDate && paymentMethod;
  return (
    <Stack.Navigator
      initialRouteName={isForOrder ? Route.COUPONS_LIST_CHECKOUT : Route.COUPONS_LIST_HOME}
      screenOptions={{
        ...horizontalStack,
        ...stackHeader({ ...BLUE_HEADER, title: t.screenNames.myCoupons, canGoBack: true }),
        headerShown: true,
      }}
    >
      <Stack.Screen
        name={Route.COUPONS_LIST_CHECKOUT}
        getComponent={() => CouponsList}
        initialParams={{ deliveryCost, deliveryDate, paymentMethod, basketPrices }}
      />
      <Stack.Screen name={Route.COUPONS_LIST_HOME} getComponent={() => CouponsListHome} />
    </Stack.Navigator>
  );
}
