import type { BottomActionProps } from '../../ports/components';

export function BottomActionAnimated(_: BottomActionProps) {
  return null;
}
