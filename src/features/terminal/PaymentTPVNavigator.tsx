import { pendingStack, routesOf } from '@/components/pendingStack';
import { PaymentTPVFlowScreen, RootFlowName } from '@/navigation/routes';

export const PaymentTPVNavigator = pendingStack(RootFlowName.PAYMENT_TPV, routesOf(PaymentTPVFlowScreen));
