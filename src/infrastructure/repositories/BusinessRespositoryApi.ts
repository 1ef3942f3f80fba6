import { getBusinessUrl } from '@/config/addresses';
import type {
  AssociateTPVRequest,
  BusinessRegistration,
  FiscalDataRequest,
  POSTerminalInformation,
  RegisterBusinessRequest,
  UpdateClabeRequest,
} from '@/domain/sales/cardMerchant';
import type { Auth } from '@/ports/Auth';
import type { BusinessRepository } from '@/ports/repositories/BusinessRepository';
import { bodyFailure } from '../http/failures';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';

export class BusinessRespositoryApi implements BusinessRepository {
  private readonly http: Http;

  constructor(private readonly auth: Auth) {
    this.http = new Http(getBusinessUrl(), {
      session: auth,
      log: 'Error in BusinessRepositoryApi:',
      refusesInBody: true,
    });
  }

  registerNoticePrivacy() {
    return this.http.post(path`/tpv/notice-privacy`, {}, { failure: bodyFailure });
  }

  updateClabeAccount(request: UpdateClabeRequest) {
    return this.http.post(path`/update-bank-account`, request, { failure: bodyFailure });
  }

  registerFiscalData(request: FiscalDataRequest) {
    return this.http.post(path`/fiscal-data`, request, { failure: bodyFailure });
  }

  registerBusiness(request: RegisterBusinessRequest) {
    return this.http.post<BusinessRegistration>(path`/tpv`, request, { failure: bodyFailure });
  }

  registerTPV(request: AssociateTPVRequest) {
    const address = path`/tpv/associate-tpv/${request.businessId}`;
    return this.http.patch(address, request, { failure: bodyFailure, ...REPEATABLE });
  }

  async fetchPOSTerminalInformation() {
    const userId = await this.auth.getUserId();
    return this.http.get<POSTerminalInformation>(path`/tpv/${userId}`);
  }
}
