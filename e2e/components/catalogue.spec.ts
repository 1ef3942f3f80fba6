import { expect } from '@playwright/test';
import { readdirSync, readFileSync } from 'node:fs';
import { open, openStory, picture, shows, tap, test } from '../walk';

const folder = 'src/catalogue/stories';
const stories = readdirSync(folder).flatMap((file) =>
  [...readFileSync(`${folder}/${file}`, 'utf8').matchAll(/^export (?:function|const) (\w+)/gm)].map(
    ([, name]) => name!,
  ),
);

for (const story of stories) {
  test(`catalogue: ${story}`, async ({ page, catalogue }) => {
    await openStory(page, catalogue, story);
    await picture(page, story);
  });
}

test('the groups come in their order, and the actions panel lists each tap', async ({ page, catalogue }) => {
  await open(page, catalogue);
  await expect(page.getByRole('heading')).toContainText(['Common|Header', 'Flow|Registration', 'Components|buttons']);
  await picture(page, 'catalogue-groups');
  await tap(page, 'Home');
  await tap(page, 'Menú');
  await tap(page, 'Actions');
  await tap(page, 'Menú');
  await tap(page, 'Menú');
  await expect(page.getByText('toggleDrawer')).toHaveCount(3);
  await picture(page, 'catalogue-actions');

  await tap(page, 'Knobs');
  await expect(page.getByRole('region')).toHaveText('This story has no knobs.');
  await tap(page, 'Knobs');
  await expect(page.getByRole('region')).toHaveCount(0);
});

test('a screen is shown by itself: its buttons lead nowhere and ask no server', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'Intro');
  await expect(page.getByRole('progressbar')).toHaveAccessibleName(/1 de 5/);
  for (const button of ['Regresar', 'Cerrar', 'Cancelar', 'Continuar']) await tap(page, button);
  await shows(page, 'Completar registro');
  await picture(page, 'catalogue-intro');
  expect(catalogue.sent()).toEqual([]);
});
