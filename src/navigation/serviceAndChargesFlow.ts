import { flow, goBack, navigate, navigateWith, resetTo, silent } from './flow';
import { ServiceAndChargesFlowScreen as Route } from './routes';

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
