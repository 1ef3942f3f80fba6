import { useState } from 'react';
import { useDateService, useIsFocused } from '@/ports/accessors';
import { useAppState } from './useAppState';

/** The present moment, taken anew each time the calling screen comes to the front: it may stay open over the night. */
export function useToday() {
  const { dateService } = useDateService();
  const isAwake = useAppState() !== 'background';
  const isInFront = useIsFocused() && isAwake;
  const [taken, setTaken] = useState(() => ({ isInFront, at: dateService.today() }));
  if (taken.isInFront !== isInFront) setTaken({ isInFront, at: dateService.today() });
  return taken.at;
}
