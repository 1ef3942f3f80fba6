import type { ServicePaymentBalance, ServicePaymentFlow, ServicePaymentUser } from '../src/domain/services/account';
import type { AccreditationDay, BankDepositResult } from '../src/domain/services/deposits';
import { parsePaymentMovementsResponse, type PaymentMovement } from '../src/domain/services/movements';
import type { ReferenceVerification } from '../src/domain/services/payments';
import { PaymentCategory } from '../src/domain/services/vocabulary';
import { builder } from './builder';
import { FIXTURE_USER, ROSA } from './personas';

export const getServicePaymentFlowFixture = builder<ServicePaymentFlow>(() => ({
  status: 'NOT_STARTED',
  onboardingCompleted: false,
  screen: 'welcome',
}));

const holder = {
  firstName: ROSA.name,
  fathersSurname: ROSA.fatherLastName,
  mothersSurname: ROSA.motherLastName,
  email: ROSA.email,
};

/** The answer to an activation. */
export const getServicePaymentOnboardingFixture = (): ServicePaymentUser => ({
  ...holder,
  phoneNumber: FIXTURE_USER.phoneNumber,
  netsuiteId: ROSA.shop!.netsuiteId,
  clabeAccount: null,
  onboardingStatus: 'PENDING',
  dateOfBirth: '2023-08-31T12:34:15.163Z',
  termsAcceptedAt: '2023-08-31T12:34:15.163Z',
  createdAt: '2023-09-11T13:11:43.545Z',
  updatedAt: '2023-09-11T13:11:43.545Z',
});

/** The holder of an active account, in a form of its own. */
export const getServicePaymentUserFixture = () => ({
  ...holder,
  shopName: ROSA.shop!.name,
  clabeAccount: `646180${ROSA.phoneNumber}01`,
  idComerce: '20101',
  reference: '20101000017',
  dateOfBirth: '1992-12-26T12:34:15.163Z',
  createdAt: '2023-10-24T14:07:05.737Z',
});

export const getServicePaymentBalanceFixture = (): ServicePaymentBalance => ({ balance: 10000 });

export const getReferenceVerificationFixture = builder<ReferenceVerification>(() => ({
  valid: true,
  message: 'Valido',
}));

export const createMockValidateTopUpReference = builder<ReferenceVerification>(() => ({
  valid: true,
  message: 'Reference is valid',
}));

const deposits = (...amounts: number[]) => amounts.map((amount) => ({ amount, reference: `731${amount}` }));

export const getDepositListFixture = (): AccreditationDay[] => [
  { date: '2023-03-29', list: deposits(403, 402, 404) },
  { date: '2020-03-29', list: deposits(400) },
];

export const getBankDepositResultFixture = (): BankDepositResult => ({ message: ' ', success: true });

export const getProofOfPaymentResultFixture = () => ({ message: ' ' });

const getPaymentMovementFixture = builder<PaymentMovement>(() => ({
  date: '2023-10-17T19:01:34.138Z',
  amount: 10,
  biller: 'sericio de agua',
  variant: ' ',
  category: PaymentCategory.Services,
  reference: '441027',
  profit: 4,
  profitDetails: 'Fixed: 4',
  state: 'SUCCESSFUL',
  success: true,
  message: ' ',
  isTelecomPrepaid: false,
  initialBalance: 112,
  finalBalance: 105,
  idTransaction: '',
  authorizationId: '',
  logo: '',
  legend: '',
}));

export function getPaymentMovementsFixture() {
  const list = [getPaymentMovementFixture(), getPaymentMovementFixture({ date: '2023-10-17T19:02:45.939Z' })];
  return parsePaymentMovementsResponse({
    from: { month: 11, year: 2023 },
    to: { month: 6, year: 2023 },
    totalProfit: 24,
    months: [{ month: { month: 10, year: 2023 }, monthProfit: 16, days: [{ day: 17, dayProfit: 8, list }] }],
  });
}
