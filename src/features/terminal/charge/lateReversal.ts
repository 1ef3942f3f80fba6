import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { startKit } from '@/state/terminal/kit';
import type { Effect } from './chargeEvents';

/** The charge for which the reader was last prepared. */
let latest: string | undefined;

export function beginCharge(transactionId: string) {
  latest = transactionId;
}

/** Whether no charge has begun since. */
export const isLatestCharge = (transactionId: string) => latest === transactionId;

/**
 * Gives an approved charge back after its screen has gone, unless another one has begun since. Tells whether the
 * reader has confirmed it.
 */
export async function reverseLate(
  { transactionId, amount, authId, invoice }: Extract<Effect, { type: 'reverse' }>,
  businessId: number,
): Promise<boolean> {
  const reader = getCardReader();
  const isFree = () => isLatestCharge(transactionId);
  if (!reader || !isFree() || !(await startKit(businessId)) || !isFree()) return false;
  return new Promise((resolve) => {
    const stopHearing = reader.on('onReturnCancelTransaction', ({ pragaError }) => end(!pragaError?.isError));
    const timer = setTimeout(() => end(false), LONGEST_SILENCE);
    function end(isReversed: boolean) {
      stopHearing();
      clearTimeout(timer);
      resolve(isReversed);
    }
    reader.module.cancelTransaction(amount, authId, invoice).catch(() => end(false));
  });
}
