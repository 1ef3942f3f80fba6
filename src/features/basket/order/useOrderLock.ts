import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';
import { UnauthorizedError } from '@/domain/errors';
import { useAuth } from '@/ports/accessors';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { plainStore } from '@/state/plainStore';
import { unlessSilent } from './waiting';

const PLACING = { mutationKey: ['placeOrder'] };

/** Milliseconds. Android sets a silent request no limit, and nobody could order again before a restart. */
const LONGEST_LOCK = 180_000;

/** Each shop on the phone has its own. */
const noteOf = (userId: string) => `@orderUnderWay:${userId}`;

const forget = (userId: string) => plainStore.setItem(noteOf(userId), '').catch(() => undefined);

/** What was sent since the start and not refused, the newest last. An order is any value that stands for it alone. */
let standing: { order: unknown; userId: string }[] = [];

/** Whoever has left the application has seen nothing yet, and may find it closed. */
function untilInFront() {
  if (AppState.currentState !== 'background') return undefined;
  return new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
}

/**
 * Held while an order or its code is under way. It lives in the cache, which outlasts the screens and ends with the
 * session: going back and forth sends no second order. What makes an order binding is also noted in the store, until its
 * end has been seen: the application may be closed before.
 */
export function useOrderLock() {
  const queryClient = useQueryClient();
  const { auth } = useAuth();
  const { hasSessionEnded } = useOwnSession();
  const { mutate } = useMutation({
    ...PLACING,
    mutationFn: (work: () => Promise<unknown>) => unlessSilent(work(), LONGEST_LOCK),
  });
  const isLocked = () => queryClient.isMutating(PLACING) > 0;

  return {
    isPlacing: useIsMutating(PLACING) > 0,
    /** Knows it before the next drawing. */
    isLocked,
    lockDuring: (work: () => Promise<unknown>) => mutate(work),

    /** Also for a further try at the same order. */
    async sendNoted<T>(order: unknown, request: () => Promise<T>) {
      const userId = await auth.getUserId();
      standing = [...standing.filter((one) => one.order !== order), { order, userId }];
      // A full store keeps nobody from ordering.
      await plainStore.setItem(noteOf(userId), 'sent').catch(() => undefined);
      if (!hasSessionEnded()) return request();
      await forget(userId);
      throw new UnauthorizedError();
    },
    /** Called when an order's end is known, or is told. */
    async settle(order: unknown, { isSeen = false, isRefused = false } = {}) {
      if (!isSeen) await untilInFront();
      const newest = standing.at(-1);
      if (newest && newest.order === order) void forget(newest.userId);
      if (isRefused) standing = standing.filter((one) => one.order !== order);
    },
    /** Whether another was sent since. */
    isOvertaken: (order: unknown) => standing.some((one) => one.order === order) && standing.at(-1)?.order !== order,

    /** Tells once whether an order was under way when the application was closed, or its shop signed out. */
    async wasCutOff() {
      const userId = await auth.getUserId();
      if (!(await plainStore.getItem(noteOf(userId))) || isLocked()) return false;
      await forget(userId);
      return true;
    },
  };
}
