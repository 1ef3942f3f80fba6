import { pendingStack, routesOf } from '@/components/pendingStack';
import { BillingFlowScreen, RootFlowName } from '@/navigation/routes';

export const BillingNavigator = pendingStack(RootFlowName.BILLING, routesOf(BillingFlowScreen));
