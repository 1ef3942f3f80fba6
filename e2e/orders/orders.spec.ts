import { expect, type Page } from '@playwright/test';
import { deliveryReviews } from '../../local-backend/services/afterSales';
import { basketLines } from '../../local-backend/services/baskets';
import { placedOrders } from '../../local-backend/placedOrders';
import type { Backend } from '../../local-backend/startBackend';
import { inState } from '../../samples/orders';
import { formatPriceMarketplace } from '../../src/domain/money';
import { enter, isInConfirmation, openBasket, orderButton, test, toPaymentChoice } from '../basket/verbs';
import {
  button,
  choose,
  goBack,
  goHome,
  isAtHome,
  isAtRoute,
  lose,
  LUPITA,
  NORA,
  open,
  openFromMenu,
  openScreen,
  picture,
  pressBackKey,
  pressTwice,
  reads,
  readsOfLostConnection,
  sent,
  shows,
  tap,
  type,
} from '../walk';

const cards = (page: Page) => button(page, /Estatus del pedido/);
const ofRosa = ({ world }: Backend) => placedOrders(world).filter(({ order }) => order.shopOwnerId === 'rosa');

async function openList(page: Page) {
  await openFromMenu(page, 'Mis pedidos');
  await shows(page, 'Mis pedidos');
}
async function openOrder(page: Page, index: number) {
  await cards(page).nth(index).tap();
  await shows(page, 'General');
}
async function back(page: Page) {
  await goBack(page);
  await isAtRoute(page, 'misPedidos');
}
async function cancel(page: Page) {
  await tap(page, 'Cancelar pedido');
  await tap(page, 'Sí, cancelar pedido');
}

test('orders of every state, page by page, and the delivery word sent once', async ({ page, backend }) => {
  await goHome(page, backend);
  delete ofRosa(backend)[9]!.order.deliveryDate;
  await openList(page);
  await expect(cards(page).first()).toContainText('08 de Junio 2026');
  await picture(page, 'orders-list');
  await cards(page)
    .nth(9)
    .evaluate((card) => card.scrollIntoView());
  await expect.poll(() => cards(page).count()).toBeGreaterThan(10);
  const states = [
    [0, /Estamos validando/],
    [2, /Estamos preparando/],
    [3, /esta en camino/],
    [5, 'Pedido cancelado'],
    [6, 'Motivo: La tienda estaba cerrada'],
    [9, /ha sido entregado/],
  ] as const;
  for (const [index, words] of states) {
    await openOrder(page, index);
    await reads(page, words);
    await expect(button(page, /Reenviar/)).toHaveCount(0);
    await picture(page, `orders-detail-${index}`);
    await back(page);
  }

  const other = ofRosa(backend)[3]!;
  other.order = { ...other.order, paymentMethod: 'CREDIT' };
  await openOrder(page, 4);
  await pressTwice(button(page, 'Reenviar palabra clave'));
  await expect(button(page, /Reenviar palabra clave 00:\d\d/)).toBeDisabled();
  await button(page, /Reenviar/).scrollIntoViewIfNeeded();
  await picture(page, 'orders-resend');
  await back(page);
  await openOrder(page, 3);
  await expect(button(page, /Reenviar palabra clave 00:\d\d/)).toBeDisabled();
  await page.clock.runFor(32_000);
  await expect(button(page, /Reenviar palabra clave$/)).toBeEnabled();
  expect(sent(backend, '/delivery-word/')).toEqual([expect.stringContaining(ofRosa(backend)[4]!.order.orderId)]);
});

test('a list that could not be read is not an empty one', async ({ page, backend }) => {
  await goHome(page, backend, LUPITA);
  await shows(page, 'Categorías');
  await page.route(/\/orders\?/, (route) => route.abort(), { times: 1 });
  await openList(page);
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(page.getByText('Aún no tienes pedidos')).toHaveCount(0);
  await page.route(/\/orders\?/, (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await tap(page, 'Reintentar');
  await tap(page, 'OK');
  await tap(page, 'Reintentar');
  await shows(page, 'Aún no tienes pedidos');
  await picture(page, 'orders-none');
  await page.getByText('Bebidas').last().tap();
  await expect(page.getByRole('heading', { name: 'Aún no tienes pedidos' })).toBeHidden();
});

test('cancellations: done, refused, and without an answer', async ({ page, backend }) => {
  await openBasket(page, backend);
  await toPaymentChoice(page);
  await choose(page, 'Paga contra entrega');
  await orderButton(page).tap();
  await isInConfirmation(page);
  await open(page, backend);
  await isAtHome(page);
  await openList(page);
  await openOrder(page, 0);
  await tap(page, 'Cancelar pedido');
  await shows(page, '¡Ups!');
  await picture(page, 'orders-cancel-question');
  await pressTwice(button(page, 'Sí, cancelar pedido'));
  await shows(page, 'Lo hecho, hecho está');
  await picture(page, 'orders-cancel-result');
  await tap(page, 'Continuar');
  await reads(page, 'Pedido cancelado');
  await back(page);
  await expect(cards(page).first()).toContainText('Cancelado');
  expect(sent(backend, 'DELETE /gateway/orders')).toHaveLength(1);

  await openOrder(page, 1);
  const gone = ofRosa(backend)[1]!;
  gone.order = inState(gone.order, 'IN_DELIVERY');
  await cancel(page);
  await tap(page, 'OK');
  await expect(button(page, /^Cancelar pedido/)).toBeHidden();
  await back(page);

  await openOrder(page, 2);
  const { orderId } = ofRosa(backend)[2]!.order;
  await lose(page, orderId);
  await cancel(page);
  await readsOfLostConnection(page);
  await expect(button(page, /^Cancelar pedido/)).toBeEnabled();
  await lose(page, orderId, { isDone: true });
  await cancel(page);
  await readsOfLostConnection(page);
  await reads(page, 'Pedido cancelado');
  await back(page);
  await expect(cards(page).nth(2)).toContainText('Cancelado');
});

test('an order opened from elsewhere is ordered again, and the list below the checkout has the new one', async ({
  page,
  backend,
}) => {
  const { orderId, orderItems } = ofRosa(backend)[0]!.order;
  await goHome(page, backend);
  await shows(page, 'Categorías');
  await lose(page, orderId, { times: 2 });
  await openScreen(page, ['HOME', 'ORDERS', 'ORDER_DETAIL'], { orderId });
  await tap(page, 'Reintentar');
  await tap(page, /Ver\s+detalle/);
  await shows(page, 'Artículos comprados');
  await picture(page, 'orders-products');
  await lose(page, 'batch');
  await tap(page, 'Añadir productos al carrito');
  await readsOfLostConnection(page);
  await expect(button(page, 'Añadir productos al carrito')).toBeEnabled();
  await pressTwice(button(page, 'Añadir productos al carrito'));
  const quantities = (lines: typeof orderItems = []) =>
    lines.map(({ product, quantity }) => `${product.productId} ${quantity}`).sort();
  await expect.poll(() => quantities(basketLines(backend.world).get('rosa'))).toEqual(quantities(orderItems));
  await tap(page, 'Cerrar');
  await isAtRoute(page, 'ORDER_DETAIL');
  await goBack(page);
  await isAtHome(page);

  await openList(page);
  await openOrder(page, 0);
  await tap(page, orderItems[0]!.product.name);
  await shows(page, orderItems[0]!.product.name);
  await shows(page, 'Descripción');
  await enter(page);
  await toPaymentChoice(page);
  await choose(page, 'Paga contra entrega');
  await orderButton(page).tap();
  await isInConfirmation(page);
  await pressBackKey(page);
  await shows(page, 'Descripción');
  await goBack(page);
  await isAtRoute(page, 'ORDER_DETAIL');
  await back(page);
  for (const [index, { order }] of ofRosa(backend).slice(0, 3).entries())
    await expect(cards(page).nth(index)).toContainText(formatPriceMarketplace(order.prices.finalPrice));
});

test('a delivery is rated with a comment', async ({ page, backend }) => {
  await goHome(page, backend, NORA);
  await reads(page, 'Entregado el 06 de junio 2026');
  await expect(button(page, 'Enviar')).toBeDisabled();
  await choose(page, 'Buena');
  await choose(page, 'Trato amable');
  await choose(page, 'Mala');
  await choose(page, 'Aún no lo recibo');
  await page.getByRole('link', { name: 'Escribir comentario' }).tap();
  const comments = 'Me dijeron que llegaba el jueves y sigo esperando mi pedido';
  await type(page, 'Escribir comentario', comments);
  await reads(page, '59/280');
  await picture(page, 'orders-review-comment');
  // As a link does.
  await openScreen(page, ['HOME', 'MARKETPLACE', 'AMOUNTS']);
  await expect(page.getByText('59/280')).toHaveCount(0);
  await pressBackKey(page);
  await reads(page, '59/280');
  await tap(page, 'Guardar');
  await reads(page, `${comments.slice(0, 47)}...`);
  await picture(page, 'orders-review');
  await pressTwice(button(page, 'Enviar'));
  await reads(page, '¡Gracias por tus comentarios!');
  await isAtHome(page);
  await picture(page, 'orders-review-thanks');
  expect(deliveryReviews(backend.world)).toMatchObject([
    { mainQualification: 'Mala', subQualification: 'Aún no lo recibo', comments },
  ]);
  expect(deliveryReviews(backend.world)[0]).not.toHaveProperty('skip');
});

test('a rating that was lost gets no thanks, and is omitted at the next start', async ({ page, backend }) => {
  await goHome(page, backend, NORA);
  await lose(page, '/user-experiences');
  await tap(page, 'Omitir');
  await readsOfLostConnection(page);
  await isAtHome(page);
  await expect(page.getByText('¡Gracias por tus comentarios!')).toHaveCount(0);
  await open(page, backend);
  await isAtHome(page);
  await tap(page, 'Omitir');
  await tap(page, 'Entendido');
  expect(deliveryReviews(backend.world)).toMatchObject([
    { mainQualification: 'Regular', subQualification: null, comments: null, skip: true },
  ]);
});
