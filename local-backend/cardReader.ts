import { Hono } from 'hono';
import {
  cardInformationFromTPVFixture,
  nearbyReaders,
  posTransactionDataFixture,
  readerHardware,
} from '../samples/terminal';
import type { PragaConfiguration, PragaEvents, PragaTransactionStatus } from '../src/domain/sales/cardReader';
import type { StandInAnswer } from '../src/platform/cardReader/standIn';
import { part, type World } from './World';

export const cards = {
  chip: 'chip and PIN, approved',
  contactless: 'contactless, approved',
  signature: 'approved, asks for a signature',
  amex: 'American Express, asks for its CVV',
  decline51: 'declined with 51: no funds',
  decline99: 'declined with 99',
  error: 'the reader reports an error',
  cancel: 'cancelled on the reader',
  disconnection: 'the reader disconnects while the bank is asked',
  noCard: 'no card comes',
  failedReversal: 'approved, but cannot be given back',
};
export type Card = keyof typeof cards;

export const pairings = { connects: 'connects', notFound: 'is not found', doesNotConnect: 'does not connect' };

type Told = { [Name in keyof PragaEvents]: { name: Name; payload: PragaEvents[Name] } }[keyof PragaEvents];

/** What the reader tells at one moment, under the name of what has then happened. */
interface Step {
  name: 'found' | 'connected' | 'card' | 'pin' | 'result' | 'voucher' | 'reversal';
  events: Told[];
}

/** The card reader, and the customer who stands in front of it. */
export const cardReader = part(() => ({
  nextCard: 'chip' as Card,
  nextPairing: 'connects' as keyof typeof pairings,
  /** Milliseconds between two steps. */
  pace: 1500,
  /** It does not take this step until the name is removed. */
  waitsBefore: undefined as Step['name'] | undefined,
  /** Everything that it was asked for. */
  operations: [] as { name: string; args: unknown[] }[],
  /** Every charge that it began; amounts are pesos as text. */
  charges: [] as { amount: string; transactionId: string; businessID: number; card: Card }[],
  businessID: undefined as number | undefined,
  isConnected: false,
  steps: [] as Step[],
}));

const told = <Name extends keyof PragaEvents>(name: Name, payload: PragaEvents[Name]) => ({ name, payload }) as Told;
const status = (value: PragaTransactionStatus) => told('onReturnStatusTransaction', { status: value });
const step = (name: Step['name'], ...events: Told[]): Step => ({ name, events });

const asksBank = status('WAITING_AUTHORIZATION');
const cardRead = told('onReturnCardInformation', { binCard: cardInformationFromTPVFixture.card.binCard });
const asksMerchant = told('onReturnMerchants', { merchants: [{ id: 'local', description: 'Contado' }] });

/** From the start of a charge until the reader needs the phone. */
function reading(card: Card): Step[] {
  switch (card) {
    case 'noCard':
      return [];
    case 'cancel':
      return [step('card', status('TRANSACTION_CANCELLED'), told('onCancelTPVTransaction', {}))];
    case 'error':
      return [step('card', told('onError', {}))];
    case 'amex':
      return [step('card', status('SWIPED_CARD'), cardRead, told('onRequestAmexCVV', {}))];
    case 'contactless':
    case 'signature':
      return [step('card', status(card === 'signature' ? 'SWIPED_CARD' : 'APPROACHED_CARD'), cardRead, asksMerchant)];
    default:
      return [step('card', status('READING_CARD'), cardRead, status('WAITING_PIN')), step('pin', asksMerchant)];
  }
}

/** What the bank makes of the card. */
function answer(card: Card, amount: string, number: number): Told[] {
  if (card === 'disconnection') return [told('onDeviceConnected', { connected: false })];
  const declinedWith = card.startsWith('decline') ? card.slice(-2) : '';
  const result = told('onReturnTransactionResult', {
    ...posTransactionDataFixture,
    amount,
    approved: !declinedWith,
    isQPS: card === 'contactless' || card === 'amex',
    isChipPin: card === 'chip' || card === 'failedReversal',
    ccType: card === 'amex' ? 'CREDITO/AMERICAN EXPRESS/AMEX' : 'DEBITO/BANCO NOGAL/MasterCard',
    auth: declinedWith ? '' : String(234_800 + number),
    folio: String(100_225_100 + number),
    errorCode: declinedWith,
    errorDescription: declinedWith && 'Operación rechazada',
  } as PragaEvents['onReturnTransactionResult']);
  if (card === 'signature') return [result];
  return [result, status(declinedWith ? 'TRANSACTION_DECLINED' : 'TRANSACTION_SUCCESSFUL')];
}

/** Plays the kit for its stand-in. An operation gives what is told at once, or nothing when it is refused. */
export function cardReaderRoutes(world: World) {
  const reader = cardReader(world);
  const goesOn = (steps: Step[], ...atOnce: Told[]) => {
    reader.steps = steps;
    return atOnce;
  };

  const operations: Record<string, (...args: never[]) => Told[] | undefined> = {
    startModule: ({ businessID }: PragaConfiguration) => {
      reader.businessID = businessID;
      return [];
    },
    scanDevices: () =>
      goesOn([
        step('found', told('onDeviceDiscovered', { devices: reader.nextPairing === 'notFound' ? [] : nearbyReaders })),
      ]),
    connectToDevice: (address: string) => {
      const connected = reader.nextPairing === 'connects' && nearbyReaders.some((one) => one.address === address);
      return goesOn([step('connected', told('onDeviceConnected', { connected }))]);
    },
    getDeviceInfo: () => (reader.isConnected ? [told('onReturnDeviceInfo', readerHardware)] : undefined),
    disconnectDevice: () => goesOn([], told('onDeviceConnected', { connected: false })),
    startTransaction: (amount: string, transactionId: string) => {
      const { businessID, isConnected, nextCard: card } = reader;
      if (!businessID || !isConnected) return undefined;
      reader.charges.push({ amount, transactionId, businessID, card });
      return goesOn(reading(card), status('STARTING_TRANSACTION'), status('WAITING_CARD'));
    },
    setAmexCVV: () => [asksMerchant],
    sendPay: () => {
      const charge = reader.charges.at(-1);
      return charge && goesOn([step('result', ...answer(charge.card, charge.amount, reader.charges.length))], asksBank);
    },
    signVoucher: () =>
      goesOn([step('voucher', told('onReturnSignVoucher', { signed: true }), status('TRANSACTION_SUCCESSFUL'))]),
    cancelTransaction: () => {
      const isError = reader.charges.at(-1)?.card === 'failedReversal';
      return goesOn([step('reversal', told('onReturnCancelTransaction', { pragaError: { isError } }))]);
    },
    stopTransaction: () => goesOn([]),
  };

  function tell(events: Told[]): StandInAnswer {
    for (const event of events) if (event.name === 'onDeviceConnected') reader.isConnected = event.payload.connected;
    return { events, isBusy: reader.steps.length > 0 };
  }

  return new Hono()
    .post('/next', async (context) => {
      await new Promise((resolve) => setTimeout(resolve, reader.pace));
      const isDue = reader.steps[0]?.name !== reader.waitsBefore;
      return context.json(tell((isDue && reader.steps.shift()?.events) || []));
    })
    .post('/:name', async (context) => {
      const name = context.req.param('name');
      if (!Object.hasOwn(operations, name)) return context.notFound();
      const args = await context.req.json<never[]>();
      reader.operations.push({ name, args });
      const events = operations[name]!(...args);
      return events ? context.json(tell(events)) : context.json({}, 409);
    });
}
