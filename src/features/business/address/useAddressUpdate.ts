import { useQueryClient } from '@tanstack/react-query';
import { NetworkError, UnknownError } from '@/domain/errors';
import type { AddressDTO } from '@/domain/session/account';
import { MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS as Route } from '@/navigation/routes';
import { useEmptyBasket } from '@/state/basket';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useOnce } from '@/state/hooks/useOnce';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useSilence } from '@/state/hooks/useSilence';
import { USER_INFORMATION_KEY, useUpdateShopAddress } from '@/state/session';

/** The numbers of the address that was sent last, and of the newest one that was taken. */
const updates = { sent: 0, taken: 0 };

/**
 * Sends an address once, and tells how that ended. A success that comes after its silence was told as a failure still
 * empties the basket and has everything read again: prices and stock go by the address. Once a later address has been
 * taken, the basket was filled for that one, and stays.
 */
export function useAddressUpdate(address?: AddressDTO) {
  const queryClient = useQueryClient();
  const { mutateAsync: updateShopAddress } = useUpdateShopAddress();
  const { emptyBasket } = useEmptyBasket();
  const ownSession = useOwnSession();
  const [stage, setStage, newestStage] = useFreshState<'sending' | 'emptying' | 'reading' | 'updated' | 'failed'>(
    'sending',
  );

  const report = (error: unknown) => ownSession.report(error, Route.PROCESSING);

  const fail = (error: unknown) => {
    // After its silence it has been told as failed.
    if (newestStage() !== 'failed') report(error);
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

  const goOn = async (number: number, { status }: { status?: string }) => {
    if (status !== 'ok') return fail(new UnknownError('The address was not updated'));
    if (number < updates.taken) return readAllAgain();
    updates.taken = number;
    setStage('emptying');
    await emptyBasket().catch(report);
    return readAllAgain();
  };

  useOnce(() => {
    const number = ++updates.sent;
    void updateShopAddress(address!).then((answer) => goOn(number, Object(answer)), fail);
  }, Boolean(address));
  useSilence(stage === 'sending', () => fail(new NetworkError()));
  useSilence(stage === 'emptying', () => {
    report(new NetworkError());
    void readAllAgain();
  });

  return stage === 'updated' || stage === 'failed' ? stage : undefined;
}
