import { useEffect, useEffectEvent, useRef } from 'react';

/** Does something once in the caller's life, as soon as `isDue`; also where effects run twice. */
export function useOnce(work: () => void, isDue = true) {
  const isDone = useRef(false);
  const doWork = useEffectEvent(work);
  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    doWork();
  }, [isDue]);
}
