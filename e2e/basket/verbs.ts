import { expect, type Page } from '@playwright/test';
import { placedOrders } from '../../local-backend/placedOrders';
import { fillBasket } from '../../local-backend/sampleBaskets';
import { basketLines } from '../../local-backend/services/baskets';
import type { Backend } from '../../local-backend/startBackend';
import { formatPriceMarketplace } from '../../src/domain/money';
import { button, choose, goBack, goHome, ROSA, shows, tap, test as walk, touch } from '../walk';

/** Their clock can be put forward. */
export const test = walk.extend({
  backend: async ({ page, backend }, provide) => {
    // With her billing profiles Rosa would have to choose one in every walk.
    backend.world.flags.showRequestInvoiceSwitch = false;
    await page.clock.install();
    await provide(backend);
  },
});

/** Rice and soft drinks for $ 319.39: enough for an order, not for free delivery. */
export const SMALL_BASKET = { 41001: 10, 41055: 12 };

export const bar = (page: Page) => button(page, /^Total a pagar/);
export const card = (page: Page, name: string) => page.getByRole('group', { name });
export const orderButton = (page: Page) => button(page, /Confirmar pedido por/);
export const enter = (page: Page) => tap(page, /^Carrito/);

/** Signs a shop in and opens its basket. */
export async function openBasket(
  page: Page,
  backend: Backend,
  fill: Record<string, number> | (() => void) = SMALL_BASKET,
  phoneNumber = ROSA,
) {
  const { world } = backend;
  const { id } = world.accountByPhone(phoneNumber)!;
  if (typeof fill === 'function') fill();
  else fillBasket(world, id, fill);
  const before = placedOrders(world).length;

  await goHome(page, backend, phoneNumber);
  await shows(page, 'Categorías');
  await enter(page);
  await shows(page, 'Resumen de tu pedido');
  return {
    /** Placed since the basket was opened. */
    orders: () =>
      placedOrders(world)
        .slice(0, -before)
        .map(({ order }) => order),
    /** Units by the products' ids in the ERP. */
    lines: () =>
      Object.fromEntries(
        basketLines(world)
          .get(id)!
          .map(({ product, quantity }) => [product.externalId, quantity]),
      ),
  };
}

/** "Siguiente", up to the step with that heading. */
export async function next(page: Page, heading: string) {
  await expect(bar(page)).toHaveCount(1);
  await touch(bar(page));
  await shows(page, heading);
}

export async function toPaymentChoice(page: Page) {
  await next(page, 'Dirección de envío');
  await next(page, 'Resumen de la compra');
  await next(page, 'Selecciona un método de pago');
}

export async function backToBasket(page: Page) {
  for (const heading of ['Resumen de la compra', 'Dirección de envío', 'Carrito de compra']) {
    await goBack(page);
    await shows(page, heading);
  }
}

/** Orders in cash by the button, which must name so many cents. */
export async function payCash(page: Page, cents: number) {
  await choose(page, 'Paga contra entrega');
  await tap(page, `Confirmar pedido por ${formatPriceMarketplace(cents)}`);
}

export const isInConfirmation = (page: Page) => shows(page, /En proceso\s+de confirmación/);
