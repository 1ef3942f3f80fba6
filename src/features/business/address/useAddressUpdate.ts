import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { NetworkError, UnknownError } from '@/domain/errors';
import type { AddressDTO } from '@/domain/session/account';
import { MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS as Route } from '@/navigation/routes';
import { useEmptyBasket } from '@/state/basket';
import { useHandleGlobalError } from '@/state/errorBus';
import { USER_INFORMATION_KEY, useUpdateShopAddress } from '@/state/session';
import { useOnce } from '@/state/useOnce';
import { useSilence } from '@/state/useSilence';

/**
 * Sends an address once, and tells how that ended. A success that comes after its silence was told as a failure still
 * empties the basket and has everything read again: prices and stock go by the address.
 */
export function useAddressUpdate(address?: AddressDTO) {
  const queryClient = useQueryClient();
  const { mutateAsync: updateShopAddress } = useUpdateShopAddress();
  const { emptyBasket } = useEmptyBasket();
  const { handleGlobalError } = useHandleGlobalError();
  const [stage, setStage] = useState<'sending' | 'emptying' | 'reading' | 'updated' | 'failed'>('sending');

  const report = (error: unknown) => handleGlobalError({ error, screen: Route.PROCESSING });

  const fail = (error: unknown) => {
    report(error);
    // The address may have changed all the same.
    void queryClient.invalidateQueries({ queryKey: USER_INFORMATION_KEY });
    setStage('failed');
  };

  const readAllAgain = async () => {
    setStage('reading');
    // Emptying the cache would tell no reader that is on screen.
    await queryClient.resetQueries();
    setStage('updated');
  };

  const goOn = async ({ status }: { status?: string }) => {
    if (status !== 'ok') return fail(new UnknownError('The address was not updated'));
    setStage('emptying');
    await emptyBasket().catch(report);
    return readAllAgain();
  };

  useOnce(() => void updateShopAddress(address!).then((answer) => goOn(Object(answer)), fail), Boolean(address));
  useSilence(stage === 'sending', () => fail(new NetworkError()));
  useSilence(stage === 'emptying', () => {
    report(new NetworkError());
    void readAllAgain();
  });

  return stage === 'updated' || stage === 'failed' ? stage : undefined;
}
