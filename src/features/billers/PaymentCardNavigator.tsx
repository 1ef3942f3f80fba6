import { pendingStack, routesOf } from '@/components/pendingStack';
import { PaymentCardFlowScreen, RootFlowName } from '@/navigation/routes';

export const PaymentCardNavigator = pendingStack(RootFlowName.PAYMENT_CARD, routesOf(PaymentCardFlowScreen));
