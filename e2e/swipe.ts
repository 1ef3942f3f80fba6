import type { Locator } from '@playwright/test';

const STEPS = 20;

/**
 * A finger that moves by so many points, positive to the right and downwards, and rests before it lifts, so that nothing
 * is thrown. The browser takes the first 15 points to know a swipe from a touch.
 */
export async function swipe(area: Locator, { x = 0, y = 0 }: { x?: number; y?: number }) {
  const page = area.page();
  const box = (await area.boundingBox())!;
  const browser = await page.context().newCDPSession(page);
  const move = (type: 'touchStart' | 'touchMove', part: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: box.x + box.width / 2 + x * part, y: box.y + box.height / 2 + y * part }],
    });
  await move('touchStart', 0);
  for (let step = 1; step <= STEPS; step++) await move('touchMove', step / STEPS);
  await page.waitForTimeout(100);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await browser.detach();
}
