import { useEffect, useState } from 'react';
import { countdownText, type CountdownMode } from './countdownText';

interface Countdown {
  /** Read once. */
  initialTimeInSeconds: number;
  mode?: CountdownMode;
}

export default function useCountdown({ initialTimeInSeconds, mode = 'ss' }: Countdown) {
  const [secondsLeft, setSecondsLeft] = useState(initialTimeInSeconds);
  const isFinished = secondsLeft <= 0;

  useEffect(() => {
    if (isFinished) return undefined;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft, isFinished]);

  return { time: countdownText(secondsLeft, mode), isFinished };
}
