import { expect, type Page } from '@playwright/test';
import { serviceAccounts } from '../../local-backend/services/servicePayment';
import type { Backend } from '../../local-backend/startBackend';
import type { RecordedCall } from '../../src/platform/kits/recorder';
import { field, goHome, picture, setOffline, shows, tap } from '../walk';

export const ELENA = '8112345682';
export const TOMAS = '8112345683';

/** A picture, in which the tab bar stands on the services home and nowhere else. */
export async function look(page: Page, name: string, { isHome = false } = {}) {
  await expect(text(page, 'Comprar'), `the tab bar in "${name}"`).toHaveCount(isHome ? 1 : 0);
  await picture(page, `services-${name}`);
}

export const accountOf = ({ world }: Backend, id = 'rosa') => serviceAccounts(world, world.accountById(id)!);

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

export async function goToServices(page: Page, backend: Backend, phoneNumber?: string) {
  await goHome(page, backend, phoneNumber);
  await tab(page, 'Servicios y Recargas').tap();
}

/** Covered screens stay in the page. */
export const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true });

export const reads = (page: Page, words: string | RegExp) => expect(text(page, words).first()).toBeVisible();

/** A label with its value. */
export const row = (page: Page, label: string, value: string | RegExp) =>
  expect(text(page, label).last().locator('xpath=following-sibling::*[1]')).toHaveText(value);

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const choose = (page: Page, name: RegExp) => button(page, name).first().tap();

export const REFERENCE = 'Código de barras o No. de servicio';

export async function openElectricityBill(page: Page) {
  await tab(page, 'Servicios').tap();
  await tap(page, 'Luz');
  await choose(page, /^Luz Regiomontana/);
}

/** From the services home to the charge screen. */
export async function chargeElectricity(page: Page, reference: string) {
  await openElectricityBill(page);
  await field(page, REFERENCE).fill(reference);
  await tap(page, 'Continuar');
  await choose(page, /^Confirmar pago por/);
  await shows(page, 'Cobrar en efectivo');
}

/** Two touches on one spot, whatever stands there at the second. */
export async function doubleTap(page: Page, name: string | RegExp) {
  const target = button(page, name);
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  await Promise.all([1, 2].map(() => page.touchscreen.tap(x + width / 2, y + height / 2)));
}

export async function offlineAndBack(page: Page) {
  const cover = page.getByRole('alert').filter({ hasText: /conexión/ });
  await setOffline(page, true);
  await expect(cover).toBeVisible();
  const read = page.waitForResponse(
    (answer) => answer.url().includes('service-payment-flow') && answer.request().method() === 'GET',
  );
  await setOffline(page, false);
  await (await read).finished();
  await expect(cover).toBeHidden();
}

export const posted = (backend: Backend, ending: string) =>
  backend.requests.filter(({ method, path }) => method === 'POST' && path.endsWith(ending)).map(({ body }) => body);

/** All that the outside services were told. */
export const told = (page: Page) =>
  page.evaluate(() => JSON.stringify((globalThis as { recordedCalls?: RecordedCall[] }).recordedCalls));
