import { expect, type Page } from '@playwright/test';
import type { RecordedCall } from '../../src/platform/kits/recorder';
import { tap } from '../walk';

declare const recordedCalls: RecordedCall[];

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const words = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

export const reads = (page: Page, text: string | RegExp) => expect(words(page, text).last()).toBeVisible();

export async function answerAlert(page: Page, text: string | RegExp) {
  await reads(page, text);
  await tap(page, 'OK');
}

export async function openFromMenu(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'Menú' }).tap();
  await tap(page, entry);
}

/** What the outside services were told, as far as it holds the text. */
export const recorded = async (page: Page, text: string) =>
  (await page.evaluate(() => recordedCalls)).filter((call) => JSON.stringify(call).includes(text));
