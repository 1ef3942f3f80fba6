import { useCallback, useRef, useState } from 'react';

/**
 * A state for what a press changes or sends. A busy phone hands over several touches before it draws, so a press starts
 * from what the third function gives, never from the drawn value.
 */
export function useFreshState<T>(initial: T | (() => T)) {
  const [drawn, setDrawn] = useState(initial);
  const newest = useRef(drawn);
  const set = useCallback((value: T) => {
    newest.current = value;
    setDrawn(() => value);
  }, []);
  const fresh = useCallback(() => newest.current, []);
  return [drawn, set, fresh] as const;
}
