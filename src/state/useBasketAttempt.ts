import { useReadBasketAgain } from './basket';
import { useOwnSession } from './hooks/useOwnSession';

/** Runs a change of the basket and tells whether it succeeded. A failed one may have lost only its answer. */
export function useBasketAttempt(screen?: string) {
  const { hasSessionEnded, report } = useOwnSession();
  const readBasketAgain = useReadBasketAgain();
  // A change may have waited behind another until the next shop had signed in.
  return async (change: () => Promise<unknown>) =>
    !hasSessionEnded() &&
    change().then(
      () => true,
      async (error: unknown) => {
        report(error, screen);
        await readBasketAgain();
        return false;
      },
    );
}
