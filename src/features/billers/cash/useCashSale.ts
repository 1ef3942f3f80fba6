/*
 * Turns presses on the cash button into one settled sale. `register` remembers the transaction id,
 * hands the request to `settleCashSale` and waits; an outcome with a status goes to `end`, which
 * forgets the sale, reports it and resets to the result screen. An outcome without one, or too
 * long a silence, puts the sale in doubt, and the button can be pressed again under the same id.
 * The refs guard against overlapping presses, while `phase` is what the screen draws.
 */
import { useRef, useState } from 'react';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { isTransactionFailed } from '@/domain/sales/vocabulary';
import { removeSpaces } from '@/domain/text';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import type { PaymentCashParams } from '@/navigation/saleParams';
import { useNavigation, useRandom, useTransactionsRepository } from '@/ports/accessors';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { useHandleGlobalError } from '@/state/errorBus';
import { useCommissionNotificationContext } from '@/state/holders/commissionNotification';
import { useUnresolvedCashSale } from '@/state/holders/unresolvedCashSales';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSilence } from '@/state/hooks/useSilence';
import { useTransactionsRepositoryCashTransaction } from '@/state/sales';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { settleCashSale, type CashOutcome } from './settleCashSale';

/** Registers the sale against the prepaid balance, under one id however often it is pressed for or its screen opened. */
export function useCashSale(sale: PaymentCashParams, billerName: string) {
  const { amount, amountWithCommission, billerId, variantId } = sale;
  const clientIdentifier = removeSpaces(sale.clientIdentifier);
  const { rootFlow } = useNavigation(RootFlowName.PAYMENT_CASH);
  const { random } = useRandom();
  const { transactionsRepository } = useTransactionsRepository();
  const { createCashTransaction } = useTransactionsRepositoryCashTransaction();
  const { updateCommission } = useCommissionNotificationContext();
  const { handleGlobalError } = useHandleGlobalError();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { hasLeft, leave } = useLeaving();
  // What makes two sales the same for this purpose: biller, variant, client identifier and amount.
  // The identifier is the one `removeSpaces` returned, which is also the one sent.
  const { unresolved, remember, forget } = useUnresolvedCashSale(
    [billerId, variantId, clientIdentifier, amount].join(),
  );
  // The initializer runs once per mount, so later renders can't bring a new id. An unresolved sale
  // gives back its own id and counts, and with `sent` above 0 the next press asks before it sends.
  const [{ transactionId, copies }] = useState(
    () => unresolved ?? { transactionId: random.uuid(), copies: { sent: 0, underWay: 0 } },
  );
  const [phase, setPhase] = useState<'ready' | 'waiting' | 'inDoubt'>(unresolved ? 'inDoubt' : 'ready');
  /** The press that is waited for. Silence ends the wait, though not the request. */
  const awaited = useRef<Promise<CashOutcome>>(undefined);
  // Stays true once a status was accepted, so a second request that answers later can't report the
  // sale again.
  const hasEnded = useRef(false);

  // Clearing `awaited` is what lets the next press through and releases the hold on going back.
  function doubt() {
    awaited.current = undefined;
    setPhase('inDoubt');
  }
  useSilence(phase === 'waiting', doubt);
  useHoldOnBack(() => Boolean(awaited.current));
  useHoldLinks();

  function end({ status, error }: CashOutcome) {
    if (!status || hasEnded.current) return;
    hasEnded.current = true;
    forget();
    const hasFailed = isTransactionFailed(status);
    // The commission counts only for a sale that did not fail. A failure learned by looking the
    // sale up carries no error, so the next line then has nothing to hand on.
    if (!hasFailed) updateCommission(sale.commission);
    if (error) handleGlobalError({ error });
    leave(() =>
      rootFlow.resetToPaymentResult({
        billerName,
        amount,
        status,
        amountWithCommission,
        transactionId: hasFailed ? '' : transactionId,
      }),
    );
    void sendAnalyticsEvent(hasFailed ? EventType.FAILED_CASH_PAYMENT : EventType.SUCCESSFULL_CASH_PAYMENT, {
      name: billerName,
      billerId,
      variantId,
      amount,
    });
  }

  function register() {
    // Refs change at once, whereas `phase` waits for a render, so a quick double tap is stopped
    // here.
    if (awaited.current || hasEnded.current) return;
    remember({ transactionId, copies });
    // The first press finds `sent` at 0 and sends, making it 1. If that stays unanswered, the
    // second press reads the sale first, and a success found there ends it without another send.
    const attempt = settleCashSale(copies, {
      send: () =>
        createCashTransaction({
          transactionId,
          billerId,
          variantId,
          originalAmount: amount,
          amountPaidByTheClient: amountWithCommission,
          clientIdentifier,
        }),
      read: () => transactionsRepository.getTransactionDetail(transactionId),
    });
    awaited.current = attempt;
    setPhase('waiting');
    // `settleCashSale` turns rejections of both requests into outcomes, so one handler is enough.
    // An older press may still end the sale, but it can't put a newer one in doubt.
    void attempt.then((outcome) => {
      // A result that nobody sees resolves nothing: the next press reads it.
      if (outcome.status && !hasLeft()) end(outcome);
      else if (awaited.current === attempt) doubt();
    });
  }

  return { register, isLoading: phase === 'waiting', isInDoubt: phase === 'inDoubt' };
}
