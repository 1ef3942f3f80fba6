import { useRef, useState } from 'react';

/**
 * One press, one request: `submit` does nothing while its work is under way. A disabled button is not enough, since two
 * touches may come before the next drawing. The work handles its own failures.
 */
export function useSubmit<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>) {
  const isLocked = useRef(false);
  const [isSubmitting, setIsSubmitting] = useState(false);

  function submit(...args: Args) {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsSubmitting(true);
    void work(...args).finally(() => {
      isLocked.current = false;
      setIsSubmitting(false);
    });
  }
  return {
    submit,
    isSubmitting,
    /** The same from the press on, not from the next drawing. */
    isUnderWay: () => isLocked.current,
  };
}
