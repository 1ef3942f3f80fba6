import { useState } from 'react';
import { useOnce } from '@/state/hooks/useOnce';
import { useHoldOnBack } from './useHoldOnBack';

/**
 * While `isOn`, every way back from the calling screen takes `step` instead; so does the function that it gives. The
 * step is taken once, when the screen holds nobody any more: it may itself lead back.
 */
export function useBackLeadsTo(step: () => void, isOn = true) {
  const [isTaken, setIsTaken] = useState(false);
  const take = () => setIsTaken(true);
  useHoldOnBack(isOn && !isTaken, take);
  useOnce(step, isTaken);
  return take;
}
