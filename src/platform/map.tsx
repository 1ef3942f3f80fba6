import { useImperativeHandle, useRef } from 'react';
import MapView, { Marker } from 'react-native-maps';
import type { Location } from '@/domain/location';
import { MOVING, USUAL_SPAN, type MapProps } from './mapProps';

const streetsOnly = ['poi', 'transit'].map((featureType) => ({ featureType, stylers: [{ visibility: 'off' }] }));

/** Streets with pins on them. */
export function StreetMap({
  ref,
  start,
  span = USUAL_SPAN,
  pins,
  onDrag,
  onTap,
  showsOwnPosition,
  withZoomControls = false,
  loadingColor,
  style,
}: MapProps) {
  const map = useRef<MapView>(null);
  const goal = useRef<Location>(undefined);
  const moveTo = (center: Location) => {
    goal.current = center;
    map.current?.animateCamera({ center }, { duration: MOVING });
  };
  useImperativeHandle(ref, () => ({ moveTo }), []);

  // Apple's map does not tell whether a finger moved it.
  const isDragged = useRef(false);

  return (
    <MapView
      ref={map}
      initialRegion={{ ...start, latitudeDelta: span, longitudeDelta: span }}
      customMapStyle={streetsOnly}
      showsPointsOfInterests={false}
      showsCompass={false}
      showsTraffic={false}
      showsUserLocation={showsOwnPosition}
      zoomControlEnabled={withZoomControls}
      loadingEnabled={Boolean(loadingColor)}
      loadingIndicatorColor={loadingColor}
      onPress={({ nativeEvent }) => onTap?.(nativeEvent.coordinate)}
      // Before, it cannot be moved.
      onMapReady={() => goal.current && moveTo(goal.current)}
      onPanDrag={() => {
        isDragged.current = true;
      }}
      onRegionChangeComplete={({ latitude, longitude }, { isGesture }) => {
        const byFinger = isGesture || isDragged.current;
        isDragged.current = false;
        if (byFinger) onDrag?.({ latitude, longitude });
      }}
      style={style}
    >
      {pins.map(({ key, location, view }) => (
        <Marker key={key} coordinate={location} anchor={view && { x: 0.5, y: 0.5 }}>
          {view}
        </Marker>
      ))}
    </MapView>
  );
}
