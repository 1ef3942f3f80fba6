import type { CategoryHeaderProps } from '../../ports/components';

export function CategoryHeaderAnimated(_: CategoryHeaderProps) {
  return null;
}
