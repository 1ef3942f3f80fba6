import { expect, type Page } from '@playwright/test';
import { credits } from '../../local-backend/services/credits';
import { next, openBasket } from '../basket/verbs';
import {
  bodies,
  button,
  chooser,
  enterCode,
  field,
  followLink,
  goBack,
  goHome,
  hold,
  isAtHome,
  isAtRoute,
  lose,
  LUCIA,
  noteOpenedAddresses,
  openFromMenu,
  openScreen,
  PILAR,
  pressBackKey,
  reads,
  readsOfFailure,
  readsOfLostConnection,
  recorded,
  sent,
  shows,
  SMALL_PHONE,
  tap,
  test,
} from '../walk';
import { look, turnBirthYear } from './verbs';

const banner = (page: Page) => page.getByRole('button', { name: 'Surte ahora, paga después' });
const name = (page: Page, index: number) => field(page, 'Nombre (s) y apellidos').nth(index);
const phone = (page: Page, index: number) => field(page, 'Teléfono').nth(index);

/** The events and screen views that the outside services were told, in order. */
const eventsAndScreens = async (page: Page, names: RegExp) =>
  (await recorded(page))
    .map(({ args: [name, params] }) => {
      const { screen_name, count } = (params ?? {}) as { screen_name?: string; count?: number };
      return screen_name ?? (count === undefined ? String(name) : `${String(name)} ${count}`);
    })
    .filter((name) => names.test(name));

test('a shop of group B applies, mistypes the code, and has its credit', async ({ page, backend }) => {
  await page.clock.install();
  const opened = await noteOpenedAddresses(page);
  await goHome(page, backend, PILAR);
  await banner(page).tap();
  await shows(page, '$ 20,000.00');
  await look(page, 'welcome-b');
  await tap(page, '¿Más información?');
  await expect(button(page, 'Entendido')).toBeInViewport({ ratio: 1 });
  await look(page, 'lender');
  await page.getByRole('link', { name: '81 5000 1234' }).tap();
  await tap(page, 'Entendido');
  await tap(page, 'Activar mi pago a plazo');

  await expect(chooser(page, 'Fecha de nacimiento')).toHaveText('14/03/1979');
  await field(page, 'Nombre (s)').fill('P');
  await reads(page, 'El campo es requerido');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'applicant');
  await tap(page, 'Aviso de Privacidad');
  await tap(page, 'Términos y Condiciones');
  expect(await opened()).toEqual([
    'https://wa.me/528150001234',
    expect.stringMatching(/privacy_agreement$/),
    expect.stringMatching(/terms_of_service$/),
  ]);
  await field(page, 'Nombre (s)').fill('María Pilar');
  await tap(page, 'Continuar');

  await shows(page, 'Referencias personales');
  await tap(page, 'Segunda referencia: elegir de mis contactos');
  await tap(page, 'Ana Robles');
  await expect(phone(page, 1)).toHaveValue('8123456701');
  await name(page, 1).fill('Ana Robles');
  await name(page, 0).fill('Luis Peña');
  await phone(page, 0).fill('8123456701');
  await expect(page.getByText('No se debe ingresar el mismo teléfono')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'references');
  await phone(page, 0).fill('525512345678');
  await tap(page, 'Continuar');

  await enterCode(page, '9999');
  await reads(page, 'Código no válido');
  await look(page, 'code');
  expect(bodies(backend, 'POST /verification')).toEqual([
    {
      name: 'María Pilar',
      lastNames: 'Treviño Garza',
      latitude: 25.6457,
      longitude: -100.3095,
      birthdate: '1979-03-14',
      contacts: [
        { fullName: 'Luis Peña', phoneNumber: '5512345678' },
        { fullName: 'Ana Robles', phoneNumber: '8123456701' },
      ],
      phoneNumber: `+52${PILAR}`,
    },
  ]);
  await page.clock.runFor(31_000);
  await page.getByRole('link', { name: 'Volver a enviar WhatsApp' }).tap();
  await tap(page, 'Borrar');
  const release = await hold(page, '/verification/');
  await enterCode(page, '1234');
  await expect(button(page, 'Regresar')).toHaveCount(0);
  await release();

  await shows(page, '¡Felicidades, surte ahora y paga después!');
  await reads(page, '$ 20,000.00');
  await page.clock.runFor(900);
  await look(page, 'approved');
  await tap(page, 'Comenzar a comprar');
  await isAtHome(page);
  expect(await eventsAndScreens(page, /^(clic_propagaOnb|propaga|bnpl)/)).toEqual([
    'bnpl_onboarding_start',
    'propaga_welcomePage_B',
    'propaga_LenderInfo',
    'clic_propagaOnb_continueTo_lenderInfo_b',
    'clic_propagaOnb_lenderInfo_back_B',
    'bnpl_onboarding_welcome',
    'clic_propagaOnb_continueTo_personalData_B',
    'propaga_personalData',
    'bnpl_onboarding_step1',
    'clic_propagaOnb_continueTo_References',
    'propaga_references',
    'bnpl_onboarding_step2',
    'clic_propagaOnb_continueTo_OTP',
    'propaga_OTP',
    'propagaOnb_OTP_error',
    'clic_propagaOnb_ReenviarOTP',
    'bnpl_onboarding_congrats',
    'propaga_congrats',
    'clic_propagaOnb_goShopping',
  ]);

  await shows(page, 'Categorías');
  await expect(banner(page)).toHaveCount(0);
  await openFromMenu(page, 'Mi préstamo');
  await reads(page, 'Ház compras hoy y págalas en 15 días.');
  await look(page, 'credit-unused');
  await page.getByText('Bebidas', { exact: true }).filter({ visible: true }).last().tap();
  await isAtRoute(page, 'CATEGORY_SEARCH');
});

test('a shop of group A gets through on a small phone and a connection that drops', async ({ page, backend }) => {
  await page.setViewportSize(SMALL_PHONE);
  await goHome(page, backend, LUCIA);
  await banner(page).tap();
  await isAtRoute(page, 'propaga_welcomePage_A');
  await look(page, 'small-welcome-a');
  await lose(page, '/info', { times: 2 });
  await tap(page, 'Activar mi pago a plazo');
  await expect(field(page, 'Nombre (s)')).toHaveValue('');
  await field(page, 'Nombre (s)').fill('Lucía');
  await goBack(page);
  await tap(page, 'Activar mi pago a plazo');
  await expect(field(page, 'Apellidos')).toHaveValue('Treviño Garza');
  await expect(button(page, 'Términos y Condiciones')).toBeInViewport({ ratio: 1 });
  await look(page, 'small-applicant');
  await tap(page, 'Continuar');

  await name(page, 0).fill('Beto Salinas');
  await tap(page, 'Primera referencia: elegir de mis contactos');
  await tap(page, 'Beto Salinas');
  await tap(page, '(81) 2345-6703');
  await reads(page, 'Ingrese un teléfono válido');
  await phone(page, 0).fill('8123456703');
  await name(page, 1).fill('Ana Robles');
  await phone(page, 1).fill('8123456701');
  await lose(page, '/verification');
  await tap(page, 'Continuar');
  await readsOfLostConnection(page);
  await expect(field(page, 'first-digit')).not.toBeEditable();
  await goBack(page);
  await tap(page, 'Continuar');

  await tap(page, '¿Qué es Propaga?');
  await expect(button(page, 'Entendido')).toBeInViewport({ ratio: 1 });
  await look(page, 'small-lender');
  await tap(page, 'Entendido');
  await lose(page, '/verification/');
  await enterCode(page, '9999');
  await readsOfLostConnection(page);
  await tap(page, 'Reintentar');
  await reads(page, 'Código no válido');
  await tap(page, 'Borrar');
  await lose(page, '/verification/', { isDone: true });
  await enterCode(page, '1234');
  await readsOfLostConnection(page);
  await expect(page.getByText('Código no válido')).toHaveCount(0);
  await look(page, 'small-code-lost');
  // The lender takes no code twice. Whether it has given the credit is then told by the shop's standing alone.
  const refuses = () => backend.disturb('PUT /verification/', { status: 400, body: { code: 'ACCESS_CODE_NOT_FOUND' } });
  refuses();
  backend.disturb('GET /get-amount-client/', { status: 200, body: {} });
  await tap(page, 'Reintentar');
  await reads(page, 'Código no válido');
  await tap(page, 'Borrar');
  refuses();
  await enterCode(page, '1234');
  await reads(page, '$ 5,200.00');
  await look(page, 'small-approved');
  await tap(page, 'Comenzar a comprar');
  await isAtHome(page);
  expect(await eventsAndScreens(page, /_back|inputsfilled|OTP_error|_A$/)).toEqual([
    'propaga_welcomePage_A',
    'clic_propagaOnb_continueTo_personalData_A',
    'propagaOnb_personaldata_inputsfilled 1',
    'clic_propagaOnb_personaldata_back',
    'clic_propagaOnb_continueTo_personalData_A',
    'clic_propagaOnb_continueTo_OTP_back',
    'clic_propagaOnb_lenderInfo_back_A',
    'propagaOnb_OTP_error',
    'propagaOnb_OTP_error',
  ]);

  await openFromMenu(page, 'Mis pedidos');
  await isAtRoute(page, 'misPedidos');
});

test('applied for from the checkout, a credit counts though the lender is silent and a link leads away', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await openBasket(page, backend, undefined, PILAR);
  await next(page, 'Dirección de envío');
  await next(page, 'Resumen de la compra');
  await banner(page).tap();
  await shows(page, '$ 20,000.00');
  await goBack(page);
  await shows(page, 'Resumen de la compra');
  await banner(page).tap();
  await tap(page, 'Activar mi pago a plazo');
  await expect(field(page, 'Nombre (s)')).not.toBeEmpty();
  await tap(page, 'Continuar');
  for (const [index, who] of ['Luis Peña', 'Ana Robles'].entries()) {
    await name(page, index).fill(who);
    await phone(page, index).fill(`551234567${index}`);
  }
  await tap(page, 'Continuar');

  await hold(page, '/verification/');
  const checked = page.waitForRequest(/\/verification\//);
  await enterCode(page, '1234');
  await checked;
  await pressBackKey(page);
  await page.clock.fastForward(31_000);
  await readsOfLostConnection(page);

  const release = await hold(page, '/verification/');
  await tap(page, 'Reintentar');
  await followLink(page, 'tolvekmxapp://promotions');
  await shows(page, 'Ofertas');
  await release();
  await goBack(page);
  await shows(page, 'Categorías');
  await expect(banner(page)).toHaveCount(0);
});

test('a credit that was given behind a failure can be asked for again, and is no longer offered', async ({
  page,
  backend,
}) => {
  const { world } = backend;
  await goHome(page, backend, LUCIA);
  await expect(banner(page)).toBeVisible();
  const { userId: propagaUserId } = credits(world, world.accountByPhone(LUCIA)!);
  await openScreen(page, ['FINANCES_PROPAGA', 'propaga_OTP'], { body: {}, propagaCreditData: { propagaUserId } });
  await page.route(
    /\/verification\/./,
    async (route) => route.fulfill({ response: await route.fetch(), status: 502, body: 'Bad gateway' }),
    { times: 1 },
  );
  await enterCode(page, '1234');
  await readsOfFailure(page);
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(page.getByText('Código no válido')).toHaveCount(0);
  await goBack(page);
  await shows(page, 'Categorías');
  await expect(banner(page)).toHaveCount(0);
});

test('an applicant under age is refused, and the lender hears nothing', async ({ page, backend }) => {
  backend.world.accountByPhone(LUCIA)!.birthDate = '2007-01-15T00:00:00.000Z';
  await goHome(page, backend, LUCIA);
  await banner(page).tap();
  await isAtRoute(page, 'propaga_welcomePage_A');
  await look(page, 'welcome-a');
  await tap(page, 'Activar mi pago a plazo');
  await turnBirthYear(page, 2);
  await tap(page, 'Continuar');
  await shows(page, '¡Lo sentimos!');
  await look(page, 'refused');
  await tap(page, 'Salir');
  await isAtHome(page);
  expect(await eventsAndScreens(page, /ageRestricted|step1/)).toEqual(['propaga_ageRestricted']);
  expect(sent(backend, '/verification')).toEqual([]);
});
