/*
 * Plays one long day on one phone: an order with a coupon, a card charge, a top-up, an order on
 * credit, and then another shop signing in. It is a single test in steps because the state carries
 * over: later steps need the session of the earlier ones, and the last looks for traces of them
 * all. The two helpers serve both orders, one filling the basket up to the summary, the other
 * paying and returning the amount for comparison with the backend.
 */
import { expect, type Page } from '@playwright/test';
import { placedOrders } from '../local-backend/placedOrders';
import { credits } from '../local-backend/services/credits';
import type { Backend } from '../local-backend/startBackend';
import { formatPriceMarketplace } from '../src/domain/money';
import { bar, enter, isInConfirmation, next, orderButton, test, toPaymentChoice } from './basket/verbs';
import { card, pressQuickly, productCalled } from './products/verbs';
import { charge, keyIn, openChargeTab, pairReader, quickReader } from './terminal/verbs';
import {
  button,
  choose,
  enterCode,
  field,
  goBack,
  isAtHome,
  open,
  openFromMenu,
  reads,
  ROSA,
  shows,
  signInByCode,
  signOut,
  tab,
  tap,
  TOMAS,
  type,
} from './walk';

async function fillBasketAndEnter(page: Page, backend: Backend) {
  const { name } = productCalled(backend, 'Agua natural');
  await tab(page, 'Comprar').tap();
  await tap(page, 'Bebidas');
  // Eight quick presses on the first matching card. The basket button must show a count before the
  // basket is entered.
  await pressQuickly(button(card(page, name).first(), `Agregar ${name}`), 8);
  await expect(button(page, /^Carrito, \d+/)).toBeVisible();
  await enter(page);
  await shows(page, 'Resumen de tu pedido');
  await expect(bar(page)).toBeEnabled();
}

/** Confirms the order, and gives the cents that the button named. */
async function confirmOrder(page: Page, payment: string) {
  await choose(page, payment);
  await expect(orderButton(page)).toBeEnabled();
  // Keeps only the digits, so "$ 1,234.50" becomes 123450. That equals cents as long as the label
  // shows two decimals and no other number. It is read before the tap, while the button is still
  // there.
  const cents = Number((await orderButton(page).innerText()).replace(/\D/g, ''));
  await orderButton(page).tap();
  return cents;
}

test("a shop keeper's day, and the next shop on the same phone", async ({ page, backend }) => {
  test.setTimeout(240_000);
  const { world } = backend;
  // Set before the app opens, so that Rosa has no credit at first and the later step can apply for
  // it.
  credits(world, world.accountById('rosa')!).isApproved = false;
  quickReader(backend);
  // A function and not a value, because orders are added during the test; the newest stands first.
  const newestOrder = () => placedOrders(world)[0]!.order;

  await open(page, backend);
  await signInByCode(page, ROSA);

  await test.step('orders with a coupon, and finds the order', async () => {
    await fillBasketAndEnter(page, backend);
    await next(page, 'Dirección de envío');
    await next(page, 'Resumen de la compra');
    await tap(page, 'Ver cupones disponibles');
    await field(page, 'Cupón de descuento').fill('SECRETO20');
    await tap(page, 'Aplicar');
    await reads(page, 'Cupón aplicado. Ahorras $ 20.');
    await next(page, 'Selecciona un método de pago');
    const cents = await confirmOrder(page, 'Paga contra entrega');
    await isInConfirmation(page);
    // Prices are in cents: the 20 pesos that the coupon saves are 2000 here.
    expect(newestOrder().prices).toMatchObject({ finalPrice: cents, couponDiscount: 2000 });
    await tap(page, 'Finalizar');

    await openFromMenu(page, 'Mis pedidos');
    await expect(button(page, /Total del pedido/).first()).toContainText(formatPriceMarketplace(cents));
    await goBack(page);
  });

  await test.step('charges a card, and finds the sale', async () => {
    await openChargeTab(page);
    await tap(page, 'Conectar mi Terminal Tolvek®');
    await pairReader(page);
    // The keypad fills from the cents upwards, so 12345 stands for $123.45.
    await keyIn(page, '12345');
    await charge(page, '123.45');
    await reads(page, 'Se ha realizado el cobro por un monto de $123.45');
    await tap(page, 'Continuar');
    await type(page, 'Ingrese el número telefónico', '8155550101');
    await tap(page, 'Enviar');
    await tap(page, 'Terminar');
    await isAtHome(page);

    await openFromMenu(page, 'Mis cobros');
    await expect(button(page, /123\.45/)).toHaveCount(1);
    await goBack(page);
  });

  await test.step('sells a top-up, and finds the movement and the lower balance', async () => {
    await tab(page, 'Servicios y Recargas').tap();
    await reads(page, '$ 2,685.50');
    await tap(page, 'Unefon');
    await tap(page, /^Recargas/);
    await tap(page, /^\$ 50 /);
    await field(page, 'Número celular').fill('8155550101');
    await field(page, 'Confirma el número celular').fill('8155550101');
    await tap(page, 'Continuar');
    await tap(page, 'Confirmar recarga por $ 50.00');
    await tap(page, 'Continuar');
    await tap(page, 'Omitir y salir');
    // 2,685.50 less the 50 of the top-up.
    await reads(page, '$ 2,635.50');
    await tap(page, 'Ver movimientos');
    await expect(button(page, /^Recarga de Unefon/)).toHaveCount(1);
    await goBack(page);
  });

  await test.step('applies for the credit, and orders on it', async () => {
    await tab(page, 'Comprar').tap();
    await page.getByRole('button', { name: 'Surte ahora, paga después' }).tap();
    await tap(page, 'Activar mi pago a plazo');
    // Waits until the form has been filled in with the known name; "Continuar" would otherwise be
    // pressed on a form that is still empty.
    await expect(field(page, 'Nombre (s)')).not.toBeEmpty();
    await tap(page, 'Continuar');
    await shows(page, 'Referencias personales');
    for (const [index, name] of ['Luis Peña', 'Ana Robles'].entries()) {
      await field(page, 'Nombre (s) y apellidos').nth(index).fill(name);
      // The index becomes the last digit, giving 5512345670 and 5512345671, so that the two
      // references differ in their numbers.
      await field(page, 'Teléfono').nth(index).fill(`551234567${index}`);
    }
    await tap(page, 'Continuar');
    await enterCode(page, '1234');
    await tap(page, 'Comenzar a comprar');

    await fillBasketAndEnter(page, backend);
    await toPaymentChoice(page);
    const cents = await confirmOrder(page, 'Paga en 15 días por');
    await enterCode(page, '1234');
    await isInConfirmation(page);
    // The amount on the button has to include the interest, as it is compared with the total that
    // does.
    expect(newestOrder().creditTransactionInfo).toMatchObject({ totalAmountWithInterests: cents });
    await tap(page, 'Finalizar');
  });

  await test.step('signs out; the next shop sees nothing of the first', async () => {
    await signOut(page);
    await signInByCode(page, TOMAS);
    await expect(button(page, /^Carrito, \d+/)).toHaveCount(0);
    await tab(page, 'Servicios y Recargas').tap();
    await reads(page, '$ 180.00');
    // Traces of the first shop: its names, the balance after the top-up and the amount charged to
    // the card. The check comes after the second shop's own balance is shown, when the page has
    // loaded.
    await expect(page.getByText(/Rosita|Rosa|2,635|123\.45/)).toHaveCount(0);
  });
});
