import { expect } from '@playwright/test';
import { openStory, tap, test } from './walk';

test('alerts wait for each other and are answered', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'Alerts');
  const alert = page.getByRole('alertdialog');
  await tap(page, 'Dos avisos');
  await expect(alert).toContainText('No pudimos guardar tu pedido.');
  await page.screenshot({ path: 'build/pictures/alert.png' });
  await tap(page, 'OK');
  await expect(alert).toContainText('¿Borrar la tarjeta?');
  await page.screenshot({ path: 'build/pictures/alert-choice.png' });
  await page.keyboard.press('Escape');
  await expect(alert).toHaveCount(0);
  await expect(page.getByText('Respuestas: no')).toBeVisible();
});
