import { createContext, useMemo, type ReactNode } from 'react';
import { RESENT_TIME } from '@/config/constants';
import { useSecondsLeft } from '../hooks/useSecondsLeft';
import { useSessionEnd } from './createHolder';

interface Interval {
  /** False while the countdown runs. */
  status: boolean;
  /** Whole seconds. */
  counter: number;
  setStatus(status: boolean): void;
}

export const IntervalContext = createContext({} as Interval);

/** The countdown before an order's delivery word may be sent again: one for the whole application. */
export function IntervalProvider({ children }: { children: ReactNode }) {
  // One second more, in which the counter stands at 0.
  const { secondsLeft, restart, stop } = useSecondsLeft(RESENT_TIME + 1, { startsAtOnce: false });
  const status = secondsLeft === 0;
  const counter = status ? RESENT_TIME : secondsLeft - 1;
  useSessionEnd(stop);

  const value = useMemo(
    () => ({
      status,
      counter,
      setStatus(isReady: boolean) {
        if (isReady) stop();
        else if (status) restart();
      },
    }),
    [status, counter, restart, stop],
  );
  return <IntervalContext value={value}>{children}</IntervalContext>;
}
