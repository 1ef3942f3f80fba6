import { useState } from 'react';
import { isRefusal } from '@/domain/isRefusal';
import { UserInformation } from '@/domain/session/UserInformation';
import { isValidationPending } from '@/domain/shop';
import { useNewest } from '@/state/hooks/useNewest';
import { useFetchNetsuiteExternalIdInfo } from '@/state/session';

/** A failure says nothing about the number. */
type ClientFinding = 'free' | 'used' | 'unknown' | { failure: unknown };

/** Looks a client number up. Whoever goes on meanwhile, or types on, gets no answer any more. */
export function useClientLookUp() {
  const { fetchNetsuiteExternalIdInfo } = useFetchNetsuiteExternalIdInfo();
  const { begin, forget } = useNewest();
  const [isLookingUp, setLookingUp] = useState(false);

  const find = async (clientNumber: string): Promise<ClientFinding> => {
    try {
      const shop = UserInformation.getShop(await fetchNetsuiteExternalIdInfo(clientNumber.toUpperCase()));
      if (!shop) return 'unknown';
      return isValidationPending(shop.validationStatus) ? 'free' : 'used';
    } catch (error) {
      return isRefusal(error) ? 'unknown' : { failure: error };
    }
  };

  return {
    isLookingUp,
    forgetLookUp: () => {
      forget();
      setLookingUp(false);
    },
    /** Nothing when the answer is no longer wanted. */
    lookUp: async (clientNumber: string) => {
      const isNewest = begin();
      setLookingUp(true);
      const finding = await find(clientNumber);
      if (!isNewest()) return undefined;
      setLookingUp(false);
      return finding;
    },
  };
}
