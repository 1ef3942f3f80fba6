/*
 * Checks how steps, resets, links and fingers move between screens that sit in different stacks.
 * Each test brings the application to a known screen, performs one movement and then looks at what
 * lies there, often by going back once more, since that reveals what was left underneath.
 */
import { expect } from '@playwright/test';
import { placedOrders } from '../local-backend/placedOrders';
import { fillChangedBasket } from '../local-backend/sampleBaskets';
import { card, next, openBasket, test } from './basket/verbs';
import {
  button,
  choose,
  chooser,
  followLink,
  goBack,
  goHome,
  isAtHome,
  isAtRoute,
  openScreen,
  reads,
  shows,
  swipe,
  tap,
  tapTwice,
} from './walk';

test('a step returns to a route that is open in another stack, and closes what lay above it', async ({
  page,
  backend,
}) => {
  await openBasket(page, backend);
  await next(page, 'Dirección de envío');
  await next(page, 'Resumen de la compra');
  await tap(page, 'Ver cupones disponibles');
  await choose(page, 'SINTABACO');
  // The coupons know no such route: the checkout below answers.
  await tap(page, 'Aplicar');
  await reads(page, /Cupón aplicado/);
  // One step back reaches the address, not the coupons, so the coupon screen was closed and no
  // second checkout was laid on top.
  await goBack(page);
  await shows(page, 'Dirección de envío');
});

test('a reset is answered outside, and links still open their place in the home that it built', async ({
  page,
  backend,
}) => {
  await goHome(page, backend);
  await openScreen(page, ['FINANCES_PROPAGA', 'REFUSED']);
  await tap(page, 'Salir');
  await isAtHome(page);

  await followLink(page, 'tolvekmxapp://promotions');
  await isAtRoute(page, 'OFFERS_SEARCH');
  await goBack(page);
  await isAtHome(page);
});

test('the second half of a double tap passes by the tabs, a page and a sheet that have just appeared', async ({
  page,
  backend,
}) => {
  await goHome(page, backend);
  await openScreen(page, ['SEND_RECEIPT', 'RECEIPT_FORM'], { transactionId: '1' });
  await tapTwice(button(page, 'Omitir y salir'));
  await isAtHome(page);

  await openScreen(page, ['BILLING'], { orderId: placedOrders(backend.world)[0]!.order.orderId });
  // The second touch lands where the sheet has just opened. That the dialog can still be closed,
  // and that `G01` is still chosen, shows that it neither dismissed nor picked anything.
  await tapTwice(chooser(page, 'Uso de la factura'));
  await tap(page.getByRole('dialog'), 'Cerrar');
  await expect(chooser(page, 'Uso de la factura')).toContainText('G01');
});

test('a finger scrolls a screen that is longer than the phone', async ({ page, backend }) => {
  await openBasket(page, backend, () => fillChangedBasket(backend.world, 'rosa'));
  // A negative `y` moves the finger up by 200, which pushes the heading out above the screen.
  await swipe(card(page, 'Arroz'), { y: -200 });
  await expect(page.getByRole('heading', { name: 'Resumen de tu pedido' })).not.toBeInViewport();
});
