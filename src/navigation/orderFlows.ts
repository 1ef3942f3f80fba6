import { flow, goBack, navigate, navigateWith, silent } from './flow';
import { BillingFlowScreen, OrdersFlowScreen } from './routes';

const ordersSteps = {
  pushToOrderDetail: navigateWith(OrdersFlowScreen.ORDER_DETAIL),
  pushToOrderProducts: navigateWith(OrdersFlowScreen.ORDER_PRODUCTS),
};

export class OrdersFlowNative extends flow(ordersSteps) {}
export class OrdersFlowFake extends silent(ordersSteps) {}

const billingSteps = {
  pushToBillingLoading: navigateWith(BillingFlowScreen.BILLING_LOADING),
  pushToBillingError: navigateWith(BillingFlowScreen.BILLING_ERROR),
  pushToBillingSuccess: navigate(BillingFlowScreen.BILLING_SUCCESS),
  goToPreviousScreen: goBack,
};

export class BillingFlowNative extends flow(billingSteps) {}
export class BillingFlowFake extends silent(billingSteps) {}
