import type { QueryClient } from '@tanstack/react-query';
import { componentPorts } from '../components/componentPorts';
import { ClipboardNative } from '../infrastructure/services/ClipboardNative';
import { ClockTimeout } from '../infrastructure/services/ClockTimeout';
import { DateServiceLocal } from '../infrastructure/services/DateServiceLocal';
import { KeyboardNative } from '../infrastructure/services/KeyboardNative';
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
    ...componentPorts,
    keyboard: new KeyboardNative(),
    useHeaderHeight: createUseHeaderHeightNative(),
    useNavigation: createNavigationNative(),
    useParams: createUseParamsNative(),
    useSafeArea: createUseSafeAreaNative(),
    clock: new ClockTimeout(),
    useIsFocused: createUseIsFocusedNative(),
    dateService: new DateServiceLocal(),
    clipboard: new ClipboardNative(),
  };
  return ready as DependencyContainer;
}
