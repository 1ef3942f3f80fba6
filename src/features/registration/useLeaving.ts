import { useEffect, useRef } from 'react';
import { useIsFocused } from '../../ports/accessors';

/**
 * For a screen that leads on when a field is left: the touch on its button leaves the field too, and a phone takes the
 * focus from a field once more when the next screen comes. Whatever comes after the first step is not taken.
 */
export function useLeaving() {
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  useEffect(() => {
    if (isFocused) hasLeft.current = false;
  }, [isFocused]);

  return {
    hasLeft: () => hasLeft.current,
    leave: (step: () => void) => {
      hasLeft.current = true;
      step();
    },
  };
}
