import type { LayoutRectangle } from 'react-native';
import type { Face } from '@/platform/photoCameraProps';

/** Layout units, and degrees. */
const TOLERANCE = 20;
const IDEAL_YAW = 10;

const isNear = (one: number, other: number) => Math.abs(one - other) <= TOLERANCE;

/** The face is measured as the guide is. */
export const isFaceValid = ({ bounds: { origin, size }, yawAngle = 0 }: Face, guide: LayoutRectangle) =>
  isNear(guide.width, size.width) &&
  isNear(guide.height, size.height) &&
  isNear(guide.x, origin.x) &&
  isNear(guide.y, origin.y) &&
  isNear(yawAngle, IDEAL_YAW);

/** In widths of the camera's picture: the side of a face that fills the oval. */
const FILLING = 0.8;

/** Measures a face of the camera so that one that fills the oval lies on the guide. */
export function inLayoutUnits({ bounds: { origin, size }, yawAngle }: Face, guide: LayoutRectangle): Face {
  const across = guide.width / FILLING;
  const down = guide.height / FILLING;
  return {
    bounds: {
      origin: { x: guide.x + guide.width / 2 + origin.x * across, y: guide.y + guide.height / 2 + origin.y * down },
      size: { width: size.width * across, height: size.height * down },
    },
    yawAngle,
  };
}
