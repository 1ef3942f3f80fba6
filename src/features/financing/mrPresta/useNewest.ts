import { useEffect, useRef } from 'react';

/** For requests that may overlap. Each begins with a call, and learns from its result whether it is still the newest. */
export function useNewest() {
  const newest = useRef<object>(undefined);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );
  return () => {
    const own = {};
    newest.current = own;
    return () => newest.current === own;
  };
}
