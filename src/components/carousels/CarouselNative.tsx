import type { CarouselProps } from '../../ports/components';

export function CarouselNative(_: CarouselProps) {
  return null;
}
