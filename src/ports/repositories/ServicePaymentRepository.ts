import type {
  ServicePaymentBalance,
  ServicePaymentFlow,
  ServicePaymentRegistration,
  ServicePaymentTab,
  ServicePaymentUser,
} from '@/domain/services/account';
import type { BillerGroup, BillerService, TopUpSubcategory } from '@/domain/services/billers';
import type { AccreditationDay, BankDeposit, BankDepositResult, ServicePaymentBank } from '@/domain/services/deposits';
import type { PaymentMovements, TransactionHistoryFilter } from '@/domain/services/movements';
import type {
  PaymentTransactionResult,
  ProofOfPayment,
  ReferenceToVerify,
  ReferenceVerification,
  ServicePaymentTransaction,
} from '@/domain/services/payments';

/** The shop's prepaid service account. */
export interface ServicePaymentRepository {
  fetchServicePaymentFlow(): Promise<ServicePaymentFlow>;
  /** Activates the account. */
  registerUserServicePayment(registration: ServicePaymentRegistration): Promise<ServicePaymentUser>;
  fetchTabsAndCategories(): Promise<ServicePaymentTab[]>;
  fetchBalance(): Promise<ServicePaymentBalance>;
  /** A reference that cannot be paid is an answer, not a failure. */
  verifyReference(reference: ReferenceToVerify): Promise<ReferenceVerification>;
  validateTopUpReference(phoneNumber: ReferenceToVerify): Promise<ReferenceVerification>;
  fetchBillersByCategory(subcategory: string): Promise<BillerService[]>;
  fetchBillersGroup(category: string, subcategory: string): Promise<BillerGroup[]>;
  fetchBillersByGroup(group: string): Promise<BillerService[]>;
  /** A payment that waits for its biller is an answer, not a failure. */
  paymentTransaction(payment: ServicePaymentTransaction): Promise<PaymentTransactionResult>;
  /** Without what belongs to the activation. */
  getServicePaymentUser(): Promise<
    Omit<ServicePaymentUser, 'phoneNumber' | 'netsuiteId' | 'onboardingStatus' | 'termsAcceptedAt' | 'updatedAt'>
  >;
  getBanks(): Promise<ServicePaymentBank[]>;
  getDepositList(): Promise<AccreditationDay[]>;
  bankDeposit(deposit: BankDeposit): Promise<BankDepositResult>;
  /** By the name of a phone company. */
  fetchTopUpSubCategories(name: string): Promise<TopUpSubcategory[]>;
  fetchTopUpBillers(name: string, subcategory: string): Promise<BillerService[]>;
  shareProofOfPayment(proof: ProofOfPayment): Promise<{ message: string }>;
  getTransactionHistory(filter?: TransactionHistoryFilter, signal?: AbortSignal): Promise<PaymentMovements>;
}
