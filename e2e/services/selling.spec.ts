import { expect } from '@playwright/test';
import { sampleTabs } from '../../samples/services';
import {
  answer,
  bodies,
  button,
  field,
  followLink,
  goBack,
  hold,
  isAtRoute,
  lose,
  pressBackKey,
  pressTwice,
  reads,
  recorded,
  shows,
  SMALL_PHONE,
  tab,
  tap,
  tapFirst,
  tapTwice,
  test,
  TOMAS,
  words,
} from '../walk';
import {
  accountOf,
  chargeElectricity,
  goToServices,
  look,
  offlineAndBack,
  openElectricityBill,
  REFERENCE,
  row,
} from './verbs';

const PAID = 'Se completó exitosamente la transacción.';
const PENDING = 'Estamos procesando la transacción';

test('a typed bill is paid once, its proof is sent, and one total stands everywhere', async ({ page, backend }) => {
  test.slow();
  await page.clock.install();
  await goToServices(page, backend);
  await reads(page, '$ 2,685.50');
  await look(page, 'home', { isHome: true });
  await tab(page, 'Servicios').tap();
  await button(page, 'Luz').tap({ trial: true });
  await look(page, 'home-services', { isHome: true });
  await tap(page, 'Luz');
  await shows(page, 'Seleccione la compañía');
  await look(page, 'billers');
  await tapFirst(page, /^Luz Regiomontana/);

  await field(page, REFERENCE).fill('123');
  await reads(page, 'La referencia debe contener mínimo 12 caracteres');
  await field(page, REFERENCE).fill('12045521444A');
  await reads(page, 'La referencia sólo puede contener números');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await field(page, REFERENCE).fill('120455210000');
  await tap(page, 'Continuar');
  await reads(page, 'La referencia no existe');
  await look(page, 'reference');
  // As bills print it.
  await field(page, REFERENCE).fill('1204 5521 4444');

  await tapTwice(button(page, 'Continuar'));
  await row(page, 'Comisión', '$ 10.00');
  await look(page, 'detail');
  expect(bodies(backend, 'POST /verify-reference')).toHaveLength(2);
  await tapTwice(button(page, 'Confirmar pago por $ 404.40'));
  await shows(page, 'Cobrar en efectivo');
  await look(page, 'charge');
  expect(bodies(backend, 'POST /transactions')).toEqual([]);
  await pressTwice(button(page, 'Continuar'));
  await reads(page, PAID);
  await offlineAndBack(page);
  await row(page, 'Total pagado', '$ 404.40');
  await look(page, 'ticket');
  expect(bodies(backend, 'POST /transactions')).toEqual([
    { reference: '120455214444', amount: 394.4, billerId: 61, variantId: 610, unit: 'Tolvek_local1' },
  ]);

  await tap(page, 'Compartir comprobante');
  await field(page, 'Ingrese el correo electrónico').fill('cliente@');
  await reads(page, 'Ingrese un correo válido');
  await expect(button(page, 'Enviar')).toBeDisabled();
  await look(page, 'share');
  await field(page, 'Ingrese el correo electrónico').fill('');
  await reads(page, 'Al menos uno de los campos es requerido');
  await field(page, 'Ingrese el número telefónico').fill('5512345678');
  await expect(words(page, 'Al menos uno de los campos es requerido')).toHaveCount(0);
  await tap(page, 'Enviar');
  await shows(page, '¡Enviado!');
  await look(page, 'shared');
  await tap(page, 'Finalizar');
  await reads(page, 'Ganaste $ 4.00 por realizar este pago de servicio.');
  await reads(page, '$ 2,281.10');
  await look(page, 'gain', { isHome: true });
  // The notice waits for its screen.
  await followLink(page, 'tolvekmxapp://promotions');
  await isAtRoute(page, 'OFFERS_SEARCH');
  await goBack(page);

  await answer(page, 'Ver movimientos');
  await tapFirst(page, /^Pago de Luz Regiomontana.*\$ 404\.40/);
  await row(page, 'Saldo final', '$ 2,281.10');
  await look(page, 'movements');
  await tap(page, 'Ver comprobante');
  await shows(page, '$ 404.40');
  await row(page, 'Total pagado', '$ 404.40');
  await look(page, 'receipt');

  const events = JSON.stringify(await recorded(page));
  expect(events).toContain('"af_pago_de_servicio_confirmado",{"af_amount":404.4,"af_billerName":"Luz Regiomontana"}');
  expect(events).toContain('"Af_solicitar_comprobante_seccion",{"af_section":"UTILITY"}');
  expect(events.match(/af_login_PS_RT/g)).toHaveLength(1);
});

test('on a small phone with little left, a scanned bill that cannot be checked', async ({ page, backend }) => {
  await page.setViewportSize(SMALL_PHONE);
  const lottery = { category: 'LOTTERY', title: 'Sorteos', content: [] };
  const tabs = sampleTabs().map((one) => ({ ...one, sections: [lottery, ...one.sections] }));
  backend.disturb('GET /fetch-tabs-and-categories', { status: 200, body: tabs });
  await goToServices(page, backend, TOMAS);
  await button(page, 'Telcel').tap({ trial: true });
  await expect(words(page, 'Sorteos')).toHaveCount(0);
  await look(page, 'small-home', { isHome: true });
  await openElectricityBill(page);
  await tap(page, 'Localiza las referencias');
  await tap(page, 'Entendido');
  await tap(page, 'Escanear código de barras');
  await tap(page, 'Negar cámara');
  await expect(page.getByRole('alertdialog', { name: 'Error' })).toBeVisible();
  await tap(page, 'OK');
  await page.getByRole('switch', { name: 'Linterna' }).tap();
  await look(page, 'small-scanner');
  await tap(page, 'Localizar referencia');
  await button(page, 'Entendido').tap({ trial: true });
  await look(page, 'small-locate');
  await tap(page, 'Entendido');
  await expect(button(page, 'Entendido')).toHaveCount(0);
  await field(page, 'Código frente a la cámara').fill('120455210987654321098765433333');
  await tap(page, 'Leer código');
  await expect(field(page, REFERENCE)).toHaveValue('120455210987654321098765433333');

  await tap(page, 'Continuar');
  await reads(page, 'Tu saldo se está agotando');
  await look(page, 'small-low-balance');
  await tap(page, 'Cerrar');
  // Typing takes the place of the offered amount, wherever the finger falls.
  const amount = field(page, 'Monto a pagar');
  const { width, height } = (await amount.boundingBox())!;
  for (const [x, typed] of [
    [4, '35'],
    [width - 25, '1.5'],
    [width - 4, '170.01'],
  ] as const) {
    await amount.tap({ position: { x, y: height / 2 } });
    // The way from the field to the keyboard: the browser selects a moment after the touch.
    await page.waitForTimeout(300);
    await page.keyboard.type(typed);
    await amount.blur();
    await expect(amount).toHaveValue(Number(typed).toFixed(2));
  }
  await expect(button(page, 'Confirmar pago por $ 180.01')).toBeDisabled();
  await amount.fill('170');
  await look(page, 'small-detail');
  await tap(page, 'Confirmar pago por $ 180.00');
  await button(page, 'Continuar').tap({ trial: true });
  await look(page, 'small-charge');
  await tap(page, 'Continuar');
  await reads(page, PAID);
  // The emptied balance is read again, and must raise no notice over the ticket.
  await offlineAndBack(page);
  await look(page, 'small-ticket');
  await expect(button(page, 'Omitir y salir')).toBeInViewport({ ratio: 1 });
  await tap(page, 'Omitir y salir');
  await reads(page, '$ 0.00');
});

test('top-ups, prepaid and post-paid, and a gift card whose PIN is told to nobody', async ({ page, backend }) => {
  // A message's own text cuts a long answer short.
  const logged: Promise<unknown>[] = [];
  page.on('console', (message) => logged.push(...message.args().map((value) => value.jsonValue())));
  await goToServices(page, backend);
  await tap(page, 'Telcel');
  await shows(page, 'Elige una opción');
  await look(page, 'top-up-kinds');
  await tapFirst(page, /^Recargas/);
  await button(page, /^\$ 50 /).tap({ trial: true });
  await look(page, 'top-up-offers');
  await tapFirst(page, /^\$ 50 /);
  const enter = async (first: string, second = first) => {
    await field(page, 'Número celular').fill(first);
    await field(page, 'Confirma el número celular').fill(second);
  };
  await enter('528155550101');
  await expect(field(page, 'Número celular')).toHaveValue('');
  await enter('8155550101', '8155550102');
  await reads(page, 'Los números ingresados no coinciden');
  await look(page, 'top-up-number');
  expect(bodies(backend, 'POST /verify-reference')).toEqual([]);
  await enter('8155550000');
  await reads(page, 'La referencia no existe');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'top-up-refused');
  await lose(page, '/verify-reference');
  await enter('8155550101');
  await reads(page, 'Error en la conexión a Internet.');
  await tap(page, 'Reintentar');
  await tap(page, 'Continuar');
  await row(page, 'Tu ganancia', '$ 2.50');
  await shows(page, 'Recarga de tiempo aire');
  await look(page, 'top-up-detail');
  await tap(page, 'Confirmar recarga por $ 50.00');
  // Until it is paid, the sale can be given up.
  await shows(page, 'Cobrar en efectivo');
  await pressBackKey(page);
  await tap(page, 'Confirmar recarga por $ 50.00');
  await tap(page, 'Continuar');
  await reads(page, PAID);
  await tap(page, 'Omitir y salir');
  await reads(page, '$ 2,635.50');

  await tap(page, 'Movistar');
  await tapFirst(page, /^Plan/);
  await tapFirst(page, /Plan Movistar/);
  await field(page, REFERENCE).fill('8155000500');
  await tap(page, 'Continuar');
  await row(page, 'Tu ganancia', '$ 0.00');
  await tap(page, 'Confirmar pago por $ 208.00');
  await tap(page, 'Continuar');
  await tap(page, 'Omitir y salir');
  await reads(page, '$ 2,427.50');

  await tab(page, 'Servicios').tap();
  await tap(page, 'Cine');
  await tapFirst(page, /^Cine Estrella/);
  await button(page, /Cine Estrella \$200/).tap({ trial: true });
  await look(page, 'gift-cards');
  await tapFirst(page, /Cine Estrella \$200/);
  await row(page, 'Concepto', 'Cine Estrella $200');
  await tap(page, 'Confirmar pago por $ 200.00');
  await tap(page, 'Continuar');
  await row(page, 'Código PIN', /^\w{12}$/);
  // Neither takes the PIN away: the link waits for the ticket to be left.
  await pressBackKey(page);
  await followLink(page, 'tolvekmxapp://promotions');
  await look(page, 'gift-card');
  const pin = await words(page, /^[\dA-F]{12}$/).innerText();
  const events = JSON.stringify(await recorded(page));
  expect(events + JSON.stringify(await Promise.all(logged))).not.toContain(pin);
  expect(events).toContain('"af_recarga_confirmada",{"af_amount":50,"af_billerName":"Telcel","af_category":"prepaid"}');
  await isAtRoute(page, 'SERVICE_AND_CHARGES_CHARGE_RESULT');
  await tap(page, 'Omitir y salir');
  await shows(page, 'Ofertas');
  await goBack(page);
  await tap(page, 'Ver movimientos');
  await tapFirst(page, /Cine Estrella/);
  await tap(page, 'Ver comprobante');
  await row(page, 'Código PIN', pin);
});

test('a check that fails, and payments that fail, are refused or come twice', async ({ page, backend }) => {
  await goToServices(page, backend);
  await openElectricityBill(page);
  await field(page, REFERENCE).fill('120455219876');
  await lose(page, '/verify-reference');
  await tap(page, 'Continuar');
  await shows(page, '¡Ups! Algo salió mal');
  await look(page, 'general-error');
  await tap(page, 'Reintentar');

  // Corrected while it is checked.
  await openElectricityBill(page);
  await field(page, REFERENCE).fill('120455219876');
  const release = await hold(page, '/verify-reference');
  await tap(page, 'Continuar');
  await field(page, REFERENCE).fill('120455211111');
  await release();
  const releaseAgain = await hold(page, '/verify-reference');
  await tap(page, 'Continuar');
  await tap(page, 'Escanear código de barras');
  await releaseAgain();
  await row(page, 'Referencia', '120455211111');
  await goBack(page);
  await tap(page, 'Continuar');
  await tapFirst(page, /^Confirmar pago por/);
  await tap(page, 'Continuar');
  await reads(page, 'El proveedor rechazó el pago');
  await row(page, 'Total pagado', '$ 0.00');
  await look(page, 'ticket-failed');
  await tap(page, 'Omitir y salir');

  await chargeElectricity(page, '120455219876');
  backend.disturb('POST /transactions', { status: 400, body: { code: 'LEDGER_HAS_INSUFFICIENT_BALANCE' } });
  await tap(page, 'Continuar');
  await shows(page, '¡Ups! Algo salió mal');
  await look(page, 'payment-error');
  await goBack(page);
  expect(JSON.stringify(await recorded(page))).not.toContain('af_pago_de_servicio_confirmado');

  for (const ending of [PAID, 'No procesada. Transacción duplicada.']) {
    await chargeElectricity(page, '120455219876');
    await tap(page, 'Continuar');
    await reads(page, ending);
    await tap(page, 'Omitir y salir');
  }
  await chargeElectricity(page, '120455219876');
  backend.disturb('POST /transactions', { status: 409, body: { code: 'POSSIBLE_DUPLICATED_PAYMENT' } });
  await tap(page, 'Continuar');
  await reads(page, 'No procesada. Transacción duplicada.');
});

test('a payment that may have been made is pending, never failed', async ({ page, backend }) => {
  await page.clock.install();
  const waitOut = async () => {
    await shows(page, PENDING);
    await expect(button(page, /^Entendido 00:\d\d$/)).toBeDisabled();
    await expect(async () => {
      await page.clock.fastForward(1000);
      await expect(button(page, 'Entendido')).toBeEnabled({ timeout: 100 });
    }).toPass({ intervals: [0] });
    await tap(page, 'Entendido');
  };
  await goToServices(page, backend);
  await chargeElectricity(page, '120455212222');
  await tap(page, 'Continuar');
  await shows(page, PENDING);
  await look(page, 'pending');
  await waitOut();
  await tap(page, 'Ver movimientos');
  await tapFirst(page, /^Pago de Luz/);
  await row(page, 'En proceso', '$ 0.00');
  await tap(page, 'Ver comprobante');
  await shows(page, PENDING);
  await goBack(page);
  await shows(page, 'Movimientos');
  await goBack(page);

  await chargeElectricity(page, '120455219876');
  await lose(page, '/transactions', { isDone: true });
  await tap(page, 'Continuar');
  await waitOut();
  expect(JSON.stringify(await recorded(page))).toContain('ps_rta_failureTXN');

  await chargeElectricity(page, '120455219876');
  backend.disturb('POST /transactions', { status: 400, body: { code: 'BILLER_TIMED_OUT' } });
  await tap(page, 'Continuar');
  await waitOut();

  // Silent for a minute, while the account's state changes too: the late answer still brings the ticket.
  await chargeElectricity(page, '120455215678');
  const release = await hold(page, '/transactions');
  await tap(page, 'Continuar');
  accountOf(backend).status = 'STARTED';
  await offlineAndBack(page);
  await page.clock.fastForward(61_000);
  await shows(page, PENDING);
  await release();
  await reads(page, PAID);
  expect(bodies(backend, 'POST /transactions')).toHaveLength(4);
  await tap(page, 'Omitir y salir');
  await shows(page, 'Estamos terminando de configurar tu cuenta');
});
