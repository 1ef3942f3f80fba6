import { expect, type Page } from '@playwright/test';
import { barriers } from './barriers';

export const SMALL_PHONE = { width: 320, height: 568 };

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
  await page.screenshot({
    path: `build/pictures${process.env.SMALL ? '-small' : ''}/${name}.png`,
    scale: process.env.CI ? 'css' : 'device',
  });
  expect.soft(await barriers(page), `barriers in the picture "${name}"`).toEqual([]);
}
