import { useEffect, useRef } from 'react';

/** For requests that may overlap: only the answer to the last one is wanted, and none once the caller is gone. */
export function useNewest() {
  const newest = useRef<object>(undefined);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );
  return {
    /** Called as a request starts. What it gives tells whether that request is still the newest. */
    begin: () => {
      const own = {};
      newest.current = own;
      return () => newest.current === own;
    },
    forget: () => {
      newest.current = undefined;
    },
  };
}
