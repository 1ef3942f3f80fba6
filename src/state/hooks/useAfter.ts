import { useEffect, useEffectEvent } from 'react';

/** Does something once `isOn` has held for so many milliseconds without a break. */
export function useAfter(milliseconds: number, work: () => void, isOn = true) {
  const doWork = useEffectEvent(work);
  useEffect(() => {
    if (!isOn) return undefined;
    const timer = setTimeout(() => doWork(), milliseconds);
    return () => clearTimeout(timer);
  }, [isOn, milliseconds]);
}
