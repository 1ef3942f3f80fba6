import { expect, type Page } from '@playwright/test';
import { accountAtLender } from '../../local-backend/services/credits';
import type { Backend } from '../../local-backend/startBackend';
import { formatPriceMarketplace } from '../../src/domain/money';
import {
  button,
  followLink,
  goBack,
  goHome,
  hold,
  isAtRoute,
  lose,
  openFromMenu,
  reads,
  readsOfLostConnection,
  sent,
  shows,
  SMALL_PHONE,
  tap,
  test,
  TOMAS,
} from '../walk';
import { look } from './verbs';

const card = (page: Page) => button(page, /Total a pagar/);
const site = (page: Page) => page.frameLocator('iframe');
const creditOfTomas = ({ world }: Backend) => accountAtLender(world, world.accountByPhone(TOMAS)!);

async function pay(page: Page, what: RegExp) {
  await site(page).getByRole('button', { name: what }).tap();
  await expect(site(page).getByText('Recibimos tu pago')).toBeVisible();
  await goBack(page);
}

test('a shop that is late pays what is overdue, then the rest', async ({ page, backend }) => {
  const { totalAmountToPayExpired, totalAmountToPayUpComing, latePaymentInterest } = creditOfTomas(backend).summary('');
  await goHome(page, backend, TOMAS);
  await openFromMenu(page, 'Mi préstamo');
  const owed = totalAmountToPayExpired + totalAmountToPayUpComing + latePaymentInterest!;
  await expect(card(page)).toContainText(formatPriceMarketplace(owed));
  await expect(card(page)).toContainText('VENCIDO');
  await tap(page, 'Pagos vencidos');
  await look(page, 'credit-overdue');

  const release = await hold(page, '/request-otp/');
  await card(page).dblclick();
  await expect(card(page)).toBeDisabled();
  await release();
  await expect(site(page).getByText('Paga tu crédito')).toBeVisible();
  expect(sent(backend, '/request-otp/')).toHaveLength(1);
  await look(page, 'payment-page');
  // It waits until the page is left.
  await followLink(page, 'tolvekmxapp://promotions');
  await pay(page, /Pagar lo vencido/);
  await shows(page, 'Ofertas');
  await goBack(page);
  await openFromMenu(page, 'Mi préstamo');

  await expect(card(page)).toContainText(formatPriceMarketplace(totalAmountToPayUpComing));
  await expect(card(page)).toContainText('LÍMITE');
  await expect(button(page, 'Pagos vencidos')).toHaveCount(0);
  await page.setViewportSize(SMALL_PHONE);
  await look(page, 'small-credit-upcoming');

  // The first authentication is still in the cache, and opens nothing any more.
  await lose(page, '/request-otp/', { times: 2 });
  await card(page).tap();
  await readsOfLostConnection(page);
  await card(page).tap();
  await pay(page, /Pagar todo/);
  await reads(page, '$ 0.00');
  await expect(card(page)).toHaveCount(0);

  await tap(page, 'Pagados');
  await button(page, 'Ver').first().tap();
  await isAtRoute(page, 'ORDER_DETAIL');
  await look(page, 'credit-order');
  await goBack(page);
  await shows(page, 'Desglose');
});

test('a credit that cannot be read says so, and leads back', async ({ page, backend }) => {
  await goHome(page, backend);
  await openFromMenu(page, 'Mi préstamo');
  await shows(page, 'Desglose');
  await expect(card(page)).toHaveCount(0);
  await look(page, 'credit-paid-up');
  await goBack(page);

  for (const failure of [{ status: 500 }, { status: 200, body: { transactions: [] }, always: true }]) {
    backend.disturb('GET /transaction/netsuite', failure);
    await openFromMenu(page, 'Mi préstamo');
    await shows(page, 'Lo sentimos');
    await expect(button(page, 'Regresar')).toHaveCount(0);
    await look(page, 'credit-error');
    await tap(page, 'Volver al inicio');
  }
});
