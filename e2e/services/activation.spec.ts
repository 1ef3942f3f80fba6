import { expect } from '@playwright/test';
import { activations } from '../../local-backend/services/servicePayment';
import {
  answer,
  bodies,
  button,
  choose,
  ELENA,
  field,
  followLink,
  goBack,
  goHome,
  hold,
  isAtHome,
  isAtRoute,
  openScreen,
  pick,
  pressBackKey,
  reads,
  recorded,
  shows,
  swipe,
  tab,
  tap,
  tapFirst,
  test,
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
} from './verbs';

const PENDING = 'Estamos terminando de configurar tu cuenta';

test('an account is activated in the evening, stays pending and then opens', async ({ page, backend }) => {
  await page.clock.setFixedTime(new Date('2024-05-17T20:30:00-06:00'));
  backend.world.now = () => new Date('2024-05-17T20:30:00-06:00');
  await goToServices(page, backend, ELENA);
  await shows(page, 'Recibe una ganancia por cada pago realizado');
  await look(page, 'welcome');
  for (const [name, address] of [
    ['Aviso de Privacidad', 'aviso-de-privacidad'],
    ['Términos y Condiciones', 'terminos-y-condiciones'],
  ]) {
    const opened = page.waitForEvent('popup');
    await page.getByRole('link', { name }).tap();
    await expect(await opened).toHaveURL(new RegExp(address!));
    await (await opened).close();
  }

  await tap(page, 'Activa el servicio');
  await field(page, 'Nombre(s)').fill('Elena2');
  await reads(page, 'Ingresa un texto válido');
  await field(page, 'Apellido paterno').fill('Ríos');
  await field(page, 'Apellido materno').fill('Luna');
  await pick(page, /Fecha de nacimiento/, 'Aceptar');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await offlineAndBack(page);
  await followLink(page, 'tolvekmxapp://promotions');
  await isAtRoute(page, 'OFFERS_SEARCH');
  await goBack(page);
  await look(page, 'activation-form');
  await field(page, 'Nombre(s)').fill('Elena');
  // An answer that comes after the form was left.
  const registration = await hold(page, '/user/onboarding');
  await tap(page, 'Continuar');
  await goBack(page);
  await isAtRoute(page, 'SERVICE_AND_CHARGES_ONBOARDING_WELCOME');
  await registration();
  await shows(page, PENDING);
  await look(page, 'activation-pending');
  expect(bodies(backend, 'POST /user/onboarding')).toEqual([
    {
      firstName: 'Elena',
      fathersSurname: 'Ríos',
      mothersSurname: 'Luna',
      dateOfBirth: expect.stringMatching(/^2024-05-17T/),
      termsAcceptedAt: '2024-05-18T02:30:00.000Z',
      email: 'altas@tolvek.example',
    },
  ]);

  // Its review goes on.
  accountOf(backend, 'elena').status = 'PENDING';
  // Not back to the filled form.
  await pressBackKey(page);
  await isAtHome(page);
  const release = await hold(page, '/service-payment-flow');
  await tab(page, 'Servicios y Recargas').tap();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await tab(page, 'Comprar').tap();
  await isAtHome(page);
  await tab(page, 'Servicios y Recargas').tap();
  await release();
  await expect.poll(() => accountOf(backend, 'elena').status).toBe('SUCCESSFUL');
  await swipe(words(page, PENDING), { y: 150 });
  await reads(page, '$ 0.00');
  await expect(tab(page, 'Comprar')).toBeVisible();

  await tap(page, 'Telcel');
  await page.getByRole('button', { name: 'Recargas (prepago)' }).tap();
  await tap(page, /^\$ 20 /);
  await field(page, 'Número celular').fill('8155550101');
  await field(page, 'Confirma el número celular').fill('8155550101');
  await tap(page, 'Continuar');
  await reads(page, 'Tu saldo es de $ 0.00');
  await look(page, 'no-balance');
  await tap(page, 'Cerrar');
  await expect(button(page, 'Confirmar recarga por $ 20.00')).toBeDisabled();
});

test('an unreadable state, a failed activation and a rejected one', async ({ page, backend }) => {
  backend.disturb('GET /service-payment-flow', { status: 500, always: true });
  await goToServices(page, backend, ELENA);
  await shows(page, '¡Ups! Algo salió mal');
  await look(page, 'main-error');
  backend.calm();
  await tap(page, 'Continuar después');
  await isAtHome(page);

  await tab(page, 'Servicios y Recargas').tap();
  await tap(page, 'Activa el servicio');
  for (const name of ['Nombre(s)', 'Apellido paterno', 'Apellido materno']) await field(page, name).fill('Luna');
  await pick(page, /Fecha de nacimiento/, 'Aceptar');
  backend.disturb('POST /user/onboarding', { status: 500 });
  await tap(page, 'Continuar');
  await isAtRoute(page, 'SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_ERROR');

  // The returning connection finds another state each time.
  accountOf(backend, 'elena').status = 'PENDING';
  activations(backend.world).outcome = 'REJECTED';
  await offlineAndBack(page);
  await shows(page, PENDING);
  await offlineAndBack(page);
  await goBack(page);
  await isAtHome(page);
});

test('an account that was active sells while its state is read, which then leads on', async ({ page, backend }) => {
  await goHome(page, backend);
  accountOf(backend).status = 'STARTED';
  const release = await hold(page, '/service-payment-flow');
  await tab(page, 'Servicios y Recargas').tap();
  await openElectricityBill(page);
  await field(page, REFERENCE).fill('120455219876');
  await release();
  await tap(page, 'Continuar');
  await tapFirst(page, /^Confirmar pago por/);
  await shows(page, 'Cobrar en efectivo');
  await tap(page, 'Continuar');
  await reads(page, 'Se completó exitosamente la transacción.');
  await tap(page, 'Omitir y salir');
  await shows(page, PENDING);
});

test('an account that was active and can no longer be read', async ({ page, backend }) => {
  await goHome(page, backend);
  const release = await hold(page, '/service-payment-flow');
  backend.disturb('GET /service-payment-flow', { status: 500, always: true });
  await tab(page, 'Servicios y Recargas').tap();
  await tap(page, 'Telcel');
  await release();
  await tapFirst(page, /^Plan/);
  for (const route of ['SUB_CATEGORIES', 'SERVICE_AND_CHARGES_MAIN_ERROR']) {
    await goBack(page);
    await isAtRoute(page, route);
  }
  backend.calm();
  await tap(page, 'Continuar después');
  await isAtHome(page);
  await tab(page, 'Servicios y Recargas').tap();
  await reads(page, 'Saldo disponible');
});

test('an account that can no longer be read, but pays', async ({ page, backend }) => {
  await goHome(page, backend);
  const release = await hold(page, '/service-payment-flow');
  backend.disturb('GET /service-payment-flow', { status: 500, always: true });
  await tab(page, 'Servicios y Recargas').tap();
  await chargeElectricity(page, '120455214444');
  await release();
  await tap(page, 'Continuar');
  await tap(page, 'Omitir y salir');
  await answer(page, 'Ver movimientos');
  await goBack(page);
  await reads(page, 'Saldo disponible');
});

test('the screens that no screen opens', async ({ page, backend }) => {
  backend.disturb('GET /service-payment-flow', { status: 500, always: true });
  await goToServices(page, backend);
  await shows(page, '¡Ups! Algo salió mal');
  await pressBackKey(page);
  await isAtHome(page);
  await tab(page, 'Servicios y Recargas').tap();
  await shows(page, '¡Ups! Algo salió mal');
  backend.calm();
  await offlineAndBack(page);
  await reads(page, 'Saldo disponible');
  // An active account is not offered for activation while it is read.
  expect(await recorded(page, 'ps_rta_onboarding_welcome')).toEqual([]);
  const open = (...path: string[]) => openScreen(page, ['SERVICE_AND_CHARGES', ...path]);

  await open('SERVICE_AND_CHARGES_SCAN_BARCODE');
  await field(page, 'Código frente a la cámara').fill('1');
  await tap(page, 'Leer código');
  await isAtRoute(page, 'SERVICE_AND_CHARGES_MAIN_HOME');
  await expect(tab(page, 'Comprar')).toBeVisible();

  // As the link to add funds opens it: alone, over the tab.
  await open('SERVICE_AND_CHARGES_ADD_FOUNDS');
  await shows(page, 'Elige cómo quieres recargar');
  await goBack(page);
  await expect(tab(page, 'Comprar')).toBeVisible();

  await open('SERVICE_AND_CHARGES_BANK_BRANCH');
  await reads(page, 'ServiceAndChargesBankBranchScreen');
  await open('TOP_UP', 'FREQUENT_CONTACTS');
  await choose(page, /Beto/);
  await look(page, 'contacts');
  await page.getByPlaceholder('Buscar contacto').fill('zz');
  await shows(page, 'Sin resultados');

  await open('SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_SUCCESS');
  await shows(page, /¡Listo, ofrece pagos/);
  await look(page, 'activation-success');
  await tap(page, 'Comenzar');
  await isAtRoute(page, 'SERVICE_AND_CHARGES_MAIN_HOME');

  // A link to add funds opens over the notice, and a registered deposit leads back to it.
  const home = ['SERVICE_AND_CHARGES', 'SERVICE_AND_CHARGES_MAIN_HOME'];
  await openScreen(page, home, { notification: { state: 'PENDING' } });
  await reads(page, 'Transacción pendiente');
  await open('SERVICE_AND_CHARGES_ADD_FOUNDS');
  await shows(page, 'Elige cómo quieres recargar');
  await openScreen(page, home, { refetch: 'paymentSuccess' });
  await reads(page, 'Transacción pendiente');
});
