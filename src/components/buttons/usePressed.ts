import { useState } from 'react';
import type { PressableProps } from 'react-native';

type Handlers = Pick<PressableProps, 'onPressIn' | 'onPressOut'>;

/** Whether a finger rests on a surface, with the handlers that keep track of it after the surface's own. */
export function usePressed({ onPressIn, onPressOut }: Handlers) {
  const [isPressed, setIsPressed] = useState(false);
  const handlers: Handlers = {
    onPressIn: (event) => {
      onPressIn?.(event);
      setIsPressed(true);
    },
    onPressOut: (event) => {
      onPressOut?.(event);
      setIsPressed(false);
    },
  };
  return { isPressed, handlers };
}
