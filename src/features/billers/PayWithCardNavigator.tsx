import { pendingStack, routesOf } from '@/components/pendingStack';
import { PayWithCardFlowScreen, RootFlowName } from '@/navigation/routes';

export const PayWithCardNavigator = pendingStack(RootFlowName.PAY_WITH_CARD, routesOf(PayWithCardFlowScreen));
