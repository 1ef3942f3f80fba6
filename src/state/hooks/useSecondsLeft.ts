import { useEffect, useState } from 'react';

/**
 * Whole seconds left of a wait, which begins when the component first shows unless told otherwise. They go by the
 * clock: the timers of a phone that sleeps stand still.
 */
export function useSecondsLeft(wait: number, { startsAtOnce = true } = {}) {
  const [startedAt, setStartedAt] = useState(() => (startsAtOnce ? Date.now() : undefined));
  const [now, setNow] = useState(0);
  const passed = startedAt === undefined ? wait : Math.round(Math.max(0, now - startedAt) / 1000);
  const secondsLeft = Math.max(0, wait - passed);
  const isOver = secondsLeft === 0;

  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [startedAt, isOver]);

  return {
    secondsLeft,
    restart: () => setStartedAt(Date.now()),
    stop: () => setStartedAt(undefined),
  };
}
