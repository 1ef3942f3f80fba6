import type { Page } from '@playwright/test';
import type { RecordedCall } from '../../src/platform/kits/recorder';

/** What the outside services were told, in order, as far as it holds the text. */
export async function recorded(page: Page, text = '') {
  const calls = await page.evaluate(() => (globalThis as { recordedCalls?: RecordedCall[] }).recordedCalls ?? []);
  return calls.filter((call) => JSON.stringify(call).includes(text));
}

/** The names of such events, in order. */
export const events = async (page: Page, names: RegExp) =>
  (await recorded(page)).map(({ args }) => String(args[0])).filter((name) => names.test(name));

/** The parameters of an event, each time that it was told. */
export const told = async (page: Page, name: string) =>
  (await recorded(page)).filter(({ args }) => args[0] === name).map(({ args }) => args[1]);

/** From the next start on, addresses are noted in place of being opened. What it gives lists them. */
export async function noteOpenedAddresses(page: Page) {
  await page.addInitScript('window.opened = []; window.open = (address) => void opened.push(String(address))');
  return () => page.evaluate<string[]>('opened');
}

export async function standInMonterrey(page: Page) {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 25.6457, longitude: -100.3095 });
}

/** To another application, and back. */
export async function leaveAndComeBack(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}
