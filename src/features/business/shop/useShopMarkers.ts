/*
 * Turns the shop's address into one marker by asking the place service for its location. Markers
 * found earlier stay in state until a new answer replaces them, also when the new request fails.
 */
import { useEffect, useState } from 'react';
import type { AddressMarker } from '@/domain/location';
import { UserInformation } from '@/domain/session/UserInformation';
import { showAlert } from '@/platform/alert';
import { usePlaceAutocompleter } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { FullAddressLogic } from './FullAddressLogic';

/** The shop on the map, by its address; nothing until it has been placed. */
export function useShopMarkers(user?: UserInformation) {
  const { t } = useTranslation();
  const { placeAutocompleter } = usePlaceAutocompleter();
  const [markers, setMarkers] = useState<AddressMarker[]>();

  useEffect(() => {
    const shopAddress = UserInformation.getAddress(user);
    if (!shopAddress) return undefined;
    // The marker's address leaves out the delegation, and the formatted text that is looked up
    // does not use it either.
    const { delegation: _, ...address } = shopAddress;
    // Each run of the effect has its own flag. An answer for an earlier user, or one that comes
    // after unmounting, neither sets markers nor raises the alert.
    let isCurrent = true;
    placeAutocompleter.getLocationFromAddress(FullAddressLogic.getFullAddressFormatted(address)).then(
      (location) => isCurrent && setMarkers([{ address, location }]),
      () => isCurrent && showAlert('Error', t.checkCoverage.notFoundLocations),
    );
    return () => {
      isCurrent = false;
    };
  }, [user, placeAutocompleter, t]);

  return markers;
}
