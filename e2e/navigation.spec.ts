import { expect, type Page } from '@playwright/test';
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
