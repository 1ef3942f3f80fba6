import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { CustomMarker } from '@/components/map/CustomMarker';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { DEFAULT_LOCATION } from '@/config/constants';
import type { Location } from '@/domain/location';
import { parseAddress } from '@/domain/parseAddress';
import { showAlert } from '@/platform/alert';
import { StreetMap } from '@/platform/map';
import type { MapHandle } from '@/platform/mapProps';
import { usePlaceAutocompleter } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useNewest } from '@/state/hooks/useNewest';
import { useTranslation } from '@/texts/TranslationProvider';
import type { AddressValues } from './forms';

/** Degrees. */
const SPAN = 0.005;

interface Marker {
  address: { street: string; number: string };
  location: Location;
}

/** Shows where the typed address lies each time it becomes complete. Dragging moves the position, not the address. */
export function MrPrestaMap({ isAddressComplete }: { isAddressComplete: boolean }) {
  const { t } = useTranslation();
  const texts = t.finances.addressForm;
  const form = useFormContext<AddressValues>();
  const { placeAutocompleter } = usePlaceAutocompleter();
  const { hasLeft } = useLeaving();
  const { begin } = useNewest();
  const map = useRef<MapHandle>(null);
  const [line, setLine] = useState('');
  const [markers, setMarkers] = useState<Marker[]>([]);

  function ask<Answer>(geocoding: Promise<Answer>, show: (answer: Answer) => void) {
    const isNewest = begin();
    geocoding.then(
      (answer) => isNewest() && show(answer),
      () => isNewest() && !hasLeft() && showAlert(texts.errorTitle, t.checkCoverage.notFoundLocations),
    );
  }

  function setPosition({ latitude, longitude }: Location) {
    form.setValue('latitude', latitude);
    form.setValue('longitude', longitude);
  }

  const place = useEffectEvent(() => {
    const address = form.getValues();
    const typed = parseAddress(address);
    ask(placeAutocompleter.getLocationFromAddress(typed), (location = DEFAULT_LOCATION) => {
      setPosition(location);
      setLine(typed);
      map.current?.moveTo(location);
      setMarkers([{ address, location }]);
    });
  });
  useEffect(() => {
    if (isAddressComplete) place();
  }, [isAddressComplete]);

  const drag = (middle: Location) =>
    ask(placeAutocompleter.getAddressFromLocation(middle), (found) => {
      setPosition(middle);
      setMarkers(found.slice(0, 1));
    });

  return (
    <View style={styles.block}>
      <TypographyLegacy.ParagraphSemiBold role="heading">
        {texts.validateYourAddress}
      </TypographyLegacy.ParagraphSemiBold>
      <TypographyLegacy.Caption>{line}</TypographyLegacy.Caption>
      <StreetMap
        ref={map}
        start={DEFAULT_LOCATION}
        span={SPAN}
        pins={markers.map(({ address, location }) => ({
          key: `${address.street}, ${address.number}`,
          location,
          view: <CustomMarker selected />,
        }))}
        onDrag={drag}
        style={styles.map}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 500, gap: gridUnits(1) },
  map: { flexGrow: 1, minHeight: 400 },
});
