/*
 * Runs the application once for each channel against its own backend and compares the calls that
 * the attribution kit has received. They are read from a list on the page's global object, in the
 * order of the calls. The backend is stopped even when a check fails.
 */
import { expect, type Page } from '@playwright/test';
import { startBackend } from '../local-backend/startBackend';
import type { RecordedCall } from '../src/platform/kits/recorder';
import { isAtHome, open, signIn, test } from './walk';

const callsOfKit = (page: Page) =>
  page.evaluate(() =>
    ((globalThis as { recordedCalls?: RecordedCall[] }).recordedCalls ?? [])
      .filter(({ kit }) => kit === 'appsFlyer')
      .map(({ call }) => call),
  );

for (const { channel, calls } of [
  { channel: 'PRODUCTION', calls: ['setAdditionalData', 'start'] },
  { channel: 'STAGING', calls: [] },
]) {
  test(`attribution starts once, and for the stores alone: ${channel}`, async ({ page }) => {
    const backend = await startBackend({ channel });
    try {
      await signIn(page, backend);
      await open(page, backend);
      await isAtHome(page);
      // By the time a link is followed, the home has handed over its flows.
      await page.evaluate(() => dispatchEvent(new CustomEvent('link', { detail: 'tolvekmxapp://promotions' })));
      // The tab is hidden once the link has led elsewhere. Calls read before that could miss a
      // later start.
      await expect(page.getByRole('tab', { name: 'Comprar' })).toBeHidden();
      expect(await callsOfKit(page)).toEqual(calls);
    } finally {
      await backend.stop();
    }
  });
}
