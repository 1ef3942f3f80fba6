/*
 * Ties the payment screen to the charge's state. Reader events, the person's actions, silences and
 * the answers of effects go through dispatch, which advances the state and has the resulting
 * effects performed. The state is kept twice: in a ref that handlers read at once, and in React
 * state that the screen is drawn from. Leaving is held back according to the ref, which may be
 * ahead of the drawing.
 */
import { useRef, useState } from 'react';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { RootFlowName } from '@/navigation/routes';
import type { PaymentTPVParams } from '@/navigation/saleParams';
import { useNavigation, useRandom } from '@/ports/accessors';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { useAmountsContext } from '@/state/holders/amounts';
import { useOnce } from '@/state/hooks/useOnce';
import { useSilence } from '@/state/hooks/useSilence';
import { useReaderEvent } from '@/state/terminal/useReaderEvent';
import { advanceCharge } from './advanceCharge';
import type { ChargeEvent } from './chargeEvents';
import { awaitsAnswer, endsAtHome, holdsBack, mayBeCharged, newCharge, viewOf } from './chargeState';
import { useChargeEffects } from './useChargeEffects';

/** Runs one charge for as long as its screen lives. */
export function useCharge(sale: PaymentTPVParams) {
  const { random } = useRandom();
  const { rootFlow, currentFlow } = useNavigation(RootFlowName.PAYMENT_TPV);
  const { removeAllAmounts } = useAmountsContext();
  const { perform, businessId } = useChargeEffects(sale);
  // The initialiser runs on the first render only, so redrawing does not give the attempt another
  // id.
  const [shown, setShown] = useState(() => newCharge(sale, random.uuid()));
  // Several events may come between two drawings, and each must see what the one before did.
  const latest = useRef(shown);

  // The ref is written before the effects run, so whatever arrives meanwhile builds on the new
  // state. An answer comes back with the id of the effect that caused it, not of the current
  // attempt, so one that arrives after a retry can be told apart.
  function dispatch(event: ChargeEvent) {
    const { state, effects } = advanceCharge(latest.current, event, new Date());
    latest.current = state;
    setShown(state);
    for (const effect of effects) {
      void perform(effect).then((answer) => answer && dispatch({ ...answer, transactionId: effect.transactionId }));
    }
  }

  useReaderEvent('onReturnStatusTransaction', (told) => dispatch({ type: 'status', told }));
  useReaderEvent('onReturnTransactionResult', (result) => dispatch({ type: 'result', result }));
  useReaderEvent('onReturnCardInformation', ({ binCard }) => dispatch({ type: 'card', binCard }));
  useReaderEvent('onReturnMerchants', ({ merchants }) => dispatch({ type: 'merchants', merchants }));
  useReaderEvent('onRequestAmexCVV', () => dispatch({ type: 'cvvRequested' }));
  useReaderEvent('onReturnSignVoucher', ({ signed }) => dispatch({ type: 'voucher', signed }));
  useReaderEvent('onReturnVoucher', () => console.log('The card reader returned a voucher'));
  useReaderEvent('onError', () => dispatch({ type: 'error' }));
  useReaderEvent('onCancelTPVTransaction', () => dispatch({ type: 'cancelled' }));
  useReaderEvent('onDeviceConnected', ({ connected }) => {
    if (!connected) dispatch({ type: 'disconnected' });
  });
  useReaderEvent('onReturnCancelTransaction', ({ pragaError }) =>
    dispatch({ type: 'reversalEnded', isError: Boolean(pragaError?.isError) }),
  );

  const view = viewOf(shown.attempt);
  const onSilence = () => dispatch({ type: 'silence' });
  // Each wait is counted anew: between two the customer may have typed a second PIN.
  useSilence(view === 'validation', onSilence);
  useSilence(view !== 'validation' && awaitsAnswer(shown.attempt), onSilence);
  // What has come since the last drawing must be read first: the card may have been charged.
  const isHeld = () => holdsBack(latest.current) || viewOf(latest.current.attempt) !== view;
  // If the screen still shows signature while the ref has reached success, holdsBack is false but
  // the views differ, so the tap becomes a back event and does not go home.
  const leave = () => (isHeld() ? dispatch({ type: 'back' }) : rootFlow.resetToHome());
  // A biller sale that has succeeded is no longer held by holdsBack; endsAtHome keeps the hold so
  // that leave resets to home instead of uncovering the filled form.
  const { pass } = useHoldOnBack(() => isHeld() || endsAtHome(latest.current), leave);
  useHoldLinks();
  // The pad would offer to charge the same card for the same amount again.
  useOnce(removeAllAmounts, mayBeCharged(shown));
  useOnce(() => dispatch({ type: 'opened' }));
  // isClosed itself makes holdsBack true, so the screen's own departure has to go through pass.
  useOnce(() => pass(currentFlow.goToPreviousScreen), shown.isClosed);

  return {
    view,
    attempt: shown.attempt,
    businessId,
    retry: () => dispatch({ type: 'retry', newTransactionId: random.uuid() }),
    cancel: leave,
    onSignedTransaction: (sign: string) => dispatch({ type: 'signed', sign }),
    // Gives the same event as the reader's onReturnSignVoucher, since signVoucher is not sent
    // where an iPhone's pad hands over the signature itself.
    onVoucher: (signed: boolean) => dispatch({ type: 'voucher', signed }),
  };
}
