import { useRef, useState } from 'react';
import { ProductsNotInStockError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import type { Basket } from '@/domain/marketplace/Basket';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { ACCESS_CODE_LENGTH } from '@/domain/session/accessCode';
import { showAlert } from '@/platform/alert';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useConfirmShoppingOrder, useResendConfirmationShoppingOrder } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';
import { showOutcome } from './outcomes';
import { useFinishOrder } from './useFinishOrder';
import { useOrderLock } from './useOrderLock';
import { answerOf, unlessSilent } from './waiting';

interface CreditOrder {
  orderId: string;
  ordered: Basket;
  paymentMethodSelected: PaymentOptionName;
}

/** The lender's code makes a credit order binding. */
export function useConfirmCode({ orderId, ordered, paymentMethodSelected }: CreditOrder) {
  const { t } = useTranslation();
  const { orderMayExist } = t.basketCheckout.results;
  const { hasSessionEnded, report } = useOwnSession();
  const { hasLeft } = useLeaving();
  const { lockDuring, sendNoted, settle } = useOrderLock();
  const { confirmShoppingOrder } = useConfirmShoppingOrder();
  const { resendConfirmationShoppingOrder } = useResendConfirmationShoppingOrder();
  const finishOrder = useFinishOrder();
  const [code, setCode] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const [isFinishing, setIsFinishing] = useState(false);
  /** The codes that got no answer, and may have counted. */
  const [unanswered, setUnanswered] = useState<string[]>([]);
  /** The code that a busy lender has not looked at. */
  const [unread, setUnread] = useState<string>();
  const [shortOfStock, setShortOfStock] = useState<ProductsNotInStockError>();
  const isConfirmed = useRef(false);
  /** Each ends the wait for one try. */
  const waits = useRef<(() => void)[]>([]);

  const confirm = (accessCode: string) => {
    const request = answerOf(sendNoted(orderId, () => confirmShoppingOrder({ orderId, accessCode })));
    const overtaken = new Promise<void>((resolve) => waits.current.push(resolve));
    // A late answer still counts, also after another try, and while the lock holds no other order goes out.
    lockDuring(async () => {
      const answer = await Promise.race([request, overtaken]);
      if (!answer || 'error' in answer || hasSessionEnded() || isConfirmed.current) return;
      isConfirmed.current = true;
      waits.current.forEach((end) => end());
      setIsFinishing(true);
      finishOrder({ order: orderId, paymentMethodSelected, ordered });
    });
    return unlessSilent(request);
  };

  const {
    submit: validateCode,
    isSubmitting: isConfirming,
    isUnderWay,
  } = useSubmit(async (accessCode: string) => {
    if (isConfirmed.current) return;
    setUnread(undefined);
    const answer = await confirm(accessCode);
    // An earlier try may have confirmed it meanwhile.
    if (hasSessionEnded() || isConfirmed.current || (answer && 'value' in answer)) return;
    const isUndone = answer && !mayHaveBeenDone(answer.error);
    void settle(orderId, { isRefused: isUndone && unanswered.length === 0 });
    if (isUndone) {
      if (!isRefusal(answer.error)) {
        setUnread(accessCode);
        setErrorMessage('');
        return report(answer.error);
      }
      if (hasLeft() && unanswered.length === 0) return report(answer.error);
      if (answer.error instanceof ProductsNotInStockError) {
        // A code that got no answer may have counted, and have taken the last of it.
        if (unanswered.length === 0) setShortOfStock(answer.error);
        return setErrorMessage(unanswered.length === 0 ? '' : orderMayExist);
      }
      setErrorMessage(unanswered.includes(accessCode) ? orderMayExist : t.finances.validateCode.codeNotValid);
      return;
    }
    // A link has closed the checkout.
    if (hasLeft()) return showAlert(orderMayExist);
    setUnanswered([...unanswered, accessCode]);
    setErrorMessage(answer ? '' : orderMayExist);
    if (answer) report(answer.error);
  });

  return {
    code,
    errorMessage,
    setErrorMessage,
    isConfirming,
    isUnderWay,
    isFinishing,
    mayHaveCounted: unanswered.length > 0,
    isShortOfStock: shortOfStock !== undefined,
    leadToShortLines: () => shortOfStock && showOutcome({ kind: 'shortOfStock', error: shortOfStock }),
    onChangeCode: (digits: string) => {
      setCode(digits);
      if (digits !== code && digits.length === ACCESS_CODE_LENGTH) validateCode(digits);
    },
    retry: unread === code || unanswered.includes(code) ? () => validateCode(code) : undefined,
    resendCode: () =>
      void resendConfirmationShoppingOrder(orderId).then(
        () => setErrorMessage(''),
        (error: Error) => hasLeft() || isConfirmed.current || showAlert(error.message),
      ),
  };
}
