import type { ScrollViewProps } from 'react-native';
import type { FlingEvents } from './flingEvents';

/** Properties for a list that tell how it is thrown. */
export const useFling = ({ onDrag, onStart, onEnd }: FlingEvents): ScrollViewProps => ({
  onScrollBeginDrag: onDrag,
  onMomentumScrollBegin: onStart,
  onMomentumScrollEnd: onEnd,
});
