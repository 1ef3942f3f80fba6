import { expect } from '@playwright/test';
import { open, test } from './walk';

test('a first start leads to the walkthrough', async ({ page, backend }) => {
  await open(page, backend);
  await expect(page.getByRole('heading', { name: 'WALKTHROUGH' })).toBeVisible();
});
