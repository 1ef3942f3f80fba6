/*
 * Walks the basket from its lines through delivery, summary and choice of payment to the
 * confirmation, against a local backend. The helpers press and read on the page, while the shop
 * and the list of sent requests tell what the backend holds and what has reached it. Failures are
 * prepared before the press that meets them: disturb sets an answer, lose drops a request or its
 * answer, and hold keeps it back until the returned function is called. The bar shows pesos;
 * payCash and the orders count in cents.
 */
import { expect, type Page } from '@playwright/test';
import { fillChangedBasket, productOf } from '../../local-backend/sampleBaskets';
import { pressQuickly } from '../products/verbs';
import {
  button,
  choose,
  field,
  goBack,
  goHome,
  hold,
  isAtHome,
  isAtRoute,
  lose,
  openFromMenu,
  openScreen,
  picture,
  PILAR,
  pressTwice,
  radio,
  reads,
  readsOfLostConnection,
  sent,
  shows,
  SMALL_PHONE,
  tap,
  tapTwice,
} from '../walk';
import { bar, card, enter, isInConfirmation, next, openBasket, payCash, test, toPaymentChoice } from './verbs';

const RICE = 'Arroz Doña Milpera 500 g';
/**
 * The cards share the names of their buttons, so a press is looked up within the card of its
 * product.
 */
const press = (page: Page, product: string, name: string) => card(page, product).getByRole('button', { name }).tap();
const unitsOf = (page: Page, product: string) => card(page, product).getByTestId('QuantityControllerUnits');

test('a basket below the minimum goes on once it is large enough, with the presses that still waited', async ({
  page,
  backend,
}) => {
  // 10 × $ 14.50 of rice and 10 × $ 15.37 of lentils are $ 298.70, which leaves $ 1.30 to the
  // minimum of $ 300.
  const shop = await openBasket(page, backend, { 41001: 10, 41005: 10 });
  await expect(bar(page)).toContainText('Compra mínima $ 300, agrega $ 1.30');
  await expect(bar(page)).toBeDisabled();
  await picture(page, 'basket-below-minimum');

  // The lentils cannot be raised: the press brings a notice, and the totals further down still
  // count 10 of them.
  await press(page, 'Lenteja', 'Add product');
  await shows(page, 'Producto sin disponibilidad');
  await tap(page, 'Entendido');

  // A lost press is taken back. The units return to 10, so that the page does not show more than
  // the service holds.
  await lose(page, '/items/');
  await press(page, RICE, 'Add product');
  await readsOfLostConnection(page);
  await expect(unitsOf(page, RICE)).toHaveText('10');

  // Each press adds a pack of 10. 30 units of rice are $ 435.00, with the lentils $ 588.70. Both
  // presses go out in one PATCH, and the lost one is not among those that arrived.
  await pressTwice(card(page, RICE).getByRole('button', { name: 'Add product' }));
  await expect(bar(page)).toContainText('$ 588.70');
  expect(sent(backend, 'PATCH')).toHaveLength(1);

  // The last pack stays: only the trash takes a line out.
  await pressQuickly(card(page, RICE).getByRole('button', { name: 'Remove product' }), 4);
  // Four presses bring 30 units down to 10 and no further; this one makes 20. The checkout follows
  // at once, so the order must hold a change that may still be waiting: $ 290.00 and $ 153.70 are
  // $ 443.70.
  await press(page, RICE, 'Add product');
  await toPaymentChoice(page);
  await payCash(page, 44370);
  await isInConfirmation(page);
  expect(shop.orders()).toMatchObject([{ prices: { finalPrice: 44370 }, orderItems: [{ quantity: 20 }, {}] }]);
});

test('changed lines are marked, a suggestion replaces one, and the order is at the new prices', async ({
  page,
  backend,
}) => {
  // In place of quantities, openBasket also takes a function that fills the basket in the backend.
  const shop = await openBasket(page, backend, () => fillChangedBasket(backend.world, 'rosa'));
  await reads(page, 'Revisa los productos marcados');
  await expect(card(page, 'Arroz')).toContainText('$ 259.00Subió $ 25.00Precio anterior$ 234.00');
  await expect(card(page, 'Lenteja')).toContainText('Tu selección inicial: 30');
  await expect(unitsOf(page, 'Lenteja')).toHaveText('10');
  await expect(card(page, 'Aceite')).toContainText('Espéralo pronto');
  await expect(card(page, 'Refresco')).toContainText('Bajó $ 15.12');
  await expect(bar(page)).toContainText('$ 587.09');
  await picture(page, 'basket-marked');
  await page.getByText('Ganancia').scrollIntoViewIfNeeded();
  await picture(page, 'basket-summary');

  await tap(page, 'Ver productos similares');
  await shows(page, 'Te sugerimos estos productos');
  await expect(button(page, 'Agregar')).toHaveCount(3);
  // A name matches any part of a label unless it is exact, so longer labels with the same word are
  // kept out.
  await card(page, 'Aceite de girasol Trigalba 500').getByRole('button', { name: 'Agregar', exact: true }).tap();
  // The backend is polled, since the press returns before its request is done. 12 × $ 22.04 are $
  // 264.48, which takes $ 587.09 to $ 851.57.
  await expect.poll(shop.lines).toHaveProperty('41009', 12);
  await picture(page, 'basket-suggestions');
  await tap(page, 'Listo');
  await expect(page.getByText('Te sugerimos estos productos')).toBeHidden();
  await expect(bar(page)).toContainText('$ 851.57');
  // The one DELETE is for the sold-out line that the suggestion replaces.
  expect(sent(backend, 'DELETE')).toHaveLength(1);

  await next(page, 'Dirección de envío');
  await reads(page, 'Llega gratis mañana');
  await reads(page, 'Elige otro día gratis');
  await next(page, 'Resumen de la compra');
  await next(page, 'Selecciona un método de pago');
  await payCash(page, 85157);
  await isInConfirmation(page);
  expect(shop.orders()).toMatchObject([{ prices: { finalPrice: 85157 } }]);
});

test('"Ver todos los productos" leaves the sold-out line alone, and "Siguiente" takes it out', async ({
  page,
  backend,
}) => {
  const shop = await openBasket(page, backend, { 41002: 20, 41007: 12 });
  await tapTwice(button(page, 'Ver productos similares'));
  // Leaving through the link decides nothing about the line: it is still there, marked, when the
  // basket is opened again.
  await page.getByRole('link', { name: 'Ver todos los productos' }).tap();
  await isAtRoute(page, 'CATEGORY_SEARCH');
  await expect(page.getByText('Te sugerimos estos productos')).toBeHidden();
  await enter(page);
  await reads(page, 'Sin inventario por el momento');

  // Here the removal of the sold-out line is lost. The basket has to stay open, and the next press
  // on the bar takes the line out after all.
  await lose(page, '/items/');
  await bar(page).tap();
  await readsOfLostConnection(page);
  await next(page, 'Dirección de envío');
  expect(shop.lines()).toEqual({ 41002: 20 });
});

test('a line whose details failed is not called sold out', async ({ page, backend }) => {
  // Only the details of one product fail, while the basket itself is read. Without them neither
  // the stock nor the sum is known, so the page may claim neither.
  backend.disturb(`GET ${productOf(backend.world, '41001').productId}`, { status: 500 });
  await openBasket(page, backend);
  await expect(page.getByRole('button', { name: 'Reintentar' })).toBeVisible();
  await expect(page.getByText(/Total a pagar|Sin inventario|productos marcados/)).toHaveCount(0);
  await picture(page, 'basket-unread-line');
  await tap(page, 'Reintentar');
  await expect(bar(page)).toContainText('$ 319.39');

  // $ 319.39 less 10 × $ 14.50 is $ 174.39.
  await press(page, RICE, 'Eliminar del carrito');
  await expect(bar(page)).toContainText('$ 174.39');
});

test('emptying can be cancelled, and shows what the service holds when its answer is lost', async ({
  page,
  backend,
}) => {
  const shop = await openBasket(page, backend);
  const countdown = button(page, /Eliminar en/);
  const loseEmptying = (isDone: boolean) => lose(page, '/baskets/rosa', { isDone });
  // With the clock paused, the countdown moves only by runFor and cannot run out between two steps
  // of the test. The pause lies a minute ahead because the clock can only be moved forward to it.
  await page.clock.pauseAt(backend.world.now().getTime() + 60_000);
  await tap(page, 'Vaciar carrito');
  await page.clock.runFor(1000);
  await picture(page, 'basket-emptying');
  await tap(page, 'Cancelar');
  // Time passes after each way to cancel, so that a countdown which still ran would show as a
  // DELETE in the check below.
  await page.clock.runFor(5000);
  await tap(page, 'Vaciar carrito');
  await expect(countdown).toBeVisible();
  await page.keyboard.press('Escape');
  await page.clock.runFor(5000);
  // A busy phone hands over both before it draws, and the question goes with its page.
  const goOn = await bar(page).elementHandle();
  // Both clicks have to be in one call: two taps from the test would leave the page time to draw
  // in between. The bar's handle is fetched beforehand for the same reason.
  await button(page, 'Vaciar carrito').evaluate((empty: HTMLElement, last) => {
    empty.click();
    (last as HTMLElement).click();
  }, goOn);
  await page.clock.resume();
  await shows(page, 'Dirección de envío');
  await goBack(page);
  await expect(countdown).toHaveCount(0);
  await page.clock.runFor(5000);
  expect(sent(backend, 'DELETE')).toEqual([]);

  // The request is lost before the backend has done anything, so the page has to return to the
  // full basket.
  await loseEmptying(false);
  await tap(page, 'Vaciar carrito');
  await readsOfLostConnection(page);
  await expect(bar(page)).toContainText('$ 319.39');

  // The held request reaches the backend only when it is let go, and meets the refusal then. Until
  // that moment the bar must be disabled, or an order could start from a basket that is about to
  // vanish.
  const letGo = await hold(page, '/baskets/rosa');
  backend.disturb('DELETE /baskets/rosa', { status: 400 });
  await tap(page, 'Vaciar carrito');
  await countdown.tap();
  await expect(bar(page)).toBeDisabled();
  await letGo();
  await tap(page, 'OK');

  // Now the basket is emptied and only the answer is lost. The page must not put the old lines
  // back, but show what the service holds.
  await loseEmptying(true);
  await tap(page, 'Vaciar carrito');
  await pressTwice(countdown);
  await readsOfLostConnection(page);
  await shows(page, 'Tu carrito está vacío');
  // Two DELETEs arrived: the refused one and the one without an answer. The very first was lost on
  // its way, and the double press on the countdown added none.
  expect([shop.lines(), sent(backend, 'DELETE').length]).toEqual([{}, 2]);
  await picture(page, 'basket-empty');

  await tap(page, 'Buscar');
  await isAtRoute(page, 'PRODUCT_SEARCH_BASKET');
  await tap(page, 'Cancelar');
  await shows(page, 'Tu carrito está vacío');
});

test('a picked day costs the delivery, and a coupon is applied, removed, chosen again, refused and typed', async ({
  page,
  backend,
}) => {
  const shop = await openBasket(page, backend);
  await next(page, 'Dirección de envío');
  await reads(page, 'Calle Jazmín, No. 128.');
  await reads(page, 'Llega gratis el jueves');
  await picture(page, 'basket-delivery');

  await choose(page, 'Elige otro día por $50');
  // 14 June 2026 is a Sunday and cannot be picked.
  await expect(radio(page, '14 de Junio')).toBeDisabled();
  // Leaving the calendar without "Aceptar" takes no day, so the bar stays disabled.
  await page.getByRole('button', { name: 'Salir' }).tap({ position: { x: 20, y: 20 } });
  await expect(bar(page)).toBeDisabled();
  await choose(page, 'Elige otro día por $50');
  await expect(radio(page, '09 de Junio 2026')).toBeChecked();
  await tap(page, 'Aceptar');
  await reads(page, 'Llega el 09 de Junio 2026');
  // From six in the evening on, tomorrow is too early.
  await page.clock.setSystemTime('2026-06-08T18:00-06:00');
  // The 9th that was picked before is not kept: the calendar now comes up with the 10th.
  await choose(page, 'Elige otro día por $50');
  await expect(radio(page, '10 de Junio 2026')).toBeChecked();
  await picture(page, 'basket-calendar');
  await tap(page, 'Aceptar');
  await reads(page, 'Llega el 10 de Junio 2026');
  // $ 319.39 for the goods and $ 50 for the picked day.
  await expect(bar(page)).toContainText('$ 369.39');
  await next(page, 'Resumen de la compra');

  // Twice, since a removed coupon must be on offer again, with nothing left over from the first
  // time.
  for (let time = 0; time < 2; time++) {
    await tap(page, 'Ver cupones disponibles');
    await choose(page, 'SINTABACO');
    // This basket is not offered MENOS50, which the checkout's cases choose for a larger one.
    await expect(radio(page, 'MENOS50')).toHaveCount(0);
    await picture(page, 'basket-coupons');
    // While the prices for one coupon are awaited, a tap on another must not change the choice.
    // Else the page could name one coupon and charge for the other.
    const letPricesGo = await hold(page, '/break-down-prices');
    await tap(page, 'Aplicar');
    await choose(page, 'MUCHASPIEZAS');
    await expect(radio(page, 'SINTABACO')).toBeChecked();
    await letPricesGo();
    await reads(page, 'Cupón aplicado. Ahorras un 8%.');
    await reads(page, '$ 22.13');
    // 8 % of the goods, $ 319.39, are $ 25.55, and $ 369.39 less that is $ 343.84. The $ 50 for
    // the delivery are not reduced.
    await expect(bar(page)).toContainText('$ 343.84');
    await tap(page, 'Quitar cupón');
    await expect(bar(page)).toContainText('$ 369.39');
  }

  await tap(page, 'Ver cupones disponibles');
  await choose(page, 'MUCHASPIEZAS');
  await tap(page, 'Aplicar');
  await reads(page, 'Te faltan artículos');
  await field(page, 'Cupón de descuento').fill('VERANO');
  await tap(page, 'Aplicar');
  await reads(page, 'Este cupón ya no es válido');
  await picture(page, 'basket-coupon-refused');
  // Small letters and a leading space are accepted. The coupon takes $ 20 off $ 369.39, hence the
  // 34939 cents below.
  await field(page, 'Cupón de descuento').fill(' secreto 20');
  await tap(page, 'Aplicar');
  await reads(page, 'Cupón aplicado. Ahorras $ 20.');

  await next(page, 'Selecciona un método de pago');
  await payCash(page, 34939);
  await isInConfirmation(page);
  expect(shop.orders()).toMatchObject([{ prices: { finalPrice: 34939, deliveryCost: 5000 } }]);
  // A day from the calendar is ordered as its midnight at six hours behind UTC.
  expect(new Date(shop.orders()[0]!.deliveryDate!)).toEqual(new Date('2026-06-10T00:00:00-06:00'));
});

test('a day taken from the calendar is paid for, even the free one, and stays taken', async ({ page, backend }) => {
  const shop = await openBasket(page, backend);
  // A null in place of the list of holidays must not keep the calendar from opening.
  backend.disturb('GET /public-holidays', { status: 200, body: { publicHolidays: null } });
  await next(page, 'Dirección de envío');
  // Both in one moment: the calendar opens, and the free delivery is ticked.
  await radio(page, /^Seleeciona (Elige|Llega)/).evaluateAll((options: HTMLElement[]) =>
    options.reverse().forEach((option) => option.click()),
  );
  // The option with the calendar was clicked first and the free delivery last, yet the open
  // calendar still takes a day.
  await choose(page, '11 de Junio 2026');
  await tap(page, 'Aceptar');
  await expect(radio(page, 'Elige otro día')).toBeChecked();
  // Only to look: the free day stays ticked for who has taken it.
  await choose(page, 'Elige otro día');
  await tap(page, 'Aceptar');
  await next(page, 'Resumen de la compra');
  await next(page, 'Selecciona un método de pago');
  // 11 June is the Thursday of the free delivery, but taken from the calendar it costs $ 50 like
  // another day: $ 369.39.
  await payCash(page, 36939);
  await isInConfirmation(page);
  expect(shop.orders()).toMatchObject([{ prices: { deliveryCost: 5000 } }]);
  // Midnight tells the picked day from the free delivery on the same Thursday, which is ordered
  // for 07:00.
  expect(new Date(shop.orders()[0]!.deliveryDate!)).toEqual(new Date('2026-06-11T00:00:00-06:00'));
});

test('a coupon tells what it leaves out, and is not ordered once it is removed', async ({ page, backend }) => {
  const shop = await openBasket(page, backend, { 41002: 20, 41289: 2 }, PILAR);
  const letOptionsGo = await hold(page, '/payments/options');
  await next(page, 'Dirección de envío');
  await bar(page).tap();
  await expect(page.getByRole('progressbar', { name: 'Cargando' }).first()).toBeVisible();
  await picture(page, 'basket-payment-loading');
  // The question about the payments is still held, so it meets this failure when it is let go.
  backend.disturb('GET /payments/options', { status: 500 });
  await letOptionsGo();
  await tap(page, 'OK');
  await tap(page, 'Reintentar');

  // A list of coupons that could not be read must not pass for an empty one.
  backend.disturb('GET /coupons/shopkeepers', { status: 500 });
  await tap(page, 'Ver cupones disponibles');
  await tap(page, 'OK');
  await expect(page.getByText('Aún no tienes cupones.')).toBeHidden();
  await tap(page, 'Reintentar');
  await choose(page, 'SINTABACO');
  await tap(page, 'Aplicar');
  // 8 % of the 20 × $ 25.90 = $ 518.00 are $ 41.44. The other line is left out of the sum, and the
  // notice below names it.
  await reads(page, '-$ 41.44');
  await picture(page, 'basket-payment');
  await tap(page, /Este cupón no aplica/);
  await shows(page, 'Más información');
  await reads(page, 'Encendedor Humarela chico');
  await expect(page.getByRole('heading', { name: 'Más información' })).toBeInViewport({ ratio: 1 });
  await picture(page, 'basket-excluded');
  await goBack(page);
  await tap(page, 'Surte ahora, paga después');
  await reads(page, 'Activar mi pago a plazo');
  await goBack(page);

  await tap(page, 'Quitar cupón');
  await next(page, 'Selecciona un método de pago');
  await expect(page.getByRole('radio')).toHaveCount(1);
  await payCash(page, 101610);
  await isInConfirmation(page);
  // Without the coupon the full $ 1,016.10 are ordered. A discount kept from before would show as
  // the second number.
  expect(shop.orders().map(({ prices }) => [prices.finalPrice, prices.couponDiscount])).toEqual([[101610, 0]]);
});

test('the menu shows the coupons to copy; an unread basket and the card page have their way out', async ({
  page,
  backend,
}) => {
  // Fails for each request until calm is called, so that the home and the basket both meet it.
  backend.disturb('GET /baskets/', { status: 500, always: true });
  await goHome(page, backend);
  await tap(page, 'OK');
  await openScreen(page, ['BASKET_CHECKOUT']);
  await tap(page, 'OK');
  await picture(page, 'basket-unread');
  backend.calm();
  await tap(page, 'Reintentar');
  await shows(page, 'Tu carrito está vacío');

  // Closing the card page leads home, not back to the basket.
  await openScreen(page, ['BASKET_CHECKOUT', 'PAYMENT_GATEWAY']);
  await shows(page, 'Agregar nueva tarjeta');
  await tap(page, 'Cerrar');
  await isAtHome(page);

  await openFromMenu(page, 'Mis cupones');
  await reads(page, 'Máximo de descuento: $ 500.00');
  await tap(page, 'MENOS50 Copiar');
  await reads(page, 'Copiaste el cupón');
  await picture(page, 'basket-my-coupons');
  await goBack(page);
  await expect(page.getByText('Selecciona un cupón')).toBeHidden();
});

test('the crowded steps fit a small phone', async ({ page, backend }) => {
  await page.setViewportSize(SMALL_PHONE);
  await openBasket(page, backend, () => fillChangedBasket(backend.world, 'rosa'));
  // A ratio of 1 asks for the whole element within the screen; a button that is cut off at the
  // edge fails.
  await expect(bar(page)).toBeInViewport({ ratio: 1 });
  await picture(page, 'basket-small-lines');
  await tap(page, 'Ver productos similares');
  await expect(page.getByRole('link', { name: 'Ver todos los productos' })).toBeInViewport({ ratio: 1 });
  await picture(page, 'basket-small-suggestions');
  await tap(page, 'Cerrar');
  // Closing the suggestions takes the sold-out line away, unlike the link to all products. The sum
  // stays at $ 587.09, as that line was never counted in it.
  await expect(card(page, 'Aceite')).toHaveCount(0);
  // The holidays arrive after the calendar has opened. It first proposes the 9th, and has to move
  // on to the 10th once the answer names the 9th as a holiday.
  backend.disturb('GET /public-holidays', { status: 200, body: { publicHolidays: [{ date: '2026-06-09' }] } });
  const letGo = await hold(page, '/public-holidays');
  await next(page, 'Dirección de envío');
  await choose(page, 'Elige otro día');
  await expect(radio(page, '09 de Junio 2026')).toBeChecked();
  await letGo();
  await expect(radio(page, '10 de Junio 2026')).toBeChecked();
  await expect(page.getByRole('button', { name: 'Aceptar' })).toBeInViewport({ ratio: 1 });
  await picture(page, 'basket-small-calendar');
  await tap(page, 'Aceptar');
  await next(page, 'Resumen de la compra');
  await next(page, 'Selecciona un método de pago');
  await choose(page, 'Paga en 15 días');
  await picture(page, 'basket-small-choice');
  // The cash replaces the credit that was chosen just before. The other day is free for this
  // basket, so nothing is added to $ 587.09.
  await payCash(page, 58709);
  await expect(page.getByRole('button', { name: 'Finalizar' })).toBeInViewport({ ratio: 1 });
  await picture(page, 'basket-small-ordered');
});
