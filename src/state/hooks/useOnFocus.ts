import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsFocused } from '@/ports/accessors';

/** Does something each time the calling screen comes to the front, also when it opens there. */
export function useOnFocus(work: () => unknown) {
  const isFocused = useIsFocused();
  const doWork = useEffectEvent(work);
  useEffect(() => {
    if (isFocused) doWork();
  }, [isFocused]);
}

/** Does something each time the calling screen comes to the front again. Its reads ask by themselves when it opens. */
export function useOnReturn(work: () => unknown) {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  const doWork = useEffectEvent(work);
  useEffect(() => {
    if (isFocused && wasCovered.current) doWork();
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
