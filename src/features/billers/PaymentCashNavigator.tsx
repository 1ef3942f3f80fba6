import { pendingStack, routesOf } from '@/components/pendingStack';
import { PaymentCashFlowScreen, RootFlowName } from '@/navigation/routes';

export const PaymentCashNavigator = pendingStack(RootFlowName.PAYMENT_CASH, routesOf(PaymentCashFlowScreen));
