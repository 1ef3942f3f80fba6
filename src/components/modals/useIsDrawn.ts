import { useEffect, useRef, useState } from 'react';
import { useClock } from '@/ports/accessors';

/** Milliseconds that something closed is still drawn, so that it can be seen leaving. */
export const LEAVING = 250;

/** Whether to draw what its owner shows and hides. */
export function useIsDrawn(isVisible: boolean, onGone?: () => void) {
  const { clock } = useClock();
  const [isDrawn, setDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setDrawn(true);

  const report = useRef(onGone);
  useEffect(() => {
    report.current = onGone;
  });

  useEffect(() => {
    if (isVisible || !isDrawn) return;
    let isReopened = false;
    void clock.sleep(LEAVING).then(() => {
      if (isReopened) return;
      setDrawn(false);
      report.current?.();
    });
    return () => {
      isReopened = true;
    };
  }, [isVisible, isDrawn, clock]);

  return isDrawn;
}
