import { useNavigation as useHandle } from '@react-navigation/native';
import type { NavigationHandle } from './flow';
import { flows, isFlowKey, type NavigationFlows, type NavigationKey } from './flows';
import { HomeFlowNative } from './homeFlows';
import { RootNavigationNative } from './rootFlow';

type FlowClass = new (handle: NavigationHandle) => object;

const made = new WeakMap<NavigationHandle, Map<FlowClass | NavigationKey, object>>();

/** Made once for each screen, so that a step may be a dependency of an effect or a property of a memoised row. */
function flowsOf(handle: NavigationHandle, key: NavigationKey) {
  const ofScreen = made.get(handle) ?? new Map<FlowClass | NavigationKey, object>();
  made.set(handle, ofScreen);
  const once = (name: FlowClass | NavigationKey, make: () => object) =>
    ofScreen.get(name) ?? ofScreen.set(name, make()).get(name);
  const flowOf = (Flow: FlowClass) => once(Flow, () => new Flow(handle));

  return once(key, () => ({
    rootFlow: flowOf(RootNavigationNative),
    homeFlow: flowOf(HomeFlowNative),
    currentFlow: isFlowKey(key) ? flowOf(flows[key][0]) : undefined,
  }));
}

/** Flows act through the handle of the screen that asks, so a step is answered from that screen outward. */
export function createNavigationNative() {
  return function useNavigation<K extends NavigationKey>(key: K) {
    return flowsOf(useHandle<NavigationHandle>(), key) as NavigationFlows<K>;
  };
}
