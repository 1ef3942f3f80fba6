import type { BasketItem } from '../domain/marketplace/Basket';
import { flow, goBack, navigate, navigateMerging, navigateWith, resetWith, silent, type Params } from './flow';
import { BasketCheckoutFlowScreen as Route } from './routes';

const steps = {
  pushToFinalCheckoutDetails: navigateWith<Params>(Route.FINAL_CHECKOUT_DETAILS),
  pushToSelectPaymentMethod: navigateWith<Params>(Route.SELECT_PAYMENT_METHOD),
  pushToOrderConfirmationShipping: navigateWith<Params>(Route.ORDER_CONFIRMATION_SHIPPING),
  pushToProductSearchBasket: navigate(Route.PRODUCT_SEARCH_BASKET),
  pushToCreateRequestInvoice: navigate(Route.REQUEST_INVOICE),
  pushToUpdateRequestInvoice: navigateWith<{ profiles: unknown[] }>(Route.REQUEST_INVOICE),
  /** The way back from the coupons brings only the coupon: what the page knew stays. */
  pushToOrderConfirmationPayment: navigateMerging<Params>(Route.ORDER_CONFIRMATION_PAYMENT),
  resetToSuccessfulCheckout: resetWith<{ paymentMethodSelected?: string } | undefined>(Route.SUCCESSFUL_CHECKOUT),
  pushToFailedCheckout: navigate(Route.FAILED_CHECKOUT),
  goToPreviousScreen: goBack,
  pushToPaymentGateway: navigate(Route.PAYMENT_GATEWAY),
  pushToExcludedItems: navigateWith<{ items: BasketItem[] }>(Route.EXCLUDED_ITEMS),
};

export class BasketCheckoutFlowNative extends flow(steps) {}
export class BasketCheckoutFlowFake extends silent(steps) {}
