/*
 * Walks through changing a shop's delivery address: a place is chosen by typed search or by a pin
 * on the map, its coverage is checked, a form completes and sends it, and the profile shows the
 * result. A successful update also empties the shop's basket, so the tests watch the requests at
 * the backend as well as the screen. Lookups, updates and the emptying are failed or delayed along
 * the way. `openProfile` is the shared way in, and the clock, the location and the shop's data are
 * prepared before it, so that the app starts with them.
 */
import { expect, type Page } from '@playwright/test';
import { findProduct } from '../../local-backend/catalogue';
import { basketLines } from '../../local-backend/services/baskets';
import type { Backend } from '../../local-backend/startBackend';
import {
  answerAlert,
  bodies,
  button,
  field,
  goBack,
  goHome,
  hold,
  isAtRoute,
  lose,
  openFromMenu,
  picture,
  reads,
  readsOfFailure,
  readsOfLostConnection,
  sent,
  shows,
  standInMonterrey,
  tap,
  test,
  type,
  words,
} from '../walk';

const SEARCH = 'Ingresa una dirección';
const NOT_FOUND = 'No se encontraron direcciones de acuerdo a tu ubicación';
const confirm = (page: Page) => button(page, 'Confirmar ubicación');
/**
 * The profile keeps its own map beneath the screens opened from it, so the last one in the
 * document is the one in front.
 */
const map = (page: Page) => page.getByTestId('map').last();
/**
 * Looks the requests up anew on each call, so it can be polled or compared before and after a
 * step.
 */
const emptyings = (backend: Backend) => sent(backend, 'DELETE /gateway/baskets');

/**
 * Returns only once the address section can be read, so callers may act on the profile straight
 * away.
 */
async function openProfile(page: Page, backend: Backend) {
  await goHome(page, backend);
  await openFromMenu(page, 'Mi cuenta');
  await tap(page, /^Mi negocio/);
  await reads(page, 'Dirección de envío');
}

test('the address is changed by search, past an uncovered zone, faulty fields and failed updates', async ({
  page,
  backend,
}) => {
  await standInMonterrey(page);
  // Any product will do. The basket is filled before the app starts, so that home shows a count
  // from the beginning.
  const product = findProduct(backend.world, () => true);
  basketLines(backend.world).set('rosa', [{ product, quantity: 2, createdAt: 0, updatedAt: 0 }]);
  await openProfile(page, backend);
  // Home lies hidden beneath the profile, hence `includeHidden`. Finding the count now gives its
  // absence at the end a meaning.
  const basketSigns = page.getByRole('button', { name: /^Carrito, \d/, includeHidden: true });
  await expect(basketSigns).not.toHaveCount(0);
  await tap(page, 'Cambiar la dirección');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await picture(page, 'business-address-choice');
  await tap(page, 'Ingresar manualmente');

  await lose(page, '/place/autocomplete');
  await field(page, SEARCH).fill('desierto 5');
  await expect(button(page, 'Reintentar')).toBeVisible();
  await picture(page, 'business-address-search-failed');
  // The retry searches for the text still in the field; nothing is typed again.
  await tap(page, 'Reintentar');
  await tap(page, 'Brecha del Desierto 5');
  await reads(page, '¡Ups, zona sin cobertura!');
  await expect(confirm(page)).toBeDisabled();
  await picture(page, 'business-address-uncovered');
  // Nothing is tapped in between: the notice goes away by itself, and this check waits for that.
  await expect(words(page, '¡Ups, zona sin cobertura!')).toHaveCount(0);

  await field(page, SEARCH).fill('calle 20');
  await expect(button(page, 'Calle Faroles 20')).toBeVisible();
  await picture(page, 'business-address-search');
  // The same suggestion is chosen three times. First the geocoding is lost, which gives the
  // not-found alert; then the coverage check fails, which gives the general failure; the third
  // choice succeeds. The suggestions have to stay open after each failure.
  await lose(page, '/geocode/json');
  await tap(page, 'Calle Faroles 20');
  await answerAlert(page, NOT_FOUND);
  backend.disturb('GET /zip-codes/check', { status: 500 });
  await tap(page, 'Calle Faroles 20');
  await readsOfFailure(page);
  await tap(page, 'Calle Faroles 20');
  await expect(field(page, SEARCH)).toHaveValue('Calle Faroles 20, Monterrey Centro, Monterrey, Nuevo León');
  await confirm(page).tap();

  await reads(page, '2 de 3');
  await picture(page, 'business-address-form');
  // Three faults at once, one for each message below: an empty required number, an exclamation
  // mark in the street and a space in the interior number. Later `3-B` is accepted where `3 B` was
  // not.
  await field(page, 'No.exterior / local').fill('');
  await field(page, 'Calle').fill('Faroles!');
  await field(page, 'No. interior (opcional)').fill('3 B');
  for (const text of [
    'Campo requerido',
    'Ingresa texto válido (sin carácteres especiales)',
    'Solo se aceptan texto y números',
  ])
    await reads(page, text);
  await expect(button(page, 'Actualizar')).toBeDisabled();
  await field(page, 'Referencias (opcional)').scrollIntoViewIfNeeded();
  await picture(page, 'business-address-faults');
  await field(page, 'No.exterior / local').fill('22A');
  // The space at the end is meant: it is neither refused nor trimmed, and turns up again in the
  // request and in the address shown on the profile.
  await field(page, 'Calle').fill('Calle Faroles ');
  await field(page, 'No. interior (opcional)').fill('3-B');
  await type(page, 'Referencias (opcional)', 'Portón azul');

  await lose(page, '/shop-address');
  await tap(page, 'Actualizar');
  await readsOfLostConnection(page);
  await isAtRoute(page, 'FORM');
  // A 200 alone is no success. With the status `pending` the app shows a message, and the form
  // keeps what was typed.
  backend.disturb('PATCH /shop-address', { status: 200, body: { status: 'pending' } });
  await tap(page, 'Actualizar');
  await tap(page, 'OK');
  await expect(field(page, 'Referencias (opcional)')).toHaveValue('Portón azul');
  // Neither the lost update nor the pending one may cost the shop its basket.
  expect(emptyings(backend)).toEqual([]);

  const release = await hold(page, '/shop-address');
  await tap(page, 'Actualizar');
  await shows(page, 'Falta un poco');
  // While the update is under way, the page offers no button to leave it.
  await expect(button(page, 'Regresar')).toHaveCount(0);
  await picture(page, 'business-address-processing');
  // Marks the point before the answer, so that the check on home's requests below sees only what
  // came after it.
  const before = backend.requests.length;
  await release();
  await reads(page, 'Monterrey Centro, Calle Faroles , 22A, Monterrey, Nuevo León');
  await isAtRoute(page, 'DETAIL');
  // Three updates were submitted, but the lost one never reached the backend. Index 0 is therefore
  // the pending one and index 1 the one that succeeded.
  expect(sent(backend, '/shop-address')).toHaveLength(2);
  // With 5 digits, `closeTo` allows the latitude to differ by less than 0.000005; the other values
  // have to match exactly.
  expect(bodies(backend, '/shop-address')[1]).toEqual({
    city: 'Monterrey',
    colonyOrNeighborhood: 'Monterrey Centro',
    interiorNumber: '3-B',
    number: '22A',
    searchAddress: 'Portón azul',
    state: 'Nuevo León',
    street: 'Calle Faroles ',
    zipCode: '64000',
    delegation: 'Monterrey',
    latitude: expect.closeTo(25.64462, 5),
    longitude: -100.3995,
  });
  expect(emptyings(backend)).toHaveLength(1);
  // The home beneath has read its basket and its products again.
  expect(backend.sent().slice(before)).toEqual(
    expect.arrayContaining([
      expect.stringMatching(/^GET \/gateway\/baskets/),
      expect.stringMatching(/^GET \/gateway\/products/),
    ]),
  );
  // No screen of the change may be left beneath the profile, so going back lands on the menu.
  await goBack(page);
  await expect(page.getByRole('tab', { name: 'Menú', selected: true })).toBeVisible();
  await expect(basketSigns).toHaveCount(0);
  expect(basketLines(backend.world).get('rosa')).toEqual([]);
});

test('the address is changed on the map, where only the coverage of the present pin counts', async ({
  page,
  backend,
}) => {
  // Installed before the app opens, so that its timers run on this clock and `fastForward` can
  // reach them.
  await page.clock.install();
  await standInMonterrey(page);
  await openProfile(page, backend);
  await expect(map(page)).toBeVisible();
  await tap(page, 'Cambiar la dirección');
  // The location is known but no address is found for it, so the map opens without a pin and there
  // is nothing to confirm.
  backend.disturb('GET /geocode/json', { status: 200, body: { results: [] } });
  await tap(page, 'Utilizar mi ubicación actual');
  // One map belongs to the profile beneath, the other to this screen.
  await expect(page.getByTestId('map')).toHaveCount(2);
  await expect(map(page).getByTestId('pin')).toHaveCount(0);
  await expect(confirm(page)).toBeDisabled();

  await map(page).tap();
  await reads(page, /^Calle Jazmín 128, Las Brisas/);
  await expect(confirm(page)).toBeEnabled();
  await picture(page, 'business-address-map');

  // The former pin cannot be confirmed while a new place is looked up.
  const answerPlace = await hold(page, '/geocode/json');
  await map(page).tap({ position: { x: 180, y: 150 } });
  await expect(confirm(page)).toHaveAttribute('aria-busy', 'true');
  // The place is found, but its coverage remains unknown. The pin is then removed altogether,
  // rather than left there without being confirmable.
  backend.disturb('GET /zip-codes/check', { status: 500 });
  await answerPlace();
  await readsOfFailure(page);
  await expect(map(page).getByTestId('pin')).toHaveCount(0);
  await expect(confirm(page)).toBeDisabled();
  // Here the address is already readable while the coverage is still being checked; the button has
  // to wait for the second answer, too.
  const answerCoverage = await hold(page, '/zip-codes/check');
  await map(page).tap({ position: { x: 180, y: 80 } });
  await reads(page, /^Calle Jazmín \d+, Las/);
  await expect(confirm(page)).toBeDisabled();
  await answerCoverage();
  await expect(confirm(page)).toBeEnabled();

  // The search knows nothing of the map's pin.
  await goBack(page);
  await tap(page, 'Ingresar manualmente');
  await expect(field(page, SEARCH)).toHaveValue('');
  await expect(confirm(page)).toBeDisabled();
  await goBack(page);
  // The empty answer was used up on the first visit, so the present location now gets its pin
  // without a tap on the map.
  await tap(page, 'Utilizar mi ubicación actual');
  await confirm(page).tap();

  // Silence leads back to the form.
  const answerLate = await hold(page, '/shop-address');
  await tap(page, 'Actualizar');
  await shows(page, 'Falta un poco');
  // By 61 seconds the app must have given up waiting. Moving the clock spares the test the real
  // time.
  await page.clock.fastForward(61_000);
  await readsOfLostConnection(page);

  await field(page, 'No.exterior / local').fill('200');
  // The emptying fails after the address has been stored. The user gets a message, but the change
  // stands and the profile shows number 200.
  backend.disturb('DELETE /baskets', { status: 500 });
  await tap(page, 'Actualizar');
  await tap(page, 'OK');
  await reads(page, 'Las Brisas, Calle Jazmín, 200, Monterrey, Nuevo León');
  await isAtRoute(page, 'DETAIL');

  // The basket may have been filled since.
  const emptied = emptyings(backend).length;
  await answerLate();
  // The first update, still with number 128, is carried out only now, after the one with 200, so
  // its address is the one that stands.
  await reads(page, 'Las Brisas, Calle Jazmín, 128, Monterrey, Nuevo León');
  // Compared with the count taken just before, because the second update had already tried to
  // empty the basket.
  expect(emptyings(backend)).toHaveLength(emptied);
});

test('a missing number comes into sight, and an update that succeeds late still empties the basket', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await standInMonterrey(page);
  await openProfile(page, backend);
  await tap(page, 'Cambiar la dirección');
  // Passes the real answer on, with the part that marks the house number renamed. The form then
  // opens with that field empty, though the place itself is found.
  await page.route('**/geocode/json*', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('street_number', 'premise') });
  });
  await tap(page, 'Utilizar mi ubicación actual');
  await confirm(page).tap();
  // Nothing has been scrolled here: the form itself must bring the message into view, and a ratio
  // of 1 demands all of it.
  await expect(words(page, 'Campo requerido')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Actualizar')).toBeDisabled();
  await picture(page, 'business-address-no-number');

  await field(page, 'No.exterior / local').fill('400');
  const release = await hold(page, '/shop-address');
  await tap(page, 'Actualizar');
  await shows(page, 'Falta un poco');
  await page.clock.fastForward(61_000);
  await readsOfLostConnection(page);
  await isAtRoute(page, 'FORM');
  await release();
  // No newer update has succeeded here, so the late success still has to empty the basket. The
  // screen does not change with it, which is why the backend is polled.
  await expect.poll(() => emptyings(backend)).toHaveLength(1);
  // The lost connection must not have made the app send the update a second time.
  expect(sent(backend, '/shop-address')).toHaveLength(1);
  await isAtRoute(page, 'FORM');
});

test('a profile that cannot be read after the change offers to try again', async ({ page, backend }) => {
  await standInMonterrey(page);
  await openProfile(page, backend);
  await tap(page, 'Cambiar la dirección');
  await tap(page, 'Utilizar mi ubicación actual');
  await confirm(page).tap();
  await field(page, 'No.exterior / local').fill('300');
  // Cuts off every read of the profile until the route is removed. It is set only after the
  // profile has opened, so that just the reads following the change fail, while the update itself
  // goes through.
  await page.route('**/shopkeepers/me', (route) => route.abort());
  await tap(page, 'Actualizar');
  await isAtRoute(page, 'DETAIL');
  await reads(page, 'Parece que no hay conexión a internet');
  await page.unroute('**/shopkeepers/me');
  await tap(page, 'Reintentar');
  await reads(page, 'Las Brisas, Calle Jazmín, 300, Monterrey, Nuevo León');
});

test('a refused location leads to its page, and from there to the menu', async ({ page, backend }) => {
  // An empty grant leaves the page without access to the location. The entry for the present
  // location then asks for permission instead, under other words.
  await page.context().grantPermissions([]);
  await openProfile(page, backend);
  await tap(page, 'Cambiar la dirección');
  await tap(page, 'Permitir servicios de ubicación');
  await shows(page, 'Permisos para Tolvek®');
  await picture(page, 'business-address-permission');
  await tap(page, 'Ahora no');
  await shows(page, '¡Lo sentimos!');
  await expect(button(page, 'Regresar')).toHaveCount(0);
  await picture(page, 'business-address-refused');
  await tap(page, 'Entendido');
  await expect(page.getByRole('tab', { name: 'Menú', selected: true })).toBeVisible();
  // The count includes hidden elements, so the page has to be gone and not merely covered by the
  // menu.
  await expect(page.getByText('¡Lo sentimos!')).toHaveCount(0);
});

test('a profile with long words, without its pencil, and one that cannot be placed', async ({ page, backend }) => {
  // Switched off before the app starts; the profile then has no button for changing the address.
  backend.world.flags.isChangeAddressVisible = false;
  const shop = backend.world.accountById('rosa')!.shop!;
  shop.name = 'Abarrotes, Cremería y Novedades de las Hermanas Treviño Garza';
  shop.address = { ...shop.address, street: 'Prolongación Paseo de las Jacarandas', city: 'San Nicolás de los Garza' };
  await openProfile(page, backend);
  await reads(page, 'Abarrotes / miscelánea');
  // The map is awaited first, since the missing button would prove nothing on a page that is still
  // loading.
  await expect(map(page)).toBeVisible();
  await expect(button(page, 'Cambiar la dirección')).toHaveCount(0);
  await picture(page, 'business-profile');

  await goBack(page);
  // Waits until the profile has really been closed, so that opening it again looks the address up
  // anew.
  await expect(page.getByTestId('map')).toHaveCount(0);
  backend.disturb('GET /geocode/json', { status: 200, body: { results: [] } });
  await tap(page, /^Mi negocio/);
  await answerAlert(page, NOT_FOUND);
  // An address that cannot be placed on the map costs only the map: the rest of the profile stays
  // readable.
  await reads(page, shop.name);
});
