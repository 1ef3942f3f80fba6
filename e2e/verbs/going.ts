import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../local-backend/startBackend';
import { tokenPair } from '../../local-backend/tokens';
import type { TryingHandle } from '../../src/platform/tryingHandle';
import { field, tab } from './seeing';
import { ROSA } from './shops';
import { answer, tap, type } from './touching';

declare const tolvek: TryingHandle;

export const open = (page: Page, backend: Backend) => page.goto(`${backend.origin}/app`);

/** Lets the next start find the session of a sample shop. */
export async function signIn(page: Page, { world }: Backend, phoneNumber = ROSA, hours = {}) {
  const { accessToken, refreshToken } = tokenPair(world.accountByPhone(phoneNumber)!, world.now(), hours);
  await page.addInitScript(
    (session) => {
      if (sessionStorage.length === 0) for (const [key, value] of session) sessionStorage.setItem(key, value);
    },
    Object.entries({ ACCESS_TOKEN: accessToken, REFRESH_TOKEN: refreshToken }),
  );
}

export const isAtHome = (page: Page, timeout = 20_000) =>
  expect(page.getByRole('tab', { name: 'Comprar', selected: true })).toBeVisible({ timeout });

/** The launch stands for 2.5 s, however soon it is ready. The next starts go on as soon as they are. */
const shortenLaunch = (page: Page) =>
  page.addInitScript(`{
    const { setTimeout } = globalThis;
    globalThis.setTimeout = (task, delay, ...given) => setTimeout(task, delay === 2500 ? 0 : delay, ...given);
  }`);

/** Signs a sample shop in and waits for its home. */
export async function goHome(page: Page, backend: Backend, phoneNumber?: string) {
  await shortenLaunch(page);
  await signIn(page, backend, phoneNumber);
  await open(page, backend);
  await isAtHome(page);
}

/** Opens a screen as the page around the phone does: by the route names that lead to it from the root. */
export const openScreen = (page: Page, path: string[], params?: object) =>
  page.evaluate((screen) => tolvek.open(screen.path, screen.params), { path, params });

export const isAtRoute = (page: Page, route: string) =>
  expect.poll(() => page.evaluate(() => tolvek.route())).toBe(route);

/** Opens one component of the catalogue by its name. The test takes `catalogue` in place of `backend`. */
export async function openStory(page: Page, catalogue: Backend, name: string) {
  await open(page, catalogue);
  await tap(page, name);
}

/** Android's own key. */
export const pressBackKey = (page: Page) => page.evaluate(() => tolvek.back());

export async function openFromMenu(page: Page, entry: string) {
  await tab(page, 'Menú').tap();
  await tap(page, entry);
}

/** As if it were touched in another application, while ours runs. */
export const followLink = (page: Page, address: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('link', { detail })), address);

/** From the first slide to the home, as a person does it. */
export async function signInByCode(page: Page, phoneNumber: string) {
  await tap(page, 'Omitir');
  await type(page, 'Teléfono', phoneNumber);
  await tap(page, 'Enviar vía SMS');
  await isAtRoute(page, 'VALIDATE_ACCESS_CODE');
  await expect(field(page, 'first-digit')).toBeFocused();
  await page.keyboard.type('1234');
  await isAtHome(page);
}

export async function signOut(page: Page) {
  await openFromMenu(page, 'Cerrar sesión');
  await answer(page, 'Cerrar sesión');
}
