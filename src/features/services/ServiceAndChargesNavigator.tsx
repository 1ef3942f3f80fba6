import { pendingStack, routesOf } from '@/components/pendingStack';
import { RootFlowName, ServiceAndChargesFlowScreen, TOP_UP_FLOW_SCREENS } from '@/navigation/routes';

export const ServiceAndChargesNavigator = pendingStack(
  RootFlowName.SERVICE_AND_CHARGES,
  routesOf(ServiceAndChargesFlowScreen, {
    without: [ServiceAndChargesFlowScreen.SERVICE_AND_CHARGES_GENERATE_REFERENCE],
  }),
  { TOP_UP: pendingStack(RootFlowName.SERVICE_AND_CHARGES, routesOf(TOP_UP_FLOW_SCREENS, { without: ['DETAIL'] })) },
);
