import { useState } from 'react';
import { useDateService } from '@/ports/accessors';
import { useIsSeen } from './useIsSeen';

/**
 * The present moment, taken anew each time the calling screen comes to the front: it may stay open over the night. A new
 * `cause` has it taken anew, too.
 */
export function useToday(cause?: unknown) {
  const { dateService } = useDateService();
  const isSeen = useIsSeen();
  const [taken, setTaken] = useState(() => ({ isSeen, cause, at: dateService.today() }));
  if (taken.isSeen !== isSeen || taken.cause !== cause) setTaken({ isSeen, cause, at: dateService.today() });
  return taken.at;
}
