import type {
  PaymentNotification,
  ReferenceRules,
  ServiceReceipt,
  ServiceSale,
  ServiceSaleOutcome,
} from '@/domain/services/sale';
import { flow, goBack, navigate, navigateWith, resetTo, silent } from './flow';
import { ServiceAndChargesFlowScreen as Route } from './routes';

export interface ServiceHomeParams {
  notification?: PaymentNotification;
  /** Each new value that is not empty reads the balance again. */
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

const steps = {
  goToPreviousScreen: goBack,
  pushToServiceAndChargesOnboardingWelcome: navigate(Route.SERVICE_AND_CHARGES_ONBOARDING_WELCOME),
  pushToServiceAndChargesOnboardingActivateServiceForm: navigate(
    Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_FORM,
  ),
  pushToServiceAndChargesOnboardingActivateServiceSuccess: navigateWith(
    Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_SUCCESS,
  ),
  pushToServiceAndChargesOnboardingActivateServiceError: navigate(
    Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_ERROR,
  ),
  pushToServiceAndChargesOnboardingActivateServicePending: navigate(
    Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING,
  ),
  pushToServiceAndChargesMainHome: navigateWith(Route.SERVICE_AND_CHARGES_MAIN_HOME),
  pushToServiceAndChargesCharges: navigateWith(Route.SERVICE_AND_CHARGES_CHARGE),
  pushToServiceAndChargesChargesResult: navigateWith(Route.SERVICE_AND_CHARGES_CHARGE_RESULT),
  pushToServiceAndChargesReference: navigateWith(Route.SERVICE_AND_CHARGES_REFERENCE),
  pushToServiceAndChargesPaymentDetail: navigateWith(Route.SERVICE_AND_CHARGES_PAYMENT_DETAIL),
  resetToServiceAndChargesOnboardingWelcome: resetTo(Route.SERVICE_AND_CHARGES_ONBOARDING_WELCOME),
  resetToServiceAndChargesMainHome: resetTo(Route.SERVICE_AND_CHARGES_MAIN_HOME),
  pushToServiceAndChargesBillers: navigateWith(Route.SERVICE_AND_CHARGES_BILLERS),
  pushToServiceAndChargesMainError: navigate(Route.SERVICE_AND_CHARGES_MAIN_ERROR),
  pushToServiceAndChargesScanBarcode: navigate(Route.SERVICE_AND_CHARGES_SCAN_BARCODE),
  pushToServiceAndChargesPaymentError: navigate(Route.SERVICE_AND_CHARGES_PAYMENT_ERROR),
  pushToServiceAndChargesAddFounds: navigate(Route.SERVICE_AND_CHARGES_ADD_FOUNDS),
  pushToServiceAndChargesSPEITransfer: navigate(Route.SERVICE_AND_CHARGES_SPEI_TRANSFER),
  pushToServiceAndChargesBankBranch: navigate(Route.SERVICE_AND_CHARGES_BANK_BRANCH),
  pushToServiceAndChargesRegisterPaymentError: navigate(Route.SERVICE_AND_CHARGES_REGISTER_PAYMENT_ERROR),
  pushToServiceAndChargesRegisterPaymentSuccess: navigate(Route.SERVICE_AND_CHARGES_REGISTER_PAYMENT_SUCCESS),
  pushToServiceAndChargesBanksList: navigate(Route.SERVICE_AND_CHARGES_BANKS_LIST),
  pushToServiceAndChargesBankDeposit: navigate(Route.SERVICE_AND_CHARGES_BANK_DEPOSIT),
  pushToServiceAndChargesGenerateReference: navigate(Route.SERVICE_AND_CHARGES_GENERATE_REFERENCE),
  pushToTopUp: navigateWith(Route.TOP_UP),
  pushToServiceAndChargesMovements: navigate(Route.SERVICE_AND_CHARGES_MOVEMENTS),
  pushToServiceAndChargesGeneralError: navigateWith(Route.SERVICE_AND_CHARGES_GENERAL_ERROR),
  pushToServiceAndChargesTransactionDetail: navigateWith(Route.SERVICE_AND_CHARGES_TRANSACTION_DETAIL),
  pushToServiceAndChargesSearchTransaction: navigate(Route.SERVICE_AND_CHARGES_SEARCH_TRANSACTION),
  pushToServiceAndChargesShareProofOfPayment: navigateWith(Route.SERVICE_AND_CHARGES_SHARE_PROOF_OF_PAYMENT),
  pushToServiceAndChargesShareSuccess: navigateWith(Route.SERVICE_AND_CHARGES_SHARE_SUCCESS),
  pushToServiceAndChargesPendingTransaction: navigateWith(Route.SERVICE_AND_CHARGES_PENDING_TRANSACTION),
  pushToServiceAndChargesBillersGroup: navigateWith(Route.SERVICE_AND_CHARGES_BILLERS_GROUP),
  pushToServiceAndChargesEntertainmentBillers: navigateWith(Route.SERVICE_AND_CHARGES_ENTRETAINMENT_BILLERS),
};

export class ServiceAndChargesFlowNative extends flow(steps) {}
export class ServiceAndChargesFlowFake extends silent(steps) {}
