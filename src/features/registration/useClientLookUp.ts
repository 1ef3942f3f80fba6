import { useRef, useState } from 'react';
import { NetworkError } from '@/domain/errors';
import { UserInformation } from '@/domain/session/UserInformation';
import { isValidationPending } from '@/domain/shop';
import { useFetchNetsuiteExternalIdInfo } from '@/state/session';

export type ClientFinding = 'free' | 'used' | 'unknown' | 'noConnection';

/** Looks a client number up. Whoever goes on meanwhile, or types on, gets no answer any more. */
export function useClientLookUp() {
  const { fetchNetsuiteExternalIdInfo } = useFetchNetsuiteExternalIdInfo();
  const newest = useRef<object>(undefined);
  const [isLookingUp, setLookingUp] = useState(false);

  const find = async (clientNumber: string): Promise<ClientFinding> => {
    try {
      const shop = UserInformation.getShop(await fetchNetsuiteExternalIdInfo(clientNumber.toUpperCase()));
      if (!shop) return 'unknown';
      return isValidationPending(shop.validationStatus) ? 'free' : 'used';
    } catch (error) {
      return error instanceof NetworkError ? 'noConnection' : 'unknown';
    }
  };

  return {
    isLookingUp,
    forgetLookUp: () => {
      newest.current = undefined;
      setLookingUp(false);
    },
    /** Nothing when the answer is no longer wanted. */
    lookUp: async (clientNumber: string) => {
      const thisOne = (newest.current = {});
      setLookingUp(true);
      const finding = await find(clientNumber);
      if (newest.current !== thisOne) return undefined;
      setLookingUp(false);
      return finding;
    },
  };
}
