import { expect, type Page, type Route } from '@playwright/test';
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

test('an address is chosen by its card or by dragging the map', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'AddressMap');
  const card = (address: RegExp) => page.getByRole('button', { name: address });
  const confirmed = async (answer: RegExp) => {
    await tap(page, 'Continuar');
    await expect(page.getByText(answer)).toBeVisible();
  };
  const map = page.getByTestId('map');

  await confirmed(/^Pasó: 0 Calle Cenzontle/);
  await swipe(card(/^Calle Cenzontle, 236/), { x: -200 });
  await confirmed(/^Pasó: 1 Camino al Manzanal/);

  await swipe(map, { y: 100 });
  await expect(card(/^Calle Cenzontle/)).not.toBeInViewport();
  await expect(card(/^Camino al Manzanal/)).toBeInViewport();
  await confirmed(/^Pasó: 0 Camino al Manzanal/);
  await picture(page, 'map');

  // The first answer comes last, and the second finds nothing.
  const held: Route[] = [];
  await page.route('**/geocode/json*', (route) =>
    held.length ? route.fulfill({ json: { status: 'ZERO_RESULTS', results: [] } }) : held.push(route),
  );
  await swipe(map, { y: 100 });
  await expect.poll(() => held.length).toBe(1);
  await swipe(map, { y: 100 });
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  const late = page.waitForResponse('**/geocode/json*');
  await held[0]!.continue();
  await (await late).finished();
  await picture(page, 'map-empty');
  await expect(card(/^(Calle|Camino)/)).toHaveCount(0);
});
