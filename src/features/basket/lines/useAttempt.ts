import { BasketCheckoutFlowScreen as Route } from '@/navigation/routes';
import { useReadBasketAgain } from '@/state/basket';
import { useHandleGlobalError } from '@/state/errorBus';

/** Runs a change of the basket and tells whether it succeeded. A failed one may have lost only its answer. */
export function useAttempt() {
  const { handleGlobalError } = useHandleGlobalError();
  const readBasketAgain = useReadBasketAgain();
  return (change: () => Promise<unknown>) =>
    change().then(
      () => true,
      async (error: unknown) => {
        handleGlobalError({ error, screen: Route.BASKET_DETAIL });
        await readBasketAgain();
        return false;
      },
    );
}
