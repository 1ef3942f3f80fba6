import { expect, type Page } from '@playwright/test';
import { swipe } from './swipe';
import { goHome, isAtHome, isAtRoute, openScreen, tap, test } from './walk';

const shows = (page: Page, route: string) => expect(page.getByRole('heading')).toHaveText([route]);

test('a step returns to an open route, outward first, then into other stacks; a reset is answered outside', async ({
  page,
  backend,
}) => {
  await goHome(page, backend);

  await openScreen(page, ['BASKET_CHECKOUT']);
  await shows(page, 'BASKET_DETAIL');
  await tap(page, 'pushToOrderConfirmationPayment');
  await tap(page, 'pushToExcludedItems');
  await tap(page, 'pushToCoupons');
  await shows(page, 'COUPONS_LIST_HOME');
  // The coupons know no such route: the checkout below answers, and drops what lay above the page.
  await tap(page, 'pushToOrderConfirmationPayment');
  await shows(page, 'ORDER_CONFIRMATION_PAYMENT');
  await tap(page, 'goToPreviousScreen');
  await shows(page, 'BASKET_DETAIL');

  await tap(page, 'resetToHome');
  await isAtHome(page);
});

test('links still open their place after the home was built anew', async ({ page, backend }) => {
  await goHome(page, backend);
  await openScreen(page, ['BASKET_CHECKOUT']);
  await shows(page, 'BASKET_DETAIL');
  await tap(page, 'resetToHome');
  await isAtHome(page);

  await page.evaluate(() => dispatchEvent(new CustomEvent('link', { detail: 'tolvekmxapp://promotions' })));
  await isAtRoute(page, 'OFFERS_SEARCH');
  await tap(page, 'Regresar');
  await isAtHome(page);
});

test('a finger scrolls a screen that is longer than the phone', async ({ page, backend }) => {
  await goHome(page, backend);
  await openScreen(page, ['BASKET_CHECKOUT']);
  await shows(page, 'BASKET_DETAIL');
  await swipe(page.getByRole('button', { name: 'pushToProductSearchBasket' }), { y: -300 });
  await expect(page.getByRole('heading')).not.toBeInViewport();
});
