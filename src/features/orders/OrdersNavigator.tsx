import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { HeaderStackAnimatedProps } from '@/components/headers/HeaderStackAnimated';
import { BLUE_HEADER, stackHeader } from '@/components/headers/stackHeader';
import { productDetailHeader } from '@/components/marketplace/productDetailHeader';
import { MarketplaceFlowScreen, OrdersFlowScreen as Route } from '@/navigation/routes';
import { horizontalStack } from '@/navigation/stackOptions';
import { useOnReturn } from '@/state/hooks/useOnFocus';
import { useFetchOrdersList } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';
import { OrderDetail } from './detail/OrderDetail';
import { OrdersList } from './list/OrdersList';
import { ORDERS_PER_PAGE } from './pageSize';
import { OrderProducts } from './products/OrderProducts';

const Stack = createStackNavigator();

/** The header is part of the sliding screen, and needs no movement of its own. */
const ON_ITS_SCREEN = { current: 1, next: 0 };

const createHeader = (title: string, more?: Partial<HeaderStackAnimatedProps>) => ({
  // A detail that was opened from elsewhere has no screen beneath it here, and still leads back.
  ...stackHeader({ ...BLUE_HEADER, title, canGoBack: true, ...ON_ITS_SCREEN, ...more }),
  headerShown: true,
  headerMode: 'screen' as const,
});

/** `ProductPage` is the catalogue's: shown here, its way back leads to the order. */
export function OrdersNavigator({ ProductPage }: { ProductPage: ComponentType }) {
  const { t } = useTranslation();
  const { screenNames } = t;
  // From a product the checkout opens above: it may add an order, and reads this same list with another page size.
  const { refetch } = useFetchOrdersList(ORDERS_PER_PAGE, { enabled: false });
  useOnReturn(refetch);
  return (
    <Stack.Navigator screenOptions={horizontalStack}>
      <Stack.Screen
        name={Route.ORDERS_LIST}
        getComponent={() => OrdersList}
        options={createHeader(screenNames.myOrders)}
      />
      <Stack.Screen
        name={Route.ORDER_DETAIL}
        getComponent={() => OrderDetail}
        options={createHeader(screenNames.myOrder)}
      />
      <Stack.Screen
        name={Route.ORDER_PRODUCTS}
        getComponent={() => OrderProducts}
        options={({ navigation }) =>
          createHeader(screenNames.myOrderDetail, { canGoBack: false, onResetToStart: () => navigation.goBack() })
        }
      />
      <Stack.Screen
        name={MarketplaceFlowScreen.PRODUCT_DETAIL}
        component={ProductPage}
        options={productDetailHeader(t)}
      />
    </Stack.Navigator>
  );
}
