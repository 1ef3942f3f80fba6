import { expect, type Page, type Route } from '@playwright/test';
import { catalogue } from '../local-backend/catalogue';
import type { Backend } from '../local-backend/startBackend';
import { formatPriceMarketplace } from '../src/domain/money';
import { cards, pressQuickly, productCalled, units, writes } from './products/verbs';
import {
  answer,
  button,
  ELENA,
  field,
  goBack,
  goHome,
  isAtHome,
  isAtRoute,
  JULIAN,
  LUPITA,
  openFromMenu,
  openScreen,
  picture,
  PILAR,
  placeAtRest,
  readsOfLostConnection,
  recorded,
  sent,
  shows,
  signIn,
  signInByCode,
  SMALL_PHONE,
  swipe,
  tab,
  tap,
  test,
  told,
  type,
} from './walk';

const RESTOCK = ['HOME', 'MARKETPLACE', 'RESTOCK'];

async function visit(page: Page, control: string, route: string) {
  await tap(page, control);
  await isAtRoute(page, route);
  await goBack(page);
}

/** The first offer on the home of a shop at that warehouse. */
function firstOffer({ world }: Backend, warehouse: number) {
  const product = catalogue(world)
    .products.filter(({ locations }) => locations[warehouse]!.prices.oldPrice > 0)
    .sort((a, b) => a.name.localeCompare(b.name, 'es'))[0]!;
  return { product, location: product.locations[warehouse]! };
}

test('every section of the home leads to its list, and tells of it', async ({ page, backend }) => {
  await goHome(page, backend);
  await shows(page, 'Categorías');
  await picture(page, 'home-top');
  await expect(page.getByRole('tab')).toHaveText(['Menú', 'Comprar', 'Cobrar', 'Servicios y Recargas']);
  expect(await told(page, 'opl_zone')).toEqual(['14']);

  await visit(page, 'Ofertas de la semana', 'OFFERS_SEARCH');
  expect(await told(page, 'banner_clicked')).toEqual([{ banner_name: 'Ofertas de la semana', banner_number: 0 }]);

  await tap(page, 'Bebidas');
  await shows(page, /^Bebidas$/);
  await goBack(page);
  expect(await told(page, 'category_view')).toEqual([{ name_category: 'DRINKS' }]);

  await shows(page, 'Más de 35 marcas');
  await visit(page, 'Molcajita', 'BRAND_SEARCH');
  await visit(page, 'Ver todas las marcas', 'ALL_BRANDS');

  const { product } = firstOffer(backend, 0);
  await button(page, new RegExp(product.name)).first().tap();
  await isAtRoute(page, 'PRODUCT_DETAIL');
  await goBack(page);
  await isAtHome(page);
  await picture(page, 'home-offers');

  for (const [index, route] of ['OFFERS_SEARCH', 'CUSTOM_SECTION_PRODUCTS_SEARCH'].entries()) {
    await button(page, /^Ver todos/)
      .nth(index)
      .tap();
    await isAtRoute(page, route);
    await goBack(page);
    await isAtHome(page);
  }
  expect(await told(page, 'on_click_product_with_offer')).toEqual([
    { event: 'OFFER_DETAIL' },
    { event: 'SEE_ALL_OFFERS' },
  ]);
  expect(await told(page, 'section_clicked')).toEqual([{ customcategory_name: 'Lo que más se vende' }]);

  await visit(page, 'Lanzamientos', 'NEW_RELEASES');
  await tap(page, 'Regresar al inicio');
  await expect(page.getByRole('heading', { name: 'Categorías' })).toBeInViewport();
});

test('an offer that sold out meanwhile cannot be opened, but can be liked, and a new price is on both lists', async ({
  page,
  backend,
}) => {
  const { product, location } = firstOffer(backend, 0);
  const card = button(page, new RegExp(product.name)).first();
  const heart = card.locator('..').getByRole('button', { name: /favoritos/ });
  await goHome(page, backend);
  await expect(card).toBeEnabled();

  location.quantityAvailable = location.optimalStock;
  product.images.mainImage = '/pictures/gone.svg';
  const onBothLists = productCalled(backend, 'Alimento de pollo');
  onBothLists.locations[0]!.prices.priceAfterTaxes = 777;
  await tab(page, 'Menú').tap();
  await tab(page, 'Comprar').tap();
  await expect(card).toBeDisabled();
  await expect(card).toContainText('Espéralo pronto');
  await expect(button(page, new RegExp(onBothLists.name))).toContainText(['$ 7.77', '$ 7.77']);

  await heart.tap();
  await expect(page.getByText('Agregado a favoritos')).toBeVisible();
  await expect(heart).toHaveAccessibleName('Quitar de favoritos');
  await picture(page, 'home-sold-out');
  await heart.tap();
  await expect(heart).toHaveAccessibleName('Agregar a favoritos');
  expect(sent(backend, '/favorites').filter((line) => !line.startsWith('GET'))).toHaveLength(2);
});

test('a home whose reads were lost says so, and one button brings all of it back', async ({ page, backend }) => {
  const homeReads = /categories|banners|product-offers|custom-section|brands/;
  await page.route(homeReads, (route) => route.abort());
  await goHome(page, backend);
  await expect(button(page, 'Reintentar')).toBeAttached();
  await readsOfLostConnection(page);
  await shows(page, /marcas$/);
  await picture(page, 'home-lost');

  await page.unroute(homeReads);
  await tap(page, 'Reintentar');
  for (const name of ['Ofertas de la semana', 'Bebidas', 'Molcajita', 'Lanzamientos']) {
    await expect(button(page, name)).toBeVisible();
  }
  await expect(button(page, /^Ver todos/)).toHaveCount(2);
});

test('a banner picture that never answers holds the home back for three seconds at most', async ({ page, backend }) => {
  await page.clock.install();
  await page.route(/banner\.svg/, () => undefined);
  const asked = page.waitForRequest(/banner\.svg/);
  await signIn(page, backend);
  await page.goto(`${backend.origin}/app`, { waitUntil: 'commit' });
  await asked;
  await expect(page.getByRole('progressbar', { name: 'Cargando' })).toBeVisible();
  await picture(page, 'home-loading');
  await page.clock.fastForward(3000);
  await shows(page, 'Categorías');
});

test("a small phone on the eve of delivery: the lender's offer, and free delivery until six", async ({
  page,
  backend,
}) => {
  const tuesday = new Date('2026-03-03T17:58:00-06:00');
  const wednesday = new Date('2026-03-04T17:58:00-06:00');
  backend.world.now = () => tuesday;
  await page.clock.install({ time: tuesday });
  await page.setViewportSize(SMALL_PHONE);
  await goHome(page, backend, PILAR);
  await shows(page, 'Categorías');
  await picture(page, 'home-small-top');
  const categories = page.getByRole('heading', { name: 'Categorías' });
  const { y } = await placeAtRest(categories);
  await swipe(page.locator('[data-snapping]').first(), { y: -100 });
  expect((await placeAtRest(categories)).y).toBeLessThan(y);

  // The application stays open overnight.
  backend.world.now = () => wednesday;
  await page.clock.setSystemTime(wednesday);
  await visit(page, 'Bebidas', 'CATEGORY_SEARCH');
  const strip = page.getByText(/Realiza tu compra en (1m )?\d+[sm]/);
  await expect(strip).toBeVisible();
  await button(page, 'Regresar al inicio').scrollIntoViewIfNeeded();
  await picture(page, 'home-small-end');
  await page.clock.fastForward(120_000);
  await expect(page.getByText('¡Envío gratis!')).toBeHidden();

  await button(page, 'Surte ahora, paga después').scrollIntoViewIfNeeded();
  await picture(page, 'home-small-credit');
  await tap(page, 'Surte ahora, paga después');
  await expect(tab(page, 'Comprar')).toBeHidden();
  for (const event of ['view_bannerPropaga_home', 'clic_bannerPropaga_home']) {
    expect(await told(page, event)).toEqual([{ location_id: '14' }]);
  }
});

test('a return to the tabs brings its tab and its credit notice, each once', async ({ page, backend }) => {
  const notice = page.getByText('Entrega con palabra CLAVE');
  const returnWith = async (params: object) => {
    await tap(page, 'Buscar en Tolvek');
    await isAtRoute(page, 'PRODUCT_SEARCH_MAIN');
    await openScreen(page, RESTOCK, params);
  };
  await goHome(page, backend, ELENA);
  await button(page, 'Haz crecer tu negocio').scrollIntoViewIfNeeded();

  await returnWith({ paymentMethodSelected: 'TOLVEK_CREDIT' });
  await expect(notice).toBeVisible();
  await picture(page, 'home-credit-notice');
  await expect(notice).toBeHidden();

  await returnWith({ tab: 'MENU' });
  await isAtRoute(page, 'MENU');
  await tab(page, 'Comprar').tap();
  await visit(page, 'Bebidas', 'CATEGORY_SEARCH');
  await isAtHome(page);
  expect(await notice.count()).toBe(0);
});

test('a shop that is not approved has no basket and no orders, but can search and get help', async ({
  page,
  backend,
}) => {
  // Nor do the services know where it is, nor its number in the back office.
  Object.assign(backend.world.accountByPhone(JULIAN)!.shop!, { address: undefined, netsuiteId: '' });
  await goHome(page, backend, JULIAN);
  await shows(page, 'Categorías');
  expect((await recorded(page)).filter(({ kit, call }) => kit === 'braze' && /^set|^change/.test(call))).toEqual([]);
  await expect(page.getByRole('tab')).toHaveText(['Menú', 'Comprar']);
  await expect(button(page, 'Carrito')).toBeDisabled();
  expect(sent(backend, '/baskets')).toEqual([]);

  await tap(page, 'Buscar en Tolvek');
  await expect(field(page, 'Buscar en Tolvek')).toBeFocused();
  await picture(page, 'home-search-header');
  await tap(page, 'Cancelar');

  await tab(page, 'Menú').tap();
  await shows(page, 'Miscelánea El Roble');
  await expect(page.getByRole('button', { disabled: true })).toHaveText([
    'Mis pedidos',
    'Mis ofertas',
    'Mis cupones',
    'Mis favoritos',
  ]);
  await tap(page, 'Ayuda');
  await expect(tab(page, 'Menú')).toBeHidden();
});

test('after a sign-out the next shop sees its own prices and nothing of the first', async ({ page, backend }) => {
  const first = firstOffer(backend, 0).product;
  await page.clock.install();
  await goHome(page, backend);
  await expect(button(page, new RegExp(first.name)).first()).toBeVisible();
  await tap(page, 'Buscar en Tolvek');
  await type(page, 'Buscar en Tolvek', 'arroz');
  const rice = cards(page).first();
  await tap(rice, /^Agregar Arroz/);
  await expect(units(rice)).toBeVisible();

  // One press gets no answer, and another waits behind it until the next shop is there.
  let unanswered: Route | undefined;
  await page.route(/\/items\//, (route) => void (unanswered = route), { times: 1 });
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 10_000);
  await pressQuickly(button(rice, 'Add product'), 2);
  await pressQuickly(button(rice, 'Remove product'), 1);
  await page.clock.resume();
  await expect.poll(() => unanswered).toBeDefined();
  await openScreen(page, RESTOCK, { tab: 'MENU' });

  await shows(page, 'Abarrotes Rosita');
  await picture(page, 'home-menu');
  await visit(page, 'Mis favoritos', 'FAVORITES_SEARCH');
  await tap(page, 'Cerrar sesión');
  await tap(page, 'Cancelar');
  await expect(page.getByRole('dialog')).toBeHidden();
  await tap(page, 'Cerrar sesión');
  await answer(page, 'Cerrar sesión');
  await isAtRoute(page, 'WALKTHROUGH');
  await expect.poll(() => page.evaluate(() => sessionStorage.getItem('ACCESS_TOKEN'))).toBeNull();

  // The emptied search closes the keyboard a second later, and no person is at the next field by then.
  await page.clock.runFor(1000);
  await signInByCode(page, LUPITA);
  await unanswered!.abort();

  const { product, location } = firstOffer(backend, 1);
  await expect(button(page, new RegExp(product.name)).first()).toContainText(
    formatPriceMarketplace(location.prices.priceAfterTaxes),
  );
  await expect(button(page, 'Quitar de favoritos')).toHaveCount(0);
  expect(await told(page, 'opl_zone')).toEqual(['14', '28']);
  await tap(page, 'Buscar en Tolvek');
  await expect(field(page, 'Buscar en Tolvek')).toHaveValue('');
  await expect(page.getByText('Realiza tu búsqueda')).toBeVisible();
  await tap(page, 'Cancelar');
  await tab(page, 'Menú').tap();
  await shows(page, 'Tiendita Lupita');
  await expect(page.getByText('Rosita')).toHaveCount(0);
  expect(writes(backend)).toEqual(['POST']);
});

test('a sign-out that fails says so, and the application goes on', async ({ page, backend }) => {
  await goHome(page, backend);
  await openFromMenu(page, 'Cerrar sesión');
  await page.evaluate(() => {
    Storage.prototype.removeItem = () => {
      throw new Error('The store is locked');
    };
  });
  await answer(page, 'Cerrar sesión');
  await tap(page, 'OK');
  await isAtRoute(page, 'WALKTHROUGH');
});
