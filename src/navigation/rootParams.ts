import type { CreditStatus } from '@/domain/financing/creditStatus';
import { RootFlowName as Route, type MarketplaceFlowScreen, type MyAccountFlowScreen } from './routes';
import type { CouponsParams } from './checkoutParams';
import type {
  PaymentCardParams,
  PaymentCashParams,
  PaymentResultParams,
  PaymentTPVParams,
  SellBillerParams,
} from './saleParams';

export interface OnboardingParams {
  skipWalkthrough?: boolean;
}

export interface RegistrationParams {
  toAccountCreated?: boolean;
  toReactivateAccount?: boolean;
  phoneNumber?: string;
}

export interface RootRouteParams {
  [Route.ONBOARDING]: OnboardingParams;
  [Route.SELL_BILLER]: SellBillerParams;
  [Route.PAYMENT_CARD]: PaymentCardParams;
  [Route.PAYMENT_CASH]: PaymentCashParams;
  [Route.PAYMENT_TPV]: PaymentTPVParams;
  [Route.PAYMENT_RESULT]: PaymentResultParams;
  [Route.SEND_RECEIPT]: { transactionId: string };
  [Route.COUPONS]: CouponsParams;
  [Route.BILLING]: { orderId?: string };
  [Route.MARKETPLACE]: { screen?: MarketplaceFlowScreen; params?: object };
  [Route.MY_ACCOUNT]: { initialScreen?: MyAccountFlowScreen };
  [Route.FINANCES_GIRO]: { screen?: string; creditStatus?: CreditStatus };
  [Route.REGISTRATION]: RegistrationParams;
}
