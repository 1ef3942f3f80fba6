import type { QueryClient } from '@tanstack/react-query';
import { AnimationLottie } from '../components/animation/AnimationLottie';
import { ClockTimeout } from '../infrastructure/services/ClockTimeout';
import { createNavigationNative } from '../navigation/createNavigationNative';
import {
  createUseHeaderHeightNative,
  createUseIsFocusedNative,
  createUseParamsNative,
  createUseSafeAreaNative,
} from '../navigation/screenAccessors';
import type { DependencyContainer } from '../ports/DependencyContainer';

/** Every port of the application, built once, before any screen exists. */
export function createDependenciesApp(_queryClient: QueryClient): DependencyContainer {
  const ready: Partial<DependencyContainer> = {
    useHeaderHeight: createUseHeaderHeightNative(),
    useNavigation: createNavigationNative(),
    useParams: createUseParamsNative(),
    useSafeArea: createUseSafeAreaNative(),
    Animation: AnimationLottie,
    clock: new ClockTimeout(),
    useIsFocused: createUseIsFocusedNative(),
  };
  return ready as DependencyContainer;
}
