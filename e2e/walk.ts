import { expect, test as base, type Page } from '@playwright/test';
import { startBackend, type Backend } from '../local-backend/startBackend';
import { tokenPair } from '../local-backend/tokens';
import type { TryingHandle } from '../src/platform/tryingHandle';
import { barriers } from './barriers';

declare const tolvek: TryingHandle;

/** A walk-through with a back end of its own. It fails when the page throws. */
export const test = base.extend<{ backend: Backend; catalogue: Backend }>({
  page: async ({ page }, provide) => {
    const uncaught: string[] = [];
    page.on('pageerror', (error) => uncaught.push(error.stack ?? String(error)));
    await provide(page);
    expect(uncaught, 'uncaught errors of the page').toEqual([]);
  },
  backend: async ({ baseURL: _ }, provide) => {
    const backend = await startBackend();
    await provide(backend);
    await backend.stop();
  },
  catalogue: async ({ baseURL: _ }, provide) => {
    const backend = await startBackend({ channel: 'CATALOGUE' });
    await provide(backend);
    await backend.stop();
  },
});

export const open = (page: Page, backend: Backend) => page.goto(`${backend.origin}/app`);

/** Lets the next start find the session of a sample shop. */
export async function signIn(page: Page, { world }: Backend, phoneNumber = '8112345678', hours = {}) {
  const { accessToken, refreshToken } = tokenPair(world.accountByPhone(phoneNumber)!, world.now(), hours);
  await page.addInitScript(
    (session) => {
      if (sessionStorage.length === 0) for (const [key, value] of session) sessionStorage.setItem(key, value);
    },
    Object.entries({ ACCESS_TOKEN: accessToken, REFRESH_TOKEN: refreshToken }),
  );
}

/** A touch on what a person reads on the button, once the screen before it is gone. */
export async function tap(page: Page, name: string) {
  const button = page.getByRole('button', { name, exact: true });
  await expect(button).toHaveCount(1);
  await button.tap();
}

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const shows = (page: Page, heading: string | RegExp) =>
  expect(page.getByRole('heading', { name: heading })).toBeVisible();

export const isAtHome = (page: Page, timeout = 20_000) =>
  expect(page.getByRole('tab', { name: 'Comprar', selected: true })).toBeVisible({ timeout });

/** Signs a sample shop in and waits for its home. */
export async function goHome(page: Page, backend: Backend, phoneNumber?: string) {
  await signIn(page, backend, phoneNumber);
  await open(page, backend);
  await isAtHome(page);
}

/** Opens a screen as the page around the phone does: by the route names that lead to it from the root. */
export const openScreen = (page: Page, path: string[], params?: object) =>
  page.evaluate((screen) => tolvek.open(screen.path, screen.params), { path, params });

export const isAtRoute = (page: Page, route: string) =>
  expect.poll(() => page.evaluate(() => tolvek.route())).toBe(route);

export async function type(page: Page, name: string, text: string) {
  await field(page, name).tap();
  await page.keyboard.type(text);
}

/** The requests whose line holds the given text. */
export const sent = (backend: Backend, part: string) => backend.sent().filter((request) => request.includes(part));

/**
 * The connection breaks during the next such request; with `isDone`, once the service has done its work. In the page,
 * since a browser repeats by itself what the server drops.
 */
export const lose = (page: Page, part: string, { isDone = false, times = 1 } = {}) =>
  page.route(
    ({ pathname }) => pathname.includes(part),
    async (route) => {
      if (isDone) await route.fetch();
      await route.abort();
    },
    { times },
  );

/** Holds the next such request back. What it gives lets the request go and waits for the answer. */
export async function hold(page: Page, part: string) {
  let release!: () => void;
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(
    ({ pathname }) => pathname.includes(part),
    (route) => released.then(() => route.continue()),
    { times: 1 },
  );
  return async () => {
    const answered = page.waitForEvent('requestfinished', (request) => request.url().includes(part));
    release();
    await answered;
  };
}

export async function setOffline(page: Page, isOffline: boolean) {
  await page.context().setOffline(isOffline);
  // Not every build of the browser tells of it by itself.
  await page.waitForFunction((offline) => navigator.onLine !== offline, isOffline);
  await page.evaluate(() => (navigator as { connection?: EventTarget }).connection?.dispatchEvent(new Event('change')));
}

export async function readsOfLostConnection(page: Page) {
  await expect(page.getByText('Error en la conexión a Internet.')).toBeVisible();
  await tap(page, 'OK');
}

/** Until nothing slides or fades any more. What never rests, such as a carousel, is waited for a second. */
async function comesToRest(page: Page) {
  const places = () =>
    page.evaluate(() =>
      [...document.querySelectorAll<HTMLElement>('[style*=transform], [style*=opacity]')]
        .filter((element) => !element.closest('[role=progressbar], svg'))
        .map(({ style }) => style.transform + style.opacity)
        .join(),
    );
  const limit = Date.now() + 1000;
  for (let before = '?', now = await places(); now !== before && Date.now() < limit;) {
    await page.waitForTimeout(80);
    [before, now] = [now, await places()];
  }
}

/** Keeps what the screen shows, for people to look at, and checks that it can be used without eyes. */
export async function picture(page: Page, name: string) {
  await comesToRest(page);
  await page.screenshot({ path: `build/pictures${process.env.SMALL ? '-small' : ''}/${name}.png` });
  expect.soft(await barriers(page), `barriers in the picture "${name}"`).toEqual([]);
}

/** Opens one component of the catalogue by its name. The test takes `catalogue` in place of `backend`. */
export async function openStory(page: Page, catalogue: Backend, name: string) {
  await open(page, catalogue);
  await tap(page, name);
}
