import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { RootFlowName, ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import type { ServiceHomeParams } from '@/navigation/serviceParams';
import { useNavigation } from '@/ports/accessors';

export const useServicesFlow = () => useNavigation(RootFlowName.SERVICE_AND_CHARGES).currentFlow;

/** The way from a result back to the services home. */
export function useBackToHome() {
  const flow = useServicesFlow();
  const stack = useContext(NavigationContext);
  const { setColor } = useStatusBarContext();
  return (params: ServiceHomeParams = {}) => {
    // A stack that a link opened has no home yet: on top of it, the home would lead back to the result.
    const lacksHome = stack?.getState().routes.every(({ name }) => name !== Route.SERVICE_AND_CHARGES_MAIN_HOME);
    if (lacksHome) flow.resetToServiceAndChargesMainHome();
    flow.pushToServiceAndChargesMainHome(params);
    setColor(COLORS.PRIMARY[500]);
  };
}
