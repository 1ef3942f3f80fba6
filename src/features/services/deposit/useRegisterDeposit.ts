import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { useNetworkContext } from '@/state/network';
import { useSilence } from '@/state/useSilence';
import { useBankDeposit, useGetDepositList } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import { isListed, toBankDeposit, type DepositValues } from './depositForm';

/**
 * Sends each confirmation once. Without a yes, at the latest after a minute, the service's list tells whether the deposit
 * is registered: by this request, or by an earlier one whose answer was lost. A late yes still counts.
 */
export function useRegisterDeposit() {
  const flow = useServicesFlow();
  const { bankDeposit } = useBankDeposit();
  const { refetch: readDeposits } = useGetDepositList({ enabled: false, retry: false });
  const [isSending, setIsSending] = useState(false);
  const newest = useRef<DepositValues>(undefined);
  /** What has been told of the newest one. */
  const told = useRef<'registered' | 'failed'>(undefined);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );
  useHoldOnBack(isSending);
  useHoldLinks();

  const tell = (deposit: DepositValues, isRegistered: boolean) => {
    if (newest.current !== deposit || told.current === 'registered' || (told.current && !isRegistered)) return;
    told.current = isRegistered ? 'registered' : 'failed';
    if (isRegistered) flow.pushToServiceAndChargesRegisterPaymentSuccess();
    else flow.pushToServiceAndChargesRegisterPaymentError();
    setIsSending(false);
  };

  const lookUp = (deposit: DepositValues) =>
    readDeposits()
      .then(({ data }) => isListed(data ?? [], deposit))
      .catch(() => false)
      .then((isRegistered) => tell(deposit, isRegistered));
  useSilence(isSending, () => void lookUp(newest.current!));

  // What lost the answer has mostly kept the list away, too.
  const { isConnected } = useNetworkContext();
  const lookAgain = useEffectEvent(() => {
    if (told.current === 'failed') void lookUp(newest.current!);
  });
  useEffect(() => {
    if (isConnected) lookAgain();
  }, [isConnected]);

  const register = (confirmed: DepositValues) => {
    if (newest.current === confirmed) return;
    newest.current = confirmed;
    told.current = undefined;
    setIsSending(true);
    void bankDeposit(toBankDeposit(confirmed))
      .then(({ success }) => success)
      .catch(() => false)
      .then((isRegistered) => (isRegistered ? tell(confirmed, true) : lookUp(confirmed)));
  };
  return { register, isSending };
}
