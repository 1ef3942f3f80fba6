import { expect, type Page } from '@playwright/test';
import { open, signIn, tap, test } from './walk';

const DAY = 24 * 60 * 60_000;

const shows = (page: Page, heading: string) => expect(page.getByRole('heading', { name: heading })).toBeVisible();

test('a first start asks for versions and flags alone and leads to the walkthrough', async ({ page, backend }) => {
  await open(page, backend);
  await shows(page, 'tu lana para arriba');
  expect(backend.sent().sort()).toEqual([
    'GET /core/meta/app-required-versions',
    'GET /marketplace-management/Stage/v1/environment-flags',
  ]);
});

test('a signed-in start reads everything at once and is at home when the launch time is over', async ({
  page,
  backend,
}) => {
  // No answer may be what lets the next request go.
  backend.disturb('GET /', { delay: 1000, always: true });
  const began = Date.now();
  const after = () => Date.now() - began;
  const asked: number[] = [];
  page.on('request', (request) => {
    if (request.resourceType() === 'xhr') asked.push(after());
  });

  await signIn(page, backend);
  await open(page, backend);
  await expect(page.getByText('Versión 1.0.0')).toBeVisible();
  const shown = after();
  await shows(page, 'BUY');

  console.log(
    `start: launch screen after ${shown} ms, ${asked.length} requests by ${asked.at(-1)} ms, home after ${after()} ms`,
  );
  expect(asked).toHaveLength(9);
  expect(asked.at(-1)! - asked[0]!).toBeLessThan(1000);
});

test('maintenance and a version that is too old end the start', async ({ page, backend }) => {
  await signIn(page, backend);
  backend.world.requiredVersion = '2.0.0';
  backend.world.flags.isUnderMaintenance = true;
  await open(page, backend);
  await expect(page.getByText('Favor de intentar más tarde.')).toBeVisible();

  backend.world.flags.isUnderMaintenance = false;
  await page.reload();
  await expect(page.getByText('Nueva versión disponible')).toBeVisible();
});

test('a session that has run out while the application is used ends with a word', async ({ page, backend }) => {
  await signIn(page, backend);
  await open(page, backend);
  await shows(page, 'BUY');

  const later = new Date(Date.now() + 40 * DAY);
  await page.clock.setSystemTime(later);
  backend.world.now = () => later;
  await page.context().setOffline(true);
  await expect(page.getByText('Parece que no hay conexión a internet')).toBeVisible();
  await page.context().setOffline(false);

  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Tus credenciales han caducado');
  await tap(page, 'OK');
  await expect(alert).toHaveCount(0);
  await shows(page, 'tu lana para arriba');
  expect(await page.evaluate(() => Object.keys(sessionStorage))).toEqual([]);
});

test('a signed-in start without a connection waits, and goes on when it is back', async ({ page, backend }) => {
  await signIn(page, backend);
  backend.disturb('GET /', { lost: true, always: true });
  await open(page, backend);
  await expect(page.getByText('Parece que no hay conexión a internet')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  backend.calm();
  await tap(page, 'Reintentar');
  await shows(page, 'BUY');
});

test('links open their place, at the start and while the application runs', async ({ page, backend }) => {
  await signIn(page, backend);
  await page.goto(`${backend.origin}/app?link=tolvekmxapp://promotions`);
  await shows(page, 'OFFERS_SEARCH');
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('link', { detail: 'https://tolvek.example/add_founds?from=mail' })),
  );
  await shows(page, 'SERVICE_AND_CHARGES_ADD_FOUNDS');
});
