import { pendingStack, routesOf } from '@/components/pendingStack';
import { CouponsFlowScreen, RootFlowName } from '@/navigation/routes';

export const CouponsNavigator = pendingStack(RootFlowName.BASKET_CHECKOUT, routesOf(CouponsFlowScreen));
