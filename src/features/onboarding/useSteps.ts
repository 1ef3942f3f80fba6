import { useState } from 'react';
import { useLeaving } from '../../state/useLeaving';

/** A piece of work that tells what comes after it. */
export type Step = () => Promise<Step | void>;

/**
 * Takes steps one after another. `explain` gets the failure of a step and tells whether its user can mend it; any other
 * step can be taken again from where it stands. Once the screen is left, no further step is taken and no failure told.
 */
export function useSteps(explain: (error: unknown) => boolean) {
  const [isUnderWay, setIsUnderWay] = useState(false);
  const [failed, setFailed] = useState<{ step: Step }>();
  const { hasLeft } = useLeaving();

  async function take(first: Step) {
    setIsUnderWay(true);
    setFailed(undefined);
    let step = first;
    try {
      for (let next: Step | void = first; next && !hasLeft(); next = await step()) step = next;
    } catch (error) {
      if (hasLeft() || !explain(error)) setFailed({ step });
    }
    setIsUnderWay(false);
  }

  return {
    take,
    isUnderWay,
    /** Nothing while there is nothing to repeat. */
    retry: failed && (() => void take(failed.step)),
    forget: () => setFailed(undefined),
  };
}
