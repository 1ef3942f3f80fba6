import type { CreditMenuOptions, CreditStatus } from '../src/domain/financing/creditStatus';
import type { GiroMessage, GiroPersonalInformation } from '../src/domain/financing/giro';
import type {
  PropagaPaymentAuthentication,
  PropagaVerification,
  TransactionSimulation,
} from '../src/domain/financing/propaga';
import type { AssignedSegmentation, RequestCreditType } from '../src/domain/financing/vocabulary';
import { builder } from './builder';
import { sampleId } from './ids';
import { ROSA } from './personas';

/* Propaga's terms. */
export const DAYS_TO_PAY = 15;
/** Pesos. */
export const SMALLEST_PURCHASE = 10;
/** In whole cents like the amount. */
export const interestsOn = (amount: number) => Math.round(amount * 0.03);

interface SampleCredit {
  /** The lender that offers or gives it. */
  lender?: RequestCreditType;
  /** Pesos. */
  creditLimit: number;
  /** The application has been approved: the credit can be used. */
  isApproved: boolean;
  /** Of Propaga's welcome page. Default: B. */
  group?: AssignedSegmentation;
  /** Giro's application is still empty. */
  isUnknown?: boolean;
  /** What Giro's application holds. */
  rfc?: string;
}

/** What the lenders give and offer, by account; the others have nothing. */
export const sampleCredits: Record<string, SampleCredit> = {
  rosa: { lender: 'PROPAGA', creditLimit: 20000, isApproved: true },
  tomas: { lender: 'PROPAGA', creditLimit: 10000, isApproved: true },
  elena: { lender: 'GIRO', creditLimit: 15000, isApproved: false },
  pilar: { lender: 'PROPAGA', creditLimit: 20000, isApproved: false },
  lucia: { lender: 'PROPAGA', creditLimit: 5200, isApproved: false, group: 'A' },
  hugo: { lender: 'GIRO', creditLimit: 8000, isApproved: false, isUnknown: true },
  irene: { lender: 'GIRO', creditLimit: 12000, isApproved: false, rfc: 'TEGI790314K72' },
};

const { netsuiteId } = ROSA.shop!;
const cornerStoreId = sampleId(15, 1);

export const createCheckCreditStatusMockResponse = builder<CreditStatus>(() => ({
  id: 'id_test',
  customerId: 'customer_id_test',
  netsuiteId,
  authorizationDate: '2023-08-10T01:30:00.000-05:00',
  authorizationExpirationDate: '2023-08-12T01:30:00.000-05:00',
  preAuthorized: 'PROPAGA',
  propagaCreditData: {
    creditLimitAvailable: '5200',
    creditLimit: '20000',
    propagaCornerStoreId: cornerStoreId,
    propagaUserId: sampleId(15, 2),
  },
  userSegmentation: {
    _id: '65c24bef0000000000201007',
    netsuiteId: '201007',
    assignedSegmentation: 'B',
    segmentationDate: 1707232239283,
    segmentationType: 'A/B Testing Pantalla de Bienvenida',
  },
}));

export const createGetShopkeeperHasApprovedCreditsMockResponse = (miCreditOption: boolean): CreditMenuOptions => ({
  miCreditOption,
});

export const createVerificationOtpPropagaResponse = builder<PropagaVerification>(() => ({
  verificationId: 'mockVerificationId',
}));

export const createValidateCodeOtpMockResponse = builder(() =>
  createVerificationOtpPropagaResponse({ verificationStatus: 'mockVerificationStatus' }),
);

export const createGetPropagaPaymentAuthenticationIdForOTPValidation = (): PropagaPaymentAuthentication => ({
  authenticationId: sampleId(15, 3),
  wholesalerName: 'Tolvek',
});

export const getTransactionSimulationFixture = (): TransactionSimulation => ({
  totalAmountWithInterests: '1148.85',
  interests: '38.85',
  paymentDate: '2023-10-11T14:58:32.297Z',
  paymentDateString: '11/10/2023',
  cornerStoreId,
  daysToPayment: DAYS_TO_PAY,
  minimalCreditLimit: SMALLEST_PURCHASE,
  purchaseApproved: 'APPROVED',
});

export const createGetGiroPersonalInformation = (): GiroPersonalInformation => ({
  onboarding: {
    netsuiteId,
    prospect: {
      firstName: 'Julián',
      middleName: 'Andrés',
      firstLastName: 'Treviño',
      secondLastName: 'Garza',
      gender: 'Masculino',
      originCountry: 'MEXICO',
      nationality: 'Mexicana',
      occupation: 'patron',
      maritalStatus: 'Soltero',
      rfc: 'TEGJ010918AB1',
      birthdate: Date.UTC(2001, 8, 18, 18),
      contact: { phone: '8112345679', email: 'julian@example.com' },
      address: {
        country: 'México',
        state: 'México',
        municipality: 'Toluca',
        town: 'Toluca',
        neighborhood: 'Centro',
        street: 'Calle Alfareros',
        extNumber: '32',
        intNumber: '2',
        zipCode: '50000',
      },
    },
    extraData: { referencias: [] },
    salesRotation: 5,
    shopAntique: 13,
    tolvekShopAntique: 7,
    tolvekWeeklyPurchases: 3,
  },
});

export const GIRO_ANSWERS = {
  updated: { message: 'Updated Record' },
  codeSent: { message: 'Send OTP Validation to shopkeeper Successful' },
  codeAccepted: { message: 'OTP validation successful' },
} satisfies Record<string, GiroMessage>;
