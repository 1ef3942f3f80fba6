/*
 * Opens each kind of link twice, once as the address of a fresh start and once while the
 * application runs, and compares the heading of the screen it leads to. The table pairs a shop
 * with the links that make sense for it, and each row becomes one test with a step for each link.
 */
import { expect } from '@playwright/test';
import { catalogue } from '../../local-backend/catalogue';
import type { Backend } from '../../local-backend/startBackend';
import { followLink, isAtHome, openScreen, PILAR, ROSA, shows, signIn, tab, test } from '../walk';

type Link = [address: string, heading: string | RegExp];

/**
 * Identifiers and most names are read from the catalogue of the running backend's world, so the
 * links point at things that exist there.
 */
function linksToProducts({ world }: Backend): Link[] {
  const { categories, subcategories, brands, products } = catalogue(world);
  const drinks = categories.find(({ name }) => name === 'DRINKS')!;
  const { brand } = brands[0]!;
  return [
    [`category/${drinks.externalId}`, 'Bebidas'],
    [`subcategory/${subcategories[1]!.externalId}`, 'Abarrotes'],
    [`item/${products[0]!.externalId}`, products[0]!.name],
    [`brands/${brand.brandId}`, brand.name],
    ['promotions', 'Ofertas'],
    ['customsection', 'Lo que más se vende'],
  ];
}

for (const { places, shop, links } of [
  { places: 'products', shop: ROSA, links: linksToProducts },
  {
    places: 'a credit and a service account',
    shop: ROSA,
    // A function like the one for products, so that the loop can call each row with a backend that
    // exists only inside a test.
    links: (): Link[] => [
      ['my_credit', 'Desglose'],
      ['add_founds', 'Recargar saldo'],
    ],
  },
  {
    places: 'what is offered',
    shop: PILAR,
    links: (): Link[] => [
      ['credit_onboarding/propaga', '$ 20,000.00'],
      ['fintech_onboarding', 'Recibe una ganancia por cada pago realizado'],
    ],
  },
]) {
  test(`links to ${places} open their screens, at the start and while running`, async ({ page, backend }) => {
    await signIn(page, backend, shop);
    for (const [address, heading] of links(backend)) {
      await test.step(address, async () => {
        const title = page.getByRole('heading', { name: heading }).first();
        await page.goto(`${backend.origin}/app?link=tolvekmxapp://${address}`);
        await expect(title).toBeVisible({ timeout: 20_000 });
        await expect(tab(page, 'Comprar')).toBeHidden();

        // Going back to the home takes the first screen away. Otherwise the heading left from the
        // start would satisfy the check of the second link.
        await openScreen(page, ['HOME', 'MARKETPLACE', 'RESTOCK']);
        await isAtHome(page);
        await shows(page, 'Categorías');
        await followLink(page, `tolvekmxapp://${address}`);
        // The hidden tab shows that the home has been covered, at the start as well as here.
        await expect(tab(page, 'Comprar')).toBeHidden();
        await expect(title).toBeVisible();
      });
    }
  });
}
