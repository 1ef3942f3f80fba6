/*
 * Checks the pages that sell the terminal, and then components opened straight from the catalogue.
 * The first test follows one basket through two pages and compares the counts on screen with the
 * requests that the back end received. The second needs no shop: it opens stories by name and
 * checks dialogs on a small screen and the sums of a commission.
 */
import { expect } from '@playwright/test';
import {
  answer,
  goHome,
  lose,
  openScreen,
  openStory,
  picture,
  readsOfLostConnection,
  sent,
  shows,
  SMALL_PHONE,
  tap,
  test,
} from '../walk';

test('the terminal goes into the basket from both pages, and the second keeps one of it', async ({ page, backend }) => {
  const units = page.getByTestId('QuantityControllerUnits');
  await goHome(page, backend);
  await shows(page, 'Categorías');
  await openScreen(page, ['HOME', 'MARKETPLACE', 'POS_TERMINAL']);
  await shows(page, '¡Adquiere tu nueva Terminal Tolvek®!');
  await picture(page, 'terminal-benefits');
  await page.getByRole('heading', { name: 'Acepta todas las tarjetas' }).scrollIntoViewIfNeeded();
  await picture(page, 'terminal-benefits-middle');
  await tap(page, '¡Adquiérela ahora®!');
  await expect(page.getByRole('button', { name: 'Carrito, 1' })).toBeVisible();
  await picture(page, 'terminal-benefits-end');

  await tap(page, '¡Adquiérela ahora®!');
  await expect(page.getByRole('button', { name: 'Carrito, 2' })).toBeVisible();

  await lose(page, '/get-tpv');
  await openScreen(page, ['HOME', 'MARKETPLACE', 'BUY_TPV']);
  await tap(page, 'Reintentar');
  // The benefits page left two in the basket, by a POST and a PATCH. The second PATCH is this page
  // bringing the quantity down to one.
  await expect.poll(() => sent(backend, 'PATCH')).toHaveLength(2);
  await expect(units).toHaveText('1');
  await tap(page, 'Add product');
  await picture(page, 'terminal-buy');

  await lose(page, '/items/');
  await tap(page, 'Remove product');
  await readsOfLostConnection(page);
  await expect(units).toHaveText('1');
  // This time the removal is done and only its answer is lost, so "Agregar" must put the terminal
  // into the basket anew.
  await lose(page, '/items/', { isDone: true });
  await tap(page, 'Remove product');
  await readsOfLostConnection(page);
  await page.getByText('Contiene: 1 Terminal').scrollIntoViewIfNeeded();
  await tap(page, 'Agregar');
  await expect(page.getByRole('button', { name: /carrito/i })).toBeVisible();
  await picture(page, 'terminal-buy-added');
  const methods = sent(backend, '/items').map((request) => request.split(' ')[0]);
  // The DELETE is the removal that was carried out; the one lost earlier never arrived. "Add
  // product" at one unit adds no PATCH.
  expect(methods).toEqual(['POST', 'PATCH', 'PATCH', 'DELETE', 'POST']);
});

test('the catalogue shows what no screen brings up', async ({ page, catalogue }) => {
  await page.setViewportSize(SMALL_PHONE);
  await openStory(page, catalogue, 'TerminalDialogs');
  for (const [dialog, button] of [
    ['advertisement', 'Ya cuento con ella, ¡Vamos a cobrar!'],
    ['permissions', 'Permitir'],
    ['features', 'Encender'],
    ['bluetooth', 'Ahora no'],
  ] as const) {
    await tap(page, dialog);
    // The button must be within the small screen before it is tapped, since tapping would scroll
    // to it and hide a dialog that is too tall.
    await expect(page.getByRole('button', { name: button })).toBeInViewport();
    await picture(page, `terminal-dialog-${dialog}`);
    await answer(page, button);
  }
  await openStory(page, catalogue, 'CommissionBreakdowns');
  // The list fixes the number and order of the amounts as well. Each group of four ends in what is
  // left: 100.00 − 2.90 − 0.46 = 96.64, and 20.00 − 0.58 − 0.09 = 19.33.
  await expect(page.getByText(/^\$ /)).toHaveText(
    ['100.00', '2.90', '0.46', '96.64', '20.00', '0.58', '0.09', '19.33'].map((pesos) => `$ ${pesos}`),
  );
  await picture(page, 'terminal-commission');
});
