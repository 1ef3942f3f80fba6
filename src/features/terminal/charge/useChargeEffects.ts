import { useEffect, useEffectEvent, useState } from 'react';
import { billerBusinessId } from '@/config/pragaConfiguration';
import { DomainErrorCode } from '@/domain/errors';
import { mapPragaStatusErrorCode } from '@/domain/sales/cardReader';
import { isServiceTransaction, TransactionType } from '@/domain/sales/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import type { PaymentTPVParams } from '@/navigation/saleParams';
import { showAlert } from '@/platform/alert';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { usesStandIn } from '@/platform/cardReader/usesStandIn';
import { getPlatform } from '@/platform/getPlatform';
import { useAuth, useClock } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { usePragaContext, useTPVStatusContext, withoutReader } from '@/state/holders/cardTerminal';
import { useIsGone } from '@/state/hooks/useIsGone';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import {
  useCancelInFlightTransaction,
  useCreateInFlightTransaction,
  useCreateProductTransaction,
  useCreateServiceTransaction,
  useSaveTransactionsEventHistory,
} from '@/state/sales';
import { startKitOnce, whenKitRunsFor } from '@/state/terminal/kit';
import { keepReader } from '@/state/terminal/readerUse';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import type { Answer, Effect } from './chargeEvents';
import { isReaderGone } from './isReaderGone';
import { beginCharge, isLatestCharge, reverseLate } from './lateReversal';
import { createSaveTransactionHistoryEventRequestBody, type SaleRequest } from './saleRequests';

/** Milliseconds that the card's number, and the reader's word that it has stopped, are waited for. */
const CARD_WAIT = 2000;
const STOP_WAIT = 5000;

/** The client logs a failed request, and the charge goes on. */
const ignored = () => undefined;
const logged = (failure: unknown) => console.log('The card reader failed', failure);

/** The merchant of a charge. A biller sale runs under the company's account; the shop's own id stays in its holder. */
function useMerchant(sale: PaymentTPVParams) {
  const { pragaStatus } = usePragaContext();
  // A session that runs out empties the holder, and an iPhone's sign pad needs the merchant to the end.
  const [ownId] = useState(pragaStatus?.businessID);
  const isService = isServiceTransaction(sale);
  const putOwnIdBack = () => {
    if (isService && ownId) void startKitOnce(ownId);
  };
  const onGone = useEffectEvent(putOwnIdBack);
  useEffect(() => () => onGone(), []);
  return { businessId: isService && ownId ? billerBusinessId() : ownId, putOwnIdBack };
}

/** Does what a charge has decided, and gives the answer that the charge is to hear. */
export function useChargeEffects(sale: PaymentTPVParams) {
  const { t } = useTranslation();
  const { businessId, putOwnIdBack } = useMerchant(sale);
  const { clock } = useClock();
  const { auth } = useAuth();
  const { handleGlobalError } = useHandleGlobalError();
  const { createInFlightTransaction } = useCreateInFlightTransaction();
  const { cancelInFlightTransaction } = useCancelInFlightTransaction();
  const { createProductTransaction } = useCreateProductTransaction();
  const { createServiceTransaction } = useCreateServiceTransaction();
  const { saveTransactionsEventHistory } = useSaveTransactionsEventHistory();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { tpvStatus, setTPVStatus } = useTPVStatusContext();
  const { hasSessionEnded } = useOwnSession();
  const isGone = useIsGone();
  useEffect(keepReader, []);

  const send = (request: SaleRequest): Promise<unknown> =>
    'product' in request ? createProductTransaction(request.product) : createServiceTransaction(request.service);

  async function prepareKit(transactionId: string): Promise<Answer | undefined> {
    beginCharge(transactionId);
    const { SDK_ERROR, HAS_NOT_BUSINESS_ID, SERVICE_ERROR } = mapPragaStatusErrorCode;
    if (!getCardReader()) return { type: 'kitFailed', code: SDK_ERROR };
    if (!businessId) return { type: 'kitFailed', code: HAS_NOT_BUSINESS_ID };
    if (!(await whenKitRunsFor(businessId, isGone))) return { type: 'kitFailed', code: SDK_ERROR };
    try {
      // A token that still holds is renewed by the requests: the customer need not wait for it.
      if (!(await auth.hasValidTokenPair())) await auth.getAccessTokenOrThrow();
    } catch (error) {
      // Without a session the card would be charged, and its sale kept nowhere.
      handleGlobalError({ error, screen: RootFlowName.PAYMENT_TPV });
      return { type: 'kitFailed', code: SERVICE_ERROR };
    }
    return isGone() ? undefined : { type: 'kitRuns' };
  }

  async function seekReader() {
    if ((await isReaderGone(clock)) && tpvStatus && !hasSessionEnded()) setTPVStatus(withoutReader(tpvStatus));
  }

  /** The person has left with "already charged": what has become of the sale must still be told. */
  async function reverseUnseen(reversal: Extract<Effect, { type: 'reverse' }>): Promise<Answer | undefined> {
    if (!businessId) return undefined;
    const isReversed = await reverseLate(reversal, businessId).finally(keepReader());
    if (hasSessionEnded()) return undefined;
    if (isLatestCharge(reversal.transactionId)) putOwnIdBack();
    const { billerName = '', amountWithComission } = sale;
    const { title, thePaymentCouldntBePerformed, chargedButNotPaid } = t.failedSell;
    const text = isReversed
      ? thePaymentCouldntBePerformed(billerName)
      : chargedButNotPaid(billerName, amountWithComission);
    showAlert(title, text);
    return { type: 'reversalEnded', isError: !isReversed };
  }

  async function perform(effect: Effect): Promise<Answer | void> {
    // What follows a late answer would be done in the next shop's name.
    if (isGone() && hasSessionEnded()) return undefined;
    const { transactionId } = effect;
    // Once the screen is gone the reader may be busy with the next customer, under another merchant.
    const reader = isGone() ? undefined : getCardReader()?.module;
    const orElse = (type: 'startRejected' | 'reversalRejected') => (failure: unknown) => {
      logged(failure);
      return { type };
    };

    switch (effect.type) {
      case 'prepareKit':
        return prepareKit(transactionId);
      case 'start':
        return reader?.startTransaction(effect.amount, transactionId, '0').then(ignored, orElse('startRejected'));
      case 'seekReader':
        return reader && seekReader();
      case 'pay':
        return reader?.sendPay(effect.merchant).then(ignored, logged);
      case 'signVoucher':
        // An iPhone's sign pad hands the signature to the kit itself.
        if (getPlatform().isIOS && !usesStandIn()) return undefined;
        return reader?.signVoucher(effect.folio, effect.sign).then(ignored, logged);
      case 'reverse':
        if (isGone()) return reverseUnseen(effect);
        return reader
          ?.cancelTransaction(effect.amount, effect.authId, effect.invoice)
          .then(ignored, orElse('reversalRejected'));
      case 'stop':
        await Promise.race([reader?.stopTransaction().catch(logged), clock.sleep(STOP_WAIT)]);
        return { type: 'stopped' };
      case 'awaitCard':
        await clock.sleep(CARD_WAIT);
        return { type: 'cardWaitOver' };
      case 'save':
        return send(effect.request).then(
          (): Answer => ({ type: 'saved' }),
          (failure: unknown): Answer => ({ type: 'saveFailed', failure }),
        );
      case 'report':
        return send(effect.request).then(ignored, ignored);
      case 'registerInFlight':
        // The service takes every card charge in flight under this type, also that of a bill.
        return createInFlightTransaction({ transactionType: TransactionType.PRODUCT_TRANSACTION, transactionId }).then(
          ignored,
          (failure: { status?: number; code?: string }) =>
            failure.status === 401 || failure.code === DomainErrorCode.SHOPKEEPER_DISABLED
              ? { type: 'withoutSession' }
              : undefined,
        );
      case 'cancelInFlight':
        return cancelInFlightTransaction({ reason: effect.reason, transactionId }).catch(ignored);
      case 'sendHistory':
        return saveTransactionsEventHistory(
          createSaveTransactionHistoryEventRequestBody(transactionId, effect.events),
        ).then(ignored, ignored);
      case 'track':
        return void sendAnalyticsEvent(EventType[`TPV_${sale.transactionType}_${effect.moment}`]);
    }
  }

  return { perform, businessId };
}
