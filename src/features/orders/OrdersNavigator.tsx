import { pendingStack, routesOf } from '@/components/pendingStack';
import { OrdersFlowScreen, RootFlowName } from '@/navigation/routes';

export const OrdersNavigator = pendingStack(RootFlowName.ORDERS, routesOf(OrdersFlowScreen));
