/*
 * Carries the requests of the financing flow: looking up a shop's account and available amount,
 * simulating a transaction, verifying the user by a code, and listing past transactions. Reads are
 * addressed by the shop's netsuiteId, while the verification calls use the provider's own
 * propagaUserId, so the two must not be swapped. Answers and failures reach the caller without
 * further treatment here.
 */
import { getPropagaInterfaceUrl } from '@/config/addresses';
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
import type { Auth } from '@/ports/Auth';
import type { PropagaInterfaceRepository } from '@/ports/repositories/PropagaInterfaceRepository';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';

export class PropagaInterfaceRepositoryApi implements PropagaInterfaceRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getPropagaInterfaceUrl(), { session: auth });
  }

  getPropagaInformationByNetsuiteId(netsuiteId: string) {
    return this.http.get<PropagaUserInformation>(path`/users/${netsuiteId}/info`);
  }

  getTransactionSimulation(request: TransactionSimulationRequest) {
    // A simulation is a calculation sent as a POST because of its body, and it is marked
    // REPEATABLE, as are both verification calls below.
    return this.http.post<TransactionSimulation>(path`/transaction-simulation`, request, REPEATABLE);
  }

  getAmountClient(netsuiteId: string) {
    return this.http.get<AmountClient>(path`/get-amount-client/${netsuiteId}`);
  }

  verificationPropagaOtp(request: PropagaVerificationRequest, propagaUserId: string) {
    return this.http.post<PropagaVerification>(path`/account/${propagaUserId}/verification`, request, REPEATABLE);
  }

  validateCodeOtp({ propagaUserId, verificationId, body }: PropagaCodeCheck) {
    // The check concerns one verification of one user, so both ids belong in the address and only
    // body is sent as content.
    return this.http.put<PropagaVerification>(
      path`/account/${propagaUserId}/verification/${verificationId}`,
      body,
      REPEATABLE,
    );
  }

  getPropagaPaymentAuthIdForUrl(netsuiteId: string) {
    return this.http.get<PropagaPaymentAuthentication>(path`/request-otp/${netsuiteId}`);
  }

  getPropagaTransactionsByNetsuiteId(netsuiteId: string, { skip, limit, state }: PropagaTransactionsParams) {
    // The three fields are picked by name, so nothing else in the params object ends up in the
    // address.
    return this.http.get<PropagaTransactionsResponse>(path`transaction/netsuite/${netsuiteId}`, {
      query: { skip, limit, state },
    });
  }
}
