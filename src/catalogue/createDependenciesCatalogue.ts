import { componentPorts } from '@/components/componentPorts';
import { ClipboardNative } from '@/infrastructure/services/ClipboardNative';
import { ClockTimeout } from '@/infrastructure/services/ClockTimeout';
import { DateServiceLocal } from '@/infrastructure/services/DateServiceLocal';
import { KeyboardNative } from '@/infrastructure/services/KeyboardNative';
import { PlaceAutocompleterGooglePlaces } from '@/infrastructure/services/PlaceAutocompleterGooglePlaces';
import { createUseSafeAreaNative } from '@/navigation/screenAccessors';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import {
  createNavigationFake,
  createUseHeaderHeightFake,
  createUseIsFocusedFake,
  createUseParamsFake,
} from './createNavigationFake';

/** The ports as the catalogue fills them: only the search for places reaches a server. */
export function createDependenciesCatalogue(): DependencyContainer {
  const ready: Partial<DependencyContainer> = {
    ...componentPorts,
    keyboard: new KeyboardNative(),
    useHeaderHeight: createUseHeaderHeightFake(),
    useNavigation: createNavigationFake(),
    useParams: createUseParamsFake(),
    useSafeArea: createUseSafeAreaNative(),
    clock: new ClockTimeout(),
    useIsFocused: createUseIsFocusedFake(),
    dateService: new DateServiceLocal(),
    clipboard: new ClipboardNative(),
    placeAutocompleter: new PlaceAutocompleterGooglePlaces(),
  };
  return ready as DependencyContainer;
}
