import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export interface SnappingProps extends Omit<
  ScrollViewProps,
  | 'snapToInterval'
  | 'snapToOffsets'
  | 'snapToAlignment'
  | 'pagingEnabled'
  | 'onMomentumScrollEnd'
  | 'onScrollEndDrag'
  | 'stickyHeaderIndices'
> {
  ref?: Ref<ScrollView>;
  /** Points from one place of rest to the next: the size of a child with the space after it. */
  interval: number;
  /** Points before the first child and after the last. */
  inset?: number;
  /** Where it stands when it is first drawn. */
  initialStep?: number;
  /** The scroll has come to rest, so many intervals from its start. */
  onRest?: (step: number) => void;
}

/** How many intervals a scroll has gone. Offsets of a resting scroll are a fraction of a pixel off. */
export const toStep = (offset: { x: number; y: number }, { horizontal, interval }: SnappingProps) =>
  Math.round((horizontal ? offset.x : offset.y) / interval);

export const insetStyle = ({ horizontal, inset = 0 }: SnappingProps) =>
  horizontal ? { paddingHorizontal: inset } : { paddingVertical: inset };
