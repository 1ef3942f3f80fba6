/*
 * Builds the pending stack of another finance flow, with routes from its screens.
 */
import { pendingStack, routesOf } from '@/components/pendingStack';
import { FinancesMrPrestaFlowScreen, RootFlowName } from '@/navigation/routes';

export const FinancesMrPrestaNavigator = pendingStack(
  RootFlowName.FINANCES_MRPRESTA,
  routesOf(FinancesMrPrestaFlowScreen),
);
