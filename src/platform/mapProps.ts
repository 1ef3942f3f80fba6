import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Location } from '@/domain/location';

export interface MapHandle {
  /** Brings a place to the middle, in half a second. */
  moveTo(location: Location): void;
}

export interface MapPin {
  key: string;
  location: Location;
  /** Its middle stands on the location. Without it, the map's own pin. */
  view?: ReactElement;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** The middle when it is first drawn. */
  start: Location;
  /** Degrees of latitude and of longitude that can be seen when it is first drawn. */
  span?: number;
  pins: MapPin[];
  /** A finger has moved the map, and this is its middle now. */
  onDrag?: (middle: Location) => void;
  onTap?: (place: Location) => void;
  /** Where the phone is, if it may be known. */
  showsOwnPosition?: boolean;
  /** Android alone has them. */
  withZoomControls?: boolean;
  /** Of the spinner that shows until the streets are there; without it, none. */
  loadingColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Degrees: about 110 m. */
export const USUAL_SPAN = 0.001;

/** Milliseconds. */
export const MOVING = 500;
