/*
 * Builds the pending stack of one finance flow from its screens' routes.
 */
import { pendingStack, routesOf } from '@/components/pendingStack';
import { FinancesGiroFlowScreen, RootFlowName } from '@/navigation/routes';

export const FinancesGiroNavigator = pendingStack(RootFlowName.FINANCES_GIRO, routesOf(FinancesGiroFlowScreen));
