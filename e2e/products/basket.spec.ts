import { expect } from '@playwright/test';
import { leaveInStock } from '../../local-backend/catalogue';
import { fillBasket } from '../../local-backend/sampleBaskets';
import {
  button,
  choose,
  goBack,
  hold,
  isAtHome,
  isAtRoute,
  lose,
  openFromMenu,
  picture,
  pressBackKey,
  readsOfLostConnection,
  received,
  shows,
  SMALL_PHONE,
  tap,
  test,
  type,
} from '../walk';
import {
  card,
  cards,
  categoryCalled,
  goShopping,
  inBasket,
  openList,
  pressQuickly,
  productCalled,
  scrollBy,
  takeEvents,
  units,
  writes,
} from './verbs';

test('from the home to a category and a chip, where three quick presses are one request', async ({ page, backend }) => {
  const cola = productCalled(backend, 'Refresco de cola');
  const chip = (name: string) => button(page, name);
  await goShopping(page, backend);
  await tap(page, 'Bebidas');
  await expect(chip('Agua')).toHaveAttribute('aria-current', 'true');
  await expect(cards(page).first()).toBeInViewport();
  await picture(page, 'lists-category');

  await scrollBy(page, 3 * 380);
  await expect(chip('Bebidas en polvo')).toHaveAttribute('aria-current', 'true');
  await chip('Refrescos').tap();
  await expect(card(page, cola.name)).toBeInViewport({ ratio: 0.99 });
  await expect(chip('Refrescos')).toHaveAttribute('aria-current', 'true');

  await takeEvents(page);
  await pressQuickly(button(page, `Agregar ${cola.name}`), 3);
  await expect(units(card(page, cola.name))).toHaveText('36');
  await expect(page.getByText('Ver carrito')).toBeVisible();
  await expect(button(page, 'Carrito, 36')).toBeVisible();
  expect([writes(backend), inBasket(backend)]).toEqual([['POST'], [36]]);
  expect(await takeEvents(page)).toEqual([
    'braze product_added',
    'analytics view_item',
    'analytics add_to_cart',
    'appsFlyer af_add_to_cart',
    'braze add_to_cart',
    'braze marketplace_addtocart',
  ]);
  await picture(page, 'lists-category-added');

  await pressQuickly(button(card(page, cola.name), 'Remove product'), 3);
  await expect(button(page, `Agregar ${cola.name}`)).toBeVisible();
  expect([writes(backend), inBasket(backend)]).toEqual([['POST', 'DELETE'], []]);

  await card(page, cola.name).getByTestId('ProductCardPress').tap();
  await shows(page, cola.name);
  await goBack(page);
  await expect(card(page, productCalled(backend, 'Agua natural').name)).toBeInViewport();

  await tap(page, 'Bebidas');
  await picture(page, 'lists-categories');
  await pressBackKey(page);
  await expect(page.getByRole('radio')).toHaveCount(0);
  await tap(page, 'Bebidas');
  await choose(page, 'Abarrotes');
  await shows(page, /^Abarrotes$/);
  await expect(chip('Aceites')).toHaveAttribute('aria-current', 'true');
  await expect(cards(page).first()).toContainText('Aceite vegetal');
  await goBack(page);
  await shows(page, 'Categorías');
});

test("a product's page, reached from the menu's offers, goes up to the stock and down to the trash", async ({
  page,
  backend,
}) => {
  const product = productCalled(backend, 'Aceite vegetal');
  Object.assign(product, {
    name: 'Aaa aceite vegetal de soya y canola, sin colesterol, en botella retornable de 500 ml',
  });
  Object.assign(product.locations[0]!.prices, { oldPrice: 2500, discountRate: '14' });
  leaveInStock(backend.world, product.productId, 30);
  await goShopping(page, backend);
  await openFromMenu(page, 'Mis ofertas');
  await card(page, product.name).getByTestId('ProductCardPress').tap();
  await shows(page, 'Ganancia por pieza');
  await expect(page.getByText('Gana$ 5.10')).toBeVisible();
  await picture(page, 'lists-detail');

  await takeEvents(page);
  const answer = await hold(page, '/items');
  await tap(page, 'Agregar');
  await expect(button(page, 'Agregar')).toBeDisabled();
  expect(await takeEvents(page)).toEqual([
    'analytics view_item',
    'analytics add_to_cart',
    'braze add_to_cart',
    'appsFlyer af_add_to_cart',
    'braze marketplace_addtocart',
  ]);
  await answer();
  await expect(units(page)).toHaveText('12');
  await tap(page, 'Add product');
  await expect(units(page)).toHaveText('24');
  await picture(page, 'lists-detail-added');
  await tap(page, 'Add product');
  await shows(page, 'Producto sin disponibilidad');
  await picture(page, 'lists-no-stock');
  await tap(page, 'Entendido');

  await tap(page, 'Remove product');
  await expect(units(page)).toHaveText('12');
  await tap(page, 'Remove product');
  await expect(button(page, 'Agregar')).toBeEnabled();
  expect(writes(backend)).toEqual(['POST', 'PATCH', 'PATCH', 'DELETE']);
  expect((await takeEvents(page)).at(-1)).toBe('braze product_removed');

  await goBack(page);
  await expect(card(page, product.name)).toBeVisible();
  await tap(page, 'Buscar');
  await tap(page, 'Cancelar');
  await isAtRoute(page, 'OFFERS_SEARCH');
  await goBack(page);
  await expect(page.getByRole('tab', { name: 'Menú', selected: true })).toBeVisible();
});

test("the empty basket's search leads to a product and back, and from either to the basket", async ({
  page,
  backend,
}) => {
  const { name } = productCalled(backend, 'Lenteja');
  const openProduct = async () => {
    await card(page, name).getByTestId('ProductCardPress').tap();
    await shows(page, 'Ganancia por pieza');
  };
  await goShopping(page, backend);
  await tap(page, 'Carrito');
  await tap(page, 'Buscar');
  await type(page, 'Buscar en Tolvek', 'lenteja');
  await openProduct();
  await goBack(page);
  await isAtRoute(page, 'PRODUCT_SEARCH_BASKET');

  await tap(page, `Agregar ${name}`);
  await tap(page, /Ver carrito/);
  await isAtRoute(page, 'BASKET_DETAIL');

  await tap(page, 'Buscar');
  await openProduct();
  await tap(page, /^Carrito, /);
  await isAtRoute(page, 'BASKET_DETAIL');
  await shows(page, 'Carrito de compra');
  await goBack(page);
  await isAtHome(page);
});

test('after an add that was lost, before or after the service did it, card, badge and service agree', async ({
  page,
  backend,
}) => {
  const water = productCalled(backend, 'Agua natural');
  const its = card(page, water.name);
  const agree = async (quantity: number) => {
    await expect(units(its)).toHaveText(String(quantity));
    await expect(button(page, `Carrito, ${quantity}`)).toBeVisible();
    expect(inBasket(backend)).toEqual([quantity]);
  };
  leaveInStock(backend.world, water.productId, 36);
  await goShopping(page, backend);
  await openList(page, 'CATEGORY_SEARCH', { category: categoryCalled(backend, 'DRINKS') });

  await lose(page, '/items');
  await tap(page, `Agregar ${water.name}`);
  await readsOfLostConnection(page);
  await lose(page, '/items', { isDone: true });
  await tap(page, `Agregar ${water.name}`);
  await readsOfLostConnection(page);
  await agree(12);

  await lose(page, '/items');
  await tap(page, 'Add product');
  await readsOfLostConnection(page);
  await agree(12);

  // The plus is sent while the line still stands.
  await its.evaluate(async (element) => {
    for (const control of ['Remove', 'Add', 'Remove']) {
      element.querySelector<HTMLElement>(`[data-testid=QuantityController${control}]`)!.click();
      await Promise.resolve();
    }
  });
  await expect.poll(() => inBasket(backend)).toEqual([]);
  await tap(page, `Agregar ${water.name}`);
  await agree(12);

  // The third press is one more than there is.
  await pressQuickly(button(its, 'Add product'), 3);
  await tap(page, 'Entendido');
  await agree(36);

  await its.getByTestId('ProductCardPress').tap();
  await shows(page, water.name);
  await lose(page, '/items', { isDone: true });
  await tap(page, 'Remove product');
  await readsOfLostConnection(page);
  await expect(units(page)).toHaveText('24');
  await goBack(page);
  await agree(24);

  // The hidden total of a further list still knows what the basket holds.
  const readsOfWater = () => received(backend, `GET ${water.productId}`).length;
  const before = readsOfWater();
  await openList(page, 'OFFERS_SEARCH');
  await expect(cards(page).first()).toBeInViewport();
  expect(readsOfWater()).toBe(before);
});

test("the bar names the basket's own total while one of its products cannot be read", async ({ page, backend }) => {
  const [water, rice] = [productCalled(backend, 'Agua natural'), productCalled(backend, 'Arroz')];
  fillBasket(backend.world, 'rosa', { [rice.externalId]: 10 });
  backend.disturb(`GET ${rice.productId}`, { status: 500, always: true });
  await goShopping(page, backend);
  await openList(page, 'CATEGORY_SEARCH', { category: categoryCalled(backend, 'DRINKS') });
  await tap(page, `Agregar ${water.name}`);
  await expect(button(page, /^Total a pagar/)).toContainText('$ 219.40');
});

test('long names, no picture, sold out and on offer fit a small phone', async ({ page, backend }) => {
  await page.setViewportSize(SMALL_PHONE);
  const [long, soldOut] = [productCalled(backend, 'Agua natural'), productCalled(backend, 'Agua mineral')];
  Object.assign(long, {
    name: 'Agua natural de manantial purificada, baja en sodio, en botella retornable con tapa deportiva',
    displayEquivalence: 'Paquete con 24 botellas retornables de 600 ml',
    images: { mainImage: '', secondaryImages: [] },
  });
  Object.assign(long.locations[0]!.prices, { priceAfterTaxes: 123450, oldPrice: 150000, discountRate: '18' });
  leaveInStock(backend.world, soldOut.productId, 11);
  await goShopping(page, backend);
  await openList(page, 'CATEGORY_SEARCH', { category: categoryCalled(backend, 'DRINKS') });
  const lastLine = card(page, long.name).getByText('Compra mín.');
  await expect(lastLine).toBeVisible();
  const [line, whole] = [(await lastLine.boundingBox())!, (await card(page, long.name).boundingBox())!];
  expect(line.y + line.height).toBeLessThan(whole.y + whole.height);
  await picture(page, 'lists-small-long');

  await card(page, soldOut.name).scrollIntoViewIfNeeded();
  await expect(card(page, soldOut.name)).toContainText('Espéralo pronto');
  await expect(card(page, soldOut.name).getByTestId('ProductCardPress')).toBeDisabled();
  await picture(page, 'lists-small-sold-out');

  await openList(page, 'PRODUCT_DETAIL', { productId: long.productId, quantityAvailable: 0, categoryName: 'DRINKS' });
  await expect(button(page, 'Agotado')).toBeDisabled();
  await shows(page, /^Bebidas$/);
  await picture(page, 'lists-small-detail');

  await openList(page, 'BRAND_SEARCH', { brandName: 'Burbujal' });
  await shows(page, 'Resultados de búsqueda');
  await expect(cards(page).first()).toBeInViewport();
  await picture(page, 'lists-small-brand');
  await openList(page, 'OFFERS_SEARCH', { categoryName: 'PERSONAL_CARE' });
  await tap(page, 'Filtrar por: Cuidado personal');
  await expect(button(page, 'Aplicar filtro')).toBeInViewport({ ratio: 1 });
  await picture(page, 'lists-small-filter');
});
