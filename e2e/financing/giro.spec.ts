import { expect, type Page } from '@playwright/test';
import { applications } from '../../local-backend/services/giro';
import type { Backend } from '../../local-backend/startBackend';
import {
  bodies,
  button,
  chooser,
  ELENA,
  enterCode,
  field,
  goBack,
  goHome,
  hold,
  HUGO,
  IRENE,
  isAtHome,
  lose,
  openScreen,
  pick,
  reads,
  readsOfFailure,
  readsOfLostConnection,
  sent,
  shows,
  SMALL_PHONE,
  tap,
  test,
  type,
} from '../walk';
import { look, turnBirthYear } from './verbs';

const PHONE = 'Verificar número celular';
const MAIL = 'Ingresa tu correo electrónico';
const MAIL_AGAIN = 'Confirma tu correo electrónico';
const RFC_PAGE = 'Válida tu RFC y agrega homoclave';

const stored = ({ world }: Backend, phone: string) => applications(world, world.accountByPhone(phone)!).prospect;

/** The address of a read begins like that of a save. */
const loseSave = (page: Page, times = 1) =>
  page.route(
    ({ pathname }) => pathname.endsWith('/onboarding'),
    (route) => route.abort(),
    { times },
  );

const offer = (page: Page) => button(page, 'Haz crecer tu negocio');

async function begin(page: Page) {
  await offer(page).tap();
  await tap(page, 'Me interesa');
}

test('an unknown applicant fills in everything over slow saves, leaves, and finds it again', async ({
  page,
  backend,
}) => {
  await page.clock.setFixedTime('2026-01-01T12:00:00-06:00');
  await goHome(page, backend, HUGO);
  await offer(page).tap();
  await reads(page, '$ 8,000.00');
  await expect(button(page, 'términos y condiciones')).toBeVisible();
  await look(page, 'giro-welcome');
  await tap(page, 'Me interesa');

  await expect(field(page, PHONE)).toHaveValue('81 1234 5672');
  await field(page, PHONE).fill('551234567');
  await tap(page, 'Enviar vía WhatsApp');
  await reads(page, 'Ingrese un número telefónico válido');
  await look(page, 'giro-phone');
  await field(page, PHONE).fill('5512345678');
  await tap(page, 'Enviar vía WhatsApp');
  await shows(page, 'Ingresa el código');
  await tap(page, 'Enviar vía SMS');
  await expect.poll(() => sent(backend, '/giro-otp/request')).toHaveLength(2);
  await enterCode(page, '0000');
  await reads(page, 'Código no válido');
  await look(page, 'giro-code');
  await tap(page, 'Borrar');
  await enterCode(page, '1234');

  await type(page, MAIL, 'hugo@tienda.example');
  await type(page, MAIL_AGAIN, 'hugo@tienda.exampl');
  await reads(page, 'El correo electrónico debe coincidir');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'giro-mail');
  await page.keyboard.type('e');
  // The press takes the focus, which starts a save; it lasts longer than the buttons wait for one.
  backend.disturb('PATCH /onboarding', { delay: 1000 });
  await button(page, 'Continuar').click({ delay: 600 });
  await shows(page, 'Datos del solicitante');
  const phoneNumber = '+525512345678';
  expect(bodies(backend, 'POST /giro-otp/')).toEqual([
    { phoneNumber, notificationChannel: 'WHATSAPP' },
    { phoneNumber, notificationChannel: 'SMS' },
    { phoneNumber, otp: '0000', notificationChannel: 'WHATSAPP' },
    { phoneNumber, otp: '1234', notificationChannel: 'WHATSAPP' },
  ]);

  await type(page, 'Primer Nombre', 'Hugo');
  const release = await hold(page, '/personal-info/onboarding');
  await type(page, 'Apellido paterno', 'Ñandú');
  await type(page, 'Apellido materno', 'Rey');
  await release();
  await page.keyboard.type('es');
  await tap(page, 'Continuar');
  await expect(page.getByText('Seleccione una opción').nth(1)).toBeInViewport({ ratio: 1 });
  await look(page, 'giro-personal');
  await pick(page, 'Género', 'Masculino');
  await pick(page, 'Estado civil', 'Union Libre');
  await tap(page, 'Continuar');

  await shows(page, RFC_PAGE);
  await pick(page, 'Nacionalidad', 'Mexicana');
  await turnBirthYear(page, -2);
  await expect(field(page, 'RFC')).toHaveValue(/^ÑARH\d{6}$/);
  await reads(page, 'Ingresa un texto válido');
  await field(page, 'RFC').fill('xarh9001');
  await reads(page, 'Ingrese un RFC válido');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'giro-rfc');
  await field(page, 'RFC').fill('xarh900101');
  await type(page, 'Homoclave', 'k72');
  await tap(page, 'Continuar después');
  await isAtHome(page);
  expect(stored(backend, HUGO)).toMatchObject({
    contact: { phone: phoneNumber, email: 'hugo@tienda.example' },
    firstName: 'Hugo',
    firstLastName: 'Ñandú',
    secondLastName: 'Reyes',
    maritalStatus: 'Union Libre',
    rfc: 'XARH900101K72',
  });

  await begin(page);
  await expect(field(page, PHONE)).toHaveValue('55 1234 5678');
  await tap(page, 'Enviar vía SMS');
  await enterCode(page, '1234');
  await expect(field(page, MAIL_AGAIN)).toHaveValue('hugo@tienda.example');
  await tap(page, 'Continuar');
  await expect(field(page, 'Apellido materno')).toHaveValue('Reyes');
  await tap(page, 'Continuar');
  await expect(field(page, 'RFC')).toHaveValue('XARH900101');
  await expect(field(page, 'Homoclave')).toHaveValue('K72');
});

test('every step has a way on when the connection drops', async ({ page, backend }) => {
  await page.setViewportSize(SMALL_PHONE);
  await lose(page, '/terms-of-service/', { times: 99 });
  await goHome(page, backend, ELENA);
  await expect(offer(page), 'without its terms').toBeVisible();
  await page.unrouteAll();
  const before = structuredClone(stored(backend, ELENA));
  const failsAndReturns = async () => {
    await shows(page, '¡Ups! Algo salió mal');
    await expect(button(page, 'Regresar')).toHaveCount(0);
    await tap(page, 'Reintentar');
  };
  await lose(page, '/netsuiteId/', { times: 2 });
  await begin(page);
  await button(page, 'Reintentar').tap({ trial: true });
  await look(page, 'small-giro-error');
  await goBack(page);
  await tap(page, 'Me interesa');

  await loseSave(page);
  await tap(page, 'Enviar vía SMS');
  await failsAndReturns();
  expect(sent(backend, '/giro-otp/')).toEqual([]);
  backend.disturb('POST /giro-otp/request', { status: 400, body: { code: 'COULD_NOT_SEND_ACCESS_CODE_SMS' } });
  await tap(page, 'Enviar vía SMS');
  await failsAndReturns();
  await reads(page, 'Could not send access code sms');
  await look(page, 'small-giro-phone');
  await tap(page, 'Enviar vía SMS');

  await lose(page, '/giro-otp/verify');
  await enterCode(page, '1234');
  await readsOfLostConnection(page);
  backend.disturb('POST /giro-otp/verify', { status: 429 });
  await tap(page, 'Reintentar');
  await readsOfFailure(page);
  await tap(page, 'Reintentar');
  await shows(page, 'Confirma tu correo');
  await goBack(page);
  await shows(page, PHONE);
  await tap(page, 'Enviar vía SMS');
  await enterCode(page, '1234');

  await shows(page, 'Confirma tu correo');
  await loseSave(page);
  await tap(page, 'Continuar después');
  await failsAndReturns();
  await tap(page, 'Continuar');

  const saves = () => bodies(backend, 'PATCH /onboarding') as { netsuiteId?: string }[];
  await expect.poll(() => saves().at(-1)?.netsuiteId, 'the opening save').toBeTruthy();
  await loseSave(page);
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  await tap(page, 'Continuar');

  await expect(chooser(page, 'Fecha de nacimiento')).toHaveText('14/03/1979');
  await expect(field(page, 'RFC')).toHaveValue('TRGE790314');
  await look(page, 'small-giro-rfc');
  await type(page, 'Homoclave', 'AB1');
  await loseSave(page, 99);
  await tap(page, 'Continuar después');
  await readsOfLostConnection(page);
  await page.unrouteAll();
  await tap(page, 'Continuar');
  await expect
    .poll(() => stored(backend, ELENA))
    .toEqual({ ...before, contact: { ...before.contact, phone: `+52${ELENA}` }, rfc: 'TRGE790314AB1' });
  await shows(page, RFC_PAGE);
});

test('nothing is saved before the record has come, and a stored RFC stays', async ({ page, backend }) => {
  await goHome(page, backend, IRENE);
  const before = structuredClone(stored(backend, IRENE));
  const release = await hold(page, '/netsuiteId/');
  await openScreen(page, ['FINANCES_GIRO', 'PERSONAL_INFORMATION']);
  await expect(button(page, 'Regresar')).toBeVisible();
  expect(sent(backend, 'PATCH')).toEqual([]);
  await release();
  await tap(page, 'Continuar');

  await expect(field(page, 'RFC')).toHaveValue('TEGI790314');
  // The wrong year, and back.
  for (const years of [0, -1, 1]) await turnBirthYear(page, years);
  await tap(page, 'Continuar después');
  await isAtHome(page);
  expect(stored(backend, IRENE)).toEqual(before);
});

test('going back and on during a slow save does not undo it', async ({ page, backend }) => {
  await goHome(page, backend, ELENA);
  await openScreen(page, ['FINANCES_GIRO', 'CONFIRM_MAIL']);
  await tap(page, 'Continuar');
  await expect.poll(() => sent(backend, 'PATCH'), 'the opening save').toHaveLength(2);

  const release = await hold(page, '/personal-info/onboarding');
  await field(page, 'Primer Nombre').fill('Helena');
  await field(page, 'Primer Nombre').blur();
  await goBack(page);
  await expect(field(page, 'Primer Nombre')).toHaveCount(0);
  await tap(page, 'Continuar');
  await release();
  await expect(field(page, 'Primer Nombre')).toHaveValue('Helena');
  await tap(page, 'Continuar después');
  await isAtHome(page);
  expect(stored(backend, ELENA).firstName).toBe('Helena');
});
