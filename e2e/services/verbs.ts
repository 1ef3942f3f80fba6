import { expect, type Page } from '@playwright/test';
import { serviceAccounts } from '../../local-backend/services/servicePayment';
import type { Backend } from '../../local-backend/startBackend';
import { field, goHome, picture, setOffline, shows, tab, tap, tapFirst, words } from '../walk';

/** A picture, in which the tab bar stands on the services home and nowhere else. */
export async function look(page: Page, name: string, { isHome = false } = {}) {
  await expect(words(page, 'Comprar'), `the tab bar in "${name}"`).toHaveCount(isHome ? 1 : 0);
  await picture(page, `services-${name}`);
}

export const accountOf = ({ world }: Backend, id = 'rosa') => serviceAccounts(world, world.accountById(id)!);

export async function goToServices(page: Page, backend: Backend, phoneNumber?: string) {
  await goHome(page, backend, phoneNumber);
  await tab(page, 'Servicios y Recargas').tap();
}

/** A label with its value. */
export const row = (page: Page, label: string, value: string | RegExp) =>
  expect(words(page, label).last().locator('xpath=following-sibling::*[1]')).toHaveText(value);

export const REFERENCE = 'Código de barras o No. de servicio';

export async function openElectricityBill(page: Page) {
  await tab(page, 'Servicios').tap();
  await tap(page, 'Luz');
  await tapFirst(page, /^Luz Regiomontana/);
}

/** From the services home to the charge screen. */
export async function chargeElectricity(page: Page, reference: string) {
  await openElectricityBill(page);
  await field(page, REFERENCE).fill(reference);
  await tap(page, 'Continuar');
  await tapFirst(page, /^Confirmar pago por/);
  await shows(page, 'Cobrar en efectivo');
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
