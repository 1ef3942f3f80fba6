import { useEffect, useEffectEvent } from 'react';
import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';

/** Tells when a wait has lasted too long. The request goes on: its late answer still counts. */
export function useSilence(isWaiting: boolean, onSilence: () => void, milliseconds = LONGEST_SILENCE) {
  const tell = useEffectEvent(onSilence);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => tell(), milliseconds);
    return () => clearTimeout(timer);
  }, [isWaiting, milliseconds]);
}
