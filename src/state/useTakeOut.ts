import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { Basket } from '@/domain/marketplace/Basket';
import { useClock } from '@/ports/accessors';
import {
  isChangingBasket,
  PAUSE_IN_PRESSES,
  useEmptyBasket,
  useFetchBasket,
  useRemoveProduct,
  useUpdateProduct,
} from './basket';
import { useOwnSession } from './useOwnSession';

const TAKING_OUT = { mutationKey: ['takeOut'] };

/** Meanwhile no quantity can be pressed: what it counts on would still hold the ordered packs, and bring them back. */
export const useIsTakingOut = () => useIsMutating(TAKING_OUT) > 0;

interface Accepted {
  /** The basket that was ordered. */
  ordered: Basket;
  /** The person has left the order, and may have pressed something since. */
  hasLeft: boolean;
}

/** Takes an accepted order out of the basket. What was put in meanwhile, here or on another phone, stays. */
export function useTakeOut() {
  const queryClient = useQueryClient();
  const { clock } = useClock();
  const { hasSessionEnded } = useOwnSession();
  const { refetch } = useFetchBasket({ enabled: false });
  const { emptyBasket } = useEmptyBasket();
  const { updateProduct } = useUpdateProduct();
  const { removeProduct } = useRemoveProduct();

  async function untilPressesAreThrough(hasLeft: boolean) {
    if (hasLeft) await clock.sleep(PAUSE_IN_PRESSES + 100);
    while (isChangingBasket(queryClient)) await clock.sleep(100);
  }

  const { mutateAsync } = useMutation({
    ...TAKING_OUT,
    async mutationFn({ ordered, hasLeft }: Accepted) {
      await untilPressesAreThrough(hasLeft);
      if (hasSessionEnded()) return;
      const { data: held = ordered } = await refetch();
      if (hasSessionEnded()) return;

      const lines = held.basketItems.map(({ product: { productId }, quantity }) => {
        const orderedUnits = Basket.getProductQuantity(productId, ordered);
        return { productId, orderedUnits, quantity: Math.max(0, quantity - orderedUnits) };
      });
      if (lines.every(({ quantity }) => quantity === 0)) return emptyBasket();
      await Promise.all(
        lines
          .filter(({ orderedUnits }) => orderedUnits > 0)
          .map(({ productId, quantity }) =>
            quantity > 0 ? updateProduct({ productId, quantity }) : removeProduct(productId),
          ),
      );
    },
  });
  return { takeOut: mutateAsync };
}
