import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../local-backend/startBackend';
import { open, tap } from '../walk';

const HOUR = 3_600_000;

/**
 * Opens a story whose time passes only by `page.clock.runFor`: what shows for a few seconds can be looked at however
 * slow the machine is.
 */
export async function openStoryWithStillClock(page: Page, catalogue: Backend, name: string) {
  await page.clock.install();
  await open(page, catalogue);
  await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
  await page.clock.pauseAt(catalogue.world.now().getTime() + HOUR);
  await tap(page, name);
}
