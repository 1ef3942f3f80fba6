import { flow, goBack, navigate, navigateMerging, navigateWith, silent, type BaseNative } from './flow';
import type { RouteParams } from './routeParams';
import { BasketCheckoutFlowScreen as Route } from './routes';

const steps = {
  pushToFinalCheckoutDetails: navigateWith(Route.FINAL_CHECKOUT_DETAILS),
  pushToSelectPaymentMethod: navigateWith(Route.SELECT_PAYMENT_METHOD),
  pushToOrderConfirmationShipping: navigateWith(Route.ORDER_CONFIRMATION_SHIPPING),
  pushToProductSearchBasket: navigate(Route.PRODUCT_SEARCH_BASKET),
  pushToCreateRequestInvoice: navigate(Route.REQUEST_INVOICE),
  pushToUpdateRequestInvoice: navigateWith(Route.REQUEST_INVOICE),
  /** The way back from the coupons brings only the coupon: what the page knew stays. */
  pushToOrderConfirmationPayment: navigateMerging(Route.ORDER_CONFIRMATION_PAYMENT),
  /** A reset alone would leave what lies above the checkout open. */
  resetToSuccessfulCheckout: (params?: RouteParams[typeof Route.SUCCESSFUL_CHECKOUT]) => (base: BaseNative) => {
    base.navigate(Route.SUCCESSFUL_CHECKOUT, params);
    base.resetTo(Route.SUCCESSFUL_CHECKOUT, params);
  },
  pushToFailedCheckout: navigateWith(Route.FAILED_CHECKOUT),
  goToPreviousScreen: goBack,
  pushToPaymentGateway: navigate(Route.PAYMENT_GATEWAY),
  pushToExcludedItems: navigateWith(Route.EXCLUDED_ITEMS),
};

export class BasketCheckoutFlowNative extends flow(steps) {}
export class BasketCheckoutFlowFake extends silent(steps) {}
