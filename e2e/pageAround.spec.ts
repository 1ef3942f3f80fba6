import { expect } from '@playwright/test';
import { subjects } from '../local-backend/trying/subjects';
import { goHome, signIn, test } from './walk';

test.describe('on a laptop', () => {
  test.use({ viewport: { width: 1280, height: 680 }, isMobile: false, deviceScaleFactor: 1 });

  test('the whole phone is in sight, and a click beside it opens a screen', async ({ page, backend }) => {
    await signIn(page, backend);
    await page.goto(backend.origin);
    const home = page.frameLocator('iframe[title=Tolvek]').getByRole('tab', { name: 'Comprar' });
    await expect(home).toBeInViewport({ ratio: 1, timeout: 20_000 });
    await expect(page.getByRole('row', { name: /8112345678/ })).toBeVisible();
    await page.screenshot({ path: 'build/pictures/page-around.png' });

    const [screen] = subjects.flatMap(({ screens = [] }) => screens);
    await page.getByRole('button', { name: screen!.name, exact: true }).click();
    await expect(home).toBeHidden();
  });
});

test('a build of another channel offers no handle', async ({ page, backendOf }) => {
  const backend = await backendOf('STAGING');
  await goHome(page, backend);
  expect(await page.evaluate(() => 'tolvek' in globalThis)).toBe(false);
});
