import { useNavigation as useHandle } from '@react-navigation/native';
import type { NavigationHandle } from './flow';
import { flows, isFlowKey, type NavigationFlows } from './flows';
import { HomeFlowNative } from './homeFlows';
import { RootNavigationNative } from './rootFlow';

/** Flows act through the handle of the screen that asks, so a step is answered from that screen outward. */
export function createNavigationNative() {
  return function useNavigation<K extends string>(key: K): NavigationFlows<K> {
    const handle = useHandle<NavigationHandle>();
    const CurrentFlow = isFlowKey(key) ? flows[key][0] : undefined;
    return {
      rootFlow: new RootNavigationNative(handle),
      homeFlow: new HomeFlowNative(handle),
      currentFlow: (CurrentFlow && new CurrentFlow(handle)) as NavigationFlows<K>['currentFlow'],
    };
  };
}
