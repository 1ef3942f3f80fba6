import { useQueryClient } from '@tanstack/react-query';
import { getPragaConfiguration } from '@/config/pragaConfiguration';
import { UnknownError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import type { PragaStatus } from '@/domain/sales/cardTerminal';
import { useAuth } from '@/ports/accessors';
import { usePragaContext } from '../holders/cardTerminal';
import { useOwnSession } from '../hooks/useOwnSession';
import { USER_INFORMATION_KEY } from '../session';
import { useCheckRegisterMerchant } from './operations';

/**
 * Asks whether the shop is a card merchant, and writes the answer into the card-merchant status. Without an answer, or
 * with one that tells nothing, it writes nothing and rejects: a registered shop must not be led to register again.
 */
export function useMerchantCheck() {
  const { auth } = useAuth();
  const queryClient = useQueryClient();
  const { checkRegisterMerchant } = useCheckRegisterMerchant();
  const { hasSessionEnded } = useOwnSession();
  const { setPragaStatus } = usePragaContext();

  /** With `onlyYes` a "no" is not written: the shop may have been registered since it was asked for. */
  async function checkMerchant({ onlyYes = false } = {}): Promise<PragaStatus> {
    const user = await queryClient.ensureQueryData({ queryKey: USER_INFORMATION_KEY, queryFn: () => auth.me() });
    const status = await checkRegisterMerchant(user.shopkeeperId ?? '').then(
      ({ businessId }): PragaStatus => {
        const { businessID } = getPragaConfiguration(Number(businessId));
        if (!businessID) throw new UnknownError();
        return { businessID, registered: true };
      },
      (failure: unknown): PragaStatus => {
        console.log('checkRegisterMerchant error', failure);
        if (!isRefusal(failure)) throw failure;
        return { registered: false, businessID: undefined };
      },
    );
    if (!hasSessionEnded() && (status.registered || !onlyYes)) setPragaStatus(status);
    return status;
  }

  return { checkMerchant };
}
