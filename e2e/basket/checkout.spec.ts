/*
 * Places orders by cash and on credit and compares what the person is told with the orders and
 * lines that the backend holds. A case walks to the choice of payment or to the code, prepares a
 * refusal, a loss, a silence or a change of stock, basket or time, and then presses. Three ends
 * are told apart: confirmed, failed, and not known. The page's clock is moved forward where
 * minutes have to pass. What must not happen is a second order, a basket emptied wrongly, or a
 * notice that reaches another shop.
 */
import { expect, type Page } from '@playwright/test';
import { leaveInStock } from '../../local-backend/catalogue';
import { fillBasket, productOf } from '../../local-backend/sampleBaskets';
import { credits } from '../../local-backend/services/credits';
import type { Backend } from '../../local-backend/startBackend';
import type { TryingHandle } from '../../src/platform/tryingHandle';
import {
  answerAlert,
  button,
  choose,
  events,
  followLink,
  goBack,
  hold,
  isAtHome,
  isAtRoute,
  leaveAndComeBack,
  lose,
  picture,
  pressBackKey,
  pressTwice,
  radio,
  reads,
  readsOfFailure,
  readsOfLostConnection,
  ROSA,
  sent,
  shows,
  signInByCode,
  signOut,
  tap,
  tapTwice,
  told,
  TOMAS,
  touch,
  type,
} from '../walk';
import {
  backToBasket,
  bar,
  card,
  enter,
  isInConfirmation,
  next,
  openBasket,
  orderButton,
  payCash,
  SMALL_BASKET,
  test,
  toPaymentChoice,
} from './verbs';

/**
 * Lives in the page and not in the test, so it can be used only inside a function that is handed
 * to evaluate. This line merely gives it a type.
 */
declare const tolvek: TryingHandle;

/**
 * The sum of SMALL_BASKET in cents: $ 145.00 for the rice and $ 174.39 for 41055.
 */
const TOTAL = 31939;
/**
 * Part of the path to which a cash order goes. An order on credit goes to /rosa/propaga and gets
 * its code at /confirm, so holding or losing this path leaves it alone.
 */
const ORDER = '/v2/orders/';
/**
 * Told when the outcome cannot be known. A clear refusal says "Por favor inténtalo más tarde."
 * instead: who is told of a failure will order again, which would be wrong here.
 */
const MAY_EXIST = 'No sabemos si tu pedido se registró. Revisa tus pedidos.';

async function atPaymentChoice(page: Page, backend: Backend, basket: Record<string, number> = SMALL_BASKET) {
  const shop = await openBasket(page, backend, basket);
  await toPaymentChoice(page);
  return shop;
}

/**
 * Goes back page by page without waiting for an order under way, which therefore goes on behind
 * the other screens.
 */
async function leaveCheckout(page: Page) {
  await backToBasket(page);
  await goBack(page);
  await isAtHome(page);
}

/**
 * Takes an order on credit as far as its code. Nothing is confirmed yet, so a case can still
 * decide how the code ends.
 */
async function atCode(page: Page, backend: Backend) {
  const shop = await atPaymentChoice(page, backend, { 41002: 40 });
  await choose(page, 'Paga en 15 días por');
  // Read before the press, because the button goes away with its page. Its digits are the sum in
  // cents: "Confirmar pedido por $ 319.39" would give 31939.
  const label = await orderButton(page).innerText();
  await picture(page, 'basket-choice');
  await pressTwice(orderButton(page));
  await shows(page, 'Confirma tu compra');
  // The double press must have started one order on credit, else two codes would be waiting.
  expect(sent(backend, '/rosa/propaga')).toHaveLength(1);
  return { ...shop, cents: Number(label.replace(/\D/g, '')) };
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
  // The free delivery is for Thursday, 11 June, at 07:00.
  expect(new Date(shop.orders()[0]!.deliveryDate!)).toEqual(new Date('2026-06-11T07:00:00-06:00'));
  expect(shop.lines()).toEqual({});
  // The whole list is compared, so a repeated event or another order of events fails as well.
  expect(await events(page, /checkout$|purchase$|_txn$/)).toEqual([
    'af_initiated_checkout',
    'checkout',
    'begin_checkout',
    'purchase',
    'af_purchase',
    'marketplace_txn',
  ]);
  // Each has its own unit.
  expect(await told(page, 'add_payment_info')).toMatchObject([{ value: TOTAL }]);
  // 319.39 is in pesos, against 31939 cents in add_payment_info, and the prices of the items are
  // for one piece.
  expect(await told(page, 'purchase')).toMatchObject([{ value: 319.39, items: [{ price: 14.5 }, { price: 14.53 }] }]);
  expect(await told(page, '41055')).toEqual(['14.53']);

  // Its end is known, also to the next start.
  await page.reload();
  await isAtHome(page);
  // A notice about an unfinished order would stand in front here and keep the tap from reaching
  // "Buscar".
  await enter(page);
  await tap(page, 'Buscar');
});

test('the second half of a slow double tap presses nothing on the next screen', async ({ page, backend }) => {
  await openBasket(page, backend);
  // If a second tap counted on the screen that follows, a step would be skipped or something
  // chosen unseen, and the next expected text would not come.
  await tapTwice(bar(page));
  await tapTwice(radio(page, 'Elige otro día'));
  await tapTwice(button(page, 'Aceptar'));
  await reads(page, 'Llega el 09 de Junio 2026');
  await tapTwice(bar(page));
  await tap(page, 'Ver cupones disponibles');
  await choose(page, 'SINTABACO');
  await tapTwice(button(page, 'Aplicar'));
  await reads(page, /Cupón aplicado/);
  await next(page, 'Selecciona un método de pago');
  await choose(page, 'Paga contra entrega');
  await tapTwice(orderButton(page));
  await tap(page, 'Finalizar');
});

test('an accepted order is one, whatever its answer, its products and the lender leave out', async ({
  page,
  backend,
}) => {
  // Each entry names part of a path and takes one piece out of the backend's own answer, so the
  // rest stays as it is.
  const answers: [string, (body: any) => unknown][] = [
    ['/baskets/rosa', (basket) => delete basket.basketItems?.[0]?.product.locations[0].prices],
    ['/payments/options', (answer) => (answer.paymentOptions = null)],
    ['/get-amount-client', (client) => (client.creditLimitAvailable = null)],
  ];
  // The routes are set up before the basket is opened, since the very first reading has to lack
  // these pieces.
  for (const [part, leaveOut] of answers) {
    await page.route(
      ({ pathname }) => pathname.includes(part),
      async (route) => {
        const response = await route.fetch();
        const json: unknown = await response.json();
        leaveOut(json);
        await route.fulfill({ response, json });
      },
    );
  }
  backend.disturb('GET /credit-status', { status: 500, always: true });
  const shop = await atPaymentChoice(page, backend, { 41001: 10, 41002: 40 });
  // The order is carried out, but its answer is null. That it was accepted has to be enough for
  // the confirmation and for emptying the basket.
  await page.route(
    ({ pathname }) => pathname.includes(ORDER),
    async (route) => route.fulfill({ response: await route.fetch(), json: null }),
  );
  // 10 × $ 14.50 and 40 × $ 25.90 are $ 1,181.00.
  await payCash(page, 118100);
  await isInConfirmation(page);
  expect([shop.orders().length, shop.lines()]).toEqual([1, {}]);
});

test('while an order is under way no second goes out, and its end finds the person', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  const letGo = await hold(page, ORDER);
  await payCash(page, TOTAL);
  await leaveCheckout(page);
  await enter(page);
  await toPaymentChoice(page);
  // The page is a new one, yet it has to know of the order that the former one sent. Were the
  // button free, a press would order the same basket twice.
  await expect(orderButton(page)).toHaveAttribute('aria-busy', 'true');
  await letGo();
  await isInConfirmation(page);
  expect(shop.orders()).toHaveLength(1);
});

test('who looks at the coupons while an order is under way is led to its end', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  // The answer is let go only when the coupons are on show, so it arrives while the payment page
  // is covered.
  async function orderAndOpenCoupons() {
    const letGo = await hold(page, ORDER);
    await payCash(page, TOTAL);
    await goBack(page);
    await tap(page, 'Ver cupones disponibles');
    await shows(page, 'Mis cupones');
    await letGo();
  }
  // The first order is refused and leaves nothing behind. The one order counted at the end is from
  // the second round.
  backend.disturb(`POST ${ORDER}`, { status: 409, body: { code: 'PRODUCTS_NOT_IN_STOCK' } });
  await orderAndOpenCoupons();
  await answerAlert(page, 'Los productos no tienen stock.');
  await shows(page, 'Resumen de tu pedido');

  await toPaymentChoice(page);
  await orderAndOpenCoupons();
  await isInConfirmation(page);
  expect([shop.orders().length, shop.lines()]).toEqual([1, {}]);
});

test('an order that is accepted after the person has left takes out no more than was ordered', async ({
  page,
  backend,
}) => {
  const shop = await atPaymentChoice(page, backend, { 41001: 20, 41061: 12 });
  const letGo = await hold(page, ORDER);
  await payCash(page, 36440);
  await leaveCheckout(page);
  await tap(page, 'Bebidas');
  await tap(page, /^Agregar Agua mineral Burbujal 600/);
  // The 20 and 12 pieces that are being ordered, and 12 of another water: 44.
  await button(page, 'Carrito, 44').waitFor();
  // More of what was ordered: this press still waits when the order is accepted.
  const ordered = page.getByTestId('ProductCard').filter({ hasText: 'Agua natural Lunareja 600' });
  await ordered.getByRole('button', { name: 'Add product' }).tap();
  // The last press adds 12, which makes 56. Taking out the 32 that were ordered leaves 24, 12 of
  // each water. Emptying the whole basket would lose what was added meanwhile.
  await letGo();
  await button(page, 'Carrito, 24').waitFor();
  expect(shop.lines()).toEqual({ 41061: 12, 41063: 12 });
});

test('who has left the checkout is told of an order that is not known, or whose basket stays full', async ({
  page,
  backend,
}) => {
  const shop = await atPaymentChoice(page, backend);
  const letGo = await hold(page, ORDER);
  await payCash(page, TOTAL);
  await leaveCheckout(page);
  // A second more than the minute after which an unanswered order counts as not known.
  await page.clock.fastForward(61_000);
  await reads(page, MAY_EXIST);
  await tap(page, 'OK');

  // The order is accepted late, but its basket cannot be emptied. The person is told of both:
  // first the failure, then that the order is being processed.
  backend.disturb('DELETE /baskets/', { status: 500, always: true });
  await letGo();
  await tap(page, 'OK');
  await reads(page, /En proceso\s+de confirmación/);
  expect(shop.orders()).toHaveLength(1);
});

// In the first case the order itself is unanswered at the sign-out. In the second it is accepted,
// and the emptying of its basket is held.
for (const [step, request] of Object.entries({ order: ORDER, emptying: '/baskets/rosa' })) {
  test(`an ${step} that is under way at a sign-out is nothing to the next shop`, async ({ page, backend }) => {
    await atPaymentChoice(page, backend);
    const letGo = await hold(page, request);
    await payCash(page, TOTAL);
    await leaveCheckout(page);
    // The next shop gets the very same lines, so an order recognised by its lines alone would be
    // taken for one of its own.
    fillBasket(backend.world, 'tomas', SMALL_BASKET);
    await signOut(page);
    await signInByCode(page, TOMAS);
    await enter(page);
    await shows(page, 'Resumen de tu pedido');

    await page.clock.fastForward(61_000);
    // Only the order is let go. A held emptying would reach the backend as the first shop's own
    // DELETE and upset the check at the end.
    if (step === 'order') await letGo();
    await toPaymentChoice(page);
    await choose(page, 'Paga contra entrega');
    await expect(orderButton(page)).toBeEnabled();
    expect(sent(backend, 'DELETE')).toEqual([]);
  });
}

test('a session that runs out at the last press leads to the sign-in', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  // What is drawn later would read anew, and end the session before the press.
  await choose(page, 'Paga contra entrega');
  // The session is over after these 49 hours, and the refused refresh leaves no other way than to
  // sign in again.
  await page.clock.setSystemTime(backend.world.now().getTime() + 49 * 3_600_000);
  backend.disturb('POST /auth/refresh', { status: 401 });
  await payCash(page, TOTAL);
  await tap(page, 'OK');
  await isAtRoute(page, 'WALKTHROUGH');
  expect(shop.orders()).toEqual([]);
});

test('a refused order has failed; a lost one is looked for among the orders', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  // A 400 is a clear no, so the page may speak of a failure and the person may order again.
  backend.disturb(`POST ${ORDER}`, { status: 400 });
  await payCash(page, TOTAL);
  await reads(page, /Por favor inténtalo más tarde\./);
  await picture(page, 'basket-failed');
  await tap(page, 'Regresar al carrito');

  await toPaymentChoice(page);
  await lose(page, ORDER);
  await payCash(page, TOTAL);
  await reads(page, MAY_EXIST);
  await picture(page, 'basket-may-exist');
  // The request never reached the backend: no order, and the lines are still there. The page
  // cannot know this and so must not call it failed.
  expect([shop.orders(), shop.lines()]).toEqual([[], SMALL_BASKET]);
  await pressBackKey(page);
  await shows(page, 'Resumen de tu pedido');

  // A lost order is known by the list from before.
  const listed = page.waitForResponse(/orders\?.*limit=1&/);
  // The wait for the list was set up before these steps, because the answer can come while they
  // are still being walked.
  await toPaymentChoice(page);
  await listed;
  // This time the backend has the order and only the answer is lost. The list now holds an order
  // that was not there before, and so it is confirmed. The basket cannot be emptied, hence the
  // "OK" first.
  await lose(page, ORDER, { isDone: true });
  backend.disturb('DELETE /baskets/', { status: 500, always: true });
  await payCash(page, TOTAL);
  await tap(page, 'OK');
  await isInConfirmation(page);
  expect(shop.orders()).toHaveLength(1);
});

for (const end of ['gateway gives up', 'application is closed']) {
  test(`an order that is made after its ${end} is not taken for the next one`, async ({ page, backend }) => {
    const shop = await atPaymentChoice(page, backend);
    let first: string | null;
    const isSent = new Promise<void>((resolve) => {
      void page.route(
        ({ pathname }) => pathname.includes(ORDER),
        async (route) => {
          // The body is kept to be sent later, in the middle of the next order. For now the
          // backend gets nothing.
          first = route.request().postData();
          resolve();
          if (end === 'gateway gives up') await route.fulfill({ status: 504 });
        },
        { times: 1 },
      );
    });
    await payCash(page, TOTAL);
    await isSent;
    if (end === 'gateway gives up') {
      await reads(page, MAY_EXIST);
      await tap(page, 'Regresar al carrito');
      await goBack(page);
    } else {
      await page.reload();
    }
    await isAtHome(page);

    const nextBasket = { 41001: 20, 41061: 12 };
    fillBasket(backend.world, 'rosa', nextBasket);
    await enter(page);
    // After the gateway's answer the notice was shown at once. After a restart it is still owed,
    // and comes when the basket is opened.
    if (end !== 'gateway gives up') await answerAlert(page, MAY_EXIST);
    await toPaymentChoice(page);
    await page.route(
      ({ pathname }) => pathname.includes(ORDER),
      async (route) => {
        // The first order gets through only now, while the second is cut off before it arrives.
        // The list then shows a new order, but with the lines of the former basket.
        await route.fetch({ postData: first! });
        await route.abort();
      },
      { times: 1 },
    );
    await payCash(page, 36440);
    await reads(page, MAY_EXIST);
    // Had the late order been taken for this one, the second basket would have been emptied
    // without being ordered.
    expect([shop.orders().length, shop.lines()]).toEqual([1, nextBasket]);
  });
}

test('after a minute of silence the order is not known, and its late answer counts', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend);
  // Keeps the order unanswered past the minute. The notice that follows is not the last word: a
  // yes that comes later still leads to the confirmation.
  const letGo = await hold(page, ORDER);
  await payCash(page, TOTAL);
  await expect(orderButton(page)).toHaveAttribute('aria-busy', 'true');
  await page.clock.fastForward(61_000);
  await reads(page, MAY_EXIST);

  // Now the emptying of the basket is silent in its turn. The order is known to be accepted, so
  // this may delay the confirmation but not prevent it.
  await hold(page, '/baskets/');
  // Set up before the order is let go, else the request could pass before anyone waits for it.
  const tidyingUp = page.waitForRequest(/\/baskets\//);
  await letGo();
  await tidyingUp;
  await page.clock.fastForward(61_000);
  await isInConfirmation(page);
  expect(shop.orders()).toHaveLength(1);
});

/** An order has heard nothing for so long that another may go out. */
async function afterLongSilence(page: Page, backend: Backend, basket?: Record<string, number>) {
  // The first order is still held when this returns. The caller decides with letGo when its late
  // answer comes.
  const shop = await atPaymentChoice(page, backend, basket);
  const letGo = await hold(page, ORDER);
  await choose(page, 'Paga contra entrega');
  await touch(orderButton(page));
  await page.clock.fastForward(61_000);
  await reads(page, MAY_EXIST);
  await tap(page, 'Regresar al carrito');
  await toPaymentChoice(page);
  await expect(orderButton(page)).toHaveAttribute('aria-busy', 'true');
  // 61 seconds before the notice and 120 here are 181, just past the three minutes for which a
  // silent order holds the next one up.
  await page.clock.fastForward(120_000);
  return { ...shop, letGo };
}

test('a silent order holds later ones up for three minutes, and its late yes leaves their basket alone', async ({
  page,
  backend,
}) => {
  const shop = await afterLongSilence(page, backend);
  await payCash(page, TOTAL);
  await isInConfirmation(page);
  await tap(page, 'Finalizar');

  const nextBasket = { 41001: 20, 41061: 12 };
  fillBasket(backend.world, 'rosa', nextBasket);
  await enter(page);
  await toPaymentChoice(page);
  // The first order is accepted while a different basket is at the payment. It brings a notice,
  // but neither a confirmation of this basket nor its emptying.
  await shop.letGo();
  await answerAlert(page, /En proceso/);
  // Nor is it taken for the next one, which is lost.
  await lose(page, ORDER);
  await payCash(page, 36440);
  await reads(page, MAY_EXIST);
  // Two orders: the second press, accepted at once, and the first, accepted late. The third was
  // lost and keeps its lines.
  expect([shop.orders().length, shop.lines()]).toEqual([2, nextBasket]);
});

test('a late yes ends a credit order for the same basket whose code was wrong', async ({ page, backend }) => {
  const shop = await afterLongSilence(page, backend, { 41002: 40 });
  await choose(page, 'Paga en 15 días por');
  await touch(orderButton(page));
  // The wrong code leaves the credit order unconfirmed. The late yes to the cash order for the
  // same lines then takes over from the page with the code, so that they are not ordered twice.
  await type(page, 'first-digit', '9999');
  await reads(page, 'Código no válido');
  await shop.letGo();
  await isInConfirmation(page);
  expect(shop.lines()).toEqual({});
});

for (const payment of ['cash', 'credit']) {
  test(`an order by ${payment} that a restart cuts off is told once, and to its own shop`, async ({
    page,
    backend,
  }) => {
    // Both helpers take the same arguments and return the shop, so one line serves both payments.
    const shop = await (payment === 'cash' ? atPaymentChoice : atCode)(page, backend);
    const request = payment === 'cash' ? ORDER : '/confirm';
    // It is done, but its answer never comes.
    const isDone = new Promise<unknown>((resolve) => {
      void page.route(
        ({ pathname }) => pathname.includes(request),
        (route) => resolve(route.fetch()),
      );
    });
    if (payment === 'cash') await payCash(page, TOTAL);
    else await type(page, 'first-digit', '1234');
    // Reloading any sooner could cut off the request itself, and then there would be no order to
    // tell of.
    await isDone;
    await page.reload();
    await isAtHome(page);
    await signOut(page);
    await signInByCode(page, TOMAS);
    await enter(page);
    // A notice about the other shop's order would stand in front of the search.
    await tap(page, 'Buscar');
    await tap(page, 'Cancelar');
    await goBack(page);
    await signOut(page);

    await signInByCode(page, ROSA);
    await enter(page);
    // The notice has waited through another shop's session. On the second visit below nothing
    // stands in the way any more: it is told once.
    await answerAlert(page, MAY_EXIST);
    await goBack(page);
    await enter(page);
    await next(page, 'Dirección de envío');
    expect(shop.orders()).toHaveLength(1);
  });
}

test('stock that runs out at the last press leads back to the basket', async ({ page, backend }) => {
  const shop = await atPaymentChoice(page, backend, { 41001: 10, 41002: 40 });
  // The stock changes in the backend alone. The page learns of it from the refused order and has
  // to bring the lines up to date.
  leaveInStock(backend.world, productOf(backend.world, '41001').productId, 0);
  const leaveRice = (units: number) => leaveInStock(backend.world, productOf(backend.world, '41002').productId, units);
  leaveRice(30);
  await payCash(page, 118100);
  await expect(card(page, '500 g')).toContainText('Sin inventario por el momento');
  await expect(card(page, '900 g')).toContainText('Tu selección inicial: 40');
  // The small pack is sold out and 30 of the 40 large ones are left: 30 × $ 25.90 = $ 777.00.
  await expect(bar(page)).toContainText('$ 777.00');

  // On credit it may run out between the press and the code.
  await toPaymentChoice(page);
  await choose(page, 'Paga en 15 días por');
  await orderButton(page).tap();
  await shows(page, 'Confirma tu compra');
  // The order on credit was taken with 30 in stock, so it is the code that gets refused. 20 × $
  // 25.90 = $ 518.00 remain.
  leaveRice(20);
  await type(page, 'first-digit', '1234');
  await expect(card(page, '900 g')).toContainText('Tu selección inicial: 30');
  await expect(bar(page)).toContainText('$ 518.00');

  await toPaymentChoice(page);
  await payCash(page, 51800);
  await isInConfirmation(page);
  expect(shop.orders()).toMatchObject([{ prices: { finalPrice: 51800 }, orderItems: [{ quantity: 20 }] }]);
});

test('a coupon is asked again for a basket that has changed, and named when it refuses a credit order', async ({
  page,
  backend,
}) => {
  const shop = await openBasket(page, backend, { 41002: 40 });
  const takeCoupon = async (mask: string) => {
    await next(page, 'Dirección de envío');
    await next(page, 'Resumen de la compra');
    await tap(page, 'Ver cupones disponibles');
    await choose(page, mask);
    await tap(page, 'Aplicar');
    await reads(page, /Cupón aplicado/);
  };
  // This coupon passes when it is applied and is refused only with the order on credit, where the
  // page has to name it as the reason.
  await takeCoupon('MENOS50');
  await next(page, 'Selecciona un método de pago');
  await choose(page, 'Paga en 15 días');
  await orderButton(page).tap();
  await reads(page, /Tu cupón no aplica para este pedido/);
  await picture(page, 'basket-coupon-on-credit');
  await tap(page, 'Regresar al carrito');

  await takeCoupon('SINTABACO');
  // The basket doubles without the page knowing. The prices have to be asked again: 80 × $ 25.90 =
  // $ 2,072.00, less 8 %, $ 165.76, is $ 1,906.24. The sum from before was for 40 pieces.
  fillBasket(backend.world, 'rosa', { 41002: 80 });
  await next(page, 'Selecciona un método de pago');
  await payCash(page, 190624);
  await isInConfirmation(page);
  expect(await told(page, 'add_payment_info')).toHaveLength(2);
  expect(shop.orders()).toMatchObject([{ prices: { finalPrice: 190624 } }]);
});

test('a coupon that refuses the changed basket falls away with a word', async ({ page, backend }) => {
  const shop = await openBasket(page, backend, { 41002: 40 });
  await next(page, 'Dirección de envío');
  await next(page, 'Resumen de la compra');
  await tap(page, 'Ver cupones disponibles');
  await choose(page, 'MENOS50');
  await tap(page, 'Aplicar');
  await reads(page, /Cupón aplicado/);
  // The coupon was accepted at $ 1,036.00 and is refused at $ 518.00. The lost requests come
  // first: a loss is no refusal, so it offers "Reintentar" and says nothing against the coupon.
  fillBasket(backend.world, 'rosa', { 41002: 20 });
  await lose(page, '/break-down-prices', { times: 2 });
  await touch(bar(page));
  await tap(page, 'Reintentar');
  await answerAlert(page, 'No se puede aplicar el cupón seleccionado.');
  await payCash(page, 51800);
  await isInConfirmation(page);
  expect(shop.orders()).toMatchObject([{ prices: { finalPrice: 51800, couponDiscount: 0 } }]);
});

test('credit, with a wrong, a re-sent and the right code', async ({ page, backend }) => {
  const shop = await atCode(page, backend);
  // A 429 says nothing about the code, so it must not be called wrong. "Reintentar" sends the same
  // 9999 again, and only that answer refuses it.
  backend.disturb('PUT /confirm', { status: 429 });
  await type(page, 'first-digit', '9999');
  await readsOfFailure(page);
  await expect(page.getByText('Código no válido')).toBeHidden();
  await tap(page, 'Reintentar');
  await reads(page, 'Código no válido');
  await picture(page, 'basket-code');
  await tap(page, 'Borrar');
  // The link is pressed after 31 seconds on the page's clock.
  await page.clock.runFor(31_000);
  await page.getByRole('link', { name: 'Volver a enviar WhatsApp' }).tap();
  await expect.poll(() => sent(backend, 'resend-confirmation-code')).toHaveLength(1);

  // Two holds keep the stages apart. While the code is under way there is no way back; while the
  // basket is being emptied the page says that little is missing.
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
  // The button promised the goods and the interest together, so the sum read from it has to match
  // what the order on credit charges.
  expect(shop.cents).toBe(103600 + order!.creditTransactionInfo!.interests);
  // Three codes arrived: 9999 answered with 429, 9999 again, and 1234.
  expect([others, shop.lines(), sent(backend, '/confirm').length]).toEqual([[], {}, 3]);
});

for (const isDone of [false, true]) {
  test(`a code that is lost ${isDone ? 'after' : 'before'} it counted is never called wrong`, async ({
    page,
    backend,
  }) => {
    const shop = await atCode(page, backend);
    // With isDone the backend has counted the code before the answer is dropped; without it the
    // code never arrives. The person sees the same lost connection in both cases.
    await lose(page, '/confirm', { isDone });
    await type(page, 'first-digit', '1234');
    await readsOfLostConnection(page);
    await expect(page.getByText('Código no válido')).toBeHidden();
    await pressTwice(page.getByRole('button', { name: 'Reintentar' }));
    // If the first code was lost on its way, the second confirms the order. If it had counted, a
    // refusal of the second proves nothing, and only "not known" is true.
    await (isDone ? reads(page, MAY_EXIST) : isInConfirmation(page));
    if (isDone) await picture(page, 'basket-code-may-count');
    // One order in both cases. The double press adds one request: the code that never arrived is
    // not counted, hence 1, or 2 when both did.
    expect([shop.orders().length, sent(backend, '/confirm').length]).toEqual([1, isDone ? 2 : 1]);
  });
}

test('an order on credit that is listed before its code is not taken for a cash order that is lost', async ({
  page,
  backend,
}) => {
  // The body is first sent to the path of cash orders, so that the backend holds an order before
  // the code is given. The request then goes on as usual, since the page needs its answer to ask
  // for the code.
  await page.route(/rosa\/propaga/, async (route) => {
    await route.fetch({ url: route.request().url().replace('v1/rosa/propaga', 'v2/orders/rosa') });
    // The list is a moment behind.
    await page.route(/orders\?.*limit=1&/, (read) =>
      read.fulfill({ json: { skip: 0, limit: 1, total: 0, orders: [] } }),
    );
    await route.continue();
  });
  const shop = await atCode(page, backend);
  await goBack(page);
  await lose(page, ORDER);
  // The cash order itself never arrives. An order with the same lines is there all the same, and
  // taking it for this one would empty the basket for nothing.
  await payCash(page, 103600);
  await reads(page, MAY_EXIST);
  expect([shop.orders().length, shop.lines()]).toEqual([1, { 41002: 40 }]);
});

test('while a silent code may still count, no other order goes out', async ({ page, backend }) => {
  const shop = await atCode(page, backend);
  // The first code is kept back until the end of the case, while the page gives up waiting for it
  // after a minute.
  const letGo = await hold(page, '/confirm');
  await type(page, 'first-digit', '1234');
  await expect(page.getByRole('button', { name: 'Regresar' })).toHaveCount(0);
  await page.clock.fastForward(61_000);
  await reads(page, MAY_EXIST);
  // The retry is held separately and never let go, so the confirmation at the end can come only
  // from the first code.
  await hold(page, '/confirm');
  // A busy phone hands over both at once.
  await button(page, 'Reintentar').evaluate((retry: HTMLElement) => {
    retry.click();
    tolvek.back();
  });
  await tap(page, 'Regresar al carrito');
  await toPaymentChoice(page);
  await expect(orderButton(page)).toHaveAttribute('aria-busy', 'true');
  // The code counts after all, though its page has been left. The button was busy until now
  // because a cash order in between would have been a second one.
  await letGo();
  await isInConfirmation(page);
  expect([shop.orders().length, shop.lines()]).toEqual([1, {}]);
});

test('once an order is confirmed, nothing more is told of its other codes', async ({ page, backend }) => {
  await atCode(page, backend);
  await page.clock.runFor(31_000);
  // Gets its value when the request comes, and the request then stays open until the test calls
  // it, after the order is over.
  let loseResending!: () => void;
  await page.route(/resend-confirmation-code/, (route) => {
    loseResending = () => void route.abort();
  });
  await page.getByRole('link', { name: 'Volver a enviar WhatsApp' }).tap();
  const letGo = await hold(page, '/confirm');
  await type(page, 'first-digit', '1234');
  await expect(page.getByRole('button', { name: 'Regresar' })).toHaveCount(0);
  await page.clock.fastForward(61_000);
  await reads(page, MAY_EXIST);

  const isRetried = page.waitForRequest(/confirm$/);
  await hold(page, '/confirm');
  await tap(page, 'Reintentar');
  await isRetried;
  // The first code confirms the order. The retry and the new code that was asked for are both
  // still unanswered.
  await letGo();
  await isInConfirmation(page);
  await tap(page, 'Finalizar');
  await isAtHome(page);
  // Time moves on only after the failure has reached the page. The 61 seconds also outlast the
  // retry, so both have had their chance to raise a notice.
  const isLost = page.waitForEvent('requestfailed');
  loseResending();
  await isLost;
  await page.clock.fastForward(61_000);
  await page.clock.runFor(1000);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('who follows a link while the code is under way is told how it ended, or that it may have counted', async ({
  page,
  backend,
}) => {
  await atCode(page, backend);
  // The code will be refused for lack of stock, but the answer is held until the link has taken
  // the person out of the checkout.
  backend.disturb('PUT /v1/propaga/', { status: 409, body: { code: 'PRODUCTS_NOT_IN_STOCK' } });
  const letGo = await hold(page, '/confirm');
  await type(page, 'first-digit', '1234');
  await followLink(page, 'tolvekmxapp://promotions');
  await expect(page.getByText('Confirma tu compra')).toHaveCount(0);
  await letGo();
  // The page with the code is gone, so the refusal has to come as an alert over whatever is open.
  await answerAlert(page, 'Los productos no tienen stock.');

  await enter(page);
  await toPaymentChoice(page);
  await choose(page, 'Paga en 15 días por');
  await orderButton(page).tap();
  await shows(page, 'Confirma tu compra');
  await hold(page, '/confirm');
  await type(page, 'first-digit', '1234');
  await followLink(page, 'tolvekmxapp://promotions');
  await expect(page.getByText('Confirma tu compra')).toHaveCount(0);
  // This code stays unanswered. Once the minute is over the doubt is told outside the checkout
  // too.
  await page.clock.fastForward(61_000);
  await reads(page, MAY_EXIST);
});

test('a first purchase: no holidays, no coupons, credit orders that are silent or lack their id, then cash', async ({
  page,
  backend,
}) => {
  const shop = await openBasket(page, backend, { 41002: 40 });
  // Without the holidays the delivery page still opens, but the bar stays disabled. Going back and
  // on again reads them anew.
  backend.disturb('GET /public-holidays', { status: 500 });
  await bar(page).tap();
  await tap(page, 'OK');
  await reads(page, /Llega gratis/);
  await expect(bar(page)).toBeDisabled();
  await goBack(page);
  await shows(page, 'Resumen de tu pedido');

  // Only paths that end in /orders are answered here. The order itself goes to /v2/orders/rosa and
  // reaches the backend.
  await page.route(
    ({ pathname }) => pathname.endsWith('/orders'),
    (route) => route.fulfill({ json: { skip: 0, orders: [] } }),
  );
  backend.disturb('GET /coupons/shopkeepers', { status: 200, body: { coupons: [] } });
  await next(page, 'Dirección de envío');
  await next(page, 'Resumen de la compra');
  await tap(page, 'Ver cupones disponibles');
  await shows(page, 'Aún no tienes cupones.');
  await picture(page, 'basket-no-coupons');
  await goBack(page);
  await next(page, 'Selecciona un método de pago');

  // An order on credit counts only with its code, and no code was asked for. Its silence is
  // therefore told as a failure, and another order may follow at once.
  await hold(page, '/rosa/propaga');
  await choose(page, 'Paga en 15 días');
  await orderButton(page).tap();
  await expect(orderButton(page)).toHaveAttribute('aria-busy', 'true');
  await page.clock.fastForward(61_000);
  await reads(page, /Por favor inténtalo más tarde\./);
  await tap(page, 'Regresar al carrito');

  await toPaymentChoice(page);
  // Accepted, but with an empty answer: without an id there is nothing that a code could confirm,
  // so this has failed as well.
  backend.disturb('POST /rosa/propaga', { status: 201 });
  await choose(page, 'Paga en 15 días');
  await orderButton(page).tap();
  await reads(page, /Por favor inténtalo más tarde\./);
  await tap(page, 'Regresar al carrito');

  await toPaymentChoice(page);
  await choose(page, 'Paga contra entrega');
  await orderButton(page).tap();
  await isInConfirmation(page);
  expect(shop.lines()).toEqual({});
  // The two attempts on credit have left no such event; both come once, with the cash order.
  expect(await events(page, /^first_purchase|^marketplace_client/)).toEqual(['first_purchase', 'marketplace_client']);
});

test('a blocked credit stands below the cash and tells why', async ({ page, backend }) => {
  await openBasket(page, backend, SMALL_BASKET, TOMAS);
  await toPaymentChoice(page);
  await expect(page.getByRole('radio').last()).toHaveAccessibleName(/Paga en 15 días/);
  // The blocked choice can be pressed to learn the reason, but it is not taken: the button to
  // order stays disabled.
  await choose(page, 'Paga en 15 días');
  await reads(page, 'No disponible, regulariza tus pagos para seguir usándolo');
  await picture(page, 'basket-credit-blocked');
  await tap(page, 'Cerrar');
  await expect(page.getByText('No disponible')).toBeHidden();
  await expect(orderButton(page)).toBeDisabled();

  // A handler that does nothing leaves the request open, so the lender is silent from here on.
  await page.route(/get-amount-client/, () => undefined);
  const asked = page.waitForRequest(/get-amount-client/);
  await goBack(page);
  await asked;
  await touch(bar(page));
  // The lender may delay the payment but not bar it: after 31 seconds the page opens without an
  // answer.
  await page.clock.fastForward(31_000);
  await shows(page, 'Selecciona un método de pago');
});

test('the summary asks the lender each time that it is seen, and no order sees a former limit', async ({
  page,
  backend,
}) => {
  // This object belongs to the backend's own data, so a change to it shows in the lender's next
  // answer.
  const credit = credits(backend.world, backend.world.accountByPhone(ROSA)!);
  const asked = () => sent(backend, 'get-amount-client').length;
  const limit = page.getByText(/disponible \$/);
  const cents = async () => Number((await limit.innerText()).replace(/\D/g, ''));
  await atPaymentChoice(page, backend, { 41002: 40 });
  const before = await cents();
  expect(asked()).toBe(1);

  // The limit is in pesos and the text is read in cents: 1000 less here is 100,000 less there.
  credit.creditLimit -= 1000;
  // While the new limit is awaited the page shows progress. The former limit must not appear even
  // for a moment, as an order could be based on it.
  const letGo = await hold(page, '/get-amount-client');
  await goBack(page);
  await touch(bar(page));
  await expect(page.getByRole('progressbar')).toBeVisible();
  await letGo();
  expect([await cents(), asked()]).toEqual([before - 100_000, 2]);

  await goBack(page);
  await expect.poll(asked).toBe(3);
  backend.disturb('GET /get-amount-client', { status: 500 });
  await leaveAndComeBack(page);
  await expect.poll(asked).toBe(4);
  await next(page, 'Selecciona un método de pago');
  await expect(radio(page, 'Paga en 15 días por')).toBeVisible();
  // The last question failed. The credit is still offered, but no limit is named, since the one
  // from before may be out of date.
  await expect(limit).toHaveCount(0);
});

test('a checkout that stays open over the cut-off or the night orders for a day that is still offered', async ({
  page,
  backend,
}) => {
  const shop = await openBasket(page, backend);
  await next(page, 'Dirección de envío');
  await choose(page, 'Elige otro día por $50');
  await tap(page, 'Aceptar');
  await next(page, 'Resumen de la compra');
  await next(page, 'Selecciona un método de pago');
  // The 9th was picked in time, but at six in the evening it is too early. The press places no
  // order and leads back to the delivery, where a day has to be picked again.
  await page.clock.setSystemTime('2026-06-08T18:00-06:00');
  await payCash(page, 36939);
  await shows(page, 'Dirección de envío');
  await reads(page, 'Llega el día que prefieras');
  await expect(bar(page)).toBeDisabled();
  await choose(page, 'Elige otro día por $50');
  await expect(radio(page, '10 de Junio 2026')).toBeChecked();
  await tap(page, 'Aceptar');

  // From the background, the next day but one. Thursday's delivery is free.
  await page.clock.setSystemTime('2026-06-10T09:00-06:00');
  await leaveAndComeBack(page);
  await expect(bar(page)).toBeDisabled();
  await choose(page, 'Elige otro día por $50');
  // The 10th that was picked is today by now. Tomorrow is the free Thursday, so the calendar comes
  // up with the 12th.
  await expect(radio(page, '12 de Junio 2026')).toBeChecked();
  await tap(page, 'Aceptar');
  await choose(page, 'Llega gratis mañana');
  await page.clock.setSystemTime('2026-06-10T18:00-06:00');
  await touch(bar(page));
  // At six tomorrow's free delivery is too early as well, and moves to the next Thursday, the
  // 18th. It is still the free delivery, so the person need not choose again, and the sum is
  // without the $ 50.
  await reads(page, 'Llega el 18 de Junio 2026');
  await next(page, 'Resumen de la compra');
  await next(page, 'Selecciona un método de pago');
  await payCash(page, TOTAL);
  await isInConfirmation(page);
  expect(shop.orders().map(({ deliveryDate }) => new Date(deliveryDate!))).toEqual([
    new Date('2026-06-18T07:00:00-06:00'),
  ]);
});
