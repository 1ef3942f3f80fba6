import { expect, type Locator, type Page } from '@playwright/test';
import { button, chooser, field, radio } from './seeing';

/** A touch on what a person reads on the button, once the screen before it is gone. */
export async function tap(within: Page | Locator, name: string | RegExp) {
  await expect(button(within, name)).toHaveCount(1);
  await button(within, name).tap();
}

/** Among several that fit. */
export const tapFirst = (page: Page, name: string | RegExp) => button(page, name).first().tap();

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

export const choose = (page: Page, name: string | RegExp) => radio(page, name).tap();

/** Opens a chooser, touches one of its rows or buttons, and waits until it has closed. */
export async function pick(page: Page, name: string | RegExp, option: string | RegExp) {
  const list = page.getByRole('dialog');
  await chooser(page, name).tap();
  await list.getByRole('radio', { name: option, exact: true }).or(button(list, option)).tap();
  await expect(list).toHaveCount(0);
}

/** Key by key, after what the field already holds. */
export async function type(page: Page, name: string, text: string) {
  await field(page, name).tap();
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

/** Two presses of one button, before anything can be drawn. */
export const pressTwice = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
