import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { formatFormDate } from '@/domain/dates';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import type { AccreditationDay } from '@/domain/services/deposits';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { useSentDeposits, type SentDeposit } from '@/state/holders/sentDeposits';
import { useSilence } from '@/state/hooks/useSilence';
import { useNetworkContext } from '@/state/network';
import { useBankDeposit, useReadDeposits } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import { countListed, keyOf, toBankDeposit, type DepositValues } from './depositForm';

interface Confirmation {
  deposit: DepositValues;
  sent: SentDeposit;
}

/** How many more such deposits the service lists than the person has been told of. */
const countUntold = ({ deposit, sent }: Confirmation, days: AccreditationDay[], options?: { onItsDay: boolean }) =>
  countListed(days, deposit, options) - countListed(sent.told, deposit, options);

/** References and amounts come again: only one more such deposit than before is an unanswered one. */
function isFound(confirmation: Confirmation, days: AccreditationDay[] = []) {
  const { unanswered, untoldBefore } = confirmation.sent;
  const untold = countUntold(confirmation, days, { onItsDay: untoldBefore === undefined });
  return unanswered.size > 0 && untold > (untoldBefore ?? 0);
}

/**
 * Sends each confirmation once. Where its outcome, or that of an earlier one of the same deposit, stays unknown, at the
 * latest after a minute, the service's list tells whether the deposit is registered. A late yes still counts.
 */
export function useRegisterDeposit() {
  const flow = useServicesFlow();
  const { bankDeposit } = useBankDeposit();
  const { readDeposits } = useReadDeposits();
  const { sentDepositOf } = useSentDeposits();
  const [isSending, setIsSending] = useState(false);
  const newest = useRef<Confirmation>(undefined);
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

  const tell = (confirmation: Confirmation, isRegistered: boolean) => {
    // A late yes to an earlier confirmation of the same deposit answers the newest, too.
    const isNewest = isRegistered ? newest.current?.sent === confirmation.sent : newest.current === confirmation;
    if (!isNewest || told.current === 'registered' || (told.current && !isRegistered)) return;
    told.current = isRegistered ? 'registered' : 'failed';
    if (isRegistered) {
      const { deposit, sent } = confirmation;
      sent.told.push({ date: formatFormDate(deposit.date), list: [toBankDeposit(deposit)] });
      sent.unanswered.clear();
      flow.pushToServiceAndChargesRegisterPaymentSuccess();
    } else flow.pushToServiceAndChargesRegisterPaymentError();
    setIsSending(false);
  };

  const readList = () => readDeposits().catch(() => undefined);

  const lookUp = async (confirmation: Confirmation) => {
    const days = confirmation.sent.unanswered.size > 0 ? await readList() : undefined;
    tell(confirmation, isFound(confirmation, days));
  };
  useSilence(isSending, () => void lookUp(newest.current!));

  // What lost the answer has mostly kept the list away, too.
  const { isConnected } = useNetworkContext();
  const lookAgain = useEffectEvent(() => {
    if (told.current === 'failed') void lookUp(newest.current!);
  });
  useEffect(() => {
    if (isConnected) lookAgain();
  }, [isConnected]);

  const send = async (confirmation: Confirmation) => {
    const { deposit, sent } = confirmation;
    const days = await readList();
    // The session has ended, or the wait was so long that the person has been told of a failure.
    if (newest.current !== confirmation || told.current) return;
    if (sent.unanswered.size === 0) sent.untoldBefore = days && countUntold(confirmation, days);
    else if (sent.untoldBefore !== undefined && isFound(confirmation, days)) return tell(confirmation, true);

    sent.unanswered.add(deposit);
    const isRegistered = await bankDeposit(toBankDeposit(deposit)).then(
      (answer) => answer?.success,
      (error) => (mayHaveBeenDone(error) ? undefined : false),
    );
    if (isRegistered) return tell(confirmation, true);
    if (isRegistered === false) sent.unanswered.delete(deposit);
    return lookUp(confirmation);
  };

  const register = (confirmed: DepositValues) => {
    if (newest.current?.deposit === confirmed) return;
    newest.current = { deposit: confirmed, sent: sentDepositOf(keyOf(confirmed)) };
    told.current = undefined;
    setIsSending(true);
    void send(newest.current);
  };
  return { register, isSending };
}
