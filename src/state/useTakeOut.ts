import { useIsMutating } from '@tanstack/react-query';
import { Basket } from '@/domain/marketplace/Basket';
import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';
import { useClock } from '@/ports/accessors';
import { PAUSE_IN_PRESSES, useChange, useGetHeldBasket, useIsOtherChangeUnderWay } from './basket';
import { useOwnSession } from './useOwnSession';

const TAKE_OUT = 'takeOut';

/** Meanwhile no quantity can be pressed: what it counts on would still hold the ordered packs, and bring them back. */
export const useIsTakingOut = () => useIsMutating({ mutationKey: [TAKE_OUT] }) > 0;

interface Accepted {
  /** The basket that was ordered. */
  ordered: Basket;
  /** The person has left the order, and may have pressed something since. */
  hasLeft: boolean;
}

/** Takes an accepted order out of the basket. What was put in meanwhile, here or on another phone, stays. */
export function useTakeOut() {
  const { clock } = useClock();
  const { hasSessionEnded } = useOwnSession();
  const getHeldBasket = useGetHeldBasket();
  const isOtherChangeUnderWay = useIsOtherChangeUnderWay();

  async function untilPressesAreThrough(hasLeft: boolean) {
    if (hasLeft) await clock.sleep(PAUSE_IN_PRESSES + 100);
    // One that never gets an answer must not keep every quantity from being pressed.
    for (let waited = 0; waited < LONGEST_SILENCE && isOtherChangeUnderWay(); waited += 100) await clock.sleep(100);
  }

  return useChange(TAKE_OUT, async (baskets, { ordered, hasLeft }: Accepted) => {
    await untilPressesAreThrough(hasLeft);
    const { basketItems } = await baskets.fetchBasket({}).catch(() => getHeldBasket() ?? ordered);
    if (hasSessionEnded()) return undefined;

    const lines = basketItems.map(({ product: { productId }, quantity }) => {
      const orderedUnits = Basket.getProductQuantity(productId, ordered);
      return { productId, orderedUnits, quantity: Math.max(0, quantity - orderedUnits) };
    });
    if (lines.every(({ quantity }) => quantity === 0)) return baskets.emptyBasket();
    // All have their answer before a quantity can be pressed again, also where one fails.
    const failures: unknown[] = [];
    await Promise.all(
      lines
        .filter(({ orderedUnits }) => orderedUnits > 0)
        .map(({ productId, quantity }) =>
          (quantity > 0 ? baskets.updateProduct({ productId, quantity }) : baskets.removeProduct(productId)).catch(
            (error: unknown) => failures.push(error),
          ),
        ),
    );
    if (failures.length) throw failures[0];
    return baskets.fetchBasket({});
  });
}
