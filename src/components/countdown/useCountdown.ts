import { useState } from 'react';
import { useSecondsLeft } from '@/state/hooks/useSecondsLeft';
import { countdownText, type CountdownMode } from './countdownText';

interface Countdown {
  /** Read once. */
  initialTimeInSeconds: number;
  mode?: CountdownMode;
}

export default function useCountdown({ initialTimeInSeconds, mode = 'ss' }: Countdown) {
  const [wait] = useState(initialTimeInSeconds);
  const { secondsLeft } = useSecondsLeft(wait);
  return { time: countdownText(secondsLeft, mode), isFinished: secondsLeft === 0 };
}
