/*
 * Drives the start of the application against a local backend whose flags, required version and
 * failures each test arranges for itself. For failures at the start, a test signs in and disturbs
 * the backend before opening the page, because the first requests go out as soon as the
 * application runs. For failures during use, it waits for the home to settle, disturbs the backend
 * and then drops and restores the connection to provoke a new read. The outcome is judged by what
 * is on screen, by the alert dialogs and, in places, by the requests that the backend received.
 */
import { expect, type Page } from '@playwright/test';
import { COLORS } from '../../src/components/tokens/colors';
import { esMxLocale } from '../../src/texts/esMxLocale';
import {
  CARMEN,
  followLink,
  goHome,
  isAtHome,
  isAtRoute,
  open,
  picture,
  pressBackKey,
  setOffline,
  shows,
  signIn,
  tab,
  tap,
  test,
} from '../walk';

/**
 * In milliseconds, 86,400,000, so that a multiple can be added to `getTime()`.
 */
const DAY = 24 * 60 * 60_000;

/**
 * Words of the first walkthrough slide. Seeing them is how the tests below tell that someone is
 * signed out.
 */
const FIRST_SLIDE = 'tu lana para arriba';

/**
 * A locator looks the text up anew at each assertion, so the same call can serve for the panel
 * being there and being gone.
 */
const panel = (page: Page) => page.getByText('Parece que no hay conexión a internet');

test('a first start asks for versions and flags alone and leads to the walkthrough', async ({ page, backend }) => {
  await open(page, backend);
  await shows(page, FIRST_SLIDE);
  // The list is sorted because the two requests may arrive in either order. The comparison is
  // exact, so a third request, for instance one that needs an account, fails the test.
  expect(backend.sent().sort()).toEqual([
    'GET /core/meta/app-required-versions',
    'GET /marketplace-management/Stage/v1/environment-flags',
  ]);

  // The computed style names the family even when its file never arrived. Asking `document.fonts`
  // as well shows that the font was really loaded.
  await expect(page.getByRole('heading', { name: FIRST_SLIDE })).toHaveCSS('font-family', 'Poppins-Bold');
  const loadedFonts = () =>
    page.evaluate(() => [...document.fonts].filter(({ status }) => status === 'loaded').map(({ family }) => family));
  await expect.poll(loadedFonts).toContain('Poppins-Bold');
  // The colour is painted by the parent of the element that has the button role, hence the step
  // up.
  const surfaceOfButton = page.getByRole('button', { name: 'Siguiente' }).locator('..');
  await expect(surfaceOfButton).toHaveCSS('background-color', 'rgb(2, 119, 217)');
});

test('a signed-in start is drawn and asks for everything before any font or answer has come', async ({
  page,
  backend,
}) => {
  // The promise runs its callback at once, so `letThrough` is assigned before anything can call
  // it. The `!` only tells the compiler so.
  let letThrough!: () => void;
  const held = new Promise<void>((resolve) => (letThrough = resolve));
  let asked = 0;
  // Requests are counted before they are held, so `asked` grows although nothing is answered.
  // Fonts are held too but not counted.
  await page.route('**', async (route, request) => {
    if (request.resourceType() === 'xhr') asked++;
    if (['xhr', 'font'].includes(request.resourceType())) await held;
    await route.continue();
  });
  await signIn(page, backend);
  // Waiting for the load event could hang on the fonts held above, so the navigation counts as
  // done once the response is committed.
  await page.goto(`${backend.origin}/app`, { waitUntil: 'commit' });
  await expect(page.getByTestId('launch')).toBeVisible();
  // No answer has come yet, so a request that needed the answer to another one would be missing
  // and the count would stop short of nine.
  await expect.poll(() => asked).toBe(9);

  letThrough();
  await isAtHome(page);
});

test('the start leads a shop keeper without a shop to the registration', async ({ page, backend }) => {
  await signIn(page, backend, CARMEN);
  await open(page, backend);
  await expect(page.getByText(esMxLocale.welcomeBack.weLoveToHaveYouBack)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('maintenance and a version that is too old end the start', async ({ page, backend }) => {
  // A service that is down renews no session either: that is no lost connection.
  await signIn(page, backend, undefined, { accessHours: -1 });
  backend.disturb('POST /auth/refresh', { status: 503, body: '<html>', always: true });
  backend.world.requiredVersion = '2.0.0';
  // Both obstacles are set at once: the first start must show the maintenance, and the old version
  // may show only after the flag is cleared. This fixes which of the two comes first.
  backend.world.flags.isUnderMaintenance = true;
  await open(page, backend);
  await expect(page.getByText('Favor de intentar más tarde.')).toBeVisible();
  await picture(page, 'maintenance');

  backend.world.flags.isUnderMaintenance = false;
  await page.reload();
  await expect(page.getByText('Nueva versión disponible')).toBeVisible();
  await tap(page, esMxLocale.updateAvailable.buttonAction);
  // The request follows the tap with some delay, so the list is polled instead of read once.
  await expect.poll(() => backend.sent()).toContain('GET /site/play-store');
});

test('a session that has run out before the start ends with one word, and spares nobody the update', async ({
  page,
  backend,
}) => {
  // Access ended 48 hours ago and the renewal one hour ago, so this session cannot be continued by
  // any call.
  await signIn(page, backend, undefined, { accessHours: -48, refreshHours: -1 });
  await open(page, backend);
  await expect(page.getByRole('alertdialog')).toContainText('Tus credenciales han caducado');
  await picture(page, 'session-ended');
  await tap(page, 'OK');
  await shows(page, FIRST_SLIDE);
  // Several requests can fail for the same reason at a start. A second dialog after the first was
  // closed would be caught here.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  // The next start finds the same session.
  backend.world.requiredVersion = '2.0.0';
  // The version was raised before this reload, yet the dialog about the session still comes first
  // and the update follows once it is closed.
  await page.reload();
  await tap(page, 'OK');
  await expect(page.getByText('Nueva versión disponible')).toBeVisible();
});

/** What is on screen is read again when the connection is back. */
async function endsAtTheNextRead(page: Page) {
  // The caller must have disturbed the backend already, because the return of the connection sets
  // off the read that fails. Waiting for the panel makes sure the loss was noticed; two quick
  // switches might otherwise cause no read at all.
  await setOffline(page, true);
  await expect(panel(page)).toBeVisible();
  await setOffline(page, false);

  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Tus credenciales han caducado');
  await tap(page, 'OK');
  await expect(alert).toHaveCount(0);
  await shows(page, FIRST_SLIDE);
}

test('an account that is gone ends the same way', async ({ page, backend }) => {
  await goHome(page, backend);
  // The disturbance is meant for one request. A read left over from the start could use it up
  // before the connection is dropped.
  await page.waitForLoadState('networkidle');
  backend.disturb('GET /shopkeepers/me', { status: 404, body: { code: 'SHOPKEEPER_NOT_FOUND' } });
  await endsAtTheNextRead(page);
});

test('an account that only the renewal calls disabled is led to the sign-in', async ({ page, backend }) => {
  await signIn(page, backend);
  // The 401 alone looks like a spent token and leads to a renewal. Only the 403 of that renewal
  // carries the reason that the dialog must tell.
  backend.disturb('GET /shopkeepers/me', { status: 401, body: { code: 'UNAUTHORIZED' }, always: true });
  backend.disturb('POST /auth/refresh', { status: 403, body: { code: 'SHOPKEEPER_DISABLED' }, always: true });
  await open(page, backend);
  await expect(page.getByRole('alertdialog')).toContainText('La cuenta del usuario está deshabilitada');
  await tap(page, 'OK');
  await shows(page, FIRST_SLIDE);
});

test('a session that has run out while the application is used ends with a word', async ({ page, backend }) => {
  await signIn(page, backend);
  await open(page, backend);
  await isAtHome(page);
  // No request is under way while the weeks pass.
  await page.waitForLoadState('networkidle');

  // Counts from the clock of the backend's world, not from the machine's. Setting the system time
  // moves the page's dates without firing its timers, so the application learns of the change only
  // at the next read.
  const later = new Date(backend.world.now().getTime() + 40 * DAY);
  await page.clock.setSystemTime(later);
  backend.disturb('POST /auth/refresh', { status: 401, body: { code: 'UNAUTHORIZED' } });
  await endsAtTheNextRead(page);
  // Signing out must leave no key behind in the session storage.
  expect(await page.evaluate(() => Object.keys(sessionStorage))).toEqual([]);
});

test('a signed-in start without a connection waits, and its button asks for everything again', async ({
  page,
  backend,
}) => {
  await signIn(page, backend);
  backend.disturb('GET /', { lost: true, always: true });
  await open(page, backend);
  await tap(page, 'Reintentar');
  // The order matters: the panel has to go when the button is tapped and return when the attempt
  // fails. Checking only that it is visible would pass on the old panel.
  await expect(panel(page)).toBeHidden();
  await expect(panel(page)).toBeVisible();
  await picture(page, 'start-without-connection');

  backend.calm();
  // The flag is changed between two attempts, so the maintenance text can appear only if the
  // button asks for the flags again too.
  backend.world.flags.isUnderMaintenance = true;
  await tap(page, 'Reintentar');
  await expect(page.getByText('Favor de intentar más tarde.')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

// The 503 stays until the backend is calmed, while the 401 meets one request, so that a repeated
// read can succeed.
for (const { what, disturbance } of [
  { what: 'a service that is down', disturbance: { status: 503, body: '<html>', always: true } },
  { what: 'a spent token', disturbance: { status: 401, body: { code: 'UNAUTHORIZED' } } },
]) {
  test(`${what} at the start signs nobody out`, async ({ page, backend }) => {
    await signIn(page, backend);
    backend.disturb('GET /shopkeepers/me', disturbance);
    await open(page, backend);
    await isAtHome(page);
    // The name of the shop in the menu comes with the account, which needs an undisturbed answer
    // first.
    backend.calm();
    await tab(page, 'Menú').tap();
    await shows(page, 'Abarrotes Rosita');
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  });
}

test('a signed-in start on a phone that is offline goes on by itself when the connection is back', async ({
  page,
  backend,
}) => {
  await signIn(page, backend);
  backend.disturb('GET /', { lost: true, always: true });
  await open(page, backend);
  // The application must be running before the phone goes offline, or it could miss the change.
  await expect(page.getByTestId('launch')).toBeVisible();
  await setOffline(page, true);
  await expect(page.getByRole('button', { name: 'Reintentar' })).toBeVisible();

  // The backend has to answer again before the connection returns, since nobody taps the button in
  // this test.
  backend.calm();
  await setOffline(page, false);
  await isAtHome(page);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('what was typed is still there when the connection is back', async ({ page, backend }) => {
  const phone = page.getByRole('textbox', { name: 'Teléfono' });
  const bar = page.locator('meta[name="theme-color"]').first();
  await open(page, backend);
  await tap(page, 'Omitir');
  // `keyboard.type` writes to whatever has the focus, so the field must have it before the digits
  // are sent.
  await expect(phone).toBeFocused();
  await page.keyboard.type('811234');

  await setOffline(page, true);
  await expect(panel(page)).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(0);
  await expect(bar).toHaveAttribute('content', COLORS.PRIMARY[500]);
  // A natural width of zero means a picture that did not load. Being offline, the panel cannot
  // fetch its picture at this moment.
  await expect(page.getByRole('alert').locator('img')).not.toHaveJSProperty('naturalWidth', 0);
  // The keyboard has gone, and nothing reaches the field.
  await page.keyboard.type('9');
  await picture(page, 'offline');
  // The back key must not leave the form under the panel, which the value checked below would
  // reveal.
  await pressBackKey(page);

  await setOffline(page, false);
  // The six digits `811234` are shown as `81 1234`. The 9 typed behind the panel must not be among
  // them.
  await expect(phone).toHaveValue('81 1234');
  await expect(panel(page)).toBeHidden();
  await expect(bar).toHaveAttribute('content', COLORS.WHITE);
});

test('links open their place, at the start and while the application runs', async ({ page, backend }) => {
  await signIn(page, backend);
  await page.goto(`${backend.origin}/app?link=tolvekmxapp://promotions`);
  // The way leads through the home, as in the walk through all links.
  await expect(page.getByRole('heading', { name: 'Ofertas Tolvek' })).toBeVisible({ timeout: 20_000 });
  // The start took the link from the query with the application's own scheme; this one is a web
  // address with a further parameter, and arrives while the application runs.
  await followLink(page, 'https://tolvek.example/add_founds?from=mail');
  await isAtRoute(page, 'SERVICE_AND_CHARGES_ADD_FOUNDS');
});
