import { createContext, useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { RESENT_TIME } from '@/config/constants';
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
  const [status, setStatus] = useState(true);
  const [counter, setCounter] = useState(RESENT_TIME);

  useSessionEnd(useCallback(() => setStatus(true), []));

  useEffect(() => {
    if (status) return undefined;
    let left = RESENT_TIME;
    const timer = setInterval(() => {
      if (left === 0) setStatus(true);
      else setCounter(--left);
    }, 1000);
    return () => {
      clearInterval(timer);
      setCounter(RESENT_TIME);
    };
  }, [status]);

  const value = useMemo(() => ({ status, counter, setStatus }), [status, counter]);
  return <IntervalContext value={value}>{children}</IntervalContext>;
}
