import type { TermsDocument } from '@/domain/configuration/marketplace';
import type { CreditStatus, PropagaCreditData } from '@/domain/financing/creditStatus';
import type { MrPrestaAddress, MrPrestaApplicant, MrPrestaIdentity, MrPrestaPhotos } from '@/domain/financing/mrPresta';
import type { PropagaVerificationRequest } from '@/domain/financing/propaga';
import type { ValidationType } from '@/domain/session/accessCode';
import {
  FinancesGiroFlowScreen as GiroRoute,
  FinancesMrPrestaFlowScreen as MrPrestaRoute,
  FinancesPropagaFlowScreen as PropagaRoute,
  MY_CREDIT_FLOW_SCREENS,
  MY_CREDIT_PROPAGA_FLOW_SCREENS,
} from './routes';

export interface PropagaOnboardingParams {
  propagaCreditData?: PropagaCreditData;
  termsAndConditions?: TermsDocument;
}

export interface PropagaReferenceParams {
  name: string;
  lastName: string;
  /** "1979-03-14" */
  birthdate: string;
  propagaCreditData: Partial<PropagaCreditData>;
}

export interface PropagaCodeParams {
  body: PropagaVerificationRequest;
  propagaCreditData: Partial<PropagaCreditData>;
}

interface ProcessingCreditParams {
  analyticsEvent?: string;
  /** Pesos as a decimal number in text. */
  creditLimitAvailable?: string;
}

export interface GiroFormCodeParams {
  /** "+52" and ten digits. */
  phoneNumber: string;
  validationType: ValidationType;
}

export interface GiroRfcParams {
  name: string;
  fatherLastName: string;
  motherLastName: string;
}

export interface FinancingRouteParams {
  [PropagaRoute.HOME_A]: PropagaOnboardingParams;
  [PropagaRoute.HOME_B]: PropagaOnboardingParams;
  [PropagaRoute.APPLICANT_FORM]: Partial<PropagaCreditData>;
  [PropagaRoute.REFERENCE_FORM]: PropagaReferenceParams;
  [PropagaRoute.CODE_FORM]: PropagaCodeParams;
  [PropagaRoute.APPROVED]: ProcessingCreditParams;
  [PropagaRoute.REFUSED]: ProcessingCreditParams;
  [MY_CREDIT_FLOW_SCREENS.PROPAGA]: { screen?: MY_CREDIT_PROPAGA_FLOW_SCREENS };
  [MY_CREDIT_PROPAGA_FLOW_SCREENS.WEBVIEW]: { authenticationId: string };
  [GiroRoute.RFC_INFORMATION]: GiroRfcParams;
  [GiroRoute.HOME]: Partial<CreditStatus>;
  [GiroRoute.FORM_CODE]: GiroFormCodeParams;
  [MrPrestaRoute.SECOND_APPLICANT_FORM]: MrPrestaApplicant;
  [MrPrestaRoute.ADDRESS_FORM]: MrPrestaApplicant & MrPrestaIdentity;
  [MrPrestaRoute.BUREAU_FORM]: MrPrestaApplicant & MrPrestaIdentity & MrPrestaAddress;
  [MrPrestaRoute.DOCUMENTS]: MrPrestaPhotos;
}
