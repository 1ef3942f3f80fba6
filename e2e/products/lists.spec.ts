import { expect, type Page } from '@playwright/test';
import {
  button,
  choose,
  field,
  followLink,
  goBack,
  hold,
  isAtRoute,
  JULIAN,
  LUPITA,
  openFromMenu,
  picture,
  pressBackKey,
  queries,
  radio,
  shows,
  tap,
  test,
  type,
} from '../walk';
import { card, cards, categoryCalled, goShopping, inBasket, openList, productCalled, scrollBy, units } from './verbs';

const SEARCH = 'Buscar en Tolvek';

async function sortBy(page: Page, order: string) {
  await tap(page, 'Ordenar');
  await page.getByRole('radio', { name: order }).tap();
}

test('a search is sorted and paged past ten, then found and deleted among the recent ones', async ({
  page,
  backend,
}) => {
  await goShopping(page, backend);
  await tap(page, SEARCH);
  await shows(page, 'Realiza tu búsqueda');
  await picture(page, 'lists-invitation');
  await field(page, SEARCH).fill('ml');
  await shows(page, 'Resultados de búsqueda');
  await sortBy(page, 'Precio de menor a mayor');
  await expect(cards(page).first()).toContainText('Agua natural');
  await picture(page, 'lists-search');

  const answer = await hold(page, '/products');
  await expect(async () => {
    await scrollBy(page, 2000);
    await expect(page.getByText('Cargando productos')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await picture(page, 'lists-next-page');
  await answer();
  await expect(page.getByText('Cargando productos')).toBeHidden();
  await expect.poll(() => cards(page).count()).toBeGreaterThan(10);
  const sorted = { name: 'ml', sort: 'PRICE', sorted: 'true', limit: '10', searchByKeyword: 'true' };
  expect(queries(backend, /\/products$/).filter(({ name }) => name === 'ml')).toEqual([
    { ...sorted, skip: '0', sort: 'ASC' },
    { ...sorted, skip: '0' },
    { ...sorted, skip: '10' },
  ]);

  for (const text of ['%', '../']) {
    await field(page, SEARCH).fill(text);
    await expect.poll(() => queries(backend, /\/products$/).at(-1)?.name).toBe(text);
    await shows(page, 'Sin resultados');
  }
  await picture(page, 'lists-no-results');
  await field(page, SEARCH).fill('   ');
  await expect(cards(page).first()).toBeVisible();

  const recent = button(page, /^Buscar (?!en Tolvek)/);
  await tap(page, 'Borrar');
  await expect(recent).toContainText(['../', '%', 'ml']);
  await picture(page, 'lists-recent');
  await tap(page, 'Borrar %');
  await expect(recent).toHaveCount(2);
  await tap(page, 'Buscar ml');
  await expect(field(page, SEARCH)).toHaveValue('ml');
  await shows(page, 'Resultados de búsqueda');
  expect(await page.evaluate(() => localStorage.getItem('@objLastSearches'))).toBe('["../","ml"]');
});

test('a shop that is not validated yet finds products and opens one, also after a link to an unknown product', async ({
  page,
  backend,
}) => {
  await goShopping(page, backend, JULIAN);
  await followLink(page, 'tolvekmxapp://item/0');
  await tap(page, 'OK');
  await tap(page, SEARCH);
  await type(page, SEARCH, 'frijol');
  await cards(page).first().getByTestId('ProductCardPress').tap();
  await shows(page, 'Ganancia por pieza');
});

test('offers and the custom section are narrowed to a category, and widened again', async ({ page, backend }) => {
  await goShopping(page, backend);
  await button(page, /^Ver todos/)
    .first()
    .tap();
  await tap(page, 'Filtrar por:');
  await choose(page, 'Mascotas');
  await picture(page, 'lists-filter');
  await tap(page, 'Cerrar');
  await tap(page, 'Filtrar por: Mascotas');
  await pressBackKey(page);
  await expect(page.getByRole('radio')).toHaveCount(0);
  expect(queries(backend, /\/product-offers$/).map(({ categoryName }) => categoryName)).not.toContain('PETS');

  await tap(page, 'Filtrar por: Mascotas');
  await tap(page, 'Aplicar filtro');
  const pets = { sort: 'ASC', limit: '10', skip: '0', locationId: '14', categoryName: 'PETS' };
  await expect.poll(() => queries(backend, /\/product-offers$/).at(-1)).toEqual(pets);
  await expect(cards(page).first()).toBeVisible();
  expect(await cards(page).count()).toBeLessThan(6);
  await picture(page, 'lists-offers');
  await tap(page, 'Filtrar por: Mascotas');
  await tap(page, 'Limpiar filtro');
  await expect(button(page, 'Filtrar por:')).toBeVisible();
  await expect.poll(() => cards(page).count()).toBeGreaterThanOrEqual(6);

  await goBack(page);
  await openList(page, 'CUSTOM_SECTION_PRODUCTS_SEARCH', {
    customSectionName: 'Lo más vendido',
    categoryName: 'DRINKS',
  });
  await tap(page, 'Filtrar por: Bebidas');
  await expect(page.getByRole('radio', { name: 'Bebidas', exact: true })).toBeChecked();
  await tap(page, 'Limpiar filtro');
  await expect.poll(() => queries(backend, /\/custom-section\/products$/).at(-1)?.categoryName).toBe('');
});

test('all brands lead to one brand, and the new releases to the basket and to their category', async ({
  page,
  backend,
}) => {
  await goShopping(page, backend);
  await tap(page, 'Ver todas las marcas');
  await shows(page, /^Marcas$/);
  await expect(button(page, 'Burbujal')).toHaveCount(1);
  await picture(page, 'lists-brands');
  await tap(page, 'Burbujal');
  await expect(cards(page).first()).toContainText('Burbujal');
  expect(queries(backend, /\/products$/).at(-1)).toMatchObject({ brand: 'BURBUJAL' });

  await tap(page, 'Ordenar');
  await expect(radio(page, 'Nombre (A a la Z)')).toBeChecked();
  await expect(page.getByRole('radio').last()).toBeInViewport({ ratio: 1 });
  await picture(page, 'lists-sorting');
  const answer = await hold(page, '/products');
  await choose(page, 'Precio de mayor a menor');
  await expect(page.getByText('Orden aplicado')).toBeVisible();
  await expect(page.getByText('Aplicando orden')).toBeHidden();
  await picture(page, 'lists-sorted');
  await answer();
  await expect(page.getByText('Orden aplicado')).toBeHidden();
  expect(queries(backend, /\/products$/).at(-1)).toMatchObject({ sort: 'PRICE_DESC' });
  await goBack(page);
  await shows(page, /^Marcas$/);
  await goBack(page);

  await tap(page, 'Lanzamientos');
  await button(cards(page).first(), /^Agregar (?!a favoritos)/).tap();
  await expect(units(page)).toBeVisible();
  expect(inBasket(backend)).toHaveLength(1);
  await picture(page, 'lists-new-releases');
  await tap(page, 'Abarrotes');
  await isAtRoute(page, 'CATEGORY_SEARCH');
});

test('a favourite is added, listed and removed, until the pills are all that is left', async ({ page, backend }) => {
  const { name } = productCalled(backend, 'Agua natural');
  await goShopping(page, backend, LUPITA);
  await tap(page, 'Bebidas');
  await button(card(page, name), 'Agregar a favoritos').tap();
  await expect(page.getByText('Agregado a favoritos')).toBeVisible();
  await expect(page.getByText('Agregado a favoritos')).toBeHidden();
  await goBack(page);

  await openFromMenu(page, 'Mis favoritos');
  await expect(cards(page)).toContainText([name]);
  await picture(page, 'lists-favorites');
  await tap(page, 'Quitar de favoritos');
  await shows(page, 'Sin favoritos');
  await expect(page.getByTestId(/-search$/).first()).toHaveText('Bebidas');
  await picture(page, 'lists-no-favorites');
  await tap(page, 'Mascotas');
  await shows(page, /^Mascotas$/);
});

const failures = {
  lost: { says: 'Parece que no hay', fail: undefined },
  refused: { says: 'Algo salió mal', fail: { status: 500, json: { message: 'Down' } } },
};

for (const [how, { says, fail }] of Object.entries(failures)) {
  test(`each list whose read was ${how} says so, and comes with "Reintentar"`, async ({ page, backend }) => {
    const { productId } = productCalled(backend, 'Lenteja');
    const detail = { productId, quantityAvailable: 10, categoryName: 'Abarrotes', source: '' };
    const screens: [route: string, read: RegExp, params?: object][] = [
      // This shop's header reads no basket, so the first list is the one to ask for it.
      ['BRAND_SEARCH', /\/baskets\/[^/]+$/, { brandName: 'Granalú' }],
      ['CATEGORY_SEARCH', /\/products$/, { category: categoryCalled(backend, 'DRINKS') }],
      ['CATEGORY_SEARCH', /\/subcategory$/, { category: categoryCalled(backend, 'PETS') }],
      ['BRAND_SEARCH', /\/products$/, { brandName: 'Burbujal' }],
      ['OFFERS_SEARCH', /\/product-offers$/],
      ['CUSTOM_SECTION_PRODUCTS_SEARCH', /\/custom-section\/products$/],
      ['NEW_RELEASES', /\d\/.*(?<!banners)\/products\/new-release$/],
      ['ALL_BRANDS', /\/brands\/categories$/],
      ['FAVORITES_SEARCH', /\/products$/],
      ['PRODUCT_DETAIL', new RegExp(productId), detail],
      ['PRODUCT_SEARCH_MAIN', /\/products$/],
    ];
    await page.addLocatorHandler(button(page, 'OK'), (ok) => ok.tap(), { noWaitAfter: true });
    await goShopping(page, backend, JULIAN);

    for (const [route, read, params] of screens) {
      await test.step(`${route} without ${read.source}`, async () => {
        const isIt = ({ origin, pathname }: URL) => read.test(origin + pathname);
        await page.route(isIt, (request) => (fail ? request.fulfill(fail) : request.abort()));
        await openList(page, route, params);
        if (route === 'PRODUCT_SEARCH_MAIN') await field(page, SEARCH).fill('agua');
        await expect(page.getByRole('alert').filter({ hasText: says })).toBeVisible();
        await expect(page.getByText(/Sin resultados|Sin favoritos/)).toBeHidden();
        await expect(button(page, 'Reintentar')).toBeInViewport({ ratio: 1 });
        if (route === 'CATEGORY_SEARCH') await picture(page, `lists-${how}`);

        await page.unroute(isIt);
        await tap(page, 'Reintentar');
        const filled = cards(page)
          .or(button(page, 'Burbujal'))
          .or(page.getByRole('heading', { name: /Sin favoritos|Ganancia/ }));
        await expect(filled.first()).toBeVisible();
        await openList(page, 'RESTOCK');
        await shows(page, 'Categorías');
      });
    }
  });
}
