/*
 * Checks how invoices are asked for, both with an order being placed and for one placed before.
 * The first three tests go through the basket, where a switch calls for a billing profile, and
 * look at how profiles are created, edited and read when answers are lost or late. The last opens
 * the billing screen of an existing order. All of them change the backend's flags, profiles or
 * orders through its own objects, and compare these with the page at the end.
 */
import { expect, type Page } from '@playwright/test';
import { placedOrders } from '../../local-backend/placedOrders';
import { billingProfiles } from '../../local-backend/services/coreBilling';
import { bar, isInConfirmation, next, openBasket, orderButton, test } from '../basket/verbs';
import {
  button,
  choose,
  chooser,
  field,
  fill,
  goBack,
  goHome,
  hold,
  isAtHome,
  lose,
  openScreen,
  pick,
  picture,
  pressBackKey,
  pressTwice,
  radio,
  reads,
  readsOfLostConnection,
  sent,
  shows,
  SMALL_PHONE,
  tap,
} from '../walk';

const invoiceSwitch = (page: Page) => page.getByRole('switch', { name: 'Solicitar factura' });

/** All but "Guardar". */
async function addCompany(page: Page) {
  await tap(page, 'Agregar perfil de facturación');
  // Comes first because the type of person decides which name fields the form has: a company has
  // one, a person has a first name and two surnames.
  await pick(page, 'Tipo de persona', 'Persona Moral');
  await fill(page, {
    'Correo electrónico': 'a@b.mx',
    'RFC con homoclave': 'ARO150612AB1',
    'Nombre o razón social': 'Otra',
    'Código postal': '64720',
  });
  await pick(page, 'Régimen fiscal', /General de Ley/);
  await pick(page, 'Motivo de facturación', /Gastos en general/);
}

async function placeOrder(page: Page) {
  await next(page, 'Resumen de la compra');
  await next(page, 'Selecciona un método de pago');
  await choose(page, 'Paga contra entrega');
  await orderButton(page).tap();
  await isInConfirmation(page);
}

test('a profile is created once, chosen and edited, and goes with the order', async ({ page, backend }) => {
  const { world } = backend;
  world.flags.showRequestInvoiceSwitch = true;
  // Empties the backend's own array in place; a new array would leave the backend with the old
  // profiles. The flag and this must be set before the basket opens.
  billingProfiles(world).length = 0;
  await openBasket(page, backend);
  await next(page, 'Dirección de envío');
  await invoiceSwitch(page).tap();
  await expect(bar(page)).toBeDisabled();
  // Set up before the form opens, so that the list of regimes is missing at first and has to be
  // fetched with "Reintentar" further down.
  await lose(page, '/fiscal-regimes', { times: 2 });
  await tap(page, 'Agregar perfil de facturación');

  await tap(page, 'Guardar');
  for (const message of [
    'Introduce tu email',
    'Introduce tu RFC',
    'Introduce el apellido materno',
    'Selecciona el régimen fiscal',
  ])
    await reads(page, message);
  // A malformed RFC and a name of blanks only: the second counts as empty and gets the same
  // message as a missing name.
  await fill(page, { 'RFC con homoclave': 'x', Nombre: '  ' });
  await reads(page, 'El formato del RFC es erróneo');
  await reads(page, 'Introduce tu nombre');
  await expect(button(page, 'Guardar')).toBeDisabled();
  await picture(page, 'invoices-profile-faults');
  expect(sent(backend, 'POST /billing-profiles')).toEqual([]);

  // Lower case and hyphens are accepted: tegr-790314-ab1 is offered as TEGR790314AB1 once it is
  // saved.
  await fill(page, {
    'Correo electrónico': 'rosa@tienda.mx',
    'RFC con homoclave': 'tegr-790314-ab1',
    Nombre: 'Rosa',
    'Apellido paterno': 'Peña',
    'Apellido materno': 'Ríos',
    'Código postal': '64720',
  });
  await chooser(page, 'Régimen fiscal').tap();
  await tap(page, 'Reintentar');
  await reads(page, 'Arrendamiento');
  await picture(page, 'invoices-regimes');
  await page.getByRole('button', { name: 'Plataformas Tecnológicas' }).tap();
  await pick(page, 'Motivo de facturación', /Depósitos en cuentas/);
  await button(page, 'Guardar').scrollIntoViewIfNeeded();
  await picture(page, 'invoices-profile');

  // Stored, but neither the answer nor the list arrives: the next save must find it.
  await lose(page, '/billing-profiles', { isDone: true, times: 3 });
  await pressTwice(button(page, 'Guardar'));
  await readsOfLostConnection(page);
  await expect(field(page, 'Apellido paterno')).toHaveValue('Peña');
  await tap(page, 'Guardar');
  await choose(page, 'TEGR790314AB1');
  // Exactly one profile, although "Guardar" was pressed twice and then once more after the
  // failure.
  expect(billingProfiles(world)).toMatchObject([{ fiscalRegime: '625', billingReason: 'D09' }]);
  await picture(page, 'invoices-switch');

  await tap(page, 'Edita el perfil de facturación Rosa');
  await pick(page, 'Tipo de persona', 'Persona Moral');
  await fill(page, { 'Nombre o razón social': 'Rosita, S.A.' });
  await lose(page, '/billing-profiles/');
  await tap(page, 'Guardar');
  await readsOfLostConnection(page);
  // Who does not wait for the answer finds no outdated profile to edit or to order with.
  const letGo = await hold(page, '/billing-profiles/');
  await tap(page, 'Guardar');
  await goBack(page);
  // While the answer is held back the old name stays chosen, but it can be neither edited nor
  // ordered with. Once the answer is released, the new name takes its place.
  await expect(radio(page, 'Rosa')).toBeChecked();
  await expect(bar(page)).toBeDisabled();
  await expect(button(page, /Edita el perfil/)).toHaveCount(0);
  await picture(page, 'invoices-profile-waits');
  await letGo();
  await expect(radio(page, 'Rosita, S.A.')).toBeChecked();

  // Only the answer is lost: found in the list, the profile counts as saved.
  await addCompany(page);
  await lose(page, '/billing-profiles', { isDone: true });
  await tap(page, 'Guardar');
  await expect(radio(page, 'ARO150612AB1')).toBeVisible();
  expect(billingProfiles(world)).toHaveLength(2);
  await placeOrder(page);
  // The order carries the edited profile and not the company added after it, so adding a profile
  // does not move the choice away.
  expect(placedOrders(world)[0]!.fiscalData).toMatchObject({
    socialReason: 'Rosita, S.A.',
    userExternalId: world.accountById('rosa')!.shop!.netsuiteId,
  });
});

test('a profile that is still being created holds up another, but for half a minute at most', async ({
  page,
  backend,
}) => {
  const profiles = billingProfiles(backend.world);
  backend.world.flags.showRequestInvoiceSwitch = true;
  // Cuts the list down to its first profile, which must exist.
  profiles.length = 1;
  await openBasket(page, backend);
  await next(page, 'Dirección de envío');
  await addCompany(page);
  // Never released in this test, so the creation stays open until the app itself stops waiting.
  await hold(page, '/billing-profiles');
  await tap(page, 'Guardar');
  // Set up before going back, so that the answer cannot be missed. The question mark in the
  // pattern picks the reading of the list, which has a query, and not the creation.
  const list = page.waitForResponse(/billing-profiles\?/);
  await goBack(page);
  await list;
  const add = button(page, 'Agregar perfil de facturación');
  await expect(add).toHaveAttribute('aria-busy', 'true');
  // Just past the half minute, without waiting for it.
  await page.clock.fastForward(31_000);
  await readsOfLostConnection(page);
  await expect(add).toBeEnabled();
});

test('profiles that could not be read are asked for again; with the switch off the order carries none', async ({
  page,
  backend,
}) => {
  backend.world.flags.showRequestInvoiceSwitch = true;
  await page.setViewportSize(SMALL_PHONE);
  await openBasket(page, backend);
  await next(page, 'Dirección de envío');
  await expect(invoiceSwitch(page)).toBeChecked();
  await expect(bar(page)).toBeDisabled();
  await expect(radio(page, 'TEGR790314AB1')).toBeInViewport();
  await expect(radio(page, 'Llega gratis')).toBeInViewport();
  await picture(page, 'invoices-small-switch');
  await choose(page, 'Abarrotes Rosita');
  await expect(bar(page)).toBeEnabled();
  await expect(button(page, 'Agregar perfil de facturación')).toHaveCount(0);
  await invoiceSwitch(page).tap();
  // Lost while the switch is off, because turning it on again is what reads the profiles anew. The
  // profile chosen before must still be chosen after the retry.
  await lose(page, '/billing-profiles', { times: 2 });
  await invoiceSwitch(page).tap();
  await tap(page, 'Reintentar');
  await expect(radio(page, 'Abarrotes Rosita')).toBeChecked();
  await invoiceSwitch(page).tap();
  await placeOrder(page);
  expect(placedOrders(backend.world)[0]!.fiscalData).toBeUndefined();
});

test('the invoice of a placed order is requested at the second try', async ({ page, backend }) => {
  // Looks for an order of Rosa's without an invoice and keeps the backend's own object, so that
  // withBill can be read from it at the end.
  const placed = placedOrders(backend.world).find(({ order }) => order.shopOwnerId === 'rosa' && !order.withBill)!;
  await goHome(page, backend);
  await openScreen(page, ['BILLING'], { orderId: placed.order.orderId });
  await expect(field(page, 'RFC')).toHaveValue('TEGR790314AB1');
  await fill(page, { RFC: '' });
  // Sends the click directly, without Playwright's wait for the button to be visible, enabled and
  // uncovered.
  await button(page, 'Solicitar factura').dispatchEvent('click');
  await reads(page, 'Introduce tu RFC');
  await fill(page, { 'Nombre o razón social': '  ', RFC: 'TEGR' });
  await field(page, 'RFC').blur();
  await reads(page, 'Introduce tu nombre o razón social');
  await reads(page, 'El formato del RFC es erróneo');
  await picture(page, 'invoices-form-faults');
  expect(sent(backend, '/fiscal-data')).toEqual([]);

  await fill(page, { 'Nombre o razón social': 'Rosa Peña', RFC: 'TEGR790314AB1' });
  await pick(page, 'Tipo de facturación', 'Persona Física');
  await pick(page, 'Uso de la factura', /G02/);
  await expect(chooser(page, 'Tipo de facturación')).toContainText('Persona Física');
  await picture(page, 'invoices-form');
  // Fails only the change to the order; reads under the same path go on. The first try thus gets
  // as far as sending the fiscal data, which is why two such requests are counted at the end.
  await page.route(/\/orders\/rosa\//, (route) =>
    route.request().method() === 'PATCH' ? route.abort() : route.continue(),
  );
  await tap(page, 'Solicitar factura');
  await shows(page, '¡No eres tú, somos nosotros!');
  await picture(page, 'invoices-error');
  await page.unrouteAll();
  await tap(page, 'Reintentar');
  await shows(page, '¡Factura Solicitada!');
  await picture(page, 'invoices-success');
  // Back from the success screen must lead home and not into the form that was just sent.
  await pressBackKey(page);
  await isAtHome(page);
  expect(placed.order.withBill).toBe(true);
  expect(sent(backend, '/fiscal-data')).toHaveLength(2);
});
