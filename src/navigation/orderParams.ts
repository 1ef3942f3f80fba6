import type { FiscalDataUpdate } from '@/domain/billing';
import { BillingFlowScreen, OrdersFlowScreen } from './routes';

export interface OrderRouteParams {
  [OrdersFlowScreen.ORDER_DETAIL]: { orderId: string };
  [OrdersFlowScreen.ORDER_PRODUCTS]: { orderId: string };
  [BillingFlowScreen.BILLING_LOADING]: FiscalDataUpdate;
  [BillingFlowScreen.BILLING_ERROR]: FiscalDataUpdate;
}
