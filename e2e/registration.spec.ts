import { expect, type Page } from '@playwright/test';
import type { Backend } from '../local-backend/startBackend';
import { open, signIn, tap, test } from './walk';

const CARMEN = '8112345680';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const shows = (page: Page, heading: string | RegExp) =>
  expect(page.getByRole('heading', { name: heading })).toBeVisible();
const picture = (page: Page, name: string) => page.screenshot({ path: `build/pictures/registration-${name}.png` });

/** Carmen has signed up, but has not registered her shop. */
async function askForZipCode(page: Page, backend: Backend) {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 25.6457, longitude: -100.3095 });
  await signIn(page, backend, CARMEN);
  await open(page, backend);
  await tap(page, 'Reanudar');
  await shows(page, 'Validemos tu cobertura');
}

async function type(page: Page, name: string, text: string) {
  await field(page, name).tap();
  await page.keyboard.type(text);
}

async function answerAsClient(page: Page, clientNumber: string) {
  await page.getByRole('radio', { name: 'Sí' }).tap();
  await page.getByRole('checkbox', { name: 'Jueves' }).tap();
  await type(page, 'Número de cliente', clientNumber);
}

const sent = (backend: Backend, part: string) => backend.sent().filter((request) => request.includes(part));

test('a client registers the shop, from the postal code to the home', async ({ page, backend }) => {
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  await picture(page, 'zip-code');
  await tap(page, 'Continuar');
  await shows(page, '¡Listo!');
  await tap(page, 'Comenzar registro');

  await answerAsClient(page, 'mty2001');
  await tap(page, 'Continuar');
  await shows(page, 'Ingresa la dirección de tu negocio');
  await tap(page, 'Ingresar manualmente');
  await page.keyboard.type('jazmin 128');
  await tap(page, 'Calle Jazmín 128');

  await expect(field(page, 'Calle')).toHaveValue('Calle Jazmín');
  await expect(field(page, 'Delegación o municipio')).toHaveValue('Monterrey');
  await type(page, 'Número interior (opcional)', 'B');
  await tap(page, 'Siguiente');

  await shows(page, 'Conozcamos tu tienda');
  await type(page, 'Nombre de la tienda', 'La Victoria');
  await page.getByRole('combobox', { name: 'Giro de la tienda' }).tap();
  await page.getByRole('radio', { name: 'Cremería' }).tap();
  await tap(page, 'Continuar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  await picture(page, 'all-set');

  const [created] = backend.requests.filter(({ path }) => path.endsWith('/v1/companies'));
  expect(created!.body).toMatchObject({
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
  await tap(page, 'Ok, comencemos');
  await expect(page.getByText('BUY').or(page.getByText('Comprar')).first()).toBeVisible();
});

test('a postal code without coverage leads no further', async ({ page, backend }) => {
  await askForZipCode(page, backend);
  await tap(page, 'Continuar');
  await type(page, 'Código postal', '9700');
  await tap(page, 'Continuar');
  await expect(page.getByText('Introduce un código postal válido')).toBeVisible();
  await type(page, 'Código postal', '0');
  await tap(page, 'Continuar');
  await shows(page, 'Aún no hemos llegado');
  await expect(page.getByRole('button', { name: 'Whatsapp' })).toBeVisible();
  await picture(page, 'not-covered');
});

test('a client number that is taken can be mended or left out', async ({ page, backend }) => {
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  await tap(page, 'Continuar');
  await tap(page, 'Comenzar registro');
  await answerAsClient(page, 'MTY1001');
  await tap(page, 'Continuar');
  await expect(page.getByText('ya tiene una cuenta validada')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  await picture(page, 'client-number-taken');

  await type(page, 'Número de cliente', '0');
  await tap(page, 'Continuar');
  await expect(page.getByText('no es correcto')).toBeVisible();
  await field(page, 'Número de cliente').fill('MTY2001');
  await tap(page, 'Continuar');
  await shows(page, 'Ingresa la dirección de tu negocio');

  // Whoever leaves it out after all registers without it.
  await tap(page, 'Regresar');
  await tap(page, 'Omitir');
  await page.getByRole('dialog').getByRole('button', { name: 'Omitir' }).tap();
  await shows(page, 'Ingresa la dirección de tu negocio');
  await tap(page, 'Usa tu ubicación actual');
  await tap(page, 'Siguiente');
  await type(page, 'Nombre de la tienda', 'La Victoria');
  await page.getByRole('combobox', { name: 'Giro de la tienda' }).tap();
  await page.getByRole('radio', { name: 'Puesto' }).tap();
  await tap(page, 'Continuar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  expect(backend.requests.find(({ path }) => path.endsWith('/v1/companies'))!.body).toMatchObject({
    netsuiteExternalId: '',
  });
});

test('a button that is pressed while a field has the focus leads on once', async ({ page, backend }) => {
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  await tap(page, 'Cancelar');
  await shows(page, '¡Vuelve pronto!');
  await tap(page, 'Reanudar');
  backend.requests.length = 0;
  await type(page, 'Código postal', '64720');
  await tap(page, 'Continuar');
  await shows(page, '¡Listo!');
  expect(sent(backend, '/zip-codes/')).toHaveLength(1);
  await tap(page, 'Comenzar registro');

  backend.disturb('GET /external/', { delay: 500 });
  await answerAsClient(page, 'MTY2001');
  await page.getByRole('button', { name: 'Continuar' }).tap();
  await shows(page, 'Ingresa la dirección de tu negocio');
  expect(sent(backend, '/external/')).toHaveLength(1);
  await tap(page, 'Usa tu ubicación actual');
  await shows(page, 'Valida tu dirección');
  await tap(page, 'Regresar');
  await shows(page, '¿Ya eres cliente Tolvek®?');

  // The answer comes when the person has already said otherwise.
  backend.disturb('GET /external/', { delay: 1500 });
  await field(page, 'Número de cliente').tap();
  await page.getByRole('radio', { name: 'No' }).tap();
  await tap(page, 'Continuar');
  await shows(page, 'Ingresa la dirección de tu negocio');
  await tap(page, 'Cerrar');
  await picture(page, 'cancel');
  await tap(page, 'Entendido, salir');
  await shows(page, '¡Vuelve pronto!');
});

test('a connection that drops at every step costs nothing that was typed and creates one shop', async ({
  page,
  backend,
}) => {
  /** Here, since a browser repeats by itself what the server drops. */
  const lose = (part: string, { isDone = false } = {}) =>
    page.route(
      ({ pathname }) => pathname.includes(part),
      async (route) => {
        if (isDone) await route.fetch();
        await route.abort();
      },
      { times: 1 },
    );
  const readsOfIt = async () => {
    await expect(page.getByText('Error en la conexión a Internet.')).toBeVisible();
    await tap(page, 'OK');
  };
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  await lose('/zip-codes/');
  await tap(page, 'Continuar');
  await readsOfIt();
  await picture(page, 'failed');
  await tap(page, 'Reintentar');
  await tap(page, 'Comenzar registro');

  await lose('/external/');
  await answerAsClient(page, 'MTY2001');
  await tap(page, 'Continuar');
  await readsOfIt();
  await tap(page, 'Continuar');

  await tap(page, 'Ingresar manualmente');
  await lose('/place/autocomplete');
  const lostSearch = page.waitForEvent('requestfailed');
  await page.keyboard.type('jazmin 128');
  await lostSearch;
  await page.keyboard.press('Enter');
  const suggestion = page.getByRole('button', { name: 'Calle Jazmín 128' });
  await lose('/geocode/');
  const lostPlace = page.waitForEvent('requestfailed');
  await suggestion.tap();
  await lostPlace;
  await lose('/zip-codes/');
  await suggestion.tap();
  await readsOfIt();
  await type(page, 'Número interior (opcional)', 'B');
  await lose('/zip-codes/');
  await tap(page, 'Siguiente');
  await readsOfIt();
  await expect(field(page, 'Número interior (opcional)')).toHaveValue('B');
  await tap(page, 'Siguiente');

  await type(page, 'Nombre de la tienda', 'La Victoria');
  await page.getByRole('combobox', { name: 'Giro de la tienda' }).tap();
  await page.getByRole('radio', { name: 'Panadería' }).tap();
  await lose('/v1/companies', { isDone: true });
  await tap(page, 'Continuar');
  await readsOfIt();
  await lose('/v1/auth/refresh');
  await tap(page, 'Reintentar');
  await readsOfIt();
  await tap(page, 'Reintentar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  expect(sent(backend, '/v1/companies')).toHaveLength(1);
});
