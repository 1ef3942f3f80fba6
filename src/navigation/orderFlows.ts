import { flow, goBack, navigate, navigateWith, silent, type Params } from './flow';
import { BillingFlowScreen, OrdersFlowScreen } from './routes';

const ordersSteps = {
  pushToOrderDetail: navigateWith<{ orderId: string }>(OrdersFlowScreen.ORDER_DETAIL),
  pushToOrderProducts: navigateWith<{ orderId: string }>(OrdersFlowScreen.ORDER_PRODUCTS),
};

export class OrdersFlowNative extends flow(ordersSteps) {}
export class OrdersFlowFake extends silent(ordersSteps) {}

const billingSteps = {
  pushToBillingLoading: navigateWith<Params>(BillingFlowScreen.BILLING_LOADING),
  pushToBillingError: navigateWith<Params>(BillingFlowScreen.BILLING_ERROR),
  pushToBillingSuccess: navigate(BillingFlowScreen.BILLING_SUCCESS),
  goToPreviousScreen: goBack,
};

export class BillingFlowNative extends flow(billingSteps) {}
export class BillingFlowFake extends silent(billingSteps) {}
