import { expect, type Page } from '@playwright/test';
import { catalogue } from '../../local-backend/catalogue';
import type { Backend } from '../../local-backend/startBackend';
import type { ProductDto } from '../../src/domain/marketplace/Product';
import { button, goBack, test } from '../walk';
import { cards, categoryCalled, goShopping, openList, scrollBy, units } from './verbs';

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps?: { product?: ProductDto; presentationSource?: string };
  memoizedState: unknown;
}
declare const watched: { mostMounted: number; redrawn: Set<string> };

/** Runs in the page before the application. A component's state is a new object each time that it is drawn. */
function watchCards() {
  const seen = { mostMounted: 0, redrawn: new Set<string>() };
  let before = new Map<string, unknown>();
  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_: number, root: { current: Fiber }) {
      const now = new Map<string, unknown>();
      for (const open: (Fiber | null)[] = [root.current]; open.length > 0;) {
        const fiber = open.pop();
        if (!fiber) continue;
        const { product, presentationSource } = fiber.memoizedProps ?? {};
        const isCard = product && presentationSource === product.categories.mainCategory?.name && fiber.memoizedState;
        if (isCard) now.set(product.productId, fiber.memoizedState);
        open.push(fiber.sibling, isCard ? null : fiber.child);
      }
      for (const [id, state] of now) if (before.has(id) && before.get(id) !== state) seen.redrawn.add(id);
      seen.mostMounted = Math.max(seen.mostMounted, now.size);
      before = now;
    },
  };
  Object.assign(globalThis, { watched: seen, __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
}

/** Gives a category so many products, all in stock. */
function stock({ world }: Backend, categoryName: string, count: number) {
  const { products } = catalogue(world);
  const own = products.filter(({ categories }) => categories.mainCategory?.name === categoryName);
  for (let number = own.length; number < count; number++) {
    const id = `${categoryName}-${number}`;
    products.push({ ...own[number % own.length]!, productId: id, externalId: id });
  }
  for (const { locations } of own) locations[0]!.quantityAvailable = 1000;
}

/** Waits until cards cover the list from top to bottom and no more come or go. Gives how many are mounted. */
async function atRest(page: Page) {
  const look = () =>
    page.getByTestId('list-product-category').evaluate(async (list) => {
      const { top, bottom } = list.getBoundingClientRect();
      const state = () => `${list.scrollTop} ${list.textContent}`;
      const first = state();
      await new Promise((resolve) => setTimeout(resolve, 400));
      const boxes = [...list.querySelectorAll('[data-testid=ProductCard]')].map((one) => one.getBoundingClientRect());
      const isCovered = (y: number) => boxes.some((box) => box.top <= y && y <= box.bottom);
      return first === state() && [top + 2, (top + bottom) / 2, bottom - 2].every(isCovered);
    });
  await expect.poll(look, { intervals: [0] }).toBe(true);
  return cards(page).count();
}

async function measure(page: Page, backend: Backend, categoryName: string) {
  const start = Date.now();
  await openList(page, 'CATEGORY_SEARCH', { category: categoryCalled(backend, categoryName) });
  await expect(cards(page).first()).toBeVisible({ timeout: 30_000 });
  const opening = Date.now() - start;
  const resting = [await atRest(page)];

  await page.evaluate(() => (watched.mostMounted = 0));
  for (let turn = 0; turn < 20; turn++) await scrollBy(page, 760);
  resting.push(await atRest(page));
  const lastChip = page.locator('[aria-current]').last();
  await lastChip.tap();
  resting.push(await atRest(page));
  await expect(lastChip).toHaveAttribute('aria-current', 'true');
  const scrolling = await page.evaluate(() => watched.mostMounted);

  const add = button(cards(page).nth(Math.floor(resting[2]! / 2)), /^Agregar (?!a favoritos)/);
  await add.scrollIntoViewIfNeeded();
  await atRest(page);
  await page.evaluate(() => watched.redrawn.clear());
  await add.tap();
  await expect(units(page)).toBeVisible();
  await expect(page.getByText('Ver carrito')).toBeVisible();
  const redrawn = await page.evaluate(() => watched.redrawn.size);
  await goBack(page);
  await expect(page.getByTestId('ProductCard')).toHaveCount(0);
  return { opening, resting: Math.max(...resting), scrolling, redrawn };
}

test('a category of 5,000 products costs no more cards than one of 500', async ({ page, backend }) => {
  stock(backend, 'DRINKS', 500);
  stock(backend, 'SNACKS', 5000);
  await page.addInitScript(watchCards);
  await goShopping(page, backend);
  const few = await measure(page, backend, 'DRINKS');
  const many = await measure(page, backend, 'SNACKS');
  // The times depend on the machine, and are there to be read.
  console.log(`500 products: ${JSON.stringify(few)}\n5,000 products: ${JSON.stringify(many)}`);

  // Where the list stops, one row more or less is within reach.
  expect(many.resting).toBeLessThanOrEqual(few.resting + 2);
  expect(many.scrolling).toBeLessThanOrEqual(40);
  expect([few.redrawn, many.redrawn]).toEqual([1, 1]);
});
