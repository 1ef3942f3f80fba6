import type {
  AmountClient,
  PropagaCodeCheck,
  PropagaPaymentAuthentication,
  PropagaTransactionsParams,
  PropagaTransactionsResponse,
  PropagaUserInformation,
  PropagaVerification,
  PropagaVerificationRequest,
  TransactionSimulation,
  TransactionSimulationRequest,
} from '@/domain/financing/propaga';

/** The lender Propaga. `netsuiteId` is the shop's client number. */
export interface PropagaInterfaceRepository {
  getPropagaInformationByNetsuiteId(netsuiteId: string): Promise<PropagaUserInformation>;
  getTransactionSimulation(request: TransactionSimulationRequest): Promise<TransactionSimulation>;
  getAmountClient(netsuiteId: string): Promise<AmountClient>;
  /** Sends the applicant a code. */
  verificationPropagaOtp(request: PropagaVerificationRequest, propagaUserId: string): Promise<PropagaVerification>;
  validateCodeOtp(check: PropagaCodeCheck): Promise<PropagaVerification>;
  getPropagaPaymentAuthIdForUrl(netsuiteId: string): Promise<PropagaPaymentAuthentication>;
  getPropagaTransactionsByNetsuiteId(
    netsuiteId: string,
    params: PropagaTransactionsParams,
  ): Promise<PropagaTransactionsResponse>;
}
