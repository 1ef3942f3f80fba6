import { useEffect, useRef, useState } from 'react';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { useSilence } from '@/state/useSilence';
import { useBankDeposit } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import { toBankDeposit, type DepositValues } from './depositForm';

/** Sends each confirmation once. One that stays unanswered ends on the error screen, where a late yes still counts. */
export function useRegisterDeposit() {
  const flow = useServicesFlow();
  const { bankDeposit } = useBankDeposit();
  const [isSending, setIsSending] = useState(false);
  const newest = useRef<DepositValues>(undefined);
  const hasGivenUp = useRef(false);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );
  useHoldOnBack(isSending);
  useHoldLinks();

  const fail = () => {
    if (hasGivenUp.current) return;
    hasGivenUp.current = true;
    flow.pushToServiceAndChargesRegisterPaymentError();
    setIsSending(false);
  };
  useSilence(isSending, fail);

  const register = (confirmed: DepositValues) => {
    if (newest.current === confirmed) return;
    newest.current = confirmed;
    hasGivenUp.current = false;
    setIsSending(true);
    void bankDeposit(toBankDeposit(confirmed))
      .then(({ success }) => success)
      .catch(() => false)
      .then((isRegistered) => {
        if (newest.current !== confirmed) return;
        if (!isRegistered) return fail();
        flow.pushToServiceAndChargesRegisterPaymentSuccess();
        setIsSending(false);
      });
  };
  return { register, isSending };
}
