import { expect, type Locator, type Page } from '@playwright/test';
import { button, chooser, field, radio } from './seeing';

/**
 * A touch once its target stands still. Playwright waits for that by the browser's frames, but under a clock that was
 * taken over a screen slides by other frames, and the finger would meet the neighbour.
 */
export async function touch(target: Locator) {
  await target.evaluate(async (element) => {
    if (String(requestAnimationFrame).includes('native code')) return;
    // A paused clock gives no frames.
    const frame = () => Promise.race([new Promise(requestAnimationFrame), scheduler.postTask(() => 0, { delay: 150 })]);
    const place = () => JSON.stringify(element.getBoundingClientRect());
    for (let before = ''; before !== place();) {
      before = place();
      await frame();
      await frame();
    }
  });
  await target.tap();
}

/** A touch on what a person reads on the button, once the screen before it is gone. */
export async function tap(within: Page | Locator, name: string | RegExp) {
  await expect(button(within, name)).toHaveCount(1);
  await touch(button(within, name));
}

/** Among several that fit. */
export const tapFirst = (page: Page, name: string | RegExp) => touch(button(page, name).first());

export const goBack = (page: Page) => tap(page, 'Regresar');

/** A touch on a button of the dialog in front, whatever the screen behind it offers. */
export const answer = (page: Page, name: string) => tap(page.getByRole('dialog'), name);

export async function answerAlert(page: Page, text: string | RegExp) {
  const alert = page.getByRole('alertdialog');
  await expect(alert.getByText(text, { exact: true }).first()).toBeVisible();
  await tap(alert, 'OK');
}

export const readsOfLostConnection = (page: Page) => answerAlert(page, 'Error en la conexión a Internet.');
export const readsOfFailure = (page: Page) => answerAlert(page, /Error desconocido/);

export const choose = (page: Page, name: string | RegExp) => touch(radio(page, name));

/** Opens a chooser, touches one of its rows or buttons, and waits until it has closed. */
export async function pick(page: Page, name: string | RegExp, option: string | RegExp) {
  const list = page.getByRole('dialog');
  await touch(chooser(page, name));
  await touch(list.getByRole('radio', { name: option, exact: true }).or(button(list, option)));
  await expect(list).toHaveCount(0);
}

/** Key by key, after what the field already holds. */
export async function type(page: Page, name: string, text: string) {
  await touch(field(page, name));
  await page.keyboard.type(text);
}

/** Replaces the texts of fields, by their names. */
export async function fill(page: Page, texts: Record<string, string>) {
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
}

export const enterCode = (page: Page, code: string) => field(page, 'first-digit').fill(code);

/** Two touches on one spot, whatever stands there at the second. */
export async function doubleTap(target: Locator) {
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  await Promise.all([1, 2].map(() => target.page().touchscreen.tap(x + width / 2, y + height / 2)));
}

/** A slow double tap: at its second half the next screen has slid in. By the page's clock, however busy the machine. */
export async function tapTwice(target: Locator) {
  const page = target.page();
  await expect(target).toBeEnabled();
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await target.tap();
  for (let part = 0; part < 6; part++) {
    await page.waitForTimeout(50);
    await page.clock.runFor(50);
  }
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.clock.resume();
}

/** Two presses of one button, before anything can be drawn. */
export const pressTwice = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
