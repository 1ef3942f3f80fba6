import { useState } from 'react';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';

/** A piece of work that tells what comes after it. */
export type Step = () => Promise<Step | void>;

/**
 * Takes steps one after another, so that a retry repeats only the one that failed. `explain` gets its failure and tells
 * whether the person can mend it; then there is no retry. Once the screen is left, no further step is taken and no
 * failure told.
 */
export function useSteps(explain: (error: unknown) => boolean) {
  const [failed, setFailed] = useState<{ step: Step }>();
  const { hasLeft } = useLeaving();

  async function walk(step: Step): Promise<void> {
    if (hasLeft()) return;
    let next: Step | void;
    try {
      next = await step();
    } catch (error) {
      const canBeMended = !hasLeft() && explain(error);
      if (!canBeMended) setFailed({ step });
      return;
    }
    if (next) await walk(next);
  }

  const forget = () => setFailed(undefined);
  const { submit: take, isSubmitting: isUnderWay } = useSubmit((first: Step) => {
    forget();
    return walk(first);
  });

  return {
    take,
    isUnderWay,
    /** Nothing while there is nothing to repeat. */
    retry: failed && (() => take(failed.step)),
    forget,
  };
}
