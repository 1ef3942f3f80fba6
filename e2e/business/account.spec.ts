/*
 * Drives a shopkeeper's account pages in a browser against a backend under the test's control: the
 * personal data with the photo, then the terminal page with its bank account and fiscal data, and
 * that same page for a shop without a terminal. Each test enters through `goHome` and reaches its
 * page by the menu or by direct navigation. Answers are held back, failed or cut off on purpose,
 * to check what stays on screen meanwhile. The steps inside a test build on one another, so moving
 * one changes the state that the later ones rely on.
 */
import { expect, type Page } from '@playwright/test';
import {
  bodies,
  button,
  ELENA,
  field,
  goBack,
  goHome,
  hold,
  isAtHome,
  isAtRoute,
  lose,
  openFromMenu,
  openScreen,
  pick,
  picture,
  reads,
  readsOfFailure,
  readsOfLostConnection,
  shows,
  tap,
  test,
  type,
  words,
} from '../walk';

/**
 * Several screens may hold a picture with this name at once; the last one in the document is
 * taken.
 */
const photo = (page: Page) => page.getByRole('img', { name: 'Foto' }).last();

/**
 * The wait for the file chooser begins before the tap, as the event could otherwise pass unheard.
 * The path is relative to the directory the tests run from.
 */
async function pickPhoto(page: Page, name: string) {
  const library = page.waitForEvent('filechooser');
  await tap(page, 'Editar mi foto');
  await (await library).setFiles(`src/assets/app/${name}.png`);
}

test('the personal data and the photo are changed', async ({ page, backend }) => {
  // Emptied before the app starts, so that it reads the account without them. These two blanks are
  // the two pending entries counted below.
  Object.assign(backend.world.accountById('rosa')!, { motherLastName: '', birthDate: '' });
  await goHome(page, backend);
  await openFromMenu(page, 'Mi cuenta');
  await reads(page, 'En Tolvek® desde Mayo 2021');
  await picture(page, 'business-account');
  await tap(page, /^Mis datos/);
  await expect(words(page, 'Pendiente por completar')).toHaveCount(2);

  await tap(page, 'Actualizar mis datos');
  await type(page, 'Apellido materno', 'Salinas');
  // The button that opens the form and the one that submits it bear the same words. This submit
  // comes with the birth date still empty, so the form has to stay open.
  await tap(page, 'Actualizar mis datos');
  await picture(page, 'business-personal-form');
  await tap(page, 'Fecha de nacimiento');
  const year = page.getByRole('slider', { name: 'Año' });
  await year.press('ArrowDown');
  // What counts is where the wheel comes to rest.
  await expect(year).toHaveAttribute('aria-valuetext', '2025');
  await tap(page, 'Aceptar');
  let answerRead = () => {};
  // A promise runs its executor at once, so `answerRead` is already the real resolver when the
  // form is submitted. The profile read after the save then stays unanswered until it is called.
  backend.disturb('GET /shopkeepers/me', { until: new Promise<void>((resolve) => (answerRead = resolve)) });
  await tap(page, 'Actualizar mis datos');

  // Nobody edits the former record.
  await isAtRoute(page, 'MY_PERSONAL_INFORMATION');
  await expect(page.getByRole('progressbar', { name: 'Cargando' })).toBeVisible();
  answerRead();
  await reads(page, '8 de Junio 2025');
  await reads(page, 'Salinas');

  // What is typed during a slow save would be lost when that ends.
  await tap(page, 'Actualizar mis datos');
  await isAtRoute(page, 'EDIT_PERSONAL_INFORMATION');
  const saved = await hold(page, '/me/profile');
  await tap(page, 'Actualizar mis datos');
  await goBack(page);
  await isAtRoute(page, 'MY_PERSONAL_INFORMATION');
  // Leaving the form does not end the save, so the way back into it stays shut until the held
  // request is let go.
  await expect(button(page, 'Actualizar mis datos')).toBeDisabled();
  await saved();
  await expect(button(page, 'Actualizar mis datos')).toBeEnabled();

  // The newest is stored last, however long the first one takes.
  const uploaded = () => bodies(backend, 'PUT /profile/image').map((body) => /filename="(\w+)/.exec(String(body))?.[1]);
  const release = await hold(page, '/profile/image');
  await pickPhoto(page, 'favicon');
  await pickPhoto(page, 'icon');
  // Gives the second upload time to start too early while the first is still held. Without the
  // pause, a wrong order could go unnoticed.
  await page.waitForTimeout(500);
  await release();
  // Each upload is known by the file name in its body: `filename="favicon.png"` yields `favicon`.
  // Both must arrive, in the order they were picked.
  await expect.poll(uploaded).toEqual(['favicon', 'icon']);
  await expect(photo(page)).toHaveAttribute('src', /^(blob|data):/);
  // Kept for comparison: after the lost upload of `splash`, the page must show this very source
  // and not the picture that was never stored.
  const first = (await photo(page).getAttribute('src'))!;
  await lose(page, '/profile/image');
  await pickPhoto(page, 'splash');
  await readsOfLostConnection(page);
  await expect(photo(page)).toHaveAttribute('src', first);

  // After a new start, opened on this page alone.
  await page.reload();
  await isAtHome(page);
  await openScreen(page, ['MY_ACCOUNT'], { initialScreen: 'MY_PERSONAL_INFORMATION' });
  // The reload discards the local blob or data source, so the picture now has to come from its
  // stored address.
  await expect(photo(page)).toHaveAttribute('src', /\/photos\/rosa/);
  await picture(page, 'business-personal');
  // Opened as the initial screen, the page has no account page beneath it, so going back leads
  // home.
  await goBack(page);
  await isAtHome(page);
});

test('the CLABE and the fiscal data are registered and seen on the terminal page', async ({ page, backend }) => {
  const [former, clabe] = ['123456100224466881', '002010077777777771'];
  await goHome(page, backend);
  await openScreen(page, ['MY_ACCOUNT'], { initialScreen: 'MY_TOLVEK_TERMINAL' });
  await reads(page, former);
  await picture(page, 'business-terminal');

  // Has to start on the terminal page, where the first tap opens the form; the last tap, on a
  // button with the same words, submits it. It does not wait for the outcome, so each caller can
  // check its own.
  const register = async () => {
    await tap(page, 'Registrar cuenta CLABE');
    await type(page, 'Cuenta CLABE', clabe);
    await type(page, 'Repita su cuenta CLABE', clabe);
    for (const name of [/^Declaro/, /^Acepto/]) await page.getByRole('checkbox', { name }).check();
    await tap(page, 'Registrar cuenta CLABE');
  };
  // Who has left hears of a failure, too.
  backend.disturb('POST /update-bank-account', { status: 500 });
  // The prepared 500 reaches the app only when `fail` is called, and by then the form has been
  // left.
  const fail = await hold(page, '/update-bank-account');
  await register();
  await goBack(page);
  await isAtRoute(page, 'MY_TOLVEK_TERMINAL');
  await fail();
  await readsOfFailure(page);
  await register();
  await shows(page, 'Actualizaste tus datos');
  await picture(page, 'business-terminal-success');
  backend.disturb('GET /tpv/rosa', { status: 429 });
  await tap(page, 'Continuar');
  await readsOfFailure(page);
  await expect(button(page, 'Reintentar')).toBeVisible();
  // While the terminal data cannot be read, the page may claim neither the old number nor that
  // there is none, as both would be false after the update.
  for (const untrue of [former, 'No se ha registrado']) await expect(words(page, untrue)).toHaveCount(0);
  const release = await hold(page, '/tpv/rosa');
  await tap(page, 'Reintentar');
  await expect(page.getByRole('progressbar', { name: 'Cargando' })).toBeVisible();
  await release();
  await reads(page, clabe);
  await reads(page, 'Aceptar');

  await tap(page, 'Registrar Datos Fiscales');
  await pick(page, 'Régimen Fiscal', /^626/);
  await field(page, 'RFC').fill('TEGR790314AB1');
  await field(page, 'Código Postal Fiscal').fill('64720');
  await tap(page, 'Guardar');
  await shows(page, 'Actualizaste tus datos');
  await goBack(page);
  for (const value of ['626', 'TEGR790314AB1', '64720']) await reads(page, value);
  await button(page, 'Registrar Datos Fiscales').scrollIntoViewIfNeeded();
  await picture(page, 'business-terminal-fiscal');
});

test('a shop without a terminal', async ({ page, backend }) => {
  await goHome(page, backend, ELENA);
  await openFromMenu(page, 'Mi cuenta');
  await tap(page, /^Mi terminal/);
  await reads(page, 'Ningún dispositivo vinculado');
  await reads(page, 'No Conectado');
  await expect(words(page, 'Sin fecha')).toHaveCount(2);
  await expect(words(page, 'No se ha registrado')).toHaveCount(4);
  // Having no terminal is an ordinary state, not a failure, so no alert may come up.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
