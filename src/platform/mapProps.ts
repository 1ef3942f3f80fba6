import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Location } from '@/domain/location';

export interface MapHandle {
  /** Brings a place to the middle, in half a second. */
  moveTo(location: Location): void;
}

export interface MapPin {
  key: string;
  /** Its middle stands there. */
  location: Location;
  view: ReactElement;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** The middle when it is first drawn; about 110 m around it can be seen. */
  start: Location;
  pins: MapPin[];
  /** A finger has moved the map, and this is its middle now. */
  onDrag?: (middle: Location) => void;
  style?: StyleProp<ViewStyle>;
}

/** Milliseconds. */
export const MOVING = 500;
