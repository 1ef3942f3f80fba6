import { expect, type Locator, type Page } from '@playwright/test';
import { catalogue } from '../../local-backend/catalogue';
import { basketLines } from '../../local-backend/services/baskets';
import type { Backend } from '../../local-backend/startBackend';
import type { RecordedCall } from '../../src/platform/kits/recorder';
import { button, goHome, openScreen, shows } from '../walk';

/** Those of the screen in front. */
export const cards = (page: Page) => page.locator('[data-testid=ProductCard]:not([aria-hidden=true] *)');
export const card = (page: Page, name: string) => cards(page).filter({ hasText: name });
export const units = (within: Page | Locator) =>
  within.locator('[data-testid=QuantityControllerUnits]:not([aria-hidden=true] *)');

export const productCalled = ({ world }: Backend, beginning: string) =>
  catalogue(world).products.find(({ name }) => name.startsWith(beginning))!;
export const categoryCalled = ({ world }: Backend, name: string) =>
  catalogue(world).categories.find((category) => category.name === name)!;

/** The units of each line, as the service holds them. */
export const inBasket = ({ world }: Backend) => [...basketLines(world).values()].flat().map(({ quantity }) => quantity);

export const writes = ({ requests }: Backend) =>
  requests.filter(({ method, path }) => method !== 'GET' && path.includes('/items')).map(({ method }) => method);

/** Waits until the home has read what it shows, so that a disturbance meets the next screen. */
export async function goShopping(page: Page, backend: Backend, phoneNumber?: string) {
  await goHome(page, backend, phoneNumber);
  await shows(page, 'Categorías');
  await expect(button(page, /^Ver todos/)).toHaveCount(2);
}

export const openList = (page: Page, route: string, params?: object) =>
  openScreen(page, ['HOME', 'MARKETPLACE', route], params);

/** Presses that all come before the next drawing. */
export const pressQuickly = (control: Locator, times: number) =>
  control.evaluate((element: HTMLElement, count) => {
    for (let press = 0; press < count; press++) element.click();
  }, times);

/** Turns the wheel over the list by so many points. */
export async function scrollBy(page: Page, points: number) {
  await page.mouse.move(180, 450);
  await page.mouse.wheel(0, points);
}

/** What the outside services were told since the last time that this was asked. */
export const takeEvents = (page: Page) =>
  page.evaluate(() =>
    (globalThis as { recordedCalls?: RecordedCall[] })
      .recordedCalls!.splice(0)
      .filter(({ call, args }) => /^log(Custom)?Event$/.test(call) && args[0] !== 'screen_view')
      .map(({ kit, args }) => `${kit} ${args[0]}`),
  );
