import { expect, type Page } from '@playwright/test';
import { swipe } from './swipe';
import { open, signIn, tap, test } from './walk';

const shows = (page: Page, route: string) => expect(page.getByRole('heading')).toHaveText([route]);

test('a step returns to an open route, outward first, then into other stacks; a reset is answered outside', async ({
  page,
  backend,
}) => {
  await signIn(page, backend);
  await open(page, backend);
  await shows(page, 'BUY');

  await tap(page, 'pushToBasketCheckout');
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
  await shows(page, 'BUY');
});

test('links still open their place after the home was built anew', async ({ page, backend }) => {
  await signIn(page, backend);
  await open(page, backend);
  await shows(page, 'BUY');
  await tap(page, 'pushToBasketCheckout');
  await shows(page, 'BASKET_DETAIL');
  await tap(page, 'resetToHome');
  await shows(page, 'BUY');

  await page.evaluate(() => dispatchEvent(new CustomEvent('link', { detail: 'tolvekmxapp://promotions' })));
  await shows(page, 'OFFERS_SEARCH');
  await tap(page, 'Regresar');
  await shows(page, 'BUY');
});

test('a finger scrolls a screen that is longer than the phone', async ({ page, backend }) => {
  await signIn(page, backend);
  await open(page, backend);
  await tap(page, 'pushToBasketCheckout');
  await shows(page, 'BASKET_DETAIL');
  await swipe(page.getByRole('button', { name: 'pushToProductSearchBasket' }), { y: -300 });
  await expect(page.getByRole('heading')).not.toBeInViewport();
});
