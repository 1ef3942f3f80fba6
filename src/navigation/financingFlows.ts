import type { CreditStatus } from '@/domain/financing/creditStatus';
import { flow, navigate, navigateWith, silent } from './flow';
import {
  FinancesGiroFlowScreen as GiroRoute,
  FinancesMrPrestaFlowScreen as MrPrestaRoute,
  FinancesPropagaFlowScreen as PropagaRoute,
} from './routes';

/** The welcome page of each test group. */
export const lookUpScreen = { A: PropagaRoute.HOME_A, B: PropagaRoute.HOME_B } as const;

/** A shop without a group, or of one that has no page, is welcomed like group B. */
export const welcomePageOf = (creditStatus?: CreditStatus) =>
  lookUpScreen[creditStatus?.userSegmentation?.assignedSegmentation === 'A' ? 'A' : 'B'];

const propagaSteps = {
  pushToFinancesHome_A: navigateWith(PropagaRoute.HOME_A),
  pushToFinancesHome_B: navigateWith(PropagaRoute.HOME_B),
  pushToApplicantForm: navigateWith(PropagaRoute.APPLICANT_FORM),
  pushToReferenceForm: navigateWith(PropagaRoute.REFERENCE_FORM),
  pushToCodeForm: navigateWith(PropagaRoute.CODE_FORM),
  pushToApprovedCredit: navigateWith(PropagaRoute.APPROVED),
  pushToIncorrectCode: navigate(PropagaRoute.INCORRECT_CODE),
  pushToExpiredCode: navigate(PropagaRoute.EXPIRED_CODE),
  pushToRefusedCredit: navigate(PropagaRoute.REFUSED),
  /** The refusal itself tells analytics that age was the reason. */
  pushToAgeRefusedCredit: navigateWith(PropagaRoute.REFUSED),
};

export class FinancesPropagaFlowNative extends flow(propagaSteps) {}
export class FinancesPropagaFlowFake extends silent(propagaSteps) {}

const giroSteps = {
  pushToPersonalInformation: navigate(GiroRoute.PERSONAL_INFORMATION),
  pushToRfcInformation: navigateWith(GiroRoute.RFC_INFORMATION),
  pushToFinancesHome: navigateWith(GiroRoute.HOME),
  pushToFinancesValidatePhone: navigate(GiroRoute.VALIDATE_PHONE),
  pushToFinancesFormCode: navigateWith(GiroRoute.FORM_CODE),
  pushToFinancesConfirmMail: navigate(GiroRoute.CONFIRM_MAIL),
};

export class FinancesGiroFlowNative extends flow(giroSteps) {}
export class FinancesGiroFlowFake extends silent(giroSteps) {}

const mrPrestaSteps = {
  pushToFinancesHome: navigate(MrPrestaRoute.HOME_MR_PRESTA),
  pushToApplicantForm: navigate(MrPrestaRoute.APPLICANT_FORM),
  pushToSecondApplicantForm: navigateWith(MrPrestaRoute.SECOND_APPLICANT_FORM),
  pushToAddressForm: navigateWith(MrPrestaRoute.ADDRESS_FORM),
  pushToBureauForm: navigateWith(MrPrestaRoute.BUREAU_FORM),
  pushToValidateCode: navigate(MrPrestaRoute.VALIDATE_CODE),
  pushToPermissions: navigate(MrPrestaRoute.PERMISSIONS),
  pushToDocuments: navigateWith(MrPrestaRoute.DOCUMENTS),
  pushToFaceScan: navigate(MrPrestaRoute.FACE_SCAN),
  pushToIDScan: navigate(MrPrestaRoute.ID_SCAN),
  pushToInvoiceScan: navigate(MrPrestaRoute.INVOICE_SCAN),
};

export class FinancesMrPrestaFlowNative extends flow(mrPrestaSteps) {}
export class FinancesMrPrestaFlowFake extends silent(mrPrestaSteps) {}
