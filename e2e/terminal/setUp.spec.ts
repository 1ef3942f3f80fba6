/*
 * Walks a shop through registering as a card merchant and pairing its card reader, while requests
 * get lost, refused or held up on the way. The first two tests start from the unregistered account
 * of `ELENA` and end with the reader holding the new merchant's business id; the third starts from
 * the default sample shop and ends with a charge refused over the limit. A failure is set up
 * before the tap whose request it is to meet, and the simulated reader is steered through fields
 * of the object from `quickReader`. Checks on the back end then show what got through, beside what
 * the screen says.
 */
import { expect, type Page } from '@playwright/test';
import { merchants } from '../../local-backend/services/business';
import {
  answer,
  bodies,
  button,
  choose,
  chooser,
  ELENA,
  field,
  goBack,
  goHome,
  hold,
  lose,
  picture,
  reads,
  readsOfFailure,
  readsOfLostConnection,
  sent,
  shows,
  tap,
  test,
  type,
} from '../walk';
import { charge, chooseReader, keyIn, openChargeTab, quickReader } from './verbs';

const CLABE = '012580001234567891';

/**
 * A string name matches part of the accessible name, whatever its case, so the first words of a
 * long consent are enough.
 */
const agree = (page: Page, name: string) => page.getByRole('checkbox', { name }).tap();

/** Loses the button's request before, and then after, the service's work. */
async function isLost(page: Page, part: string, name: string) {
  // The second round leaves the work done although the page saw a failure, so the caller's own tap
  // afterwards also proves that repeating it does no harm.
  for (const isDone of [false, true]) {
    await lose(page, part, { isDone });
    await tap(page, name);
    await readsOfLostConnection(page);
  }
}

test('a shop registers as a card merchant over a bad connection', async ({ page, backend }) => {
  const reader = quickReader(backend);
  // A function, so that it reads the list afresh: still empty after the faulty forms, and later
  // with the accepted registration last.
  const registrations = () => bodies(backend, /^POST .*\/tpv$/);
  await goHome(page, backend, ELENA);
  await openChargeTab(page);
  await shows(page, 'Complementa tu perfil');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await agree(page, 'Acepto el Aviso de Privacidad');
  await picture(page, 'terminal-consent');
  await isLost(page, '/notice-privacy', 'Continuar');
  await tap(page, 'Continuar');

  await shows(page, 'Datos bancarios');
  await goBack(page);
  await shows(page, '¿Quieres retroceder?');
  await picture(page, 'terminal-leave');
  await answer(page, 'Regresar');
  await field(page, 'Apellido paterno').fill('De la Cruz 2');
  await picture(page, 'terminal-bank-data');
  // Both entries get 17 of the 18 digits. They agree with each other, so it is their length, along
  // with the digit in the surname, that must keep the form from being sent.
  await type(page, 'Cuenta CLABE', CLABE.slice(0, -1));
  await type(page, 'Repita su cuenta CLABE', CLABE.slice(0, -1));
  await agree(page, 'Declaro ser el destinatario');
  await agree(page, 'Acepto los Términos');
  await tap(page, 'Guardar');
  await expect(field(page, 'Nombre(s)')).toBeInViewport({ ratio: 1 });
  // The spaces around the name are deliberate: the registration checked below must carry "De la
  // Cruz" without them.
  await field(page, 'Apellido paterno').fill(' De la Cruz ');
  await tap(page, 'Guardar');
  await field(page, 'Cuenta CLABE').fill(CLABE);
  await field(page, 'Repita su cuenta CLABE').fill(`${CLABE.slice(0, -1)}2`);
  await reads(page, 'Su cuenta CLABE es diferente a la anterior');
  await expect(button(page, 'Guardar')).toBeDisabled();
  await picture(page, 'terminal-bank-data-faults');
  expect(registrations()).toEqual([]);

  await field(page, 'Repita su cuenta CLABE').fill(CLABE);
  // `isLost` does not fit here, because this form reports a lost request in a dialog with a code,
  // which has to be closed before the next try.
  for (const isDone of [false, true]) {
    await lose(page, '/tpv/tpv', { isDone });
    await tap(page, 'Guardar');
    await reads(page, /Codigo de error : NETWORK_ERROR/);
    await picture(page, 'terminal-bank-data-error');
    await answer(page, 'Cerrar');
  }
  // The slow "no" to whether the shop is registered neither holds up the next try nor undoes it.
  backend.disturb('POST /tpv/tpv', { status: 422, body: { code: 'BAD_ACCOUNT', message: '', error: true } });
  backend.disturb('GET /shopkeeper/merchants', { status: 404 });
  // Holds back the 404 until `answerCheck` is called, which happens only once the profile is shown
  // as updated. The late "not registered" then meets a finished registration and must leave it
  // standing.
  const answerCheck = await hold(page, '/shopkeeper/merchants');
  await tap(page, 'Guardar');
  await reads(page, /Codigo de error : BAD_ACCOUNT/);
  await answer(page, 'Cerrar');
  await tap(page, 'Guardar');
  await shows(page, 'Actualizaste tu perfil');
  await answerCheck();
  await picture(page, 'terminal-registered');
  expect(registrations().at(-1)).toMatchObject({
    merchant: { lastName: 'De la Cruz', birthDate: '14/3/1979', bankAccount: { account: CLABE, accountType: 3 } },
  });

  await lose(page, '/fiscal-types');
  await tap(page, 'Agregar datos de facturación');
  await readsOfLostConnection(page);
  await chooser(page, 'Régimen Fiscal').tap();
  await answer(page, 'Reintentar');
  await expect(button(page, /^625/)).toBeVisible();
  await picture(page, 'terminal-regimes');
  await tap(page, /^625/);
  await field(page, 'Código Postal Fiscal').fill('64720');
  await field(page, 'RFC').fill('TEGR790314');
  await reads(page, 'Ingresa correctamente tu RFC');
  await expect(button(page, 'Guardar')).toBeDisabled();
  // Lower case and hyphens are accepted, and the X typed after the 13 characters is dropped: the
  // account ends up with TEGR790314AB1.
  await field(page, 'RFC').fill('tegr-790314-ab1');
  await type(page, 'RFC', 'X');
  await picture(page, 'terminal-fiscal-data');
  await isLost(page, '/fiscal-data', 'Guardar');
  await tap(page, 'Guardar');
  await shows(page, 'Actualizaste tus datos');
  const account = backend.world.accountByPhone(ELENA)!;
  expect(account.taxData).toMatchObject({ rfc: 'TEGR790314AB1', postalCode: '64720', taxRegimeId: '625' });

  await tap(page, 'Vamos a cobrar');
  await reads(page, 'Conectar mi Terminal Tolvek®');
  expect(sent(backend, '/merchants')).toHaveLength(2);
  expect(reader.businessID).toBe(merchants(backend.world).get(account.id)!.businessId);
});

test('a shop that is refused what an earlier try has done gets to the pad', async ({ page, backend }) => {
  const reader = quickReader(backend);
  await goHome(page, backend, ELENA);
  await openChargeTab(page);
  await agree(page, 'Acepto el Aviso de Privacidad');
  // The refusal of the notice must not stop the shop: the next step already fills in the bank
  // form.
  backend.disturb('POST /notice-privacy', { status: 409 });
  await tap(page, 'Continuar');

  await type(page, 'Cuenta CLABE', CLABE);
  await type(page, 'Repita su cuenta CLABE', CLABE);
  await agree(page, 'Declaro ser el destinatario');
  await agree(page, 'Acepto los Términos');
  // The registration is done but its answer is lost, so the page still takes the shop for
  // unregistered when the next try is refused with `ALREADY_REGISTERED`. Leaving the form must
  // then lead to the pad.
  await lose(page, '/tpv/tpv', { isDone: true });
  await tap(page, 'Guardar');
  await answer(page, 'Cerrar');
  backend.disturb('POST /tpv/tpv', { status: 409, body: { code: 'ALREADY_REGISTERED', message: '', error: true } });
  await tap(page, 'Guardar');
  await reads(page, /Codigo de error : ALREADY_REGISTERED/);
  await answer(page, 'Cerrar');
  await goBack(page);
  await answer(page, 'Si, salir sin actualizar');
  await reads(page, 'Conectar mi Terminal Tolvek®');
  await expect.poll(() => reader.businessID).toBe(4701);
});

test('a reader is paired after every kind of failure, and the limit holds for what was typed before', async ({
  page,
  backend,
}) => {
  const reader = quickReader(backend);
  // Has to come before the page loads, so that the app's timers run on the clock that is moved
  // forward during the pairing.
  await page.clock.install();
  await goHome(page, backend);
  await lose(page, '/merchants');
  await openChargeTab(page);
  await expect(button(page, 'Reintentar')).toBeVisible();
  await picture(page, 'terminal-check-lost');
  // Answers one check with 429 and then steps aside, so the second "Reintentar" reaches the back
  // end. The check before it was lost altogether, which covers both ways of failing.
  await page.route(/\/merchants\?/, (route) => route.fulfill({ status: 429, json: {} }), { times: 1 });
  await tap(page, 'Reintentar');
  await readsOfFailure(page);
  await tap(page, 'Reintentar');
  // The digits fill up from the centavos, so 900001 stands for $9,000.01, one centavo over the
  // limit. The amount is left on the pad through the whole pairing and charged at the end.
  await keyIn(page, '900001');
  await expect(button(page, 'Cobrar $9,000.01')).toBeDisabled();
  await picture(page, 'terminal-pad-unpaired');

  reader.nextPairing = 'notFound';
  await tap(page, 'Conectar mi Terminal Tolvek®');
  await reads(page, /Enciende tu Terminal Tolvek®/);
  await picture(page, 'terminal-preparation');
  await answer(page, 'Continuar');
  await expect.poll(() => reader.operations.at(-1)?.name).toBe('scanDevices');
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await picture(page, 'terminal-no-readers');
  // Set before the new search, but it only shows at the connecting. The list is closed first
  // without connecting, and `chooseReader` later runs into the failure.
  reader.nextPairing = 'doesNotConnect';
  await answer(page, 'Buscar de nuevo');
  await choose(page, 'Terminal 0815');
  await picture(page, 'terminal-readers');
  await answer(page, 'Cerrar');

  await tap(page, 'Conectar mi Terminal Tolvek®');
  await chooseReader(page);
  await reads(page, /Codigo de error : PRG_T20/);
  await picture(page, 'terminal-pairing-failed');

  // The reader now stops short of reporting that it is connected, so only the app's own time limit
  // can end the attempt. Moving the clock by 31 seconds passes that limit without the test waiting
  // for it.
  Object.assign(reader, { nextPairing: 'connects', waitsBefore: 'connected' });
  await answer(page, 'Reintentar');
  await shows(page, 'Emparejando Terminal');
  await picture(page, 'terminal-pairing');
  await page.clock.fastForward(31_000);
  await reads(page, /Codigo de error : PRG_T20/);
  await expect.poll(() => reader.operations.at(-1)?.name).toBe('disconnectDevice');

  reader.waitsBefore = undefined;
  // The reader itself connects, but the request that joins it to the shop is lost, before or after
  // the service has done it. The error code differs from that of a failed connection.
  const failToJoin = async (isDone: boolean) => {
    await lose(page, '/associate-tpv', { isDone });
    await answer(page, 'Reintentar');
    await tap(page, 'OK');
    await reads(page, /Codigo de error : TVK_T10/);
  };
  await failToJoin(false);
  await expect.poll(() => reader.isConnected).toBe(false);
  // Keeps the disconnecting that follows the next failure unfinished while "Reintentar" is tapped.
  // The new pairing must succeed even though the old connection is released only afterwards.
  const disconnect = await hold(page, '/disconnectDevice');
  await failToJoin(true);
  await answer(page, 'Reintentar');
  await disconnect();
  await shows(page, '¡Se ha conectado tu Terminal Tolvek®!');
  await picture(page, 'terminal-paired');
  await answer(page, 'Terminar');
  await reads(page, '80 % - Conectado');
  expect(bodies(backend, '/associate-tpv/4700')[0]).toMatchObject({
    businessId: 4700,
    serialNumber: 'QP0004711',
    model: 'QPOS',
    country: 'MX',
  });

  await charge(page, '9,000.01');
  await reads(page, /Tu cobro debe ser máximo de \$ 9,000\.00/);
  await picture(page, 'terminal-over-limit');
  // The limit has to stop the charge before the reader or the service hears of it.
  expect(reader.charges).toEqual([]);
  expect(sent(backend, '/in-flight')).toEqual([]);
});
