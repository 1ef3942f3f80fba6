import { useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { FlingEvents } from './flingEvents';

/** Milliseconds without a move. */
const REST = 200;

/** A browser knows no momentum, and a wheel has none: here every run of moves counts as a fling. */
export function useFling({ onDrag, onStart, onEnd }: FlingEvents): ScrollViewProps {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const browserOnly = { onWheel: onDrag };
  return {
    ...browserOnly,
    onTouchMove: onDrag,
    scrollEventThrottle: 16,
    onScroll() {
      if (rest.current === undefined) onStart?.();
      clearTimeout(rest.current);
      rest.current = setTimeout(() => {
        rest.current = undefined;
        onEnd?.();
      }, REST);
    },
  };
}
