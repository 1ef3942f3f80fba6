import type { Location } from '@/domain/location';
import { usePlaceAutocompleter } from '@/ports/accessors';
import { useLeaving } from '@/state/useLeaving';
import { useNewest } from '@/state/useNewest';
import { useMyBusinessInformationEditAddressUpdaterContext } from './addressContext';

/** Chooses the shop's marker. Only the newest wish counts, and none once the step has been left. */
export function useMarkerChoice() {
  const { placeAutocompleter } = usePlaceAutocompleter();
  const { setMarkers } = useMyBusinessInformationEditAddressUpdaterContext();
  const { hasLeft } = useLeaving();
  const { begin, forget } = useNewest();

  const addressAt = async (place: Location | Promise<Location>) => {
    const [first] = await placeAutocompleter.getAddressFromLocation(await place);
    if (!first) throw new Error('No street is known there');
    return first;
  };

  return {
    /** Marks the address nearest to a place, and gives the marker. A failure changes nothing. */
    mark: async (place: Location | Promise<Location>) => {
      const isNewest = begin();
      const marker = await addressAt(place).catch((failure: unknown) =>
        console.error('Geocoding failed:', String(failure)),
      );
      if (!marker || !isNewest() || hasLeft()) return undefined;
      setMarkers([marker]);
      return marker;
    },
    unmark: () => {
      forget();
      setMarkers(undefined);
    },
  };
}
