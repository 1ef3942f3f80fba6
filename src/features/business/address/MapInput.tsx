/*
 * Chooses the shop's place on a map. Before the map is mounted, a starting point is settled and
 * marked; after that, each tap marks another place, and the pins and the address beneath follow
 * the markers in the context.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { COLORS } from '@/components/tokens/colors';
import { Typography } from '@/components/typography/Typography';
import { DEFAULT_LOCATION } from '@/config/constants';
import type { AddressMarker, Location } from '@/domain/location';
import { parseAddress } from '@/domain/parseAddress';
import { StreetMap } from '@/platform/map';
import { useLocationManager } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import { pinsOf } from '../shop/MapPreview';
import { useMyBusinessInformationEditAddressContext } from './addressContext';
import { MARGIN } from './frames';
import type { MarkerChoice } from './useMarkerChoice';

/** Degrees: as close as a map comes. */
const SPAN = 0.0001;

/**
 * previousMarkers holds the shop's present place, used as a starting point when the phone's
 * position cannot be had.
 */
export function MapInput({ previousMarkers, mark, unmark }: MarkerChoice & { previousMarkers?: AddressMarker[] }) {
  const { locationManager } = useLocationManager();
  const { markers } = useMyBusinessInformationEditAddressContext();
  const [start, setStart] = useState<Location>();

  const open = async () => {
    // The map's view is set once: it must not open on what an earlier visit chose.
    unmark();
    const position = await locationManager.getCurrentPositionLocation();
    // In order: the phone's own position, the first previous marker, the default location. With a
    // failed position and no previous markers, the map opens on DEFAULT_LOCATION.
    const point = position.success ? position.location : (previousMarkers?.[0]?.location ?? DEFAULT_LOCATION);
    const marker = await mark(point, { isQuiet: true });
    // Set last, because it is what replaces the loader with the map. If no marker came back, the
    // map still opens, on the bare point.
    setStart(marker?.location ?? point);
  };
  // Once per mount: another run would unmark the place the person has tapped since.
  useOnce(() => void open());

  if (!start) return <Loader />;
  return (
    <>
      <StreetMap
        start={start}
        span={SPAN}
        pins={pinsOf(markers)}
        onTap={(place) => void mark(place)}
        showsOwnPosition
        withZoomControls
        loadingColor={COLORS.PRIMARY[500]}
        style={styles.map}
      />
      {markers?.[0] && (
        <Typography.Caption aria-live="polite" style={styles.address}>
          {parseAddress(markers[0].address)}
        </Typography.Caption>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  address: { padding: MARGIN, borderTopWidth: 1, borderTopColor: COLORS.SURFACE[400] },
});
