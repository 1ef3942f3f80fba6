import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';

const PLACING = { mutationKey: ['placeOrder'] };

/**
 * Held while an order or its code is under way. It lives in the cache, which outlasts the screens and ends with the
 * session: going back and forth sends no second order.
 */
export function useOrderLock() {
  const queryClient = useQueryClient();
  const { mutate } = useMutation({ ...PLACING, mutationFn: (work: () => Promise<unknown>) => work() });
  return {
    isPlacing: useIsMutating(PLACING) > 0,
    /** Knows it before the next drawing. */
    isLocked: () => queryClient.isMutating(PLACING) > 0,
    lockDuring: (work: () => Promise<unknown>) => mutate(work),
  };
}
