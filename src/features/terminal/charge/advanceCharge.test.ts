/*
 * Checks the charge's rules by telling them stories, which are words separated by spaces that each
 * stand for one event. A story is folded through advanceCharge from a started charge, collecting
 * the effects, and the end is compared by its view and its effects. Tables cover chosen orders of
 * events. The last test searches the reachable states by itself and checks a set of money rules
 * after every step.
 */
import type { POSTerminalTransactionData, PragaTransactionStatus } from '@/domain/sales/cardReader';
import { NetworkError } from '@/domain/errors';
import type { PaymentTPVParams } from '@/navigation/saleParams';
import { advanceCharge } from './advanceCharge';
import type { Answer, ChargeEvent, Effect } from './chargeEvents';
import { newCharge, viewOf, type ChargeState } from './chargeState';

const product: PaymentTPVParams = { amount: 150.5, amountWithComission: 150.5, transactionType: 'PRODUCT_TRANSACTION' };
/**
 * The two amounts differ, so a mix-up of the plain amount and the one with commission can show.
 * The space in the reference number is expected to be gone from the request.
 */
const service: PaymentTPVParams = {
  amount: 100,
  amountWithComission: 110,
  transactionType: 'SERVICE_TRANSACTION',
  referenceNumber: '12 34',
  billerID: 'water',
  variantID: 'bill',
};

const status = (value: PragaTransactionStatus) => ({ type: 'status', told: { status: value } }) as const;
/**
 * By default an approval that needs a signature, being neither chip and PIN nor QPS. Stories
 * change only the fields they are about.
 */
const result = (more: Partial<POSTerminalTransactionData>) =>
  ({
    type: 'result',
    result: {
      approved: true,
      isChipPin: false,
      isQPS: false,
      auth: '77',
      folio: '88',
      ccType: 'CREDITO/NOGAL/PENDING',
      errorCode: '',
      errorDescription: '',
      ...more,
    },
  }) as const;
/**
 * The service's answer travels as JSON in the error's message, which is where the charge looks for
 * the amount and ids to reverse.
 */
const refusal = (message: object) => ({ type: 'saveFailed', failure: new Error(JSON.stringify(message)) }) as const;

/**
 * The events carry no ids of an attempt, since those depend on where the story stands; the step
 * function adds them. The check by satisfies keeps the keys as literal names, so that they can
 * serve as the words of a story.
 */
const happenings = {
  starting: status('STARTING_TRANSACTION'),
  pin: status('WAITING_PIN'),
  cvv: { type: 'cvvRequested' },
  processing: status('PROCESSING'),
  tapped: status('APPROACHED_CARD'),
  withdraw: status('WITHDRAW_CARD'),
  successful: status('TRANSACTION_SUCCESSFUL'),
  declined: status('TRANSACTION_DECLINED'),
  cancelStatus: status('TRANSACTION_CANCELLED'),
  card: { type: 'card', binCard: '4152' },
  merchants: { type: 'merchants', merchants: ['first', 'second'] },
  chip: result({ isChipPin: true }),
  toSign: result({}),
  noFunds: result({ approved: false, errorCode: '51' }),
  code99: result({ approved: false, errorCode: '99' }),
  sign: { type: 'signed', sign: 'x' },
  voucher: { type: 'voucher', signed: true },
  unsigned: { type: 'voucher', signed: false },
  error: { type: 'error' },
  cancelled: { type: 'cancelled' },
  disconnected: { type: 'disconnected' },
  reversed: { type: 'reversalEnded', isError: false },
  notReversed: { type: 'reversalEnded', isError: true },
  silence: { type: 'silence' },
  back: { type: 'back' },
  retry: { type: 'retry', newTransactionId: '' },
  kitRuns: { type: 'kitRuns' },
  withoutSession: { type: 'withoutSession' },
  startRejected: { type: 'startRejected' },
  cardWaitOver: { type: 'cardWaitOver' },
  stopped: { type: 'stopped' },
  saved: { type: 'saved' },
  lost: { type: 'saveFailed', failure: new NetworkError() },
  refused: refusal({ amountPaidByClient: 110, pragaAuthId: '77', pragaInvoice: '88', code: 'R9' }),
  refusedBare: refusal({ code: 'R9' }),
  unreadable: { type: 'saveFailed', failure: new Error('Bad gateway') },
  reversalRejected: { type: 'reversalRejected' },
} satisfies Record<string, ChargeEvent | Answer>;
type Name = keyof typeof happenings;

interface Run {
  state: ChargeState;
  effects: Effect[];
}

/**
 * Tells one event to the charge and appends its effects to the earlier ones. The event always
 * bears the current attempt's id, so it is never dropped as outdated; a late event of a former
 * attempt has to be built by hand. A retry gets the current id with a plus sign: a, then a+, then
 * a++. The clock stands still at 0, so equal stories give equal states.
 */
function after({ state, effects }: Run, name: Name): Run {
  const { transactionId } = state.attempt;
  const ids = { transactionId, newTransactionId: `${transactionId}+` };
  const event: ChargeEvent = { ...happenings[name], ...ids };
  const next = advanceCharge(state, event, new Date(0));
  return { state: next.state, effects: [...effects, ...next.effects] };
}

/**
 * The kit runs already when a story begins. The effects of that first start are thrown away by the
 * story runner, so a start in an expected list belongs to a retry.
 */
const started = (sale: PaymentTPVParams) => after({ state: newCharge(sale, 'a'), effects: [] }, 'kitRuns');
const run = (sale: PaymentTPVParams, story: string) =>
  (story.split(' ') as Name[]).reduce(after, { ...started(sale), effects: [] });

/**
 * A closed charge hides any outcome. An outcome is written as its values without the empty ones: a
 * decline with code 51 on an Amex card reads "decline 51 true", and an error may end in what is
 * known of the card.
 */
const seen = ({ isClosed, attempt }: ChargeState) =>
  isClosed ? 'closed' : attempt.outcome ? Object.values(attempt.outcome).filter(Boolean).join(' ') : viewOf(attempt);

/**
 * Leaves out the effects that the tables are not about. A new type of effect appears in the
 * expected lists until it is named here.
 */
const done = (effects: Effect[]) =>
  effects
    .map(({ type }) => type)
    .filter(
      (type) => !['track', 'sendHistory', 'awaitCard', 'prepareKit', 'registerInFlight', 'seekReader'].includes(type),
    )
    .join(' ');

// Each row holds the story, the view at its end and the effects in order. In "merchants chip card
// cardWaitOver" the list pays, the approval waits for the card's number, the card sends the save,
// and the end of the wait finds it already sent. Hence "pay save", with one save only.
test.each([
  // Approved.
  ['card chip successful', 'validation', 'save'],
  ['card successful chip saved pin starting', 'success', 'save'],
  ['merchants chip successful', 'validation', 'pay'],
  ['merchants chip card cardWaitOver', 'validation', 'pay save'],
  ['card chip declined error cancelStatus cancelled disconnected noFunds back saved', 'success', 'save'],
  ['card declined chip saved', 'success', 'cancelInFlight save'],
  ['card error chip saved', 'success', 'cancelInFlight save'],
  // Signed.
  ['card toSign processing back', 'signature', ''],
  ['card toSign sign voucher successful saved', 'success', 'signVoucher save'],
  ['card toSign successful saved', 'signature', 'save'],
  ['card toSign successful saved sign unsigned', 'success', 'save signVoucher'],
  ['card toSign sign unsigned voucher', 'error PRG_T30 unknown', 'signVoucher report'],
  ['card toSign declined', 'decline PRG_T40 true', 'cancelInFlight report'],
  ['card toSign sign unsigned successful', 'error PRG_T30 unknown', 'signVoucher report'],
  ['card toSign disconnected', 'signature', ''],
  ['card toSign sign disconnected voucher saved', 'success', 'signVoucher save'],
  ['card toSign cancelled', 'error PRG_T30 unknown', 'cancelInFlight report'],
  ['card toSign sign silence voucher', 'error PRG_T30 unknown', 'signVoucher cancelInFlight report'],
  // Declined.
  ['declined processing merchants', 'decline PRG_T40', 'cancelInFlight'],
  ['card declined noFunds successful', 'error PRG_T30 unknown', 'cancelInFlight report'],
  ['card code99 declined', 'error 99', 'report cancelInFlight'],
  ['card noFunds chip cancelled', 'error PRG_T30 unknown', 'report cancelInFlight'],
  ['noFunds retry retry', 'waiting', 'report'],
  ['card noFunds retry kitRuns kitRuns declined noFunds', 'waiting', 'report start'],
  ['card noFunds retry kitRuns starting declined', 'decline PRG_T40', 'report start cancelInFlight'],
  ['card noFunds retry kitRuns merchants chip card', 'validation', 'report start pay save'],
  // Declined after "successful", perhaps by a former attempt.
  ['card successful declined', 'error PRG_T30 unknown', 'cancelInFlight'],
  ['card successful noFunds retry', 'error PRG_T30 unknown', ''],
  ['card successful noFunds declined chip saved', 'success', 'cancelInFlight save'],
  ['card successful declined toSign sign voucher saved', 'success', 'cancelInFlight signVoucher save'],
  [
    'card noFunds retry kitRuns starting merchants card successful noFunds chip saved',
    'success',
    'report start pay save',
  ],
  // An approval of a former charge.
  ['chip successful card merchants chip cancelled', 'error PRG_T30 unknown', 'stop'],
  ['starting successful card toSign', 'error PRG_T30 unknown', 'stop'],
  ['card noFunds retry kitRuns chip merchants card', 'error PRG_T30 unknown', 'report start stop'],
  ['card declined retry chip kitRuns', 'error PRG_T30 unknown', 'cancelInFlight stop'],
  // Before any result.
  ['startRejected', 'error PRG_T30', 'cancelInFlight'],
  ['pin disconnected', 'error PRG_T30', 'cancelInFlight'],
  ['processing error', 'error PRG_T30', 'cancelInFlight'],
  ['processing silence merchants', 'error PRG_T30', 'stop cancelInFlight'],
  ['pin silence', 'pin', ''],
  ['withoutSession merchants cancelled', 'error TVK_T10', 'stop cancelInFlight'],
  // Once the bank has been asked.
  ['merchants withoutSession', 'card', 'pay'],
  ['merchants error', 'error PRG_T30 unknown', 'pay cancelInFlight'],
  ['merchants disconnected card chip saved', 'success', 'pay cancelInFlight save'],
  ['merchants pin disconnected', 'error PRG_T30 unknown', 'pay cancelInFlight'],
  ['merchants cancelStatus cancelled', 'error PRG_T30 unknown', 'pay cancelInFlight'],
  ['merchants silence', 'error PRG_T30 unknown', 'pay cancelInFlight'],
  ['card noFunds retry kitRuns merchants silence', 'error PRG_T30 unknown', 'report start pay cancelInFlight'],
  ['merchants pin silence merchants', 'error PRG_T30 unknown', 'pay cancelInFlight'],
  ['merchants pin merchants card chip merchants saved merchants', 'success', 'pay pay save'],
  // A list told twice.
  ['merchants merchants card processing merchants withdraw merchants', 'validation', 'pay'],
  ['merchants cvv merchants merchants tapped merchants', 'cvv', 'pay pay pay'],
  ['card noFunds retry kitRuns merchants noFunds declined merchants', 'waiting', 'report start pay'],
  ['card successful pin merchants back silence', 'error PRG_T30 unknown', 'cancelInFlight'],
  ['card successful merchants error', 'error PRG_T30 unknown', 'cancelInFlight'],
  ['merchants declined successful merchants', 'validation', 'pay cancelInFlight'],
  // After the save.
  ['card chip lost declined', 'error NETWORK_ERROR charged', 'save'],
  ['card chip refused', 'error TVK_T10 charged', 'save'],
  ['card chip silence', 'error TVK_T10 charged', 'save'],
  ['card chip silence saved', 'success', 'save'],
  // Going back.
  ['back back merchants stopped', 'closed', 'stop cancelInFlight'],
  ['card back chip stopped', 'validation', 'stop save'],
  ['pin back stopped', 'closed', 'stop cancelInFlight'],
  ['cvv back stopped', 'closed', 'stop cancelInFlight'],
  ['merchants back card chip', 'validation', 'pay save'],
  ['processing cancelStatus back', 'closed', 'cancelInFlight'],
  ['cancelled', 'closed', 'cancelInFlight'],
])('a product sale after "%s" is at "%s" and has done "%s"', (story, view, effects) => {
  const { state, effects: all } = run(product, story);
  expect([seen(state), done(all)]).toEqual([view, effects]);
});

// The stories go on from an approval that is being saved, and the last column holds each history
// sent. After "refused reversed" the first history tells of the close; the events are then
// emptied, so the second tells only of the reversal's start and end. A refusal without amount and
// ids cannot be reversed, and the card stays charged.
test.each([
  ['refused', 'validation', 'save reverse', ['CLOSED']],
  ['refused reversed', 'decline R9 true', 'save reverse', ['CLOSED', 'CANCEL_STARTED CANCEL_ENDED']],
  ['refused notReversed', 'error R9 charged', 'save reverse', ['CLOSED', 'CANCEL_STARTED']],
  ['refused reversalRejected', 'error R9 charged', 'save reverse', ['CLOSED', 'CANCEL_STARTED']],
  ['refused silence', 'error R9 charged', 'save reverse', ['CLOSED', 'CANCEL_STARTED']],
  ['silence refused reversed', 'decline R9 true', 'save reverse', ['CLOSED', 'CANCEL_STARTED CANCEL_ENDED']],
  ['refusedBare', 'error R9 charged', 'save', ['CLOSED']],
  ['unreadable', 'error TVK_T10 charged', 'save', ['CLOSED']],
  ['lost reversed', 'error NETWORK_ERROR charged', 'save', ['CLOSED']],
])('an approved service sale after "%s" is at "%s"', (story, view, effects, histories) => {
  const { state, effects: all } = run(service, `card chip successful ${story}`);
  // One string for each history sent; the empty list makes flatMap drop the other effects.
  const sent = all.flatMap((effect) =>
    effect.type === 'sendHistory' ? effect.events.map(({ type }) => type.replace('PRAGA_', '')).join(' ') : [],
  );
  expect([seen(state), done(all), sent]).toEqual([view, effects, histories]);
});

test("a retry forgets the former card and the former attempt's answers, and names the former attempts", () => {
  // The last attempt is told no card but does pay before its approval. Without that payment the
  // approval would count as a former charge's and nothing would be saved.
  const retried = run(
    service,
    'card noFunds retry kitRuns starting card noFunds retry kitRuns starting merchants chip',
  );
  // The first attempt's timer goes off late, and its id alone must make it harmless.
  const late = advanceCharge(retried.state, { type: 'cardWaitOver', transactionId: 'a' }, new Date(0));
  expect(late.effects).toEqual([]);
  // The current timer does send the sale. The card numbers are empty although both former attempts
  // had a card, and the history lists the former ids without the current one.
  expect(after(retried, 'cardWaitOver').effects.at(-1)).toMatchObject({
    request: {
      service: {
        transactionId: 'a++',
        transactionIdHistory: ['a', 'a+'],
        clientIdentifier: '1234',
        cardInfo: { cardNumbers: '' },
      },
    },
  });
});

test('a service sale that could never be saved is not charged', () => {
  // The empty biller id stops the charge at its opening, before even the kit is prepared, so the
  // list of effects is empty.
  const { state, effects } = advanceCharge(
    newCharge({ ...service, billerID: '' }, 'a'),
    { type: 'opened' },
    new Date(0),
  );
  expect([seen(state), effects]).toEqual(['error TVK_T10', []]);
});

// A breadth-first search over orders of events. Each state is left by every event allowed there,
// and the rules are checked after each step, also when the step leads to a state already known.
test.each([product, service])('in no order of events is money at risk: $transactionType', (sale) => {
  // Answers to a save make sense only once it has been sent, so they are kept apart from the
  // events that may come at any time.
  const saveAnswers: Name[] = ['saved', 'lost', 'refused', 'unreadable'];
  // Retries are left out, so each story is about a single attempt and no second start is ever
  // right.
  const others = (Object.keys(happenings) as Name[]).filter(
    (name) => ![...saveAnswers, 'refusedBare', 'retry', 'code99', 'cvv'].includes(name),
  );
  const faults: string[] = [];
  const known = new Set<string>();
  // Every state that an attempt can reach, by the shortest story that leads to it.
  const queue = [{ ...started(sale), story: [] as Name[] }];
  // The loop also visits what is pushed to the queue while it runs, and ends when no step finds a
  // new state.
  for (const { story, ...before } of queue) {
    const count = (effects: Effect[], type: string) => effects.filter((effect) => effect.type === type).length;
    // A save is answered once: the answers are offered after it was sent and until one of them has
    // been told.
    const awaitsAnswer = count(before.effects, 'save') > 0 && !story.some((name) => saveAnswers.includes(name));
    for (const name of awaitsAnswer ? [...others, ...saveAnswers] : others) {
      const { state, effects } = after(before, name);
      const told = [...story, name];
      const [saves, reports, reversals] = ['save', 'report', 'reverse'].map((type) => count(effects, type)) as number[];
      const view = viewOf(state.attempt);
      // The money is back only if the reversal was confirmed after the refusal; a confirmation
      // told earlier does not count.
      const isGivenBack = reversals === 1 && told.lastIndexOf('reversed') > told.indexOf('refused');
      // Position of the latest of these events in the story, or -1 if none was told.
      const last = (...names: Name[]) => Math.max(...names.map((one) => told.lastIndexOf(one)));
      // With "merchants declined" the decline is at 1 and an approval at -1, so nothing was paid.
      // With neither told, both are -1 and the payment stays in doubt.
      const isUnpaid = isGivenBack || last('declined', 'noFunds') > last('chip', 'toSign');
      const { outcome } = state.attempt;
      // Each entry is true when its rule is broken. A save needs a card or a list before the
      // approval: "merchants chip" passes, "chip card" does not. Payments are compared before and
      // after the step, so only the event that pays is judged. A second payment needs a new turn
      // to the card since the last list, as in "merchants pin merchants". Once paid and not
      // declined, a charge may neither close nor end in an outcome that says nothing of the card.
      const broken = {
        'one message': saves! + reports! > 1 || count(effects, 'start') > 1,
        "only this charge's approval is saved":
          saves === 1 && !/\b(card|merchants)\b.* (chip|toSign)\b/.test(told.join(' ')),
        'success needs an accepted sale': view === 'success' && !told.includes('saved'),
        'no retry of a charged card': view === 'decline' && state.attempt.message?.kind === 'sale' && !isGivenBack,
        'no retry after "successful"':
          view === 'decline' && told.includes('successful') && !isGivenBack && !state.isClosed,
        'no way out of a save': state.isClosed && saves === 1,
        'nothing pays after an approval':
          count(effects, 'pay') > count(before.effects, 'pay') && last('chip', 'toSign', 'successful') >= 0,
        'each try pays once':
          count(before.effects, 'pay') > 0 &&
          count(effects, 'pay') > count(before.effects, 'pay') &&
          last('starting', 'pin', 'tapped') < story.lastIndexOf('merchants'),
        'a payment ends in a sale or a word':
          count(effects, 'pay') > 0 && !isUnpaid && (state.isClosed || (outcome && !('card' in outcome))),
        'only a refused service is reversed': reversals! > (sale === service && told.includes('refused') ? 1 : 0),
      };
      // Keeps the rule together with the story that broke it, which can be pasted into a table as
      // it is.
      faults.push(...Object.entries(broken).flatMap(([rule, is]) => (is ? `${rule}: ${told.join(' ')}` : [])));
      // Two stories are the same if attempt, closing and these counts agree. The events are
      // blanked because they grow with each repeated status and carry the time, so the search
      // would never end with them.
      const key = JSON.stringify([{ ...state.attempt, events: [] }, state.isClosed, saves, reports, reversals]);
      // Stories grow by one word at a time, so the first to reach a state is among the shortest.
      if (!known.has(key)) queue.push({ state, effects, story: told });
      known.add(key);
    }
  }
  // The first few broken rules are enough to read, and the shortest stories come first.
  expect(faults.slice(0, 5)).toEqual([]);
  // An empty list of broken rules would prove nothing if the search had got nowhere, so it must
  // have reached a success.
  expect(queue.some(({ state }) => viewOf(state.attempt) === 'success')).toBe(true);
});
