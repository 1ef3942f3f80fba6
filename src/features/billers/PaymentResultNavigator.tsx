import { pendingStack, routesOf } from '@/components/pendingStack';
import { PaymentResultFlowScreen, RootFlowName } from '@/navigation/routes';

export const PaymentResultNavigator = pendingStack(RootFlowName.PAYMENT_RESULT, routesOf(PaymentResultFlowScreen));
