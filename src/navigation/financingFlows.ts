import type { ValidationType } from '@/domain/session/accessCode';
import { flow, navigate, navigateWith, silent } from './flow';
import type { Untyped } from './routeParams';
import {
  FinancesGiroFlowScreen as GiroRoute,
  FinancesMrPrestaFlowScreen as MrPrestaRoute,
  FinancesPropagaFlowScreen as PropagaRoute,
} from './routes';

/** The welcome page of each test group. */
export const lookUpScreen = { A: PropagaRoute.HOME_A, B: PropagaRoute.HOME_B } as const;

export interface FinancingRouteParams {
  [PropagaRoute.HOME_A]: Untyped;
  [PropagaRoute.HOME_B]: Untyped;
  [PropagaRoute.APPLICANT_FORM]: Untyped;
  [PropagaRoute.REFERENCE_FORM]: Untyped;
  [PropagaRoute.CODE_FORM]: Untyped;
  [PropagaRoute.APPROVED]: Untyped;
  [PropagaRoute.REFUSED]: Untyped;
  [GiroRoute.RFC_INFORMATION]: { name: string; fatherLastName: string; motherLastName: string };
  [GiroRoute.HOME]: Untyped;
  [GiroRoute.FORM_CODE]: { phoneNumber: string; validationType: ValidationType };
  [MrPrestaRoute.SECOND_APPLICANT_FORM]: Untyped;
  [MrPrestaRoute.ADDRESS_FORM]: Untyped;
  [MrPrestaRoute.BUREAU_FORM]: Untyped;
  [MrPrestaRoute.DOCUMENTS]: Untyped;
}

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
