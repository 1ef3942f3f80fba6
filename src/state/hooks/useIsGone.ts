import { useEffect, useRef } from 'react';

/** Tells late work whether its caller has been taken away. A screen that is only covered is not gone: see `useLeaving`. */
export function useIsGone() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return () => isGone.current;
}
