import { codeOf } from '@/domain/errors';
import {
  getCardBrandFromPOSTerminalTransactionData,
  mapPragaStatusErrorCode as codes,
  type POSTerminalTransactionData,
  type PragaEvents,
  type PragaTransactionStatus,
} from '@/domain/sales/cardReader';
import { CardBrand, type POSTerminalTransactionsEventHistoryType } from '@/domain/sales/cardTerminal';
import { isServiceTransaction } from '@/domain/sales/vocabulary';
import type { ChargeEvent, Effect, ReaderEvent } from './chargeEvents';
import { awaitsAnswer, newAttempt, viewOf, type Attempt, type ChargeState, type Outcome } from './chargeState';
import { canBeSaved, refusalOf, saleRequest } from './saleRequests';

type WithoutId<E> = E extends unknown ? Omit<E, 'transactionId'> : never;

/** The processor's code for a failure of its own, which is no fault of the card. */
const PROCESSOR_FAILURE = '99';

/** What the reader tells when it turns to the card, and not to the bank or to the end. */
const CARD_STATUSES: PragaTransactionStatus[] = [
  'STARTING_TRANSACTION',
  'WAITING_CARD',
  'WAITING_PIN',
  'READING_CARD',
  'SWIPED_CARD',
  'APPROACHED_CARD',
];
const beginsAnotherTry = (event: ReaderEvent) =>
  event.type === 'cvvRequested' || (event.type === 'status' && CARD_STATUSES.includes(event.told.status));

const UNKNOWN: Outcome = { view: 'error', code: codes.SDK_ERROR, card: 'unknown' };

const decline = (code: string | undefined, result?: POSTerminalTransactionData): Outcome => ({
  view: 'decline',
  code: code || codes.TRANSACTION_DECLINED,
  isAmex: result !== undefined && getCardBrandFromPOSTerminalTransactionData(result) === CardBrand.AMEX,
});

/** What one event makes of a charge, and what must be done for it. The reader's events may come in any order. */
export function advanceCharge(state: ChargeState, event: ChargeEvent, now: Date) {
  const turn = new Turn(state, now);
  const isOutdated = 'transactionId' in event && event.transactionId !== state.attempt.transactionId;
  if (!isOutdated && !state.isClosed) turn.take(event);
  return { state: turn.state, effects: turn.effects };
}

/** Works on a copy of the state. */
class Turn {
  readonly state: ChargeState;
  readonly effects: Effect[] = [];

  constructor(
    before: ChargeState,
    private readonly now: Date,
  ) {
    this.state = { ...before, attempt: { ...before.attempt } };
  }

  private get attempt(): Attempt {
    return this.state.attempt;
  }

  /** From here on the card is charged, whatever else the reader says. */
  private get isSaveTriggered() {
    return this.attempt.message?.kind === 'sale';
  }

  private get isApproved() {
    return Boolean(this.attempt.result?.approved) || this.attempt.isToldSuccessful;
  }

  /** The card was, or may have been, charged, unless the reader still says otherwise. */
  private get isInDoubt() {
    return this.isApproved || (this.attempt.hasPaid && !this.attempt.outcome);
  }

  take(event: ChargeEvent) {
    const { attempt } = this;
    switch (event.type) {
      case 'opened':
        return this.open();
      case 'kitRuns':
        return this.startTransaction();
      case 'kitFailed':
        return attempt.outcome ? undefined : this.end({ view: 'error', code: event.code });
      case 'withoutSession':
        return this.onWithoutSession();
      case 'startRejected':
        return attempt.result ? undefined : this.breakDown();
      case 'cardWaitOver':
        return this.sendMessage();
      case 'signed':
        return this.onSignedTransaction(event.sign);
      case 'saved':
        return this.onSaved();
      case 'saveFailed':
        return this.onSaveFailed(event.failure);
      case 'reversalRejected':
        return this.endReversal(false);
      case 'silence':
        return this.onSilence();
      case 'retry':
        return this.handleRetryButton(event.newTransactionId);
      case 'back':
        return this.goBack();
      case 'stopped':
        return this.onStopped();
      default:
        if (this.isFormerApproval(event)) return this.onFormerApproval();
        return attempt.isStarted ? this.hear(event) : undefined;
    }
  }

  private hear(event: ReaderEvent) {
    const { attempt } = this;
    if (beginsAnotherTry(event)) attempt.isPaying = false;
    switch (event.type) {
      case 'status':
        return this.onStatus(event.told);
      case 'result':
        return this.onResult(event.result);
      case 'card':
        attempt.binCard = event.binCard ?? '';
        return this.sendMessage();
      case 'merchants':
        return this.pay(event.merchants[0]);
      case 'cvvRequested':
        return this.show('cvv');
      case 'voucher':
        return this.onVoucher(event.signed);
      case 'reversalEnded':
        return this.endReversal(!event.isError);
      case 'error':
        return this.breakDown();
      case 'disconnected':
        // The phone takes the signature of an approved charge without the reader.
        return attempt.outcome || attempt.result?.approved ? undefined : this.breakDown();
      case 'cancelled':
        return this.onCancelled();
    }
  }

  /* Start and retry. */

  private open() {
    if (canBeSaved(this.state.sale)) this.do({ type: 'prepareKit' });
    else this.end({ view: 'error', code: codes.SERVICE_ERROR });
  }

  private startTransaction() {
    if (this.attempt.isStarted || this.attempt.outcome) return;
    this.attempt.isStarted = true;
    this.do({ type: 'registerInFlight' });
    this.do({ type: 'start', amount: String(this.state.sale.amountWithComission) });
  }

  /** The service would refuse the sale too, so the card must not be charged. */
  private onWithoutSession() {
    if (this.attempt.outcome || this.isInDoubt) return;
    this.do({ type: 'stop' });
    this.end({ view: 'error', code: codes.SERVICE_ERROR });
  }

  private handleRetryButton(transactionId: string) {
    if (viewOf(this.attempt) !== 'decline') return;
    this.sendMessage();
    this.state.transactionIdHistory = [...this.state.transactionIdHistory, this.attempt.transactionId];
    this.state.attempt = newAttempt(transactionId, true);
    this.open();
  }

  /**
   * This is what charges the card: never after an approval, behind an outcome or a person who has gone back. Without
   * any result a second request may follow a second PIN, but not a list that is merely told twice.
   */
  private pay(merchant: unknown) {
    const { attempt } = this;
    if (this.isApproved || attempt.outcome || attempt.isStopping || attempt.isPaying) return;
    attempt.hasPaid = true;
    attempt.isPaying = true;
    this.do({ type: 'pay', merchant });
  }

  /* What the reader tells. */

  /**
   * Before its card has been read, or has been asked to pay, nothing of this attempt can be approved. Until the reader
   * is at work, only another attempt at the same sale matters.
   */
  private isFormerApproval(event: ReaderEvent) {
    const { isStarted, hasPaid, binCard } = this.attempt;
    const isRetry = this.state.transactionIdHistory.length > 0;
    if (hasPaid || binCard !== undefined || !(isStarted || isRetry)) return false;
    if (event.type === 'result') return event.result.approved;
    return event.type === 'status' && event.told.status === 'TRANSACTION_SUCCESSFUL';
  }

  /** It may have paid for this very sale, or for that of the customer before: nobody can tell. */
  private onFormerApproval() {
    this.do({ type: 'stop' });
    this.attempt.isStarted = false;
    this.end(UNKNOWN);
  }

  private onStatus(told: PragaEvents['onReturnStatusTransaction']) {
    const { attempt } = this;
    switch (told.status) {
      case 'STARTING_TRANSACTION':
        attempt.ignoresDeclines = false;
        this.note('PRAGA_OPENED');
        this.do({ type: 'track', moment: 'STARTED' });
        return this.show('card');
      case 'WAITING_PIN':
        return this.show('pin');
      case 'PLEASE_WAIT':
      case 'PROCESSING':
      case 'WAITING_AUTHORIZATION':
        return this.show('validation');
      case 'TRANSACTION_SUCCESSFUL':
        this.note('PRAGA_CLOSED');
        this.do({ type: 'track', moment: 'SUCCESS' });
        this.show('validation');
        if (attempt.result) return this.confirmSale();
        attempt.isToldSuccessful = true;
        if (attempt.outcome !== UNKNOWN) attempt.outcome = undefined;
        return undefined;
      case 'TRANSACTION_DECLINED':
        if (attempt.ignoresDeclines) return undefined;
        this.note('PRAGA_CLOSED');
        this.do({ type: 'track', moment: 'FAILED' });
        if (this.isSaveTriggered) return undefined;
        this.cancelInFlight(this.reasonOf(told));
        if (attempt.outcome) return undefined;
        if (attempt.result) return this.sendErrorTransaction(attempt.result);
        return this.end(attempt.isToldSuccessful ? UNKNOWN : decline(undefined));
      case 'TRANSACTION_CANCELLED':
        this.note('CANCELLED_TRANSACTION');
        if (this.isSaveTriggered) return undefined;
        this.cancelInFlight(this.reasonOf(told));
        return this.isInDoubt ? this.endInDoubt() : undefined;
      default:
        return undefined;
    }
  }

  private onResult(told: POSTerminalTransactionData) {
    const { attempt } = this;
    const result = { ...told, ccType: told.ccType ?? '' };
    if (this.isSaveTriggered || (attempt.ignoresDeclines && !result.approved)) return;
    if (attempt.message) {
      if (result.approved) this.end(UNKNOWN);
      return;
    }
    // It may be a former attempt's: the approval that follows still makes the sale.
    if (attempt.isToldSuccessful && !result.approved) return this.end(UNKNOWN);
    const isRepeated = attempt.result !== undefined;
    attempt.result = result;
    attempt.isToldSuccessful = false;
    attempt.isStopping = false;
    if (!result.approved) return this.sendErrorTransaction(result);
    // An approval outweighs a decline or an error that came without a result.
    attempt.outcome = undefined;
    attempt.ignoresDeclines = false;
    if (result.isChipPin || result.isQPS) this.trigger('sale');
    else if (!isRepeated) attempt.isSignatureDue = true;
  }

  private onSignedTransaction(sign: string) {
    const { attempt } = this;
    if (viewOf(attempt) !== 'signature') return;
    attempt.isSignatureDue = false;
    this.do({ type: 'signVoucher', folio: attempt.result?.folio ?? '', sign });
  }

  private onVoucher(isSigned: boolean) {
    const { attempt } = this;
    if (!attempt.result?.approved) return;
    attempt.isSignatureDue = false;
    if (isSigned) this.confirmSale();
    else this.endInDoubt();
  }

  private confirmSale() {
    // A charge that was reported as failed cannot be saved any more.
    if (this.attempt.message?.kind === 'report') this.end(UNKNOWN);
    else this.trigger('sale');
  }

  private onCancelled() {
    this.do({ type: 'track', moment: 'CANCELLED' });
    if (this.isSaveTriggered) return;
    this.cancelInFlight('onCancelTransaction event');
    if (this.isInDoubt) this.endInDoubt();
    // A reader also tells this once it has been stopped: what is shown by then must still be read.
    else if (!this.attempt.outcome) this.close();
  }

  /** The reader has failed, gone or fallen silent. */
  private breakDown() {
    const { result, outcome, events } = this.attempt;
    if (this.isSaveTriggered) return;
    // It has not even begun: it may have left without a word.
    if (!outcome && events.length === 0) this.do({ type: 'seekReader' });
    this.cancelInFlight(`onError event - ${result ? JSON.stringify(result) : 'No transaction info for error'}`);
    if (this.isInDoubt) this.endInDoubt();
    else if (!result && outcome !== UNKNOWN) this.end({ view: 'error', code: codes.SDK_ERROR });
  }

  private endInDoubt() {
    // An attempt that has been reported has its outcome.
    if (this.attempt.message) return;
    this.trigger('report');
    this.end(UNKNOWN);
  }

  private onSilence() {
    const { message } = this.attempt;
    if (!awaitsAnswer(this.attempt)) return;
    if (!message) {
      // It might take the next customer's card for this amount.
      if (!this.isInDoubt) this.do({ type: 'stop' });
      return this.breakDown();
    }
    if (message.stage === 'reversing') this.sendHistory();
    this.endCharged('refusalCode' in message ? message.refusalCode : undefined);
  }

  /* The one message to the transactions service. */

  private sendErrorTransaction(result: POSTerminalTransactionData) {
    this.trigger('report');
    const code = result.errorCode;
    this.end(code === PROCESSOR_FAILURE ? { view: 'error', code } : decline(code, result));
  }

  private trigger(kind: 'sale' | 'report') {
    const { attempt } = this;
    if (attempt.message || !attempt.result) return;
    attempt.message = { kind, stage: 'awaitingCard' };
    if (attempt.binCard === undefined) this.do({ type: 'awaitCard' });
    else this.sendMessage();
  }

  private sendMessage() {
    const { message, result } = this.attempt;
    if (message?.stage !== 'awaitingCard' || !result) return;
    this.attempt.message = { ...message, stage: 'sent' };
    const request = saleRequest(this.state, result, message.kind);
    this.do({ type: message.kind === 'sale' ? 'save' : 'report', request });
  }

  private onSaved() {
    const { attempt } = this;
    attempt.message = { kind: 'sale', stage: 'accepted' };
    attempt.outcome = undefined;
    this.sendHistory();
  }

  private onSaveFailed(failure: unknown) {
    const { attempt } = this;
    this.sendHistory();
    const refusal = isServiceTransaction(this.state.sale) ? refusalOf(failure) : {};
    const { amountPaidByClient: amount, pragaAuthId: authId, pragaInvoice: invoice } = refusal;
    const code = refusal.code || codeOf(failure) || codes.SERVICE_ERROR;
    if (!amount || !authId || !invoice) {
      attempt.message = { kind: 'sale', stage: 'failed' };
      return this.endCharged(code);
    }
    attempt.message = { kind: 'sale', stage: 'reversing', refusalCode: code };
    attempt.outcome = undefined;
    attempt.isSignatureDue = false;
    attempt.events = [];
    this.note('PRAGA_CANCEL_STARTED');
    this.do({ type: 'reverse', amount: String(amount), authId, invoice });
  }

  private endReversal(isConfirmed: boolean) {
    const { attempt } = this;
    const { message } = attempt;
    if (message?.stage !== 'reversing') return;
    if (isConfirmed) this.note('PRAGA_CANCEL_ENDED');
    this.sendHistory();
    attempt.message = { ...message, stage: isConfirmed ? 'reversed' : 'failed' };
    if (isConfirmed) this.end(decline(message.refusalCode, attempt.result));
    else this.endCharged(message.refusalCode);
  }

  /* Going back. */

  private goBack() {
    const { attempt } = this;
    if (attempt.outcome || this.isInDoubt || attempt.isStopping) return;
    if (!attempt.isStarted || attempt.isInFlightCancelled) return this.close();
    attempt.isStopping = true;
    this.do({ type: 'stop' });
  }

  private onStopped() {
    const { attempt } = this;
    if (!attempt.isStopping) return;
    attempt.isStopping = false;
    if (this.isApproved || attempt.outcome === UNKNOWN) return;
    this.cancelInFlight('stopTransaction');
    this.close();
  }

  private close() {
    this.sendMessage();
    this.state.isClosed = true;
  }

  /* Small steps. */

  private do(effect: WithoutId<Effect>) {
    this.effects.push({ ...effect, transactionId: this.attempt.transactionId });
  }

  private show(step: Attempt['step']) {
    this.attempt.step = step;
  }

  private end(outcome: Outcome) {
    this.attempt.outcome = outcome;
    this.attempt.isSignatureDue = false;
  }

  private endCharged(code: string = codes.SERVICE_ERROR) {
    this.end({ view: 'error', code, card: 'charged' });
  }

  private note(type: POSTerminalTransactionsEventHistoryType) {
    this.attempt.events = [...this.attempt.events, { type, createdAt: this.now.toISOString() }];
  }

  private sendHistory() {
    this.do({ type: 'sendHistory', events: this.attempt.events });
  }

  private cancelInFlight(reason: string) {
    if (this.attempt.isInFlightCancelled) return;
    this.attempt.isInFlightCancelled = true;
    this.do({ type: 'cancelInFlight', reason });
  }

  private reasonOf(told: object) {
    const { outcome } = this.attempt;
    const error = outcome?.view === 'error' ? { value: true, code: outcome.code } : { value: false, code: '' };
    return `${JSON.stringify(told)} - ${JSON.stringify(error)}`;
  }
}
