import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../local-backend/startBackend';
import type { RecordedCall } from '../../src/platform/kits/recorder';
import { field, picture, tap } from '../walk';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const chooser = (page: Page, name: string) => page.getByRole('combobox', { name });

export const reads = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

export async function choose(page: Page, name: string, option: string) {
  await chooser(page, name).tap();
  await page.getByRole('radio', { name: option, exact: true }).tap();
  await expect(page.getByRole('radio')).toHaveCount(0);
}

/** Turns the year of the birth date by so many years. */
export async function turnBirthYear(page: Page, years: number) {
  await chooser(page, 'Fecha de nacimiento').tap();
  const wheel = page.getByRole('slider', { name: 'Año' });
  const start = Number(await wheel.getAttribute('aria-valuetext'));
  for (let turned = 1; turned <= Math.abs(years); turned++) {
    await wheel.press(years > 0 ? 'ArrowUp' : 'ArrowDown');
    await expect(wheel).toHaveAttribute('aria-valuetext', String(start + Math.sign(years) * turned));
  }
  await tap(page, 'Aceptar');
  await expect(wheel).toHaveCount(0);
}

export const enterCode = (page: Page, code: string) => field(page, 'first-digit').fill(code);

export const bodies = (backend: Backend, method: string, part: string) =>
  backend.requests.filter((one) => one.method === method && one.path.includes(part)).map(({ body }) => body);

/** The events and screen views that the outside services were told, in order. */
export const recorded = async (page: Page, names: RegExp) =>
  (await page.evaluate(() => (globalThis as { recordedCalls?: RecordedCall[] }).recordedCalls ?? []))
    .map(({ args: [name, params] }) => {
      const { screen_name, count } = (params ?? {}) as { screen_name?: string; count?: number };
      return screen_name ?? (count === undefined ? String(name) : `${String(name)} ${count}`);
    })
    .filter((name) => names.test(name));

export const look = (page: Page, name: string) => picture(page, `financing-${name}`);

export const SMALL_PHONE = { width: 320, height: 568 };
