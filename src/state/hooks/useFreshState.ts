import { useCallback, useRef, useState, type SetStateAction } from 'react';

/**
 * A state for what a press changes or sends. A busy phone hands over several touches before it draws, so a press starts
 * from what the third function gives, never from the drawn value. A function that is set gets the newest value, too.
 */
export function useFreshState<T>(initial: T | (() => T)) {
  const [drawn, setDrawn] = useState(initial);
  const newest = useRef(drawn);
  const set = useCallback((next: SetStateAction<T>) => {
    const value = next instanceof Function ? next(newest.current) : next;
    newest.current = value;
    setDrawn(() => value);
  }, []);
  const fresh = useCallback(() => newest.current, []);
  return [drawn, set, fresh] as const;
}
