import type { MapWithSliderProps } from '../../ports/components';

export function MapWithSliderNative(_: MapWithSliderProps) {
  return null;
}
