import { expect } from '@playwright/test';
import { tap, test } from '../walk';
import { openStoryWithStillClock } from './verbs';

test('a countdown frees its button, and a copied number is confirmed for a while', async ({ page, catalogue }) => {
  await openStoryWithStillClock(page, catalogue, 'CountdownAndTooltip');
  const button = (time: string) => page.getByRole('button', { name: `Entendido ${time}` });
  const confirmation = page.getByRole('status');

  await tap(page, 'Copiar CLABE');
  await expect(button('00:03')).toBeDisabled();
  await page.clock.runFor(1000);
  await expect(button('00:02')).toBeDisabled();
  await expect(confirmation).toHaveText('La CLABE se ha copiado');
  await page.clock.runFor(1000);
  await expect(button('00:01')).toBeDisabled();
  await expect(confirmation).toHaveCount(0);
  await page.clock.runFor(1000);
  await expect(button('00:00')).toBeEnabled();
});
