import type {
  PaymentNotification,
  ReferenceRules,
  ServiceReceipt,
  ServiceSale,
  ServiceSaleOutcome,
} from '@/domain/services/sale';
import { ServiceAndChargesFlowScreen as Route } from './routes';

export interface ServiceHomeParams {
  notification?: PaymentNotification;
  /** What may have changed the balance: it is read again. */
  refetch?: string;
}

interface ShareParams {
  transactionId: string;
  notification?: PaymentNotification;
}

export interface ServiceRouteParams {
  [Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_SUCCESS]: Record<string, never>;
  [Route.SERVICE_AND_CHARGES_MAIN_HOME]: ServiceHomeParams;
  [Route.SERVICE_AND_CHARGES_CHARGE]: ServiceSale;
  [Route.SERVICE_AND_CHARGES_CHARGE_RESULT]: ServiceSale & ServiceSaleOutcome;
  [Route.SERVICE_AND_CHARGES_REFERENCE]: ServiceSale & ReferenceRules;
  [Route.SERVICE_AND_CHARGES_PAYMENT_DETAIL]: ServiceSale & { showCommission?: boolean; showConcept?: boolean };
  [Route.SERVICE_AND_CHARGES_BILLERS]: { category?: string; name?: string };
  [Route.TOP_UP]: { providerId?: string; providerName?: string; providerImage?: string };
  [Route.SERVICE_AND_CHARGES_GENERAL_ERROR]: { title?: string; description?: string };
  [Route.SERVICE_AND_CHARGES_TRANSACTION_DETAIL]: ServiceReceipt;
  [Route.SERVICE_AND_CHARGES_SHARE_PROOF_OF_PAYMENT]: ShareParams;
  [Route.SERVICE_AND_CHARGES_SHARE_SUCCESS]: ShareParams & { email?: string; phone?: string };
  /** `countDown` is in seconds. */
  [Route.SERVICE_AND_CHARGES_PENDING_TRANSACTION]: { countDown?: number; resetNavigation?: boolean };
  [Route.SERVICE_AND_CHARGES_BILLERS_GROUP]: { group?: string; name?: string };
  [Route.SERVICE_AND_CHARGES_ENTRETAINMENT_BILLERS]: { category?: string; subcategory?: string; name?: string };
}
