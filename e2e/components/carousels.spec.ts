import { expect, type Route } from '@playwright/test';
import { openStory, picture, placeAtRest, swipe, tap, test } from '../walk';
import { openStoryWithStillClock } from './verbs';

test('equal pictures are pages of their own, in a ring that the large view shares', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'PictureCarousels');
  const marks = page.getByRole('slider').first();
  const shows = (number: number) => expect(marks).toHaveAccessibleName(`Página ${number} de 3`);
  const card = (number: number) => page.getByRole('button', { name: 'Ver', exact: true }).nth(number - 1);

  // The second and the third have the same address.
  await shows(2);
  await swipe(card(2), { x: -260 });
  await shows(3);
  await expect(card(3)).toBeInViewport({ ratio: 1 });
  await expect(card(2)).not.toBeInViewport({ ratio: 0.5 });
  await swipe(card(3), { x: -260 });
  await shows(1);
  await expect(card(1)).toBeInViewport({ ratio: 1 });

  await card(1).tap();
  const large = page.getByRole('dialog');
  await swipe(large.getByTestId('image').nth(3), { x: -260 });
  await expect(large).toHaveAccessibleName('Página 2 de 3');
  const close = large.getByRole('button', { name: 'Cerrar' }).nth(1);
  await placeAtRest(close);
  await picture(page, 'zoomed');
  await close.tap();
  await expect(large).toHaveCount(0);
  await shows(2);
  await expect(card(2)).toBeInViewport({ ratio: 1 });
});

test('banners that come late begin at the first and go on by themselves', async ({ page, catalogue }) => {
  await openStoryWithStillClock(page, catalogue, 'BannerCarousels');
  await expect(page.getByText('A la vista: Ofertas')).toBeVisible();
  await page.clock.runFor(100);
  await expect(page.getByRole('button', { name: 'Ofertas' })).toBeInViewport({ ratio: 1 });

  await page.clock.runFor(8000);
  await expect(page.getByText('A la vista: Novedades')).toBeVisible();
  await tap(page, 'Novedades');
  await expect(page.getByText('Tocado: Novedades')).toBeVisible();
});

test('slides tell of a swipe, not of being moved by their owner', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'WalkthroughSlides');
  const slide = (number: number) => page.getByRole('slider', { name: `Página ${number} de 4` });
  const told = (indexes: string) => expect(page.getByText(`Avisos: ${indexes}`, { exact: true })).toBeVisible();

  await expect(page.getByRole('heading')).toHaveCount(1);
  await tap(page, 'Siguiente');
  await tap(page, 'Siguiente');
  await expect(slide(3)).toBeVisible();
  await swipe(page.getByRole('heading'), { x: 260 });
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
  await swipe(card(/^Calle Cenzontle, 236/), { x: -260 });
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
