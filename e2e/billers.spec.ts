/*
 * Drives the sale of bills, top-ups and gift cards through the page, by card and in cash, against
 * a backend that runs beside the tests. A test signs in with `goHome`, jumps to a screen by its
 * route, then works through labels a shop would see. Faults are set before the press that meets
 * them: `lose` drops an answer, `hold` keeps it back until the function it returned is called. The
 * outcome is then read from the page and, where money moves, often from the backend's balance, the
 * request bodies or the card reader's log.
 */
import { expect } from '@playwright/test';
import { salesOf } from '../local-backend/sales';
import { charge, keyIn, openChargeTab, pairReader, quickReader } from './terminal/verbs';
import {
  answer,
  bodies,
  button,
  choose,
  field,
  goBack,
  goHome,
  hold,
  isAtHome,
  isAtRoute,
  lose,
  openScreen,
  picture,
  pressBackKey,
  radio,
  reads,
  readsOfLostConnection,
  sent,
  shows,
  swipe,
  tap,
  test,
  told,
  type,
  words,
} from './walk';

/**
 * Label of the button that sends a cash sale to `/cash-transactions`. The same button is pressed
 * again when the outcome is in doubt.
 */
const DONE = '¡Listo! Ya he cobrado';
const IN_DOUBT = 'No sabemos si la venta se registró. Pulsa otra vez para comprobarlo.';

test('a scanned bill is paid by card, and the next charge is the shop’s own', async ({ page, backend }) => {
  const reader = quickReader(backend);
  await goHome(page, backend);
  await openScreen(page, ['HOME', 'MARKETPLACE', 'BILLER_SERVICES']);
  await reads(page, 'Movistar');
  await picture(page, 'billers-services');
  await tap(page, 'Internet y Televisión');
  await tap(page, 'TotalPlay');
  await tap(page, 'Captura el código de referencia');
  await tap(page, 'Negar cámara');
  await tap(page, 'OK');
  // Refusing the camera must leave no dialog behind, or the next press on the capture button would
  // be blocked.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await picture(page, 'billers-scan');
  await tap(page, 'Captura el código de referencia');
  // Eighteen digits, one more than the code accepted below, so the format is refused.
  await type(page, 'Código frente a la cámara', '010441027335512040');
  await tap(page, 'Leer código');
  await reads(page, 'El código de barras no tiene el formato adecuado.');
  await goBack(page);
  await tap(page, 'Captura el código de referencia');
  await type(page, 'Código frente a la cámara', '01044102733551204');
  await picture(page, 'billers-camera');
  await tap(page, 'Leer código');
  await tap(page, 'Cobrar $ 512.00');
  await answer(page, 'Sí, cobrar');
  await answer(page, 'Continuar');
  await pairReader(page);
  await answer(page, 'Continuar');
  await reads(page, 'Se ha realizado el cobro de TotalPlay por un monto de $512');
  await tap(page, 'Continuar');
  await tap(page, 'Omitir y salir');
  await openChargeTab(page);
  // Digits are keyed as cents: 2000 becomes a charge of 20.00.
  await keyIn(page, '2000');
  await charge(page, '20.00');
  await shows(page, '¡Pago exitoso!');
  // An array in `toMatchObject` must also match in length, so there are exactly two charges. The
  // bill goes to business 9100 and the next charge to 4700: the biller's id must not stick to the
  // reader after its sale.
  expect(reader.charges).toMatchObject([{ amount: '512', businessID: 9100 }, { businessID: 4700 }]);
});

test('after a paid bill, part of another is sold for cash once, though the connection breaks', async ({
  page,
  backend,
}) => {
  await goHome(page, backend);
  await openScreen(page, ['SELL_BILLER'], { category: 'UTILITY', screen: 'CASH_OR_CARD' });
  // Held before the press that causes the request; otherwise the list could arrive before the
  // skeleton is seen.
  const release = await hold(page, '/subcategories');
  await tap(page, 'En efectivo');
  await expect(page.getByRole('progressbar')).toBeInViewport({ ratio: 0.8 });
  await picture(page, 'billers-skeleton');
  await release();
  await reads(page, 'Infonavit');
  await picture(page, 'billers-kinds');
  await tap(page, 'Gas');
  await tap(page, 'Gas Lucero');
  await type(page, 'Número de cuenta', '12345620');
  await reads(page, 'Pagar $ 232.00 en efectivo');
  // A 429 says nothing about the account number, so the form must offer a retry and not call the
  // number wrong.
  backend.disturb('GET /details', { status: 429 });
  await field(page, 'Número de cuenta').fill('12345600');
  await reads(page, 'Reintentar');
  await expect(words(page, /no es correcto/)).toHaveCount(0);
  // The first retry is lost as well, and the one after it gets through to show the paid bill.
  await lose(page, '/details');
  await tap(page, 'Reintentar');
  await reads(page, 'Reintentar');
  // The former customer's amount has gone.
  await expect(button(page, /^Pagar/)).toBeDisabled();
  await tap(page, 'Reintentar');
  await reads(page, 'Factura pagada');
  await picture(page, 'billers-paid');
  // Typed with spaces; the body checked at the end carries 123456789020 without them.
  await field(page, 'Número de cuenta').fill('1234 5678 9020');
  await choose(page, /^Monto Parcial$/);
  await type(page, 'Monto', '5000');
  await expect(button(page, /^Pagar/)).toBeDisabled();
  await field(page, 'Monto').fill('');
  // The comma is taken as a decimal mark. Of a bill of 220.00, paying 111.40 leaves 108.60, and
  // the button asks for 123.40 because 12.00 of commission is added.
  await type(page, 'Monto', '111,4');
  await reads(page, 'Faltarían $ 108.6');
  await picture(page, 'billers-partial');
  await tap(page, 'Pagar $ 123.40 en efectivo');
  await answer(page, 'Sí, cobrar');
  await shows(page, 'Venta de Gas Lucero');
  await reads(page, 'El cliente te debe');
  // The field must already have the focus, because the next line types on the bare keyboard. Of
  // 200.00 handed over for 123.40, the change is 76.60.
  await expect(field(page, 'Monto').last()).toBeFocused();
  await page.keyboard.type('200,00');
  await reads(page, '$ 76.60');
  // The first round loses the request before the sale is made, the second loses only the answer to
  // a sale that was made. The shop sees the same doubt in both.
  for (const isDone of [false, true]) {
    await lose(page, '/cash-transactions', { isDone });
    // The listener is set before the press so the failure can't be missed. Waiting for it matters
    // in the second round, where the doubt from the first is still on the page and would satisfy
    // the next check at once.
    const lost = page.waitForEvent('requestfailed');
    await tap(page, DONE);
    await lost;
    await reads(page, IN_DOUBT);
  }
  await picture(page, 'billers-cash');
  // Leaving and confirming the same sale again must bring the doubt back, not a fresh sale that
  // could be recorded twice.
  await pressBackKey(page);
  await tap(page, 'Pagar $ 123.40 en efectivo');
  await answer(page, 'Sí, cobrar');
  await reads(page, IN_DOUBT);
  await tap(page, DONE);
  await reads(page, /de Gas Lucero por un monto de \$123\.4/);
  // Three presses, one recorded sale: the last press finds the sale of the second round. The
  // balance falls from 1,000 by the bill's 111.4, without the commission.
  expect(bodies(backend, '/cash-transactions')).toMatchObject([{ clientIdentifier: '123456789020' }]);
  expect(salesOf(backend.world, 'rosa').balance).toBe(888.6);
  expect(await told(page, 'successfull_cash_payment')).toEqual([
    { name: 'Gas Lucero', billerId: 'gas-lucero', variantId: 'gas-lucero-cuenta', amount: 111.4 },
  ]);
});

test('a top-up needs its number twice, and fails where a low balance does not cover it', async ({ page, backend }) => {
  // Set before the page loads, and below the 50 chosen later, so the sale is refused at the end
  // although the warning was accepted.
  salesOf(backend.world, 'rosa').balance = 40.5;
  await goHome(page, backend);
  await openScreen(page, ['SELL_BILLER'], { category: 'TOP_UP', screen: 'CASH_OR_CARD' });
  await tap(page, 'En efectivo');
  await picture(page, 'billers-low');
  await answer(page, 'Ok, el cobro es inferior a $ 40.5');
  await tap(page, 'Movistar');
  await type(page, 'Ingrese el número telefónico', '8112340077');
  await type(page, 'Confirme el número telefónico', '8112340078');
  await tap(page, 'Monto, Elige el valor de la recarga');
  await expect(radio(page, '$ 500')).toBeInViewport({ ratio: 0.5 });
  await picture(page, 'billers-coins');
  await choose(page, /^\$ 50$/);
  await tap(page, 'Pagar $ 52.00 en efectivo');
  // The two numbers differ in their last digit. The press must stop at the form, before the dialog
  // that confirms the sale.
  await reads(page, 'Los números telefónicos no coinciden');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await field(page, 'Confirme el número telefónico').fill('8112340077');
  await tap(page, 'Pagar $ 52.00 en efectivo');
  await answer(page, 'Sí, cobrar');
  await tap(page, DONE);
  await tap(page, 'OK');
  await shows(page, 'Pago fallido');
  await picture(page, 'billers-failed');
  await tap(page, 'Reintentar');
  await isAtHome(page);
});

test('a gift card is found by search and chosen among its variants', async ({ page, backend }) => {
  await goHome(page, backend);
  await openScreen(page, ['SELL_BILLER'], { category: 'GIFT_CARD' });
  await tap(page, 'Buscar compañías');
  const search = page.getByRole('dialog');
  // A lone bracket is not a valid regular expression, so the search has to take it as plain text.
  await search.locator('input').fill('(');
  await shows(page, 'Sin resultados');
  await picture(page, 'billers-no-results');
  // Matches inside the word "Luciérnaga", whatever the case.
  await search.locator('input').fill('CIÉR');
  await answer(page, 'Cine Luciérnaga');
  await expect(page.getByText('Cuatro entradas')).toBeInViewport();
  await picture(page, 'billers-variants');
  await page.getByText('Cuatro entradas').tap();
  // Nine digits, one short of the number accepted below.
  await type(page, 'Ingrese el número telefónico', '811234007');
  await tap(page, 'Cobrar $ 285.00');
  await reads(page, 'Ingrese un número telefónico válido');
  await field(page, 'Ingrese el número telefónico').fill('8112340077');
  await tap(page, 'Cobrar $ 285.00');
  await reads(page, /y el servicio es Cuatro entradas por un monto de \$ 285\.00/);
  await answer(page, 'No, editar los datos');
  await goBack(page);
  await tap(page, 'Cerrar');
  await isAtHome(page);
});

test('the balance page, and the card walkthrough that ends by its amount', async ({ page, backend }) => {
  await goHome(page, backend);
  await openScreen(page, ['HOME', 'BALANCE_RECHARGE']);
  await reads(page, '$ 1,000.00');
  await picture(page, 'billers-balance');
  await openScreen(page, ['PAY_WITH_CARD']);
  await type(page, 'Monto', '999.0');
  await picture(page, 'billers-amount');
  await tap(page, 'Cobrar $ 999 con tarjeta');
  await swipe(page.getByText('Pide al cliente que deslice'), { x: -250 });
  await picture(page, 'billers-slide');
  await swipe(page.getByText('Solicita al cliente que introduzca'), { x: -250 });
  await shows(page, 'Pago fallido');
});

test('after the scan’s time-out a reference is typed; the biller refuses it and the card is paid back', async ({
  page,
  backend,
}) => {
  const reader = quickReader(backend);
  // Installed before the page loads, so that the scan's timer runs on the clock moved forward
  // below.
  await page.clock.install();
  await goHome(page, backend);
  await openScreen(page, ['HOME', 'MARKETPLACE', 'CHOOSE_BILLER_MKT'], { category: 'UTILITY', billerId: 'agua-clara' });
  await tap(page, 'Captura el código de referencia');
  await shows(page, 'Escanea el código de barras');
  await page.clock.fastForward(12_000);
  await shows(page, 'Se agotó el tiempo');
  await picture(page, 'billers-time-out');
  await answer(page, 'Introducir código');
  // Eighteen digits are refused once the field loses focus; the twenty filled in next are
  // accepted.
  await type(page, 'Código de referencia', '123456789012345678');
  await field(page, 'Código de referencia').blur();
  await reads(page, 'El código de barras no tiene el formato adecuado.');
  await field(page, 'Código de referencia').fill('12345678901234567813');
  await tap(page, 'Cobrar $ 205.50');
  await picture(page, 'billers-check');
  await answer(page, 'Sí, cobrar');
  await answer(page, 'Continuar');
  await pairReader(page);
  await answer(page, 'Continuar');
  await reads(page, /No ha sido posible efectuar el cobro de Agua Clara\./);
  // The card was charged before the biller refused, so the reader must have cancelled exactly
  // once.
  expect(reader.operations.filter(({ name }) => name === 'cancelTransaction')).toHaveLength(1);
});

test('every way out of a card sale whose answer was lost ends at the home, not on its form', async ({
  page,
  backend,
}) => {
  quickReader(backend);
  await goHome(page, backend);
  for (const [index, leave] of [() => pressBackKey(page), () => tap(page, 'Terminar')].entries()) {
    await openScreen(page, ['HOME', 'MARKETPLACE', 'CHOOSE_BILLER_MKT'], {
      category: 'UTILITY',
      billerId: 'gas-lucero',
    });
    // Another account in each round, 02345620 then 12345620, so the second sale is not the one
    // left in doubt by the first.
    await field(page, 'Número de cuenta').fill(`${index}2345620`);
    await lose(page, '/card-transactions', { isDone: true });
    await tap(page, 'Cobrar $ 232.00');
    await answer(page, 'Sí, cobrar');
    await answer(page, 'Continuar');
    // The reader is paired in the first round and stays so for the second.
    if (index === 0) {
      await pairReader(page);
      await answer(page, 'Continuar');
    }
    await reads(page, /La tarjeta ya fue cobrada/);
    await leave();
    await isAtHome(page);
    await expect(page.getByText('Venta de Gas Lucero')).toHaveCount(0);
  }
});

test('a silent cash sale is in doubt after a minute; its late answer counts, also for whoever has left', async ({
  page,
  backend,
}) => {
  const openSale = (clientIdentifier = '81 1234 0077') =>
    openScreen(page, ['PAYMENT_CASH'], {
      billerId: 'movistar',
      variantId: 'movistar-recarga',
      clientIdentifier,
      amount: 50,
      commission: 2,
      amountWithCommission: 52,
    });
  const OTHER_CUSTOMER = '81 1234 0078';
  async function openNewSale(clientIdentifier?: string) {
    await openSale(clientIdentifier);
    // Waits for the sale to be drawn first; on a page still empty, the absence of the doubt would
    // prove nothing.
    await reads(page, 'El cliente te debe');
    await expect(words(page, IN_DOUBT)).toHaveCount(0);
  }
  async function sellInSilence() {
    await openNewSale();
    const release = await hold(page, '/cash-transactions');
    const asked = page.waitForRequest(/cash-transactions/);
    await tap(page, DONE);
    // The request must be under way before the clock jumps. The back key pressed meanwhile must
    // not leave the sale, since the doubt is then read on it. The caller gets the release and
    // decides when the late answer arrives.
    await asked;
    await pressBackKey(page);
    await page.clock.fastForward(60_000);
    await reads(page, IN_DOUBT);
    return release;
  }
  await page.clock.install();
  await goHome(page, backend);

  // A doubt belongs to one customer's sale: this one is left open, must not show in the sales to
  // the other number, and is still there when reopened later.
  await openNewSale(OTHER_CUSTOMER);
  await lose(page, '/cash-transactions');
  await tap(page, DONE);
  await reads(page, IN_DOUBT);
  await pressBackKey(page);
  await isAtHome(page);

  const answerFirst = await sellInSilence();
  await pressBackKey(page);
  await isAtHome(page);
  // The answer comes after the shop has left. Reopened, the sale still shows the doubt, and one
  // press settles it with the balance down by 50 once, to 950.
  await answerFirst();
  await openSale();
  await reads(page, IN_DOUBT);
  await tap(page, DONE);
  await isAtRoute(page, 'SUCCESSFUL_SELL');
  expect(salesOf(backend.world, 'rosa').balance).toBe(950);
  await tap(page, 'Continuar');
  await tap(page, 'Omitir y salir');
  await isAtHome(page);
  await openSale(OTHER_CUSTOMER);
  await reads(page, IN_DOUBT);
  await pressBackKey(page);
  await isAtHome(page);

  // The same customer and amount again, but the former sale is settled, so this counts as a new
  // one. Its late answer finds the screen open and ends it without another press.
  const answerSecond = await sellInSilence();
  await answerSecond();
  await shows(page, '¡Pago exitoso!');
  await picture(page, 'billers-success');
  // Only the two held sales reached the backend; neither the lost request nor the press that
  // settled the first adds one.
  expect(sent(backend, '/cash-transactions')).toHaveLength(2);
  expect(salesOf(backend.world, 'rosa').balance).toBe(900);
});

test('a list or a biller that could not be read is read again by the next press', async ({ page, backend }) => {
  await goHome(page, backend);
  await lose(page, '/v1/billers', { times: 2 });
  await openScreen(page, ['SELL_BILLER'], { category: 'GIFT_CARD' });
  await reads(page, 'Reintentar');
  const release = await hold(page, '/v1/billers');
  await tap(page, 'Reintentar');
  await expect(page.getByRole('progressbar')).toBeInViewport({ ratio: 0.7 });
  await picture(page, 'billers-skeleton-featured');
  await release();
  await lose(page, '/v1/billers/cine', { times: 2 });
  await tap(page, 'Cine Luciérnaga');
  await readsOfLostConnection(page);
  const answerBiller = await hold(page, '/v1/billers/cine');
  await tap(page, 'Cine Luciérnaga');
  // The wait shows inside the pressed biller's own button.
  await expect(button(page, 'Cine Luciérnaga').getByRole('progressbar')).toBeVisible();
  await answerBiller();
  await reads(page, 'Dos entradas');
});

test('coming back to a choice that was opened with a biller stays there', async ({ page, backend }) => {
  await goHome(page, backend);
  await openScreen(page, ['HOME', 'MARKETPLACE', 'BILLER_SERVICES']);
  await tap(page, 'Netflix');
  await shows(page, 'Venta de Netflix');
  // Going back must rest on the choice of company. If that screen acted again on the biller it was
  // opened with, it would throw the shop forward into Netflix and the second step back would never
  // reach the services.
  await goBack(page);
  await shows(page, '¿Cuál es la compañía?');
  await goBack(page);
  await tap(page, 'Movistar');
  await shows(page, 'Venta de Movistar');
});
