import { useIsMutating } from '@tanstack/react-query';
import { isRefusal } from '@/domain/isRefusal';
import { Basket } from '@/domain/marketplace/Basket';
import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';
import { useClock } from '@/ports/accessors';
import { PAUSE_IN_PRESSES, useChange, useGetHeldBasket, useIsOtherChangeUnderWay } from './basket';
import { useOwnSession } from './hooks/useOwnSession';

const TAKE_OUT = 'takeOut';

/** Milliseconds. What stays in the basket would be bought again by the next order. */
const PAUSES_IN_TRIES = [1000, 5000];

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
    let lines: { productId: string; units: number; rest: number }[] | undefined;

    async function takeOutWhatIsLeft() {
      const read = await baskets.fetchBasket({}).catch(() => undefined);
      if (hasSessionEnded()) return undefined;
      // A read may lag behind what was pressed last.
      const held = getHeldBasket();
      let basket = read ?? held ?? ordered;
      lines ??= basket.basketItems.flatMap(({ product: { productId }, quantity: units }) => {
        const orderedUnits = Basket.getProductQuantity(productId, ordered);
        const newest = Math.max(units, Basket.getProductQuantity(productId, held));
        return orderedUnits > 0 ? { productId, units, rest: Math.max(0, newest - orderedUnits) } : [];
      });
      // A write whose answer was lost may have been done, and another phone may have filled the line again since.
      const left = lines.filter(
        ({ productId, units }) => !read || Basket.getProductQuantity(productId, read) === units,
      );
      if (left.length === 0) return basket;
      // Only a basket that was just read is known to hold nothing else.
      const hasMore = held?.basketItems.some(({ product }) => !Basket.getProductQuantity(product.productId, ordered));
      const isAll =
        read && !hasMore && left.length === basket.basketItems.length && left.every(({ rest }) => rest === 0);
      if (isAll) return baskets.emptyBasket();

      // One after another: a service that writes the whole basket back would lose one of two at once.
      const startedAt = Date.now();
      let refusal: unknown;
      let breakdown: unknown;
      for (const { productId, rest } of left) {
        // The next shop may have signed in, and its lines would go.
        if (hasSessionEnded()) return undefined;
        // Each would wait anew for a connection that has gone silent, and no quantity can be pressed meanwhile.
        if (breakdown && Date.now() - startedAt > LONGEST_SILENCE) break;
        try {
          basket = await (rest > 0
            ? baskets.updateProduct({ productId, quantity: rest })
            : baskets.removeProduct(productId));
        } catch (error) {
          if (isRefusal(error)) refusal = error;
          else breakdown = error;
        }
      }
      if (breakdown || refusal) throw breakdown ?? refusal;
      return basket;
    }

    await untilPressesAreThrough(hasLeft);
    for (const pause of PAUSES_IN_TRIES) {
      try {
        return await takeOutWhatIsLeft();
      } catch (error) {
        if (isRefusal(error)) throw error;
      }
      await clock.sleep(pause);
      if (hasSessionEnded()) return undefined;
    }
    return takeOutWhatIsLeft();
  });
}
