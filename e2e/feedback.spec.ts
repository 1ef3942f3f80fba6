import { expect } from '@playwright/test';
import { openStory, tap, test } from './walk';

test('a countdown frees its button, and a copied number is confirmed for a while', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'CountdownAndTooltip');
  await expect(page.getByRole('button', { name: 'Entendido 00:03' })).toBeDisabled();

  await tap(page, 'Copiar CLABE');
  const confirmation = page.getByRole('status');
  await expect(confirmation).toHaveText('La CLABE se ha copiado');
  await page.screenshot({ path: 'build/pictures/Tooltip.png' });
  await expect(confirmation).toHaveCount(0);

  await expect(page.getByRole('button', { name: 'Entendido 00:00' })).toBeEnabled();
});
