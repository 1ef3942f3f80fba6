import { expect } from '@playwright/test';
import { followLink, isAtHome, open, recorded, signIn, tab, test } from '../walk';

for (const { channel, calls } of [
  { channel: 'PRODUCTION', calls: ['setAdditionalData', 'start'] },
  { channel: 'STAGING', calls: [] },
]) {
  test(`attribution starts once, and for the stores alone: ${channel}`, async ({ page, backendOf }) => {
    const backend = await backendOf(channel);
    await signIn(page, backend);
    await open(page, backend);
    await isAtHome(page);
    // By the time a link is followed, the home has handed over its flows.
    await followLink(page, 'tolvekmxapp://promotions');
    await expect(tab(page, 'Comprar')).toBeHidden();
    expect((await recorded(page)).filter(({ kit }) => kit === 'appsFlyer').map(({ call }) => call)).toEqual(calls);
  });
}
