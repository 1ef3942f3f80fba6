import { expect, type Page } from '@playwright/test';
import { cardReader } from '../../local-backend/cardReader';
import type { Backend } from '../../local-backend/startBackend';
import { answer, choose, goHome, shows, tab, tap } from '../walk';

/** The reader that the back end plays, without the pauses that a person needs to follow it. */
export const quickReader = ({ world }: Backend) => Object.assign(cardReader(world), { pace: 30 });

/** From the dialog that asks to switch the reader on, until it is being connected. */
export async function chooseReader(page: Page) {
  await expect(page.getByText('Enciende tu Terminal Tolvek®')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await answer(page, 'Continuar');
  await choose(page, 'Terminal 4711');
  await answer(page, 'Continuar');
}

/** The same, up to "Terminar". */
export async function pairReader(page: Page) {
  await chooseReader(page);
  await shows(page, '¡Se ha conectado tu Terminal Tolvek®!');
  await answer(page, 'Terminar');
}

export const openChargeTab = (page: Page) => tab(page, 'Cobrar').tap();

/** Signs the sample merchant in and leaves her on the pad, with a connected reader. */
export async function goToPairedPad(page: Page, backend: Backend) {
  const reader = quickReader(backend);
  await goHome(page, backend);
  await openChargeTab(page);
  await tap(page, 'Conectar mi Terminal Tolvek®');
  await pairReader(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  return reader;
}

export async function keyIn(page: Page, digits: string) {
  for (const digit of digits) await tap(page, digit);
}

/** Confirms the total that stands on the pad. */
export async function charge(page: Page, pesos: string) {
  await tap(page, `Cobrar $${pesos}`);
  await answer(page, 'Continuar');
}
