/*
 * Builds the pending stack of a finance flow from its screens' routes, with four names passed as
 * exceptions.
 */
import { pendingStack, routesOf } from '@/components/pendingStack';
import { FinancesPropagaFlowScreen, RootFlowName } from '@/navigation/routes';

export const FinancesPropagaNavigator = pendingStack(
  RootFlowName.FINANCES_PROPAGA,
  routesOf(FinancesPropagaFlowScreen, {
    without: ['INCORRECT_CODE', 'EXPIRED_CODE', 'propaga_ageRestricted', 'propaga_LenderInfo'],
  }),
);
