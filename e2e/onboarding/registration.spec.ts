/*
 * Walks a shop keeper who has an account but no shop through the registration: postal code, client
 * number, address, name of the shop and the congratulations. Each test begins at the postal code,
 * through `askForZipCode` or the longer `askForClientNumber`, and then takes its own turn. Slow,
 * lost or odd answers are arranged just before the tap that sends the request, as many of them are
 * meant for a single request. The results are read from the screen, from the bodies the backend
 * received and from its world.
 */
import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../local-backend/startBackend';
import {
  answer,
  answerAlert,
  bodies,
  CARMEN,
  choose,
  chooser,
  events,
  field,
  goBack,
  hold,
  isAtHome,
  lose,
  open,
  picture,
  pressBackKey,
  radio,
  readsOfFailure,
  readsOfLostConnection,
  recorded,
  sent,
  setOffline,
  shows,
  signIn,
  standInMonterrey,
  swipe,
  tap,
  test,
  type,
} from '../walk';
import { answerAsClient, nameTheShop, registerShop } from './verbs';

/** Carmen has signed up, but has not registered her shop. */
async function askForZipCode(page: Page, backend: Backend) {
  // The position is set before the application opens, so that it is there whenever the address
  // step asks for it.
  await standInMonterrey(page);
  await signIn(page, backend, CARMEN);
  await open(page, backend);
  await tap(page, 'Reanudar');
  await shows(page, 'Validemos tu cobertura');
}

async function askForClientNumber(page: Page, backend: Backend) {
  // Goes on with `64720`, a postal code that is covered, and stops at the question whether one is
  // a client already.
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  await tap(page, 'Continuar');
  await tap(page, 'Comenzar registro');
}

async function answerAsStranger(page: Page) {
  await choose(page, 'No');
  await tap(page, 'Continuar');
}

/** From the filled address form to the end; gives what was created. */
async function finish(page: Page, backend: Backend) {
  // Expects a complete address, since the button stays grey otherwise. The body returned is that
  // of the first creation request the backend has recorded.
  await tap(page, 'Siguiente');
  await nameTheShop(page);
  await tap(page, 'Continuar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  return bodies(backend, '/v1/companies')[0];
}

/** The phone knows where it is only after `findPosition`. */
const withSlowPosition = (page: Page) =>
  page.addInitScript(() => {
    // The promise stays resolved after the first `position` event, so later calls pass straight
    // through. A call made earlier waits, and one never followed by the event gets no answer.
    const found = new Promise((resolve) => addEventListener('position', resolve));
    // The method must stay bound to `geolocation`, because the browser refuses it when called
    // without its object.
    const ask = navigator.geolocation.getCurrentPosition.bind(navigator.geolocation);
    navigator.geolocation.getCurrentPosition = (...args) => void found.then(() => ask(...args));
  });
const findPosition = (page: Page) => page.evaluate(() => dispatchEvent(new Event('position')));

test('a client registers the shop, from the postal code to the home', async ({ page, backend }) => {
  // An address from the search needs no position.
  await withSlowPosition(page);
  await askForZipCode(page, backend);
  // `findPosition` is never called in this test, so a registration that waited for the phone's
  // position would not finish.
  await registerShop(page);

  expect(bodies(backend, '/v1/companies')[0]).toMatchObject({
    fullName: 'La Victoria',
    shopName: 'La Victoria',
    businessCategory: 'CREAMERY',
    netsuiteExternalId: 'mty2001',
    address: {
      street: 'Calle Jazmín',
      number: '128',
      interiorNumber: 'B',
      zipCode: '64720',
      colonyOrNeighborhood: 'Las Brisas',
      delegation: 'Monterrey',
      state: 'Nuevo León',
      city: '',
    },
    position: { latitude: expect.closeTo(25.6457, 2), longitude: expect.closeTo(-100.31, 1) },
  });
  // The list is polled because events are recorded as the steps happen, and compared whole, so a
  // missing, repeated or misplaced event fails.
  await expect
    .poll(() => events(page, /regist|funnel|business_line|store_name/))
    .toEqual([
      'register_coverage_validation',
      'funnel_validation',
      'register_client_number',
      'register_address',
      'register_congrats',
      'af_complete_registration',
      'funnel_register_complete',
      'business_line',
      'store_name',
    ]);
  // What belongs to the new shop is told of the new shop.
  const engagement = (await recorded(page)).filter(({ kit }) => kit === 'braze').slice(-4);
  // The user must change before the event and the attributes are sent, or they would be booked on
  // whoever was known before. Only the last four calls count here.
  expect(engagement.map(({ call, args }) => `${call} ${String(args[0])}`)).toEqual([
    `changeUser ${backend.world.accountByPhone(CARMEN)!.shop!.netsuiteId}`,
    'logCustomEvent funnel_register_complete',
    'setCustomUserAttribute business_line',
    'setCustomUserAttribute store_name',
  ]);
  await tap(page, 'Ok, comencemos');
  await isAtHome(page);
});

test('a postal code without coverage leads no further', async ({ page, backend }) => {
  await askForZipCode(page, backend);
  await tap(page, 'Continuar');
  await type(page, 'Código postal', '9700');
  await tap(page, 'Continuar');
  await expect(page.getByText('Introduce un código postal válido')).toBeVisible();
  // Typing appends: `9700` was refused as incomplete, and the added `0` makes `97000`, which is
  // well formed but not covered.
  await type(page, 'Código postal', '0');
  await tap(page, 'Continuar');
  await shows(page, 'Aún no hemos llegado');
  await expect(page.getByRole('button', { name: 'Whatsapp' })).toBeVisible();
  await picture(page, 'registration-not-covered');
  expect(await events(page, /register_out_of_coverage/)).toHaveLength(1);
});

test('a client number that is taken can be mended or left out', async ({ page, backend }) => {
  await askForClientNumber(page, backend);
  await answerAsClient(page, 'MTY1001');
  await tap(page, 'Continuar');
  await expect(page.getByText('ya tiene una cuenta validada')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  await picture(page, 'registration-client-number-taken');

  // Appending a digit turns the taken `MTY1001` into `MTY10010`, which the service does not
  // accept. The change also wakes the button that was disabled by the first answer.
  await type(page, 'Número de cliente', '0');
  await tap(page, 'Continuar');
  await expect(page.getByText('no es correcto')).toBeVisible();
  await tap(page, 'No conozco mi número de cliente');
  await shows(page, '¡Aquí lo tienes!');
  await tap(page, 'Salir');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await events(page, /register_not_valid_client_number/)).toHaveLength(1);
  // `fill` replaces the whole content, unlike the typing above.
  await field(page, 'Número de cliente').fill('MTY2001');
  await tap(page, 'Continuar');
  await shows(page, 'Ingresa la dirección de tu negocio');

  // Whoever leaves it out after all registers without it.
  await goBack(page);
  await tap(page, 'Omitir');
  await answer(page, 'Omitir');
  await shows(page, 'Ingresa la dirección de tu negocio');
  await tap(page, 'Usa tu ubicación actual');
  await expect(field(page, 'Calle')).toHaveValue('Calle Jazmín');
  // The number accepted a moment ago must not survive in the body once the step has been skipped.
  expect(await finish(page, backend)).toMatchObject({ netsuiteExternalId: '' });
});

test('a button that is pressed while a field has the focus leads on once', async ({ page, backend }) => {
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  await tap(page, 'Cancelar');
  await shows(page, '¡Vuelve pronto!');
  await tap(page, 'Reanudar');
  // Empties the backend's own list in place, so the count below covers only what follows.
  backend.requests.length = 0;
  await type(page, 'Código postal', '64720');
  await tap(page, 'Continuar');
  await shows(page, '¡Listo!');
  expect(sent(backend, '/zip-codes/')).toHaveLength(1);
  await tap(page, 'Comenzar registro');

  // Half a second without an answer leaves room for a second request, should leaving the field and
  // pressing the button both send one.
  backend.disturb('GET /external/', { delay: 500 });
  await answerAsClient(page, 'MTY2001');
  // The field still has the focus here, so this one tap both ends the editing and presses the
  // button.
  await page.getByRole('button', { name: 'Continuar' }).tap();
  await shows(page, 'Ingresa la dirección de tu negocio');
  expect(sent(backend, '/external/')).toHaveLength(1);
  await tap(page, 'Usa tu ubicación actual');
  await shows(page, 'Valida tu dirección');
  // A single step back must reach the question about the client number. Had the address step been
  // opened twice, another copy of it would show.
  await goBack(page);
  await shows(page, '¿Ya eres cliente Tolvek®?');
});

test('the second half of a double tap neither signs out nor passes the search by', async ({ page, backend }) => {
  const tapTwice = async (name: string) => {
    const button = page.getByRole('button', { name });
    // A trial tap waits until the button can be touched, without touching it. The real touches go
    // to fixed coordinates, so the second hits whatever is there by then instead of waiting for
    // the button.
    await button.tap({ trial: true });
    const { x, y, width, height } = (await button.boundingBox())!;
    const touch = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    // However slow the machine, no time passes between the two.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 10_000);
    // The page's clock jumped ten seconds ahead and stands still, so both touches happen at the
    // same page time. It must be resumed afterwards or the timers of the page stay stopped.
    await touch();
    await touch();
    await page.clock.resume();
  };
  // The clock has to be installed before the application loads, so that its timers and dates use
  // it.
  await page.clock.install();
  await askForZipCode(page, backend);
  await tapTwice('Cancelar');
  // The farewell also offers to start again, which ends the session. That resuming still works
  // shows that the second touch did not press it.
  await tap(page, 'Reanudar');
  await type(page, 'Código postal', '64720');
  await tap(page, 'Continuar');
  await tap(page, 'Comenzar registro');
  await answerAsStranger(page);
  await tapTwice('Ingresar manualmente');
  // The search must still be open for this button to be found.
  await tap(page, 'Usa tu ubicación actual');
  await shows(page, 'Valida tu dirección');
});

test('a client number whose answer comes after a "No" is not registered', async ({ page, backend }) => {
  await askForClientNumber(page, backend);
  // The request is held before it can be sent, and released only after the address is filled, so
  // the answer for `MTY2001` arrives when the question has already been answered otherwise.
  const release = await hold(page, '/external/');
  await answerAsClient(page, 'MTY2001');
  await answerAsStranger(page);
  await tap(page, 'Usa tu ubicación actual');
  await expect(field(page, 'Calle')).toHaveValue('Calle Jazmín');
  await release();
  expect(await finish(page, backend)).toMatchObject({ netsuiteExternalId: '' });
});

test("a shop waits for the phone's position, which fills only what nobody has typed", async ({ page, backend }) => {
  await withSlowPosition(page);
  await askForClientNumber(page, backend);
  await answerAsStranger(page);
  await tap(page, 'Usa tu ubicación actual');
  await type(page, 'Calle', '5 de Mayo');
  // The position is still missing, and the street typed meanwhile is one the form refuses.
  await expect(page.getByRole('button', { name: 'Siguiente' })).toBeDisabled();
  await findPosition(page);
  await expect(field(page, 'Colonia')).toHaveValue('Las Brisas');

  // What keeps the button grey comes into sight.
  await page.getByText('Valida que tu dirección sea correcta').tap();
  // The complaint is about `5 de Mayo`, so the position that filled the neighbourhood left the
  // typed street alone.
  await expect(page.getByText('Introduce una calle válida')).toBeInViewport();
  await field(page, 'Calle').fill('Cinco de Mayo');
  // `97000` has a valid form, so the button works. That it lies outside the coverage comes out
  // only after the tap.
  await field(page, 'Código postal').fill('97000');
  await tap(page, 'Siguiente');
  await expect(page.getByText('Código Postal fuera de cobertura')).toBeVisible();
  await field(page, 'Código postal').fill('64720');

  // The position stays that of the phone, although street and postal code were changed by hand.
  expect(await finish(page, backend)).toMatchObject({
    address: { street: 'Cinco de Mayo', colonyOrNeighborhood: 'Las Brisas' },
    position: { latitude: 25.6457, longitude: -100.3095 },
  });
});

test("a shop that keeps its position to itself stands at the city's", async ({ page, backend }) => {
  await askForClientNumber(page, backend);
  // The permission is withdrawn only now, before the address step asks for the position. The empty
  // list then grants nothing.
  await page.context().clearPermissions();
  await page.context().grantPermissions([]);
  await answerAsStranger(page);
  await tap(page, 'Permitir servicios de ubicación');
  await expect(page.getByText('Error al acceder a tu ubicación')).toBeVisible();
  await tap(page, 'OK');
  await tap(page, 'Ahora no');
  await expect(page.getByRole('button', { name: 'Usa tu ubicación actual' })).toBeDisabled();
  await tap(page, 'Ingresar manualmente');
  // The same words work within the manual search although the button was disabled before it. The
  // position used is the one checked at the end, latitude 25.686778, not the phone's 25.6457.
  await tap(page, 'Usa tu ubicación actual');
  await expect(field(page, 'Estado')).toHaveValue('Nuevo León');
  await tap(page, 'Siguiente');

  // A finger reaches the last kind of shop.
  await type(page, 'Nombre de la tienda', 'La Victoria');
  await chooser(page, 'Giro de la tienda').tap();
  const last = radio(page, 'Vinatería y licorería');
  // How far one swipe carries varies, so it is repeated until nine tenths of the last entry are in
  // view. The short timeout lets a failed look lead to the next swipe soon.
  await expect(async () => {
    await swipe(page.getByRole('radiogroup'), { y: -300 });
    await expect(last).toBeInViewport({ ratio: 0.9, timeout: 500 });
  }).toPass();
  await last.tap();
  await tap(page, 'Continuar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  expect(backend.world.accountByPhone(CARMEN)!.shop).toMatchObject({
    businessCategory: 'LIQUOR_STORE',
    position: { latitude: 25.686778, longitude: -100.312272 },
  });
});

test('who cancels is asked first, and who starts again leaves no session behind', async ({ page, backend }) => {
  await askForClientNumber(page, backend);
  await answerAsStranger(page);
  await tap(page, 'Cerrar');
  await tap(page, 'Cancelar');
  // The question is asked twice: the first time it is declined and the registration goes on, the
  // second time it is confirmed. Only the confirmed one may be recorded as a cancellation.
  await tap(page, 'Cerrar');
  await tap(page, 'Entendido, salir');
  await shows(page, '¡Vuelve pronto!');
  await picture(page, 'registration-farewell');
  expect(await events(page, /user_cancels_registration/)).toHaveLength(1);

  await tap(page, 'Volver a empezar');
  await expect(page.getByText('Ingresa tu teléfono')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Regresar' })).toHaveCount(0);
  expect(await page.evaluate(() => Object.keys(sessionStorage))).toEqual([]);
});

test('a connection that drops at every step costs nothing that was typed and creates one shop', async ({
  page,
  backend,
}) => {
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  // Set before the tap, as the loss must be waiting when the request goes out. The retry then gets
  // through.
  await lose(page, '/zip-codes/');
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  await picture(page, 'registration-failed');
  await tap(page, 'Reintentar');
  await tap(page, 'Comenzar registro');

  await lose(page, '/external/');
  await answerAsClient(page, 'MTY2001');
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  // No typing is needed here: the number has outlived the lost request.
  await tap(page, 'Continuar');

  await tap(page, 'Ingresar manualmente');
  await lose(page, '/place/autocomplete');
  // The wait begins before the typing, because the failure could otherwise pass before anyone
  // listens. The two searches after it, by the Enter key and by the button, are lost and awaited
  // in the same way.
  const lostSearch = page.waitForEvent('requestfailed');
  await page.keyboard.type('brisas 128');
  await lostSearch;
  await lose(page, '/place/autocomplete');
  const lostAgain = page.waitForEvent('requestfailed');
  await page.getByRole('textbox').press('Enter');
  await lostAgain;
  await expect(page.getByRole('button', { name: 'Reintentar' })).toBeVisible();
  await picture(page, 'registration-search-failed');
  await lose(page, '/place/autocomplete');
  const lostOnceMore = page.waitForEvent('requestfailed');
  await tap(page, 'Reintentar');
  await lostOnceMore;
  // The last search was lost as well, so the suggestions tapped below come from the one that the
  // returning connection sets off, without another tap.
  await setOffline(page, true);
  await setOffline(page, false);
  const suggestion = page.getByRole('button', { name: 'Calle Jazmín 128' });
  await lose(page, '/geocode/');
  await suggestion.tap();
  await answerAlert(page, 'No se encontraron direcciones de acuerdo a tu ubicación');
  // Whoever touches another one means that one.
  let findOther = () => {};
  // The two disturbances are used in turn. The first tapped address waits for `findOther`, the
  // second for 500 ms, so the answer for Bugambilia comes while the one for Jazmín is still due
  // and must be ignored.
  backend.disturb('GET /geocode/', { until: new Promise<void>((resolve) => (findOther = resolve)) });
  backend.disturb('GET /geocode/', { delay: 500 });
  await tap(page, 'Calle Bugambilia 128');
  await lose(page, '/zip-codes/');
  await suggestion.tap();
  findOther();
  await readsOfLostConnection(page);
  // The street was already known from the geocoding, so it stands even though the lookup of the
  // postal code was lost.
  await expect(field(page, 'Calle')).toHaveValue('Calle Jazmín');
  await type(page, 'Número interior (opcional)', 'B');
  await lose(page, '/zip-codes/');
  await tap(page, 'Siguiente');
  await readsOfLostConnection(page);
  await expect(field(page, 'Número interior (opcional)')).toHaveValue('B');
  await tap(page, 'Siguiente');

  await nameTheShop(page);
  await lose(page, '/v1/companies', { isDone: true });
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  await lose(page, '/v1/auth/refresh');
  await tap(page, 'Reintentar');
  await readsOfLostConnection(page);
  // The first press leaves the failure for the form with the shop's name, the second goes on back
  // to the address.
  await pressBackKey(page);
  await shows(page, 'Conozcamos tu tienda');
  await pressBackKey(page);
  await field(page, 'Número exterior').fill('130');
  await tap(page, 'Siguiente');
  await nameTheShop(page);
  await tap(page, 'Continuar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  // Three attempts were made, the last with another street number. The creation was still
  // requested once, and the shop ends with `130`, the number entered last.
  expect(sent(backend, '/v1/companies')).toHaveLength(1);
  expect(backend.world.accountByPhone(CARMEN)!.shop!.address).toMatchObject({ number: '130', interiorNumber: 'B' });
});

test("only the service's own no marks a field, and the home lives on answers of the new shop", async ({
  page,
  backend,
}) => {
  // A failure of the service says nothing about what was typed, so no field may be marked as
  // wrong.
  const failsUnmarked = async () => {
    await readsOfFailure(page);
    await expect(page.locator('[aria-invalid=true]')).toHaveCount(0);
  };
  // The services know nothing of an account without a shop.
  backend.disturb('GET /menu-options', { status: 404, always: true });
  await askForClientNumber(page, backend);
  await answerAsClient(page, 'MTY2001');
  // Each status meets one request. After three failures the same number passes with a plain tap,
  // which shows that none of them touched it.
  for (const status of [503, 429, 401]) {
    backend.disturb('GET /external/', { status });
    await tap(page, 'Continuar');
    await failsUnmarked();
  }
  await tap(page, 'Continuar');

  backend.disturb('GET /zip-codes/', { status: 429 });
  await tap(page, 'Usa tu ubicación actual');
  await failsUnmarked();
  // The status reports success but the body lacks the expected content, and this has to count as a
  // failure too.
  backend.disturb('GET /zip-codes/', { status: 200, body: {} });
  await tap(page, 'Siguiente');
  await failsUnmarked();
  await tap(page, 'Siguiente');
  await nameTheShop(page);

  // A network that demands a login answers with its own page and status 200. This must read as a
  // lost connection and not as a shop created. It happens once, so the retry reaches the backend.
  await page.route('**/v1/companies', (route) => route.fulfill({ body: '<!doctype html><h1>Wifi</h1>' }), { times: 1 });
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  const release = await hold(page, '/v1/companies');
  await tap(page, 'Reintentar');
  await expect(page.getByRole('progressbar', { name: 'Cargando' })).toBeVisible();
  await picture(page, 'registration-saving');
  // The disturbance is lifted and the list emptied while the creation is still held. The reads
  // counted below were therefore all made after that, and can be answered for the new shop.
  backend.calm();
  backend.requests.length = 0;
  await release();
  await shows(page, '¡Ya eres parte de Tolvek®!');
  for (const read of ['/shopkeepers/me', '/v2/menu-options', '/credit/menu-options', '/categories']) {
    // The path is passed as the message, so a failure names the read that did not come.
    await expect.poll(() => sent(backend, read), read).not.toEqual([]);
  }
  await tap(page, 'Ok, comencemos');
  await isAtHome(page);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
