import { expect, type Page } from '@playwright/test';
import type { Backend } from '../local-backend/startBackend';
import { answerAsClient, registerShop, standInMonterrey } from './registerShop';
import { field, lose, open, readsOfLostConnection, sent, shows, signIn, tap, test, type } from './walk';

const CARMEN = '8112345680';

const picture = (page: Page, name: string) => page.screenshot({ path: `build/pictures/registration-${name}.png` });

/** Carmen has signed up, but has not registered her shop. */
async function askForZipCode(page: Page, backend: Backend) {
  await standInMonterrey(page);
  await signIn(page, backend, CARMEN);
  await open(page, backend);
  await tap(page, 'Reanudar');
  await shows(page, 'Validemos tu cobertura');
}

test('a client registers the shop, from the postal code to the home', async ({ page, backend }) => {
  await askForZipCode(page, backend);
  await registerShop(page);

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
  await askForZipCode(page, backend);
  await type(page, 'Código postal', '64720');
  await lose(page, '/zip-codes/');
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  await picture(page, 'failed');
  await tap(page, 'Reintentar');
  await tap(page, 'Comenzar registro');

  await lose(page, '/external/');
  await answerAsClient(page, 'MTY2001');
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  await tap(page, 'Continuar');

  await tap(page, 'Ingresar manualmente');
  await lose(page, '/place/autocomplete');
  const lostSearch = page.waitForEvent('requestfailed');
  await page.keyboard.type('jazmin 128');
  await lostSearch;
  await page.keyboard.press('Enter');
  const suggestion = page.getByRole('button', { name: 'Calle Jazmín 128' });
  await lose(page, '/geocode/');
  const lostPlace = page.waitForEvent('requestfailed');
  await suggestion.tap();
  await lostPlace;
  await lose(page, '/zip-codes/');
  await suggestion.tap();
  await readsOfLostConnection(page);
  await type(page, 'Número interior (opcional)', 'B');
  await lose(page, '/zip-codes/');
  await tap(page, 'Siguiente');
  await readsOfLostConnection(page);
  await expect(field(page, 'Número interior (opcional)')).toHaveValue('B');
  await tap(page, 'Siguiente');

  await type(page, 'Nombre de la tienda', 'La Victoria');
  await page.getByRole('combobox', { name: 'Giro de la tienda' }).tap();
  await page.getByRole('radio', { name: 'Panadería' }).tap();
  await lose(page, '/v1/companies', { isDone: true });
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  await lose(page, '/v1/auth/refresh');
  await tap(page, 'Reintentar');
  await readsOfLostConnection(page);
  await tap(page, 'Reintentar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  expect(sent(backend, '/v1/companies')).toHaveLength(1);
});
