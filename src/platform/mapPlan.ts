import type { Location } from '@/domain/location';
import { USUAL_SPAN } from './mapProps';

/** Points of the screen. */
export interface Points {
  x: number;
  y: number;
}

/** The place from which a plan is measured, and the degrees that 200 points stand for. */
type Origin = Location & { span?: number };

/** Like a real map, the plan comes no closer than a street. */
const pointsPerDegree = ({ span = USUAL_SPAN }: Origin) => 200 / Math.max(span, USUAL_SPAN);

/** A degree of longitude is shorter the further it lies from the equator. */
const shortened = (origin: Origin) => pointsPerDegree(origin) * Math.cos((origin.latitude * Math.PI) / 180);

/** How far to the right of and below `origin` a place lies. */
export const toPoints = (place: Location, origin: Origin): Points => ({
  x: (place.longitude - origin.longitude) * shortened(origin),
  y: (origin.latitude - place.latitude) * pointsPerDegree(origin),
});

export const toLocation = ({ x, y }: Points, origin: Origin): Location => ({
  latitude: origin.latitude - y / pointsPerDegree(origin),
  longitude: origin.longitude + x / shortened(origin),
});
