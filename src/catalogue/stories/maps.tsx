/*
 * Shows the map with its slider of cards in two forms: one that reports each press in a caption,
 * and a bare preview. Both get the map component from a port accessor and their markers from
 * `useCandidates`, which looks up the addresses around the default location.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { DEFAULT_LOCATION } from '@/config/constants';
import { useMapWithSliderComponent, usePlaceAutocompleter } from '@/ports/accessors';
import type { PlaceMarker } from '@/ports/places';

/**
 * The list is empty on the first drawing and fills when the lookup resolves, so the map has to
 * accept an empty `markers`. A new `placeAutocompleter` object starts the lookup again.
 */
function useCandidates() {
  const { placeAutocompleter } = usePlaceAutocompleter();
  const [markers, setMarkers] = useState<PlaceMarker[]>([]);
  useEffect(() => {
    void placeAutocompleter.getAddressFromLocation(DEFAULT_LOCATION).then(setMarkers);
  }, [placeAutocompleter]);
  return markers;
}

/**
 * `useCandidates()` is a hook although it is called inside the markup, so it must stay
 * unconditional. On confirming, the latitude is cut to five decimals: 19.4326077 is shown as
 * 19.43261.
 */
export function AddressMap() {
  const { MapWithSlider } = useMapWithSliderComponent();
  const [answer, setAnswer] = useState('');
  return (
    <View style={styles.screen}>
      <TypographyLegacy.Caption>{`Pasó: ${answer}`}</TypographyLegacy.Caption>
      <MapWithSlider
        markers={useCandidates()}
        showButtonConfirm
        onPressCard={({ street }) => setAnswer(`tarjeta ${street}`)}
        onPressManualInsert={() => setAnswer('a mano')}
        onPressButtonConfirm={({ street }, { latitude }, index) =>
          setAnswer(`${index} ${street} ${latitude.toFixed(5)}`)
        }
      />
    </View>
  );
}

/** As a form shows the address that it has found. */
export function AddressMapPreview() {
  const { MapWithSlider } = useMapWithSliderComponent();
  return (
    <View style={styles.preview}>
      <MapWithSlider markers={useCandidates()} hideManualInsertButton hideSlider showOnlySelectedMarker />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  preview: { height: 200, margin: gridUnits(2) },
});
