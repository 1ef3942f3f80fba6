import { BasketCheckoutFlowScreen as Route } from '@/navigation/routes';
import { useReadBasketAgain } from '@/state/basket';
import { useOwnSession } from '@/state/useOwnSession';

/** Runs a change of the basket and tells whether it succeeded. A failed one may have lost only its answer. */
export function useAttempt() {
  const { hasSessionEnded, report } = useOwnSession();
  const readBasketAgain = useReadBasketAgain();
  // A change may have waited behind another until the next shop had signed in.
  return async (change: () => Promise<unknown>) =>
    !hasSessionEnded() &&
    change().then(
      () => true,
      async (error: unknown) => {
        report(error, Route.BASKET_DETAIL);
        await readBasketAgain();
        return false;
      },
    );
}
