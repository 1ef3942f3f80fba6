/*
 * Drives the app in a browser from the welcome slides through phone number and code to the home, a
 * registration or a reactivation, against a local backend whose state and request log the tests
 * read directly. The helpers build on each other: askForCode goes through typeNumber, which opens
 * the app anew, and typeCode then relies on the code screen having focused its first field.
 * Request faults are set up with disturb, lose or hold before the tap that runs into them. The
 * closing checks compare what the page shows with what the backend received or stored.
 */
import { expect, type Page } from '@playwright/test';
import { sentCodes } from '../../local-backend/services/core';
import type { Backend } from '../../local-backend/startBackend';
import { token } from '../../local-backend/tokens';
import {
  bodies,
  button,
  CARMEN,
  doubleTap,
  events,
  field,
  goBack,
  hold,
  isAtHome,
  JULIAN,
  lose,
  MATEO,
  open,
  picture,
  readsOfFailure,
  readsOfLostConnection,
  recorded,
  ROSA,
  sent,
  setOffline,
  shows,
  standInMonterrey,
  swipe,
  tap,
  test,
  type,
} from '../walk';
import { registerShop } from './verbs';

/**
 * Must have no account when a test starts: the flows that use it expect a registration, and some
 * count exactly one account for it afterwards.
 */
const NOBODY = '8199990000';

const FIRST_SLIDE = 'tu lana para arriba';
const COME_BACK = '¡Nos encanta tenerte de vuelta!';

/** Into the field that the screen itself has focused. */
async function typeInto(page: Page, name: string, text: string) {
  // The keyboard types into whatever has focus, so this wait both checks the screen's own focus
  // and keeps the first keys from getting lost while a screen is still changing.
  await expect(field(page, name)).toBeFocused();
  await page.keyboard.type(text);
}
/**
 * The whole code is typed from the first field on, and the screen has to spread the digits. 1234
 * is the code that the backend accepts, 0000 serves as the wrong one.
 */
const typeCode = (page: Page, code = '1234') => typeInto(page, 'first-digit', code);

const unverified = (status = 401) => ({ status, body: { code: 'INVALID_TOKEN' } });

/** Tries again where a verification counts once and was used up, and asks for another code. */
async function retryInVain(page: Page, backend: Backend, request: string, status?: number) {
  backend.disturb(`POST ${request}`, unverified(status));
  await tap(page, 'Reintentar');
  await expect(page.getByText('El código expiró')).toBeVisible();
  // Earlier requests of the same test are in the log too, so the new one shows only as one more
  // than the count taken before the tap.
  const codes = sent(backend, '/access-requests').length;
  await tap(page, 'Enviar vía SMS');
  await expect.poll(() => sent(backend, '/access-requests')).toHaveLength(codes + 1);
  // Empties the code fields and has to leave the first one focused, because callers go straight on
  // with typeCode.
  await tap(page, 'Borrar');
}

/**
 * Starts at the slides each time, so a test may call it again halfway, provided that the app is
 * signed out by then.
 */
async function typeNumber(page: Page, backend: Backend, phoneNumber: string) {
  await open(page, backend);
  await tap(page, 'Omitir');
  await typeInto(page, 'Teléfono', phoneNumber);
}

async function askForCode(page: Page, backend: Backend, phoneNumber: string, channel = 'WhatsApp') {
  await typeNumber(page, backend, phoneNumber);
  await tap(page, `Enviar vía ${channel}`);
  await shows(page, `Introduce el código que te enviamos vía ${channel}`);
}

// The name serves as button label and, in upper case, as the value sent: "WhatsApp" becomes
// WHATSAPP.
for (const channel of ['WhatsApp', 'SMS']) {
  test(`a shop signs in by ${channel}`, async ({ page, backend }) => {
    await askForCode(page, backend, ROSA, channel);
    await expect(page.getByText('al número: 81 1234 5678')).toBeVisible();
    await typeCode(page);
    await isAtHome(page);

    const request = { phoneNumber: '+52 81 1234 5678', notificationChannel: channel.toUpperCase() };
    expect(bodies(backend, '/access-requests')).toMatchObject([request]);
    // Stricter than the check above it: toEqual allows no further field in the verification, while
    // toMatchObject lets the request for a code carry more. Both demand exactly one entry.
    expect(bodies(backend, '/access-verifications')).toEqual([{ ...request, accessCode: '1234' }]);
    expect(await events(page, /login|session_start/)).toEqual(['af_login', 'user_login', 'session_start']);
    expect(await recorded(page)).toContainEqual({ kit: 'braze', call: 'changeUser', args: ['201001'] });

    // The session has to come from storage after this, as nothing in the page's memory survives a
    // reload.
    await page.reload();
    await isAtHome(page);
  });
}

test('a phone whose clock is ahead signs in, and stays signed in', async ({ page, backend }) => {
  const { now } = backend.world;
  // Setting the backend 40 days back is the same as a phone 40 days ahead. The old function is
  // taken out first; calling backend.world.now() in here would call itself without end.
  backend.world.now = () => new Date(now().getTime() - 40 * 24 * 60 * 60_000);
  await askForCode(page, backend, ROSA);
  await typeCode(page);
  await isAtHome(page);
  await page.waitForLoadState('networkidle');
  await page.reload();
  await isAtHome(page);
  // The number covers sign-in and reload together. An app that held a token's expiry against the
  // phone's own clock would take every token for expired and refresh far more often.
  expect(sent(backend, '/auth/refresh')).toHaveLength(2);
});

test('a new shop comes all the way from the first slide to the home', async ({ page, backend }) => {
  await standInMonterrey(page);
  await open(page, backend);
  for (const title of [FIRST_SLIDE, 'Surte tu tienda']) {
    await shows(page, title);
    await tap(page, 'Siguiente');
  }
  await shows(page, 'Programa tu pedido');
  // Both taps land on the third slide's button, yet only one slide may go by. The event list at
  // the end would show a step that was skipped or logged twice.
  await doubleTap(button(page, 'Siguiente'));
  await shows(page, 'Lo llevamos');
  await tap(page, 'Continuar');
  await typeInto(page, 'Teléfono', NOBODY);
  await tap(page, 'Enviar vía WhatsApp');
  await typeCode(page);
  await shows(page, '¡Súper!');
  await shows(page, 'Validemos tu cobertura');
  await registerShop(page);
  await tap(page, 'Ok, comencemos');
  await isAtHome(page);

  expect(backend.world.accountByPhone(NOBODY)).toMatchObject({ shop: { name: 'La Victoria' } });
  // The pattern takes in "skip" as well, so equality with walktrough_step1 to walktrough_step4
  // also proves that no skip was logged.
  expect(await events(page, /walktrough|skip/)).toEqual([1, 2, 3, 4].map((step) => `walktrough_step${step}`));
});

test('going back finds the number as it was typed and the slide that was left', async ({ page, backend }) => {
  await open(page, backend);
  await shows(page, FIRST_SLIDE);
  await picture(page, 'sign-in-slide');
  await swipe(page.getByRole('heading', { name: FIRST_SLIDE }), { x: -220 });
  // Waits for the second slide's event, so that "Omitir" is pressed on slide two. That is the
  // slide to which going back must return at the end.
  await expect.poll(() => events(page, /walktrough/)).toHaveLength(2);
  await tap(page, 'Omitir');

  // Nine of the ten digits, so the number is refused on the phone itself: after two taps on
  // "Enviar vía SMS" the backend has seen one request.
  await typeInto(page, 'Teléfono', ROSA.slice(0, 9));
  await tap(page, 'Enviar vía SMS');
  await expect(page.getByText('Ingrese un número telefónico válido')).toBeVisible();
  await picture(page, 'sign-in-phone');
  await field(page, 'Teléfono').tap();
  await expect(field(page, 'Teléfono')).toBeFocused();
  await page.getByRole('heading', { name: 'Ingresa tu teléfono' }).tap();
  await expect(field(page, 'Teléfono')).not.toBeFocused();
  await tap(page, 'Borrar');
  await type(page, 'Teléfono', ROSA);
  await tap(page, 'Enviar vía SMS');
  await shows(page, 'Introduce el código');
  expect(sent(backend, '/access-requests')).toHaveLength(1);

  await goBack(page);
  await expect(field(page, 'Teléfono')).toHaveValue('81 1234 5678');
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'Surte tu tienda' })).toBeInViewport();
  expect(await events(page, /walktrough|skip|register_phone/)).toEqual([
    'walktrough_step1',
    'walktrough_step2',
    'skip_welcome',
    'register_phone',
  ]);
});

test('an expired code, or one whose answer was lost, costs no try; the third wrong one leads back to the phone number', async ({
  page,
  backend,
}) => {
  const isRefused = async (code: string, reason: string) => {
    await typeCode(page, code);
    await expect(page.getByText(reason)).toBeVisible();
    await picture(page, `sign-in-code-${code}`);
    await tap(page, 'Borrar');
    // The message has to be gone before the next code is typed. With the same reason twice in a
    // row, the old text would otherwise pass for the new refusal.
    await expect(page.getByText(reason)).toBeHidden();
  };
  await askForCode(page, backend, ROSA);
  // This is the backend's own record, so writing to it takes effect at once. An expiry of 0 lies
  // in the past, and Infinity makes the same code valid again without asking for another.
  const sentCode = sentCodes(backend.world).get(ROSA)!;
  sentCode.expiresAt = 0;
  await isRefused('1234', 'El código expiró');
  sentCode.expiresAt = Infinity;
  // With isDone the backend does its work and only the answer is lost. The code is therefore used
  // up there, and the retry reads as expired although the code was right.
  await lose(page, '/access-verifications', { isDone: true });
  await typeCode(page);
  await readsOfLostConnection(page);
  await tap(page, 'Reintentar');
  await expect(page.getByText('El código expiró')).toBeVisible();
  await tap(page, 'Borrar');
  // First of the three wrong tries: two are refused in place and the third ends the attempt. Had
  // the expired code or the lost answer counted, the limit would have been reached before the
  // third.
  await isRefused('0000', 'El código es incorrecto');
  await isRefused('0000', 'El código es incorrecto');
  await typeCode(page, '0000');
  await shows(page, 'Has excedido el número de intentos');
  await picture(page, 'sign-in-tries');

  await tap(page, 'Volver a introducir mi teléfono');
  await typeInto(page, 'Teléfono', ROSA);
  await expect(page.getByRole('button', { name: 'Regresar' })).toHaveCount(0);
  await tap(page, 'Enviar vía SMS');
  // A wrong code directly followed by the right one: the new code comes with its own tries, and
  // the three spent before do not weigh on it.
  await isRefused('0000', 'El código es incorrecto');
  await typeCode(page);
  await isAtHome(page);
});

test('the check carries the channel last asked for, while the words follow the first', async ({ page, backend }) => {
  const hasSent = async (codes: number) => {
    await expect.poll(() => sent(backend, '/access-requests')).toHaveLength(codes);
    // The request reaches the log before the page has its answer, so the spinner must go too
    // before the next tap.
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  };
  // Has to come before the app opens, so that the countdown for sending again runs on the replaced
  // clock and runFor can let 30 seconds pass at once.
  await page.clock.install();
  await askForCode(page, backend, ROSA, 'SMS');
  await tap(page, 'Enviar vía WhatsApp');
  await hasSent(2);
  await shows(page, 'te enviamos vía SMS');
  await type(page, 'first-digit', '0000');
  await tap(page, 'Borrar');

  await page.clock.runFor(30_000);
  await page.getByText('Volver a enviar SMS').tap();
  await hasSent(3);
  await type(page, 'first-digit', '1234');
  await isAtHome(page);

  const by = (...channels: string[]) => channels.map((notificationChannel) => ({ notificationChannel }));
  expect(bodies(backend, '/access-requests')).toMatchObject(by('SMS', 'WHATSAPP', 'SMS'));
  // The wrong 0000 was typed after the WhatsApp request and the right 1234 after the second SMS,
  // hence WHATSAPP, then SMS, although the heading spoke of SMS when both codes had been asked
  // for.
  expect(bodies(backend, '/access-verifications')).toMatchObject(by('WHATSAPP', 'SMS'));
});

for (const { role, heading } of [
  { role: 'SHOPKEEPER_DEMO', heading: 'Validemos tu cobertura' },
  { role: 'SHOPKEEPER', heading: '¡Qué gusto verte de nuevo!' },
] as const) {
  test(`a ${role} without a shop goes on with the registration`, async ({ page, backend }) => {
    // Changed before signing in, because the role decides which screen follows the code. The "as
    // const" above keeps the two roles as literal types for this assignment.
    backend.world.accountByPhone(CARMEN)!.role = role;
    await askForCode(page, backend, CARMEN);
    await typeCode(page);
    await shows(page, heading);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  });
}

test('a shop that waits for approval signs in to its home, and registers no second one', async ({ page, backend }) => {
  await askForCode(page, backend, JULIAN);
  await typeCode(page);
  await isAtHome(page);
});

test('a refused sign-in, a role that leads nowhere and an account that cannot be read are told of', async ({
  page,
  backend,
}) => {
  await askForCode(page, backend, ROSA);
  backend.disturb('POST /auth/login', { status: 401, body: { code: 'UNAUTHORIZED' } });
  await typeCode(page);
  await expect(page.getByRole('alertdialog')).toContainText('Tus credenciales han caducado');
  await tap(page, 'OK');
  await shows(page, FIRST_SLIDE);

  await askForCode(page, backend, ROSA);
  const accessToken = token({ role: 'SHOPKEEPER' }, backend.world.now(), 1);
  backend.disturb('POST /access-verifications', { status: 201, body: { accessToken } });
  await typeCode(page);
  await readsOfFailure(page);
  await expect(field(page, 'first-digit')).toBeEditable();

  // With "always" the fault stays until calm(), so the retry fails at reading the account this
  // time. The fault before it was used up by one answer.
  backend.disturb('GET /shopkeepers/me', { status: 500, always: true });
  await tap(page, 'Reintentar');
  await readsOfFailure(page);
  backend.calm();
  await tap(page, 'Reintentar');
  await isAtHome(page);
});

test('a disabled account may start again, or come back however often the connection drops', async ({
  page,
  backend,
}) => {
  await askForCode(page, backend, MATEO);
  await typeCode(page);
  await shows(page, COME_BACK);
  await tap(page, 'Volver a empezar');
  await shows(page, FIRST_SLIDE);
  expect(backend.world.accountByPhone(MATEO)!.disabled).toBe(true);

  await askForCode(page, backend, MATEO);
  await typeCode(page);
  // The first round loses the reactivation, the second lets it through and loses the login after
  // it. Both times the welcome-back screen must stay, so that "Continuar" can be pressed again.
  for (const request of ['/enable-account', '/auth/login']) {
    await shows(page, COME_BACK);
    await lose(page, request);
    await tap(page, 'Continuar');
    await readsOfLostConnection(page);
  }
  await picture(page, 'sign-in-reactivate');
  backend.disturb('POST /auth/login', { status: 401, body: { code: 'SHOPKEEPER_DISABLED' } });
  await tap(page, 'Continuar');
  await expect(page.getByRole('alertdialog')).toContainText('La cuenta del usuario está deshabilitada');
  await tap(page, 'OK');
  const answer = await hold(page, '/enable-account');
  const goOn = page.getByRole('button', { name: 'Continuar' });
  // The answer is held back, so the second click falls while the first request is still open and
  // must not send another.
  await goOn.dblclick();
  await expect(goOn).toHaveAttribute('aria-busy', 'true');
  await answer();
  await isAtHome(page);
  // The three are the second round of the loop, the try that met the refused login, and the double
  // click, which counts once. The first round's request was lost before it reached the backend.
  expect(sent(backend, '/enable-account')).toHaveLength(3);
  expect(sent(backend, '/enable-account').at(-1)).toContain(`/shopkeepers/+52${MATEO}/`);
  expect(bodies(backend, '/auth/login').at(-1)).toEqual({ phoneNumber: '+52 81 1234 5681' });
});

test("a disabled account that is refused at its code comes back by the next one, and opens nobody's shop", async ({
  page,
  backend,
}) => {
  const sendCodeToMateo = async () => {
    // Replaces the whole content, since the field may still hold Rosa's number after going back.
    await field(page, 'Teléfono').fill(MATEO);
    await tap(page, 'Enviar vía SMS');
    await typeCode(page);
  };
  await askForCode(page, backend, ROSA);
  // Rosa's code and login succeed and only the reading of her account fails, so her sign-in is
  // half done when Mateo takes over. Nothing left of it may open her shop for him.
  backend.disturb('GET /shopkeepers/me', { status: 500 });
  await typeCode(page);
  await readsOfFailure(page);
  await goBack(page);

  backend.disturb('POST /access-verifications', { status: 403, body: { code: 'SHOPKEEPER_DISABLED' } });
  await sendCodeToMateo();
  await shows(page, COME_BACK);
  // His code was refused outright, so there is no verification to sign in with. The way on is the
  // phone number and a second code, without an alert.
  await tap(page, 'Continuar');
  await shows(page, 'Ingresa tu teléfono');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.reload();
  await tap(page, 'Omitir');
  await sendCodeToMateo();
  await isAtHome(page);
  // Requests for baskets in general must be the same list as those for Mateo's, so one request for
  // another shop's basket fails the test.
  expect(sent(backend, '/baskets/')).toEqual(sent(backend, '/baskets/mateo'));
});

test('who starts again while a disabled account signs in stays signed out', async ({ page, backend }) => {
  await askForCode(page, backend, MATEO);
  await typeCode(page);
  await shows(page, COME_BACK);
  const answer = await hold(page, '/auth/login');
  // The wait is set up together with the tap so that the request cannot slip past it. Starting
  // again only matters here once the login is really under way.
  await Promise.all([page.waitForRequest('**/auth/login'), tap(page, 'Continuar')]);
  await tap(page, 'Volver a empezar');
  await shows(page, FIRST_SLIDE);
  await answer();
  // The late answer could have stored a session without showing it; the reload would bring that to
  // light.
  await page.reload();
  await shows(page, FIRST_SLIDE);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a connection that drops at every step of a sign-in costs nothing that was typed', async ({ page, backend }) => {
  const goesOffline = async () => {
    await setOffline(page, true);
    await expect(page.getByText('Parece que no hay conexión a internet')).toBeVisible();
    await setOffline(page, false);
  };
  await typeNumber(page, backend, ROSA);
  await goesOffline();
  await lose(page, '/access-requests');
  await tap(page, 'Enviar vía WhatsApp');
  await readsOfLostConnection(page);
  await tap(page, 'Enviar vía WhatsApp');
  // Only half of the code. The other half goes into the third field further down, so these two
  // digits must survive the outage and the lost SMS request.
  await typeCode(page, '12');
  await goesOffline();

  // A code that never left by SMS does not change the channel.
  await lose(page, '/access-requests');
  await tap(page, 'Enviar vía SMS');
  await readsOfLostConnection(page);

  await lose(page, '/access-verifications');
  await type(page, 'third-digit', '34');
  await readsOfLostConnection(page);
  await picture(page, 'sign-in-retry');
  await lose(page, '/auth/login', { isDone: true });
  await tap(page, 'Reintentar');
  await readsOfLostConnection(page);
  backend.disturb('GET /shopkeepers/me', { lost: true, always: true });
  await tap(page, 'Reintentar');
  await readsOfLostConnection(page);
  // The home does without them until they can be read.
  backend.calm();
  backend.disturb('GET /v2/menu-options', { lost: true, always: true });
  await tap(page, 'Reintentar');
  await isAtHome(page);

  // One entry, because the first verification never reached the backend and the later retries go
  // on from the step that failed instead of checking the code again.
  expect(bodies(backend, '/access-verifications')).toMatchObject([{ notificationChannel: 'WHATSAPP' }]);
  expect(await events(page, /user_login/)).toHaveLength(1);
});

test('a code that is sent after going back opens no screen', async ({ page, backend }) => {
  await typeNumber(page, backend, ROSA);
  const answer = await hold(page, '/access-requests');
  await tap(page, 'Enviar vía SMS');
  await goBack(page);
  await shows(page, FIRST_SLIDE);
  // The answer arrives when the phone screen has already been left. Had it still opened the code
  // screen, the event checked below would have been logged.
  await answer();
  await tap(page, 'Omitir');
  await shows(page, 'Ingresa tu teléfono');
  expect(await events(page, /register_authentication_code/)).toEqual([]);
});

for (const request of ['/access-verifications', '/auth/login', '/shopkeepers/me']) {
  test(`who gives up waiting for ${request} and takes another number stays with that one`, async ({
    page,
    backend,
  }) => {
    await askForCode(page, backend, ROSA);
    // Only Rosa's request may be caught: the second sign-in uses the same paths and has to get
    // through while hers is still waiting.
    const answer = await hold(page, request);
    await Promise.all([page.waitForRequest((one) => one.url().includes(request)), typeCode(page)]);
    await goBack(page);
    await field(page, 'Teléfono').fill(NOBODY);
    await tap(page, 'Enviar vía WhatsApp');
    await typeCode(page);
    await shows(page, '¡Súper!');
    await answer();
    await shows(page, 'Validemos tu cobertura');
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    await page.reload();
    // This heading belongs to an account without a shop, so the stored session is that of the new
    // number. Rosa's would have led to the home.
    await shows(page, '¡Qué gusto verte de nuevo!');
  });
}

const isRegistering = (page: Page) => shows(page, 'Validemos tu cobertura');
// In the first two rows the backend did its work and only the answer was lost, so the next code
// must find the existing account. In the third the request never arrived, so the next code has to
// create it.
for (const { phoneNumber, request, isDone, status, arrives } of [
  { phoneNumber: ROSA, request: '/auth/login', isDone: true, status: 401, arrives: (page: Page) => isAtHome(page) },
  { phoneNumber: NOBODY, request: '/auth/register', isDone: true, status: 403, arrives: isRegistering },
  { phoneNumber: NOBODY, request: '/auth/register', isDone: false, status: 401, arrives: isRegistering },
]) {
  test(`another code helps after a lost ${isDone ? 'answer to ' : ''}${request}, and makes no second account`, async ({
    page,
    backend,
  }) => {
    await askForCode(page, backend, phoneNumber);
    await lose(page, request, { isDone });
    await typeCode(page);
    await readsOfLostConnection(page);
    await retryInVain(page, backend, '/auth/login', status);
    // A service may refuse whoever has no account in the same words.
    if (!isDone) backend.disturb('POST /auth/login', unverified(status));
    await typeCode(page);
    await arrives(page);
    // Rosa has her account from the start and the unknown number gets one here, so one is right
    // for every row.
    expect(backend.world.accounts.filter((account) => account.phoneNumber === phoneNumber)).toHaveLength(1);
  });
}

test('a new account is created once, though request and answer get lost', async ({ page, backend }) => {
  await askForCode(page, backend, NOBODY);
  await lose(page, '/auth/register');
  await typeCode(page);
  await readsOfLostConnection(page);
  await retryInVain(page, backend, '/auth/register');
  await lose(page, '/auth/register', { isDone: true });
  await typeCode(page);
  await readsOfLostConnection(page);
  // Looking for an account would have used this code up.
  expect(sent(backend, '/auth/login')).toHaveLength(1);

  // A service that fails does not say that there is no account.
  backend.disturb('POST /auth/login', { status: 500 });
  // Now the retry does look for the account. The 500 must end in a message and not in a second
  // registration; the next retry then goes through with the account made before.
  await tap(page, 'Reintentar');
  await readsOfFailure(page);
  await tap(page, 'Reintentar');
  await shows(page, '¡Súper!');
  expect(backend.world.accounts.filter(({ phoneNumber }) => phoneNumber === NOBODY)).toHaveLength(1);
});
