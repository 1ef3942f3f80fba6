import { useRef } from 'react';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { codeOf, DomainErrorCode } from '@/domain/errors';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { isMade, type PaymentTransactionResult } from '@/domain/services/payments';
import type { ServiceSale } from '@/domain/services/sale';
import { useAnalytics } from '@/ports/accessors';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useIsGone } from '@/state/hooks/useIsGone';
import { useSilence } from '@/state/hooks/useSilence';
import { PsRtaAnalyticsScreen } from '../analytics';
import { usePaymentTransaction } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';

/**
 * The one payment of a visit to the charge screen. One that may have been made goes on as pending; an answer that comes
 * while that is still being told takes its place, since only the ticket has the PIN.
 */
export function usePayOnce({ concept: _, ...sale }: ServiceSale) {
  const flow = useServicesFlow();
  const { analytics } = useAnalytics();
  const { paymentTransaction } = usePaymentTransaction();
  const [stage, setStage, newestStage] = useFreshState<'ready' | 'paying' | 'over'>('ready');
  const isGone = useIsGone();
  const hasFailed = useRef(false);
  useHoldOnBack(() => newestStage() !== 'ready');
  useHoldLinks();

  const showPending = () => flow.pushToServiceAndChargesPendingTransaction({ countDown: 10, resetNavigation: true });

  const fail = (isUncertain: boolean) => {
    if (isGone()) return;
    setStage('over');
    if (!hasFailed.current) void analytics.setCurrentScreen(PsRtaAnalyticsScreen.FAILURE_TXN);
    hasFailed.current = true;
    if (isUncertain) showPending();
    else flow.pushToServiceAndChargesPaymentError();
  };
  // The minute may end between an answer and its drawing.
  useSilence(stage === 'paying', () => newestStage() === 'paying' && fail(true));

  const show = (answer: Partial<PaymentTransactionResult>) => {
    if (isGone()) return;
    setStage('over');
    const successTransaction = isMade(answer);
    if (successTransaction === undefined) return showPending();
    void analytics.setCurrentScreen(PsRtaAnalyticsScreen.SUCCESS_TXN);
    flow.pushToServiceAndChargesChargesResult({
      ...sale,
      authorizationId: answer.duzurirerAuthorization,
      successTransaction,
      transactionState: answer.state,
      transactionId: answer.idTransaction ?? '',
      message: answer.message,
      pin: answer.pin,
    });
  };

  const refuse = (error: unknown) => {
    const code = codeOf(error);
    // It was paid before: "try again later" would have it paid twice.
    if (code === DomainErrorCode.POSSIBLE_DUPLICATED_PAYMENT) return show({ state: 'DUPLICATED' });
    // The biller may have taken the payment, only too late for the service.
    fail(mayHaveBeenDone(error) || code === DomainErrorCode.BILLER_TIMED_OUT);
  };

  const pay = () => {
    if (newestStage() !== 'ready') return;
    setStage('paying');
    const { reference = '', amountToPay, totalToPay = 0, billerId, variantId } = sale;
    paymentTransaction({
      reference,
      amount: amountToPay ?? totalToPay,
      billerId,
      variantId,
      unit: 'Tolvek_local1',
    }).then(show, refuse);
  };
  return { pay, stage };
}
