import { useEffect, useReducer, useRef } from 'react';
import { useIsFocused } from '@/ports/accessors';

/**
 * For a screen that leads on by more than a touch: when a field is left, an answer arrives or a wait ends. These also
 * happen after the person has gone on or back, and then lead nowhere.
 */
export function useLeaving() {
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  // Who goes on and back in one moment is drawn as if nothing had happened, and may go on again.
  const [steps, countStep] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    hasLeft.current = !isFocused;
    return () => {
      hasLeft.current = true;
    };
  }, [isFocused, steps]);

  return {
    hasLeft: () => hasLeft.current,
    leave: (step: () => void) => {
      if (hasLeft.current) return;
      hasLeft.current = true;
      step();
      countStep();
    },
  };
}
