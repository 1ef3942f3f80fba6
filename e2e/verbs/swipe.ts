import { expect, type Locator } from '@playwright/test';

const STEPS = 20;
const STILL_FRAMES = 5;

/** Where something stands once it has arrived. A finger aimed at it while its sheet still rises would land beside it. */
export async function placeAtRest(area: Locator) {
  await expect(area).toBeInViewport();
  await area.evaluate(async (element, frames) => {
    for (let still = 0, before = ''; still < frames;) {
      await new Promise(requestAnimationFrame);
      const now = JSON.stringify(element.getBoundingClientRect());
      still = now === before ? still + 1 : 0;
      before = now;
    }
  }, STILL_FRAMES);
  return (await area.boundingBox())!;
}

/**
 * A finger that moves by so many points, positive to the right and downwards, and rests before it lifts, so that nothing
 * is thrown. The browser takes the first 15 points to know a swipe from a touch.
 */
export async function swipe(area: Locator, { x = 0, y = 0 }: { x?: number; y?: number }) {
  const page = area.page();
  const box = await placeAtRest(area);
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
