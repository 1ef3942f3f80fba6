/*
 * Shows address markers as pins on a framed map, or nothing where there is no marker. The first
 * pin decides both where the map starts and the key under which it is mounted.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { getPixelsHeight } from '@/components/tokens/pixels';
import type { AddressMarker } from '@/domain/location';
import { StreetMap } from '@/platform/map';

/**
 * The coordinates serve as key, so latitude 19.4 and longitude -99.1 give "19.4,-99.1". Two
 * markers on one spot would share a key.
 */
export const pinsOf = (markers: AddressMarker[] = []) =>
  markers.map(({ location }) => ({ key: `${location.latitude},${location.longitude}`, location }));

/** A small map that opens on the first marker, anew when that moves. */
export function MapPreview({ markers }: { markers?: AddressMarker[] }) {
  const pins = pinsOf(markers);
  const [first] = pins;
  if (!first) return null;
  return (
    <View style={styles.frame}>
      <StreetMap
        key={first.key}
        start={first.location}
        pins={pins}
        loadingColor={COLORS.PRIMARY[500]}
        style={styles.map}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: getPixelsHeight(150),
    borderWidth: 1,
    borderColor: COLORS.SURFACE[400],
    borderRadius: 12,
    overflow: 'hidden',
  },
  map: { flex: 1 },
});
