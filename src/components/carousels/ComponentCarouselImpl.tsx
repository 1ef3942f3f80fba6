import type { ComponentCarouselProps } from '../../ports/components';

export function ComponentCarouselImpl<Item>(_: ComponentCarouselProps<Item>) {
  return null;
}
