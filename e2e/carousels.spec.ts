import { expect, type Page } from '@playwright/test';
import { swipe } from './swipe';
import { openStory, tap, test } from './walk';

const picture = (page: Page, name: string) => page.screenshot({ path: `build/pictures/${name}.png` });

test('slides tell of a swipe, not of being moved by their owner', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'WalkthroughSlides');
  const slide = (number: number) => page.getByRole('slider', { name: `Página ${number} de 4` });
  const told = (indexes: string) => expect(page.getByText(`Avisos: ${indexes}`, { exact: true })).toBeVisible();

  await expect(page.getByRole('heading')).toHaveCount(1);
  await tap(page, 'Siguiente');
  await tap(page, 'Siguiente');
  await expect(slide(3)).toBeVisible();
  await swipe(page.getByRole('heading'), { x: 200 });
  await told('1');
  await tap(page, 'Siguiente');
  await tap(page, 'Siguiente');
  await expect(slide(4)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Siguiente' })).toHaveCount(0);
  await picture(page, 'slides-last');
  await slide(4).press('ArrowLeft');
  await told('1, 2');
});
