/*
 * Answers the credit and financing calls as for one shopkeeper with a credit option, using fixed
 * figures and sample factories. The three classes keep no state, so requesting a credit or
 * verifying a code does not move the shopkeeper to another stage. Two of them are tied by data:
 * the client amount takes its identifiers from the same sample that the credit status check
 * returns.
 */
import { CREDIT_PAYMENT_STATUS } from '@/domain/financing/vocabulary';
import type { FinancesRepository } from '@/ports/repositories/FinancesRepository';
import type { GiroInterfaceRepository } from '@/ports/repositories/GiroInterfaceRepository';
import type { PropagaInterfaceRepository } from '@/ports/repositories/PropagaInterfaceRepository';
import { createGetPropagaTransactionsByNetsuiteIdMockResponse } from '../../../samples/creditPurchases';
import {
  createCheckCreditStatusMockResponse,
  createGetGiroPersonalInformation,
  createGetPropagaPaymentAuthenticationIdForOTPValidation,
  createValidateCodeOtpMockResponse,
  createVerificationOtpPropagaResponse,
  getTransactionSimulationFixture,
  GIRO_ANSWERS,
} from '../../../samples/financing';
import { ROSA } from '../../../samples/personas';
import { answerNothing } from './nothing';

export class FinancesRepositoryFake implements FinancesRepository {
  getShopkeeperHasApprovedCredits = async () => ({ miCreditOption: true });
  getCreditLimit = async () => ({ creditLimit: 20000 });
  checkCreditStatus = async () => createCheckCreditStatusMockResponse();
  /** Emptier than any real answer. */
  requestCreditPropaga = async () => ({}) as { status: number; body: unknown };
}

export class PropagaInterfaceRepositoryFake implements PropagaInterfaceRepository {
  getAmountClient = async () => {
    // Reading the ids from the credit status sample keeps both answers about the same store and
    // user. The non-null assertion relies on that sample carrying propagaCreditData; without it
    // the destructuring would throw and the promise reject.
    const { propagaCornerStoreId, propagaUserId } = createCheckCreditStatusMockResponse().propagaCreditData!;
    return {
      cornerStoreId: propagaCornerStoreId,
      creditLimitAvailable: 5200,
      status: 'pre-approved',
      userId: propagaUserId,
    };
  };

  /**
   * The name comes from the ROSA persona, so it follows any change made there, while the birth
   * date is fixed here.
   */
  getPropagaInformationByNetsuiteId = async () => ({
    firstName: ROSA.name,
    lastName: ROSA.fatherLastName,
    birthDate: '1979-03-14',
  });

  getTransactionSimulation = async () => getTransactionSimulationFixture();
  validateCodeOtp = async () => createValidateCodeOtpMockResponse();
  verificationPropagaOtp = async () => createVerificationOtpPropagaResponse();
  getPropagaPaymentAuthIdForUrl = async () => createGetPropagaPaymentAuthenticationIdForOTPValidation();
  /**
   * Always asks the sample for the status in which no orders were placed. The non-null assertion
   * is needed because the factory's type also allows an empty result.
   */
  getPropagaTransactionsByNetsuiteId = async () =>
    createGetPropagaTransactionsByNetsuiteIdMockResponse(CREDIT_PAYMENT_STATUS.NO_ORDERS_PLACED)!;
}

export class GiroInterfaceRepositoryFake implements GiroInterfaceRepository {
  /**
   * Spreading gives each caller a new object, so assigning to a top-level field of the answer does
   * not alter the shared GIRO_ANSWERS. The two code answers below do the same.
   */
  updateGiroPersonalInformation = async () => ({ ...GIRO_ANSWERS.updated });
  getGiroPersonalInformation = async () => createGetGiroPersonalInformation();
  createGiroEnrollment = answerNothing;
  postGiroOtpRequest = async () => ({ ...GIRO_ANSWERS.codeSent });
  postGiroOtpVerify = async () => ({ ...GIRO_ANSWERS.codeAccepted });
}
