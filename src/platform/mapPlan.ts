import type { Location } from '@/domain/location';

/** Points of the screen. */
export interface Points {
  x: number;
  y: number;
}

const POINTS_PER_DEGREE = 200_000;

/** A degree of longitude is shorter the further it lies from the equator. */
const shortened = ({ latitude }: Location) => POINTS_PER_DEGREE * Math.cos((latitude * Math.PI) / 180);

/** How far to the right of and below `origin` a place lies. */
export const toPoints = (place: Location, origin: Location): Points => ({
  x: (place.longitude - origin.longitude) * shortened(origin),
  y: (origin.latitude - place.latitude) * POINTS_PER_DEGREE,
});

export const toLocation = ({ x, y }: Points, origin: Location): Location => ({
  latitude: origin.latitude - y / POINTS_PER_DEGREE,
  longitude: origin.longitude + x / shortened(origin),
});
