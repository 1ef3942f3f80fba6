import type { ValidationType } from '../domain/session/accessCode';
import { flow, navigate, navigateWith, silent, type Params } from './flow';
import {
  FinancesGiroFlowScreen as GiroRoute,
  FinancesMrPrestaFlowScreen as MrPrestaRoute,
  FinancesPropagaFlowScreen as PropagaRoute,
} from './routes';

/** The welcome page of each test group. */
export const lookUpScreen = { A: PropagaRoute.HOME_A, B: PropagaRoute.HOME_B } as const;

const propagaSteps = {
  pushToFinancesHome_A: navigateWith<Params>(PropagaRoute.HOME_A),
  pushToFinancesHome_B: navigateWith<Params>(PropagaRoute.HOME_B),
  pushToApplicantForm: navigateWith<Params>(PropagaRoute.APPLICANT_FORM),
  pushToReferenceForm: navigateWith<Params>(PropagaRoute.REFERENCE_FORM),
  pushToCodeForm: navigateWith<Params>(PropagaRoute.CODE_FORM),
  pushToApprovedCredit: navigateWith<Params>(PropagaRoute.APPROVED),
  pushToIncorrectCode: navigate(PropagaRoute.INCORRECT_CODE),
  pushToExpiredCode: navigate(PropagaRoute.EXPIRED_CODE),
  pushToRefusedCredit: navigate(PropagaRoute.REFUSED),
  /** The refusal itself tells analytics that age was the reason. */
  pushToAgeRefusedCredit: navigateWith<Params>(PropagaRoute.REFUSED),
};

export class FinancesPropagaFlowNative extends flow(propagaSteps) {}
export class FinancesPropagaFlowFake extends silent(propagaSteps) {}

const giroSteps = {
  pushToPersonalInformation: navigate(GiroRoute.PERSONAL_INFORMATION),
  pushToRfcInformation: navigateWith<{ name: string; fatherLastName: string; motherLastName: string }>(
    GiroRoute.RFC_INFORMATION,
  ),
  pushToFinancesHome: navigateWith<Params>(GiroRoute.HOME),
  pushToFinancesValidatePhone: navigate(GiroRoute.VALIDATE_PHONE),
  pushToFinancesFormCode: navigateWith<{ phoneNumber: string; validationType: ValidationType }>(GiroRoute.FORM_CODE),
  pushToFinancesConfirmMail: navigate(GiroRoute.CONFIRM_MAIL),
};

export class FinancesGiroFlowNative extends flow(giroSteps) {}
export class FinancesGiroFlowFake extends silent(giroSteps) {}

const mrPrestaSteps = {
  pushToFinancesHome: navigate(MrPrestaRoute.HOME_MR_PRESTA),
  pushToApplicantForm: navigate(MrPrestaRoute.APPLICANT_FORM),
  pushToSecondApplicantForm: navigateWith<Params>(MrPrestaRoute.SECOND_APPLICANT_FORM),
  pushToAddressForm: navigateWith<Params>(MrPrestaRoute.ADDRESS_FORM),
  pushToBureauForm: navigateWith<Params>(MrPrestaRoute.BUREAU_FORM),
  pushToValidateCode: navigate(MrPrestaRoute.VALIDATE_CODE),
  pushToPermissions: navigate(MrPrestaRoute.PERMISSIONS),
  pushToDocuments: navigateWith<Params>(MrPrestaRoute.DOCUMENTS),
  pushToFaceScan: navigate(MrPrestaRoute.FACE_SCAN),
  pushToIDScan: navigate(MrPrestaRoute.ID_SCAN),
  pushToInvoiceScan: navigate(MrPrestaRoute.INVOICE_SCAN),
};

export class FinancesMrPrestaFlowNative extends flow(mrPrestaSteps) {}
export class FinancesMrPrestaFlowFake extends silent(mrPrestaSteps) {}
