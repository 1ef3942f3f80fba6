/*
 * Serves ready sample data for service payments, so that screens can run without a backend. Each
 * method ignores whatever it is called with and answers from a sample factory or a literal,
 * wrapped in a promise because the members are async. No state is kept between calls: registering
 * a user or making a deposit changes nothing that a later call returns.
 */
import type { PaymentTransactionResult } from '@/domain/services/payments';
import type { ServicePaymentRepository } from '@/ports/repositories/ServicePaymentRepository';
import {
  createMockValidateTopUpReference,
  getBankDepositResultFixture,
  getDepositListFixture,
  getPaymentMovementsFixture,
  getProofOfPaymentResultFixture,
  getReferenceVerificationFixture,
  getServicePaymentBalanceFixture,
  getServicePaymentFlowFixture,
  getServicePaymentOnboardingFixture,
  getServicePaymentUserFixture,
} from '../../../samples/serviceAccount';
import { createMockTopUpSubCategories, sampleBillerGroups, waterOfCancun } from '../../../samples/serviceBillers';
import { getBanksFixture, sampleTabs } from '../../../samples/services';

export class ServicePaymentRepositoryFake implements ServicePaymentRepository {
  fetchServicePaymentFlow = async () => getServicePaymentFlowFixture();
  registerUserServicePayment = async () => getServicePaymentOnboardingFixture();
  fetchTabsAndCategories = async () => sampleTabs();
  fetchBalance = async () => getServicePaymentBalanceFixture();
  verifyReference = async () => getReferenceVerificationFixture();
  validateTopUpReference = async () => createMockValidateTopUpReference();
  /**
   * Wraps the single sample biller in a list, so callers that map over billers get exactly one
   * element for whatever category they ask.
   */
  fetchBillersByCategory = async () => [waterOfCancun()];
  /**
   * Class fields are initialised from top to bottom, so this alias and the next must stay below
   * fetchBillersByCategory; placed above it they would hold undefined.
   */
  fetchBillersByGroup = this.fetchBillersByCategory;
  fetchTopUpBillers = this.fetchBillersByCategory;
  /**
   * Narrows the sample groups to one subcategory, so a group added to the samples appears here
   * only if its subcategory is exactly 'MUSIC_VIDEO'.
   */
  fetchBillersGroup = async () => sampleBillerGroups().filter(({ subcategory }) => subcategory === 'MUSIC_VIDEO');
  fetchTopUpSubCategories = async () => createMockTopUpSubCategories();
  /** Emptier than any real answer. */
  paymentTransaction = async () => ({}) as PaymentTransactionResult;
  getServicePaymentUser = async () => getServicePaymentUserFixture();
  getBanks = async () => getBanksFixture();
  getDepositList = async () => getDepositListFixture();
  bankDeposit = async () => getBankDepositResultFixture();
  getTransactionHistory = async () => getPaymentMovementsFixture();
  shareProofOfPayment = async () => getProofOfPaymentResultFixture();
}
