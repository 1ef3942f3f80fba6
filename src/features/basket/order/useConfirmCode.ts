import { useRef, useState } from 'react';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { showAlert } from '@/platform/alert';
import { useAuth } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useConfirmShoppingOrder, useResendConfirmationShoppingOrder } from '@/state/orders';
import { useSubmit } from '@/state/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import { useFinishOrder } from './useFinishOrder';
import { answerOf, unlessSilent, withinSession } from './waiting';

const CODE_LENGTH = 4;

/** The lender's code makes a credit order binding. */
export function useConfirmCode(orderId: string, paymentMethodSelected: PaymentOptionName) {
  const { t } = useTranslation();
  const { orderMayExist } = t.basketCheckout.results;
  const { auth } = useAuth();
  const { handleGlobalError } = useHandleGlobalError();
  const { confirmShoppingOrder } = useConfirmShoppingOrder();
  const { resendConfirmationShoppingOrder } = useResendConfirmationShoppingOrder();
  const finishOrder = useFinishOrder();
  const [code, setCode] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const [isFinishing, setIsFinishing] = useState(false);
  /** The codes that got no answer, and may have counted. */
  const [unanswered, setUnanswered] = useState<string[]>([]);
  const isConfirmed = useRef(false);

  const confirm = (accessCode: string) => {
    const request = answerOf(confirmShoppingOrder({ orderId, accessCode }));
    // A late answer still counts, also after another try.
    void withinSession(auth, async (hasSessionEnded) => {
      if (!('value' in (await request)) || hasSessionEnded() || isConfirmed.current) return;
      isConfirmed.current = true;
      setIsFinishing(true);
      await finishOrder(paymentMethodSelected);
    });
    return unlessSilent(request);
  };

  const { submit: validateCode, isSubmitting: isConfirming } = useSubmit(async (accessCode: string) => {
    if (isConfirmed.current) return;
    const answer = await confirm(accessCode);
    if (answer && 'value' in answer) return;
    if (answer && !mayHaveBeenDone(answer.error)) {
      setErrorMessage(unanswered.includes(accessCode) ? orderMayExist : t.finances.validateCode.codeNotValid);
      return;
    }
    setUnanswered([...unanswered, accessCode]);
    setErrorMessage(answer ? '' : orderMayExist);
    if (answer) handleGlobalError({ error: answer.error });
  });

  return {
    code,
    errorMessage,
    setErrorMessage,
    isConfirming,
    isFinishing,
    onChangeCode: (digits: string) => {
      setCode(digits);
      if (digits !== code && digits.length === CODE_LENGTH) validateCode(digits);
    },
    retry: unanswered.includes(code) ? () => validateCode(code) : undefined,
    resendCode: () =>
      void resendConfirmationShoppingOrder(orderId).then(
        () => setErrorMessage(''),
        (error: Error) => showAlert(error.message),
      ),
  };
}
