import { expect, type Page } from '@playwright/test';
import { chooser, picture, tap } from '../walk';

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

export const look = (page: Page, name: string) => picture(page, `financing-${name}`);
