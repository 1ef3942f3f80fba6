import { expect, type Page } from '@playwright/test';
import {
  bodies,
  button,
  choose,
  field,
  goBack,
  goHome,
  hold,
  isAtRoute,
  lose,
  openScreen,
  pick,
  pressBackKey,
  pressTwice,
  reads,
  sent,
  shows,
  swipe,
  tab,
  tap,
  tapFirst,
  test,
  words,
} from '../walk';
import type { Backend } from '../../local-backend/startBackend';
import { accountOf, goToServices, look, offlineAndBack, REFERENCE, row } from './verbs';

const NOW = new Date('2024-01-15T20:30:00-06:00');

test.beforeEach(async ({ page, backend }) => {
  backend.world.now = () => NOW;
  await page.clock.install({ time: NOW });
});

/** From the ways to add funds to the confirmation. */
async function enterDeposit(page: Page) {
  await tap(page, 'Ventanilla de sucursal bancaria');
  await tap(page, 'Registra tu depósito aquí');
  await pick(page, /Banco/, 'Banorte-7 Eleven');
  await field(page, 'tienda').fill('0042');
  await field(page, 'Monto').fill('100');
  await pick(page, /Fecha de depósito/, 'Aceptar');
  await pick(page, /Hora de depósito/, 'Aceptar');
  await tap(page, 'Continuar');
}

/** Holds the next such request back at the service. */
function holdThere(backend: Backend, request: string) {
  let release!: () => void;
  backend.disturb(request, { until: new Promise<void>((resolve) => (release = resolve)) });
  return { release, isAsked: (times = 1) => expect.poll(() => sent(backend, request)).toHaveLength(times) };
}

test('the CLABE is copied, and a confirmation registers a deposit once', async ({ page, backend, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await goToServices(page, backend);
  await tap(page, 'Recargar saldo');
  await button(page, 'Transferencia SPEI').tap({ trial: true });
  await look(page, 'add-funds');
  await tap(page, 'Transferencia SPEI');
  await tap(page, 'Copiar CLABE');
  await reads(page, 'La CLABE se ha copiado');
  await look(page, 'spei');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('6461 8081 1234 567801');
  await goBack(page);
  await tap(page, 'Ventanilla de sucursal bancaria');
  await tap(page, 'Santander-Ventanilla');
  await row(page, 'CLABE', '014580012345678906');
  await look(page, 'banks');

  await tap(page, 'Registra tu depósito aquí');
  await pick(page, /Banco/, 'Banorte-7 Eleven');
  await field(page, 'tienda').fill('0042');
  await field(page, 'Monto').fill('1250.5');
  await pick(page, /Fecha de depósito/, 'Aceptar');
  await pick(page, /Hora de depósito/, 'Aceptar');
  await expect(button(page, 'Continuar')).toBeEnabled();
  await pick(page, /Banco/, 'Santander-Ventanilla');
  await expect(field(page, 'Folio')).toHaveValue('');
  await field(page, 'Folio').fill('004211');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'deposit');
  await field(page, 'Folio').fill('0042 117');
  await tap(page, 'Continuar');
  await row(page, 'Monto', '$ 1,250.50');
  await button(page, 'Confirmar').tap({ trial: true });
  await look(page, 'deposit-confirmation');
  await tap(page, 'Cancelar');

  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tap(page, 'Continuar');
  const list = holdThere(backend, 'GET /inform-accreditation');
  await pressTwice(button(page, 'Confirmar'));
  await list.isAsked(2);
  const release = await hold(page, '/inform-accreditation');
  list.release();
  await goBack(page);
  await offlineAndBack(page);
  await isAtRoute(page, 'SERVICE_AND_CHARGES_BANK_DEPOSIT');
  await release();
  await shows(page, /se ha registrado/);
  await look(page, 'deposit-registered');
  expect(bodies(backend, 'POST /inform-accreditation')).toEqual([
    { idBankAccount: '3', reference: '0042117', amount: 1250.5, dateTime: expect.stringMatching(/^2024-01-16T02:3/) },
  ]);
  await tap(page, 'Finalizar');
  await reads(page, '$ 3,936.00');

  await tap(page, 'Recargar saldo');
  await button(page, 'Transferencia SPEI').tap({ trial: true });
  // A year of them would hold this tab back.
  await expect(page.getByText('0042117')).toHaveCount(0);
  await tab(page, 'Depósitos').tap();
  await shows(page, '15 de enero 2024');
  await row(page, 'Monto de recarga', '$ 1,250.50');
  await expect(words(page, '0042117')).toBeInViewport({ ratio: 1 });
  await look(page, 'deposits');
});

test('a deposit whose answer is lost is told by the list, and a refused one is not', async ({ page, backend }) => {
  await goToServices(page, backend);
  await tap(page, 'Recargar saldo');
  await enterDeposit(page);
  const list = holdThere(backend, 'GET /inform-accreditation');
  await tap(page, 'Confirmar');
  await list.isAsked(2);
  await lose(page, '/inform-accreditation', { isDone: true, times: 2 });
  list.release();
  await shows(page, '¡Ups! Algo salió mal');
  await look(page, 'deposit-error');

  // From a new form, too.
  await tap(page, 'Regresar');
  await tap(page, 'Recargar saldo');
  await enterDeposit(page);
  await tap(page, 'Confirmar');
  await shows(page, /se ha registrado/);
  expect(bodies(backend, 'POST /inform-accreditation')).toHaveLength(1);
  await tap(page, 'Finalizar');
  await reads(page, '$ 2,785.50');

  // The next voucher has the same reference and amount.
  await tap(page, 'Recargar saldo');
  await enterDeposit(page);
  for (const status of [200, 503]) {
    backend.disturb('POST /inform-accreditation', { status, body: { success: false } });
    await tap(page, 'Confirmar');
    await shows(page, '¡Ups! Algo salió mal');
    await pressBackKey(page);
    await tap(page, 'Continuar');
  }
  expect(bodies(backend, 'POST /inform-accreditation')).toHaveLength(3);
  await tap(page, 'Cancelar');
  await field(page, 'tienda').fill('0043');
  await tap(page, 'Continuar');
  await tap(page, 'Confirmar');
  await shows(page, /se ha registrado/);
  await tap(page, 'Finalizar');
  await reads(page, '$ 2,885.50');
});

test('a deposit that was lost with the connection is found when that is back', async ({ page, backend }) => {
  await goToServices(page, backend);
  await tap(page, 'Recargar saldo');
  await enterDeposit(page);
  await lose(page, '/inform-accreditation', { isDone: true, times: 3 });
  await tap(page, 'Confirmar');
  await shows(page, '¡Ups! Algo salió mal');
  await offlineAndBack(page);
  await shows(page, /se ha registrado/);
  expect(bodies(backend, 'POST /inform-accreditation')).toHaveLength(1);
});

test('a silent deposit ends on the error screen, and its late yes leaves nothing to confirm again', async ({
  page,
  backend,
}) => {
  await goHome(page, backend);
  await openScreen(page, ['SERVICE_AND_CHARGES', 'SERVICE_AND_CHARGES_ADD_FOUNDS']);
  await enterDeposit(page);
  const deposit = holdThere(backend, 'POST /inform-accreditation');
  await tap(page, 'Confirmar');
  await deposit.isAsked();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.clock.fastForward(61_000);
  await shows(page, '¡Ups! Algo salió mal');

  // Where the back key leads.
  await openScreen(page, ['SERVICE_AND_CHARGES', 'SERVICE_AND_CHARGES_BANK_DEPOSIT']);
  await tap(page, 'Continuar');
  await row(page, 'Monto', '$ 100.00');
  deposit.release();
  await isAtRoute(page, 'SERVICE_AND_CHARGES_REGISTER_PAYMENT_SUCCESS');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tap(page, 'Finalizar');
  await reads(page, '$ 2,785.50');
  expect(bodies(backend, 'POST /inform-accreditation')).toHaveLength(1);
});

test('movements are found by month and by a search', async ({ page, backend }) => {
  await goToServices(page, backend);
  await tap(page, 'Ver movimientos');
  await shows(page, 'Ayer');
  await shows(page, '13 ene 2024');
  await tapFirst(page, /^Recarga de Movistar/);
  await row(page, 'Cancelado', '$ 0.00');
  await tap(page, 'Acerca de tu ganancia');
  await reads(page, /^Total de ganancias/);
  await look(page, 'movements-failed');

  await tap(page, 'Enero');
  await tap(page, 'Confirmar');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tap(page, 'Enero');
  await choose(page, 'Diciembre');
  await look(page, 'months');
  await tap(page, 'Confirmar');
  await shows(page, 'Tu ganancia de diciembre');
  await reads(page, '$ 428.00');
  await tap(page, 'Diciembre');
  await tap(page, 'Enero');
  await choose(page, 'Agosto');
  await tap(page, 'Confirmar');
  await shows(page, 'Sin movimientos');
  await look(page, 'no-movements');

  await tap(page, 'Buscar');
  await shows(page, 'Realiza tu búsqueda');
  await look(page, 'search');
  const search = page.getByPlaceholder('Buscar movimientos');
  await search.fill('lu');
  await shows(page, 'Sin resultados');
  await hold(page, '/transactions');
  await search.fill('agu');
  await expect(page.getByRole('progressbar')).toBeVisible();
  const overtaken = page.waitForEvent('requestfailed');
  await search.fill('luz');
  await overtaken;
  await tapFirst(page, /^Pago de Luz/);
  await look(page, 'search-found');
  await tap(page, 'Ver comprobante');
  await row(page, 'Total pagado', '$ 428.00');
  expect(backend.requests.flatMap(({ query }) => query.search ?? [])).toEqual(['luz']);

  await tap(page, 'Compartir comprobante');
  await field(page, 'Ingrese el correo electrónico').fill('cliente@correo.example');
  await lose(page, '/send-receipt');
  await tap(page, 'Enviar');
  await reads(page, 'Servicio no disponible por el momento, favor de intentar más tarde');
});

test('every read that fails can be repeated', async ({ page, backend }) => {
  const fail = (path: string) => backend.disturb(`GET ${path}`, { status: 500, always: true });
  const retry = async ({ isSilent = false } = {}) => {
    if (!isSilent) await tap(page, 'OK');
    await button(page, 'Reintentar').tap({ trial: true });
    backend.calm();
    await tap(page, 'Reintentar');
  };
  fail('/fetch-tabs-and-categories');
  fail('/user/balance');
  await goToServices(page, backend);
  await retry();
  await button(page, 'Telcel').tap({ trial: true });
  await expect(words(page, '$ 0.00')).toHaveCount(0);
  await look(page, 'home-without-balance', { isHome: true });

  fail('/fetch-telecom-subcategories');
  await tap(page, 'Telcel');
  await retry();
  fail('/billers/telecom');
  await tapFirst(page, /^Plan/);
  await retry();
  await tapFirst(page, /Plan Telcel/);
  await field(page, REFERENCE).fill('8155000500');
  fail('/user/balance');
  await tap(page, 'Continuar');
  await retry();
  await reads(page, '$ 2,685.50');
  for (const route of ['SERVICE_AND_CHARGES_REFERENCE', 'BILLERS', 'SUB_CATEGORIES', 'SERVICE_AND_CHARGES_MAIN_HOME']) {
    await goBack(page);
    await isAtRoute(page, route);
  }

  accountOf(backend).balance = 950.5;
  await swipe(words(page, 'Saldo disponible'), { y: 150 });
  await reads(page, '$ 950.50');
  expect(sent(backend, '/fetch-tabs-and-categories')).toHaveLength(2);

  fail('/billers');
  await swipe(button(page, 'Movistar'), { x: -280 });
  await expect(tab(page, 'Servicios')).toHaveAttribute('aria-selected', 'true');
  await tap(page, 'Agua');
  await retry();
  await reads(page, 'AG');
  await goBack(page);

  fail('/transactions');
  await tap(page, 'Ver movimientos');
  await retry();
  await tap(page, 'Buscar');
  await shows(page, 'Realiza tu búsqueda');
  fail('/transactions');
  await page.getByPlaceholder('Buscar movimientos').fill('luz');
  await retry({ isSilent: true });
  await reads(page, 'Pago de Luz Regiomontana');
  await tap(page, 'Cancelar');
  await goBack(page);

  fail('/inform-accreditation');
  await tap(page, 'Recargar saldo');
  await tab(page, 'Depósitos').tap();
  await retry({ isSilent: true });
  await shows(page, 'Sin depósitos');
  await tab(page, 'Método de pago').tap();
  backend.disturb('GET /user', { status: 500 });
  await tap(page, 'Transferencia SPEI');
  await retry();
  await reads(page, '6461 8081 1234 567801');
  await goBack(page);
  fail('/banks');
  await tap(page, 'Ventanilla de sucursal bancaria');
  await retry();
  await reads(page, 'Banorte-7 Eleven');
});
