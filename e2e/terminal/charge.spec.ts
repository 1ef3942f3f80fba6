import { expect, type Page } from '@playwright/test';
import { salesOf } from '../../local-backend/sales';
import { histories, receipts } from '../../local-backend/services/transactions';
import { sampleBillers } from '../../samples/billers';
import {
  answer,
  bodies,
  button,
  doubleTap,
  ELENA,
  field,
  followLink,
  goHome,
  hold,
  isAtHome,
  isAtRoute,
  lose,
  openScreen,
  picture,
  pressTwice,
  reads,
  readsOfLostConnection,
  sent,
  shows,
  signInByCode,
  signOut,
  SMALL_PHONE,
  swipe,
  tap,
  test,
  type,
} from '../walk';
import { charge, goToPairedPad, keyIn, openChargeTab, pairReader } from './verbs';

const SALE = '/v2/transactions/products';

const offersNoRetry = (page: Page) => expect(page.getByRole('button', { name: 'Reintentar' })).toHaveCount(0);

const biller = sampleBillers[0]!;

/** A card pays a bill that the biller then refuses. */
const openRefusedSale = (page: Page) =>
  openScreen(page, ['PAYMENT_TPV'], {
    transactionType: 'SERVICE_TRANSACTION',
    amount: 100,
    amountWithComission: 110.5,
    referenceNumber: '1 3',
    billerName: biller.name,
    billerID: biller.id,
    variantID: biller.variants[0]!.id,
  });

/** The same, left for the home before the refusal has come. Gives what lets it come. */
async function leaveInDoubt(page: Page) {
  const refuse = await hold(page, '/card-transactions');
  const isSent = page.waitForRequest((request) => request.url().includes('/card-transactions'));
  await openRefusedSale(page);
  await isSent;
  await shows(page, 'Un momento...');
  await page.clock.fastForward(61_000);
  await tap(page, 'Terminar');
  await isAtHome(page);
  return refuse;
}

/** Back to the pad, which keeps its amount. */
async function backToPad(page: Page) {
  await openScreen(page, ['HOME']);
  await isAtRoute(page, 'CHARGE');
}

test('a declined card is tried again, charged once, and its receipt is sent', async ({ page, backend }) => {
  const reader = await goToPairedPad(page, backend);
  await keyIn(page, '123457');
  await tap(page, 'Borrar dígito');
  await picture(page, 'terminal-pad');
  await tap(page, 'Cobrar $123.45');
  await reads(page, /Procederemos a realizar el cobro/);
  await picture(page, 'terminal-confirmation');

  Object.assign(reader, { nextCard: 'decline51', waitsBefore: 'card' });
  await answer(page, 'Continuar');
  await reads(page, /Pide al cliente que ingrese/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await picture(page, 'terminal-card');
  reader.waitsBefore = 'pin';
  await shows(page, 'Ingresar NIP');
  await picture(page, 'terminal-pin');
  reader.waitsBefore = undefined;
  await reads(page, /La tarjeta no tiene fondos suficientes/);
  await picture(page, 'terminal-declined');

  reader.nextCard = 'chip';
  const answerSale = await hold(page, SALE);
  await doubleTap(button(page, 'Reintentar'));
  await expect.poll(() => reader.charges.length === 2 && reader.steps.length === 0).toBe(true);
  await shows(page, 'Un momento...');
  await picture(page, 'terminal-validating');
  await answerSale();
  await reads(page, 'Se ha realizado el cobro por un monto de $123.45');
  await picture(page, 'terminal-success');

  const [declined, approved] = reader.charges.map(({ transactionId }) => transactionId);
  expect(reader.charges).toMatchObject([{ amount: '123.45' }, { amount: '123.45', businessID: 4700 }]);
  expect(bodies(backend, SALE)).toEqual([
    expect.objectContaining({
      transactionId: declined,
      errorInfo: { errorCode: 'PRAGE_GENERAL', description: 'Error ID: 51, Description: Operación rechazada' },
    }),
    {
      transactionId: approved,
      transactionType: 'PRODUCT_TRANSACTION',
      amountPaidByClient: 123.45,
      pragaAuthId: '234802',
      pragaInvoice: '100225102',
      cardInfo: {
        cardBrand: 'MASTERCARD',
        cardNumbers: '666999ffffff6699',
        cardType: 'DEBIT',
        issuingBank: 'BANCO NOGAL',
      },
    },
  ]);
  expect(sent(backend, '/cancel')).toEqual([expect.stringContaining(declined!)]);

  await tap(page, 'Continuar');
  await expect(button(page, 'Enviar')).toBeDisabled();
  await type(page, 'Ingrese el número telefónico', '81a123456789');
  await type(page, 'Ingrese el correo electrónico', 'cliente@correo.example');
  await picture(page, 'terminal-receipt');
  for (const isDone of [false, true]) {
    await lose(page, '/receipts', { isDone });
    await tap(page, 'Enviar');
    await readsOfLostConnection(page);
  }
  expect(receipts(backend.world).splice(0)).toEqual([{ transactionId: approved, receiver: '81 1234 5678' }]);
  await tap(page, 'Enviar');
  await reads(page, /cliente@correo\.example y un SMS al/);
  expect(receipts(backend.world)).toEqual([
    { transactionId: approved, receiver: '81 1234 5678' },
    { transactionId: approved, receiver: 'cliente@correo.example' },
  ]);
  await picture(page, 'terminal-receipt-sent');
  await tap(page, 'Terminar');
  await isAtHome(page);
  expect(histories(backend.world).get(approved!)).toMatchObject([[{ type: 'PRAGA_OPENED' }, { type: 'PRAGA_CLOSED' }]]);
});

test('contactless, signed and American Express cards are charged, whatever becomes of the side requests', async ({
  page,
  backend,
}) => {
  await lose(page, '/transactions/limits', { times: 9 });
  const reader = await goToPairedPad(page, backend);
  await keyIn(page, '2000');
  await lose(page, '/in-flight');
  await lose(page, '/history');
  reader.nextCard = 'contactless';
  await charge(page, '20.00');
  await shows(page, '¡Pago exitoso!');
  await backToPad(page);

  await lose(page, '/in-flight', { isDone: true });
  await lose(page, '/history', { isDone: true });
  reader.nextCard = 'signature';
  await charge(page, '20.00');
  await shows(page, /deslice su dedo para firmar/);
  await swipe(page.getByRole('img', { name: 'Firma del cliente' }), { x: 120, y: -60 });
  await picture(page, 'terminal-signature');
  expect(sent(backend, SALE)).toHaveLength(1);
  await tap(page, 'Continuar');
  await shows(page, '¡Pago exitoso!');
  await backToPad(page);

  reader.nextCard = 'amex';
  await charge(page, '20.00');
  await shows(page, 'Ingresa tu CVV');
  // A notification is touched meanwhile: its link waits for the end of the charge.
  await followLink(page, 'tolvekmxapp://promotions');
  await type(page, 'first-digit', '12');
  await expect(page.getByRole('button', { name: 'Validar CVV' })).toBeDisabled();
  await page.keyboard.type('3');
  await expect(field(page, 'third-digit')).toHaveValue('3');
  await picture(page, 'terminal-cvv');
  await pressTwice(button(page, 'Validar CVV'));
  await shows(page, '¡Pago exitoso!');
  expect(reader.operations.filter(({ name }) => name === 'setAmexCVV')).toMatchObject([{ args: ['123'] }]);
  expect(reader.charges.map(({ amount }) => amount)).toEqual(['20', '20', '20']);
  expect(bodies(backend, SALE)).toMatchObject([{}, {}, { cardInfo: { cardBrand: 'AMEX', cardType: 'CARD' } }]);
  await tap(page, 'Continuar');
  await tap(page, 'Omitir y salir');
  await shows(page, 'Ofertas');
});

test('a charge that breaks down says what is known of the money', async ({ page, backend }) => {
  await page.clock.install();
  await page.setViewportSize(SMALL_PHONE);
  const reader = await goToPairedPad(page, backend);
  await keyIn(page, '5000');
  await picture(page, 'terminal-pad-small');

  const refuse = async () =>
    backend.disturb(`POST ${SALE}`, { status: 201, body: { code: 'SALE_REFUSED', message: '', error: true } });
  for (const fail of [() => lose(page, SALE), () => lose(page, SALE, { isDone: true }), refuse]) {
    await fail();
    await charge(page, '50.00');
    await reads(page, /La tarjeta ya fue cobrada\. No la cobres otra vez\./);
    await offersNoRetry(page);
    await picture(page, 'terminal-charged-small');
    await tap(page, 'Terminar');
    await expect(button(page, 'Cobrar $0.00')).toBeDisabled();
    await expect(page.getByText('¡Te falta muy poco!')).toHaveCount(0);
    await keyIn(page, '5000');
  }
  expect(sent(backend, SALE)).toHaveLength(2);

  await lose(page, '/cancel', { isDone: true });
  reader.nextCard = 'cancel';
  await charge(page, '50.00');
  await expect.poll(() => sent(backend, '/cancel')).toHaveLength(1);
  await isAtRoute(page, 'CHARGE');

  await lose(page, '/reject-reason');
  await lose(page, '/cancel');
  reader.nextCard = 'decline51';
  await charge(page, '50.00');
  await reads(page, /No ha sido posible efectuar el cobro.\sCodigo de error : 51/);
  await picture(page, 'terminal-declined-small');
  await backToPad(page);

  for (const [card, text] of [
    ['decline99', /inténtalo más tarde\.Codigo de error : 99/],
    ['error', /inténtalo más tarde\.Codigo de error : PRG_T30/],
    ['disconnection', /No sabemos si la tarjeta se cobró\./],
  ] as const) {
    reader.nextCard = card;
    await charge(page, '50.00');
    await reads(page, text);
    await offersNoRetry(page);
    await tap(page, 'Terminar');
  }

  await tap(page, 'Conectar mi Terminal Tolvek®');
  await pairReader(page);
  await keyIn(page, '5000');
  const failToStart = async () => {
    await charge(page, '50.00');
    await reads(page, /inténtalo más tarde\.Codigo de error : PRG_T30/);
    await tap(page, 'Terminar');
  };
  await lose(page, '/startTransaction');
  await failToStart();
  await reads(page, '80 % - Conectado');
  await page.clock.fastForward(6000);
  await reads(page, '80 % - Conectado');
  // The reader has left without a word.
  reader.isConnected = false;
  await failToStart();
  await reads(page, 'Conectar mi Terminal Tolvek®');
  expect(reader.operations.map(({ name }) => name)).not.toContain('cancelTransaction');
});

test('after a minute of silence the card counts as charged, and the late answer still counts', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  const reader = await goToPairedPad(page, backend);
  await keyIn(page, '5000');
  const answerSale = await hold(page, SALE);
  const isSent = page.waitForRequest((request) => request.url().includes(SALE));
  await charge(page, '50.00');
  await isSent;
  await shows(page, 'Un momento...');
  await page.clock.fastForward(61_000);
  await reads(page, /No la cobres otra vez.\sCodigo de error : TVK_T10/);
  await answerSale();
  await shows(page, '¡Pago exitoso!');
  expect(reader.charges).toHaveLength(1);
});

test("a refused service sale is given back under the company's account, and only then offered again", async ({
  page,
  backend,
}) => {
  const reader = await goToPairedPad(page, backend);
  reader.waitsBefore = 'reversal';
  await lose(page, '/history');
  await openRefusedSale(page);
  await expect
    .poll(() => reader.operations.at(-1))
    .toEqual({ name: 'cancelTransaction', args: ['110.5', '234801', '100225101'] });
  await shows(page, 'Un momento...');
  reader.waitsBefore = undefined;
  await reads(page, new RegExp(`^No ha sido posible efectuar el cobro de ${biller.name}`));

  reader.nextCard = 'failedReversal';
  await tap(page, 'Reintentar');
  await reads(page, /La tarjeta ya fue cobrada\./);
  await offersNoRetry(page);
  const [first, second] = reader.charges.map(({ transactionId }) => transactionId);
  expect(bodies(backend, '/card-transactions')).toMatchObject([
    { amountPaidByTheClient: 110.5, originalAmount: 100, clientIdentifier: '13' },
    { transactionId: second, transactionIdHistory: [first] },
  ]);
  await tap(page, 'Terminar');

  reader.nextCard = 'chip';
  for (const isDone of [false, true]) {
    await lose(page, '/card-transactions', { isDone });
    await openRefusedSale(page);
    await reads(page, /No la cobres otra vez.\sCodigo de error : NETWORK_ERROR/);
    await tap(page, 'Terminar');
  }
  expect(reader.operations.filter((operation) => operation.name === 'cancelTransaction')).toHaveLength(2);

  await isAtHome(page);
  await openChargeTab(page);
  await keyIn(page, '2000');
  await charge(page, '20.00');
  await shows(page, '¡Pago exitoso!');
  expect(reader.charges.map(({ businessID }) => businessID)).toEqual([9100, 9100, 9100, 9100, 4700]);
});

test('a bill that is refused after "Terminar" is given back, or told of once the reader serves another card', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  const reader = await goToPairedPad(page, backend);
  const reversals = () => reader.operations.filter(({ name }) => name === 'cancelTransaction').length;

  const refuse = await leaveInDoubt(page);
  await refuse();
  await reads(page, `No ha sido posible efectuar el cobro de ${biller.name}.`);
  await tap(page, 'OK');
  expect(reversals()).toBe(1);

  const refuseLate = await leaveInDoubt(page);
  reader.waitsBefore = 'pin';
  await openRefusedSale(page);
  await shows(page, 'Ingresar NIP');
  await refuseLate();
  await reads(page, `No se realizó el pago de ${biller.name}, pero la tarjeta fue cobrada por $ 110.50.`);
  expect(reversals()).toBe(1);
  expect(reader.businessID).toBe(9100);
});

test('a sign-out disconnects the reader only once it has given the money back', async ({ page, backend }) => {
  await page.clock.install();
  const reader = await goToPairedPad(page, backend);
  reader.waitsBefore = 'reversal';
  const refuse = await leaveInDoubt(page);
  await refuse();
  const latest = () => reader.operations.at(-1)?.name;
  await expect.poll(latest).toBe('cancelTransaction');
  await signOut(page);
  expect(latest()).toBe('cancelTransaction');
  reader.waitsBefore = undefined;
  await expect.poll(latest).toBe('disconnectDevice');
});

test('a sale that is answered after the shop has signed out leaves nothing with the next one', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await goToPairedPad(page, backend);
  await keyIn(page, '2000');
  const answerSale = await hold(page, SALE);
  const isSent = page.waitForRequest((request) => request.url().includes(SALE));
  await charge(page, '20.00');
  await isSent;
  await shows(page, 'Un momento...');
  await page.clock.fastForward(61_000);
  await tap(page, 'Terminar');
  await signOut(page);
  await signInByCode(page, ELENA);
  await answerSale();
  await openChargeTab(page);
  await shows(page, 'Complementa tu perfil');
  expect(sent(backend, '/history')).toEqual([]);
});

test('amounts added with "+" are charged from their list', async ({ page, backend }) => {
  await goToPairedPad(page, backend);
  for (const digits of ['10000', '999', '500', '2550']) {
    await keyIn(page, digits);
    await tap(page, 'Agregar monto');
  }
  await keyIn(page, '7');
  await expect(page.getByRole('button', { name: 'Cobrar $140.49' })).toBeEnabled();
  await openScreen(page, ['HOME', 'MARKETPLACE', 'AMOUNTS']);
  // The next row's bin moves under the finger.
  await pressTwice(button(page, 'Borrar $ 9.99'));
  await expect(button(page, 'Borrar $ 9.99')).toHaveCount(0);
  await doubleTap(button(page, 'Borrar $ 5.00'));
  await picture(page, 'terminal-amounts');
  await tap(page, 'Cobrar $125.50');
  await shows(page, '¡Pago exitoso!');
  expect(salesOf(backend.world, 'rosa').sales[0]).toMatchObject({ originalAmount: 125.5, status: 'CLOSED' });

  await openScreen(page, ['HOME', 'MARKETPLACE', 'AMOUNTS']);
  await tap(page, 'Borrar todo');
  await reads(page, /¿Estás seguro que deseas borrar/);
  await picture(page, 'terminal-amounts-delete');
  await answer(page, 'Si, borrar montos');
  await shows(page, 'No tienes montos');
  await picture(page, 'terminal-amounts-empty');
});

test('no card is asked for without a merchant, or with a kit that does not start', async ({ page, backend }) => {
  const openCharge = () =>
    openScreen(page, ['PAYMENT_TPV'], { transactionType: 'PRODUCT_TRANSACTION', amount: 20, amountWithComission: 20 });
  await goHome(page, backend);
  await openCharge();
  await reads(page, /Codigo de error : PRG_T10/);
  await tap(page, 'Terminar');

  await lose(page, '/startModule', { times: 2 });
  await openChargeTab(page);
  await reads(page, 'Conectar mi Terminal Tolvek®');
  await openCharge();
  await reads(page, /Codigo de error : PRG_T30/);
  expect(sent(backend, '/in-flight')).toEqual([]);
});

test('a charge needs a session that holds, not one that could be renewed', async ({ page, backend }) => {
  const reader = await goToPairedPad(page, backend);
  const laterBy = (hours: number) => page.clock.setSystemTime(backend.world.now().getTime() + hours * 3_600_000);
  await laterBy(25);
  backend.disturb('POST /auth/refresh', { status: 503, always: true });
  const refuseRenewal = await hold(page, '/auth/refresh');
  await keyIn(page, '2000');
  await charge(page, '20.00');
  await expect.poll(() => reader.charges).toHaveLength(1);
  await refuseRenewal();
  await shows(page, '¡Pago exitoso!');
  expect(bodies(backend, SALE)).toHaveLength(1);

  await backToPad(page);
  reader.waitsBefore = 'pin';
  for (const refusal of [{ status: 401 }, { status: 403, body: { code: 'SHOPKEEPER_DISABLED' } }]) {
    backend.disturb('POST /in-flight', refusal);
    await charge(page, '20.00');
    await reads(page, /inténtalo más tarde\.Codigo de error : TVK_T10/);
    await expect.poll(() => reader.operations.at(-1)?.name).toBe('stopTransaction');
    await tap(page, 'Terminar');
  }

  await laterBy(49);
  backend.calm();
  backend.disturb('POST /auth/refresh', { status: 401, always: true });
  await charge(page, '20.00');
  // Only then does the way to the sign-in begin.
  await tap(page, 'Terminar');
  await tap(page, 'OK');
  await isAtRoute(page, 'WALKTHROUGH');
  expect(reader.operations.filter(({ name }) => name === 'sendPay')).toHaveLength(1);
  expect(reader.charges).toHaveLength(3);
});

test('a session that runs out during a charge leads to the sign-in once the outcome has been read', async ({
  page,
  backend,
}) => {
  const reader = await goToPairedPad(page, backend);
  await keyIn(page, '2000');
  reader.waitsBefore = 'pin';
  await charge(page, '20.00');
  await shows(page, 'Ingresar NIP');
  await page.clock.setSystemTime(backend.world.now().getTime() + 49 * 3_600_000);
  backend.disturb('POST /auth/refresh', { status: 401, always: true });
  reader.waitsBefore = undefined;
  await reads(page, /La tarjeta ya fue cobrada\./);
  await tap(page, 'Terminar');
  await tap(page, 'OK');
  await isAtRoute(page, 'WALKTHROUGH');
  await expect.poll(() => reader.operations.at(-1)?.name).toBe('disconnectDevice');
});

test('a production build without the kit charges nothing', async ({ page, backendOf }) => {
  const production = await backendOf('PRODUCTION');
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await goHome(page, production);
  await openChargeTab(page);
  await reads(page, /Codigo de error : PRG_T30/);
  await picture(page, 'terminal-without-kit');
  await tap(page, 'Terminar');
  await isAtHome(page);
  expect(asked.filter((url) => /card-reader|in-flight|merchants/.test(url))).toEqual([]);
});
