import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_LOCATION } from '@/config/constants';
import type { Location } from '@/domain/location';
import { StreetMap } from '@/platform/map';
import type { MapHandle } from '@/platform/mapProps';
import { usePlaceAutocompleter } from '@/ports/accessors';
import type { MapWithSliderProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { gridUnits } from '../tokens/gridUnits';
import { AddressCards } from './AddressCards';
import { nameOf } from './addressLines';
import { CustomMarker } from './CustomMarker';

/** The map behind the `MapWithSlider` port: where it is dragged, it finds the addresses and selects the first. */
export function MapWithSliderNative({
  markers,
  onPressCard,
  onPressManualInsert,
  showButtonConfirm = false,
  onPressButtonConfirm,
  hideManualInsertButton = false,
  textButtonConfirm,
  hideSlider = false,
  showOnlySelectedMarker = false,
}: MapWithSliderProps) {
  const { t } = useTranslation();
  const { placeAutocompleter } = usePlaceAutocompleter();
  const map = useRef<MapHandle>(null);
  const [given, setGiven] = useState(markers);
  const [shown, setShown] = useState(markers);
  // The map follows the selection.
  const [selectedIndex, moveToMarker] = useState(0);
  const selected = shown[selectedIndex];

  const show = (next: typeof markers) => {
    setShown(next);
    if (next.length) moveToMarker(0);
  };
  if (markers !== given) {
    setGiven(markers);
    show(markers);
  }

  useEffect(() => {
    if (selected) map.current?.moveTo(selected.location);
  }, [selected]);

  const lastLookUp = useRef<object>(undefined);
  useEffect(() => {
    lastLookUp.current = undefined;
  }, [markers]);
  const lookUp = async (middle: Location) => {
    const thisLookUp = (lastLookUp.current = {});
    const found = await placeAutocompleter.getAddressFromLocation(middle).catch(() => undefined);
    if (found && lastLookUp.current === thisLookUp) show(found);
  };

  return (
    <View style={styles.box}>
      <StreetMap
        ref={map}
        start={selected?.location ?? DEFAULT_LOCATION}
        pins={shown
          .filter((marker) => marker === selected || !showOnlySelectedMarker)
          .map((marker, index) => ({
            key: `${index} ${nameOf(marker.address)}`,
            location: marker.location,
            view: <CustomMarker selected={marker === selected} />,
          }))}
        onDrag={(location) => void lookUp(location)}
        style={styles.map}
      />
      {!hideManualInsertButton && (
        <View style={styles.top}>
          <Button.Secondary
            small
            title={t.yourShopMap.itDoesNotAppearIntroduceManually}
            onPress={onPressManualInsert}
          />
        </View>
      )}
      {!hideSlider && (
        <View style={styles.bottom}>
          <AddressCards markers={shown} selectedIndex={selectedIndex} onSelect={moveToMarker} onPress={onPressCard} />
          {showButtonConfirm && onPressButtonConfirm && (
            <Button.Primary
              title={textButtonConfirm || t.common.continue}
              disabled={!selected}
              onPress={() => selected && onPressButtonConfirm(selected.address, selected.location, selectedIndex)}
              style={styles.confirm}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  map: { flex: 1 },
  top: { position: 'absolute', top: gridUnits(2), left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  bottom: { position: 'absolute', bottom: gridUnits(4), left: 0, right: 0, pointerEvents: 'box-none' },
  confirm: { marginTop: gridUnits(1), marginHorizontal: '5%' },
});
