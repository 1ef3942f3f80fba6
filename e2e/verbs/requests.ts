import type { Page } from '@playwright/test';
import type { Backend } from '../../local-backend/startBackend';

/**
 * What the services received, in order. A string names a method, a part of the path, or both: "POST /orders". A
 * pattern is tried on the whole line, "POST /gateway/orders".
 */
export function received({ requests }: Backend, which: string | RegExp) {
  return requests.filter(({ method, path }) =>
    typeof which === 'string'
      ? which.split(' ').every((part) => part === method || path.includes(part))
      : which.test(`${method} ${path}`),
  );
}

export const sent = (backend: Backend, which: string | RegExp) =>
  received(backend, which).map(({ method, path }) => `${method} ${path}`);
export const bodies = (backend: Backend, which: string | RegExp) => received(backend, which).map(({ body }) => body);
export const queries = (backend: Backend, which: string | RegExp) => received(backend, which).map(({ query }) => query);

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
