import type { Location } from '@/domain/location';
import { showAlert } from '@/platform/alert';
import { usePlaceAutocompleter } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useNewest } from '@/state/hooks/useNewest';
import { useTranslation } from '@/texts/TranslationProvider';
import {
  useMyBusinessInformationEditAddressContext,
  useMyBusinessInformationEditAddressUpdaterContext,
} from './addressContext';

export type MarkerChoice = Pick<ReturnType<typeof useMarkerChoice>, 'mark' | 'unmark'>;

/** Chooses the shop's marker. Only the newest wish counts, and none once the step has been left. */
export function useMarkerChoice() {
  const { t } = useTranslation();
  const { placeAutocompleter } = usePlaceAutocompleter();
  const { newestMarkers } = useMyBusinessInformationEditAddressContext();
  const { setMarkers } = useMyBusinessInformationEditAddressUpdaterContext();
  const { hasLeft } = useLeaving();
  const { begin, forget } = useNewest();
  const [isMarking, setIsMarking, newestIsMarking] = useFreshState(false);

  const addressAt = async (place: Location | Promise<Location>) => {
    const [first] = await placeAutocompleter.getAddressFromLocation(await place);
    if (!first) throw new Error('No street is known there');
    return first;
  };

  return {
    isMarking,
    /** Also before the next drawing. */
    isMarked: () => !newestIsMarking() && newestMarkers() !== undefined,
    /** Marks the address nearest to a place, and gives the marker. A failure changes nothing, and is told unless `isQuiet`. */
    mark: async (place: Location | Promise<Location>, { isQuiet = false } = {}) => {
      const isNewest = begin();
      setIsMarking(true);
      const marker = await addressAt(place).catch((failure: unknown) =>
        console.error('Geocoding failed:', String(failure)),
      );
      if (!isNewest()) return undefined;
      setIsMarking(false);
      if (hasLeft()) return undefined;
      if (marker) setMarkers([marker]);
      else if (!isQuiet) showAlert('Error', t.checkCoverage.notFoundLocations);
      return marker;
    },
    unmark: () => {
      forget();
      setIsMarking(false);
      setMarkers(undefined);
    },
  };
}
