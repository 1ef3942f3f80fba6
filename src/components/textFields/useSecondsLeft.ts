import { useEffect, useState } from 'react';

/** Whole seconds left of a wait that begins when the component first shows, and again with `restart`. */
export function useSecondsLeft(wait: number) {
  const [startedAt, setStartedAt] = useState(Date.now);
  const [now, setNow] = useState(startedAt);
  const secondsLeft = Math.max(0, wait - Math.round((now - startedAt) / 1000));
  const isOver = secondsLeft === 0;

  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [startedAt, isOver]);

  const restart = () => {
    const present = Date.now();
    setStartedAt(present);
    setNow(present);
  };
  return { secondsLeft, restart };
}
