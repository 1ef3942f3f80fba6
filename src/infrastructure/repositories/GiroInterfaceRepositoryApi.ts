import { getGiroInterfaceUrl } from '@/config/addresses';
import type {
  GiroMessage,
  GiroOnboardingChange,
  GiroOtpRequest,
  GiroOtpVerification,
  GiroPersonalInformation,
} from '@/domain/financing/giro';
import type { Auth } from '@/ports/Auth';
import type { GiroInterfaceRepository } from '@/ports/repositories/GiroInterfaceRepository';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';

export class GiroInterfaceRepositoryApi implements GiroInterfaceRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getGiroInterfaceUrl(), { session: auth });
  }

  updateGiroPersonalInformation(change: GiroOnboardingChange) {
    return this.http.patch<GiroMessage>(path`/personal-info/onboarding`, change, REPEATABLE);
  }

  getGiroPersonalInformation(netsuiteId: string) {
    return this.http.get<GiroPersonalInformation>(path`/personal-info/onboarding/netsuiteId/${netsuiteId}`);
  }

  createGiroEnrollment() {
    return this.http.get(path`/create-enrollment`);
  }

  postGiroOtpRequest(request: GiroOtpRequest) {
    return this.http.post<GiroMessage>(path`/giro-otp/request`, request, REPEATABLE);
  }

  postGiroOtpVerify(check: GiroOtpVerification) {
    return this.http.post<GiroMessage>(path`/giro-otp/verify`, check, REPEATABLE);
  }
}
