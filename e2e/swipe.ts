import type { Locator } from '@playwright/test';

/** A finger that moves by so many points, positive to the right and downwards, and then lifts. */
export async function swipe(area: Locator, { x = 0, y = 0 }: { x?: number; y?: number }, steps = 20) {
  const page = area.page();
  const box = (await area.boundingBox())!;
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part = 0) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd' ? [] : [{ x: box.x + box.width / 2 + x * part, y: box.y + box.height / 2 + y * part }],
    });
  await touch('touchStart');
  for (let step = 1; step <= steps; step++) await touch('touchMove', step / steps);
  await touch('touchEnd');
  await browser.detach();
}
