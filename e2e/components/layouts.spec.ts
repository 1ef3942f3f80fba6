import { expect } from '@playwright/test';
import { esMxLocale } from '../../src/texts/esMxLocale';
import { openStory, tap, test } from '../walk';

test('the header of a step asks before it leaves, and goes back one step', async ({ page, catalogue }) => {
  const { common, register } = esMxLocale;
  const progress = page.getByRole('progressbar');
  await openStory(page, catalogue, 'HeaderTransitions');
  await expect(progress).toHaveAttribute('aria-valuenow', '50');

  await tap(page, 'Continuar');
  await expect(page.getByRole('heading', { name: 'Tu negocio' })).toBeVisible();
  await expect(progress).toHaveAttribute('aria-valuenow', '100');

  await tap(page, common.close);
  await expect(page.getByText(register.modalDescription)).toBeVisible();
  await tap(page, common.cancel);
  await expect(page.getByText(register.modalDescription)).toBeHidden();

  await tap(page, common.return);
  await expect(page.getByRole('heading', { name: 'Tu dirección' })).toBeVisible();
  await expect(page.getByRole('button', { name: common.return })).toHaveCount(0);
});
