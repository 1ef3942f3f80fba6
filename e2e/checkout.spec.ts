import { expect, type Page } from '@playwright/test';
import { leaveInStock } from '../local-backend/catalogue';
import { productOf } from '../local-backend/sampleBaskets';
import type { Backend } from '../local-backend/startBackend';
import type { RecordedCall } from '../src/platform/kits/recorder';
import {
  backToBasket,
  bar,
  card,
  choose,
  enter,
  isInConfirmation,
  openBasket,
  orderButton,
  payCash,
  pressTwice,
  reads,
  SMALL_BASKET,
  toPaymentChoice,
  test,
} from './basket/checkout';
import { hold, isAtHome, lose, picture, readsOfLostConnection, sent, shows, tap, type } from './walk';

declare const recordedCalls: RecordedCall[];

const TOTAL = 31939;
const ORDER = '/v2/orders/';
const MAY_EXIST = 'No sabemos si tu pedido se registró. Revisa tus pedidos.';

async function atPaymentChoice(page: Page, backend: Backend, basket: Record<string, number> = SMALL_BASKET) {
  const shop = await openBasket(page, backend, basket);
  await toPaymentChoice(page);
  return shop;
}

async function atCode(page: Page, backend: Backend) {
  const shop = await atPaymentChoice(page, backend, { 41002: 40 });
  await choose(page, 'Paga en 15 días por');
  const button = await orderButton(page).innerText();
  await picture(page, 'basket-choice');
  await pressTwice(orderButton(page));
  await shows(page, 'Confirma tu compra');
  expect(sent(backend, '/rosa/propaga')).toHaveLength(1);
  return { ...shop, cents: Number(button.replace(/\D/g, '')) };
}

test('cash, from the basket to "Finalizar": a double tap orders once', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  await expect(orderButton(page)).toBeDisabled();
  await choose(page, 'Paga contra entrega');
  await expect(orderButton(page)).toHaveText('Confirmar pedido por $ 319.39');
  await pressTwice(orderButton(page));
  await isInConfirmation(page);
  await picture(page, 'basket-ordered');
  await tap(page, 'Finalizar');
  await isAtHome(page);

  expect(shop.orders()).toMatchObject([{ paymentMethod: 'CASH', withBill: false, prices: { finalPrice: TOTAL } }]);
  expect(new Date(shop.orders()[0]!.deliveryDate)).toEqual(new Date('2026-06-11T07:00:00-06:00'));
  expect(shop.lines()).toEqual({});
  const events = await page.evaluate(() => recordedCalls.map(({ args }) => String(args[0])));
  expect(events.filter((name) => /checkout$|purchase$|_txn$/.test(name))).toEqual([
    'af_initiated_checkout',
    'checkout',
    'begin_checkout',
    'purchase',
    'af_purchase',
    'marketplace_txn',
  ]);
});

test('while an order is under way no second goes out, and its end finds the person', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  const letGo = await hold(page, ORDER);
  await payCash(page, TOTAL);
  await backToBasket(page);
  await tap(page, 'Regresar');
  await enter(page);
  await toPaymentChoice(page);
  await expect(orderButton(page)).toHaveAttribute('aria-busy', 'true');
  await letGo();
  await isInConfirmation(page);
  expect(shop.orders()).toHaveLength(1);
});

test('an order that is accepted after the person has left empties the basket', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  const letGo = await hold(page, ORDER);
  await payCash(page, TOTAL);
  await backToBasket(page);
  await tap(page, 'Regresar');
  await letGo();
  await expect.poll(shop.lines).toEqual({});
  await isAtHome(page);
});

test('a refused order has failed; a lost one is looked for among the orders', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  backend.disturb(`POST ${ORDER}`, { status: 400 });
  await payCash(page, TOTAL);
  await reads(page, 'Por favor inténtalo más tarde.');
  await picture(page, 'basket-failed');
  await tap(page, 'Regresar al carrito');

  await toPaymentChoice(page);
  await lose(page, ORDER);
  await payCash(page, TOTAL);
  await reads(page, MAY_EXIST);
  await picture(page, 'basket-may-exist');
  expect([shop.orders(), shop.lines()]).toEqual([[], SMALL_BASKET]);
  await tap(page, 'Regresar al carrito');

  await toPaymentChoice(page);
  await lose(page, ORDER, { isDone: true });
  backend.disturb('DELETE /baskets/', { status: 500 });
  await payCash(page, TOTAL);
  await tap(page, 'OK');
  await isInConfirmation(page);
  expect(shop.orders()).toHaveLength(1);
});

test('after a minute of silence the order is not known, and its late answer counts', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  const letGo = await hold(page, ORDER);
  await payCash(page, TOTAL);
  await expect(orderButton(page)).toHaveAttribute('aria-busy', 'true');
  await page.clock.fastForward(61_000);
  await reads(page, MAY_EXIST);

  const letEmptyingGo = await hold(page, '/baskets/');
  const emptying = page.waitForRequest((request) => request.method() === 'DELETE');
  await letGo();
  await emptying;
  await page.clock.fastForward(61_000);
  await isInConfirmation(page);
  await letEmptyingGo();
  expect([shop.orders().length, shop.lines()]).toEqual([1, {}]);
});

test('stock that runs out at the last press leads back to the basket', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend, { 41001: 10, 41002: 40 });
  leaveInStock(backend.world, productOf(backend.world, '41001').productId, 0);
  leaveInStock(backend.world, productOf(backend.world, '41002').productId, 20);
  await payCash(page, 118100);
  await expect(card(page, '500 g')).toContainText('Sin inventario por el momento');
  await expect(card(page, '900 g')).toContainText('Tu selección inicial: 40');
  await expect(bar(page)).toContainText('$ 518.00');

  await toPaymentChoice(page);
  await payCash(page, 51800);
  await isInConfirmation(page);
  expect(shop.orders()).toMatchObject([{ prices: { finalPrice: 51800 }, orderItems: [{ quantity: 20 }] }]);
});

test('credit, with a wrong, a re-sent and the right code', async ({ page, backend }) => {
  const shop = await atCode(page, backend);
  await type(page, 'first-digit', '9999');
  await reads(page, 'Código no válido');
  await picture(page, 'basket-code');
  await tap(page, 'Borrar');
  await page.clock.runFor(31_000);
  await page.getByRole('link', { name: 'Volver a enviar WhatsApp' }).tap();
  await expect.poll(() => sent(backend, 'resend-confirmation-code')).toHaveLength(1);

  const letCodeGo = await hold(page, '/confirm');
  const letEmptyingGo = await hold(page, '/baskets/');
  await type(page, 'first-digit', '1234');
  await expect(page.getByRole('button', { name: 'Regresar' })).toHaveCount(0);
  await letCodeGo();
  await shows(page, 'Falta un poco');
  await picture(page, 'basket-finishing');
  await letEmptyingGo();
  await isInConfirmation(page);
  await tap(page, 'Finalizar');
  await isAtHome(page);

  const [order, ...others] = shop.orders();
  expect(order).toMatchObject({ paymentMethod: 'CREDIT', creditTransactionInfo: { totalAmount: 103600 } });
  expect(shop.cents).toBe(103600 + order!.creditTransactionInfo!.interests);
  expect([others, shop.lines(), sent(backend, '/confirm').length]).toEqual([[], {}, 2]);
});

for (const isDone of [false, true]) {
  test(`a code that is lost ${isDone ? 'after' : 'before'} it counted is never called wrong`, async ({
    page,
    backend,
  }) => {
    const shop = await atCode(page, backend);
    await lose(page, '/confirm', { isDone });
    await type(page, 'first-digit', '1234');
    await readsOfLostConnection(page);
    await expect(page.getByText('Código no válido')).toBeHidden();
    await pressTwice(page.getByRole('button', { name: 'Reintentar' }));
    await (isDone ? reads(page, MAY_EXIST) : isInConfirmation(page));
    if (isDone) await picture(page, 'basket-code-may-count');
    expect([shop.orders().length, sent(backend, '/confirm').length]).toEqual([1, isDone ? 2 : 1]);
  });
}

test('a blocked credit stands below the cash and tells why', async ({ page, backend }) => {
  await openBasket(page, backend, SMALL_BASKET, '8112345683');
  await toPaymentChoice(page);
  await expect(page.getByRole('radio').last()).toHaveAccessibleName(/Paga en 15 días/);
  await choose(page, 'Paga en 15 días');
  await reads(page, 'No disponible, regulariza tus pagos para seguir usándolo');
  await picture(page, 'basket-credit-blocked');
  await tap(page, 'Cerrar');
  await expect(page.getByText('No disponible')).toBeHidden();
  await expect(orderButton(page)).toBeDisabled();
});
