import type { FiscalDataUpdate } from '@/domain/billing';
import { flow, goBack, navigate, navigateWith, silent } from './flow';
import { BillingFlowScreen, OrdersFlowScreen } from './routes';

export interface OrderRouteParams {
  [OrdersFlowScreen.ORDER_DETAIL]: { orderId: string };
  [OrdersFlowScreen.ORDER_PRODUCTS]: { orderId: string };
  [BillingFlowScreen.BILLING_LOADING]: FiscalDataUpdate;
  [BillingFlowScreen.BILLING_ERROR]: FiscalDataUpdate;
}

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
