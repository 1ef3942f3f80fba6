import { getAfterSalesUrl } from '@/config/addresses';
import type { OrderExperienceReviewBody, StoredOrderExperienceReview } from '@/domain/marketplace/deliveryReview';
import type { Auth } from '@/ports/Auth';
import type { AfterSalesRepository } from '@/ports/repositories/AfterSalesRepository';
import type { Crashlytics } from '@/ports/tracking';
import { domainFailure, type Failure } from '../http/failures';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class AfterSalesRepositoryApi implements AfterSalesRepository {
  private readonly http: Http;

  constructor(
    auth: Auth,
    private readonly crashlytics: Crashlytics,
  ) {
    this.http = new Http(getAfterSalesUrl(), {
      session: auth,
      log: 'Error in AfterSalesRepositoryApi:',
    });
  }

  saveOrderExperienceReview(review: OrderExperienceReviewBody) {
    const failure: Failure = (answer) => {
      if (answer) {
        this.crashlytics.log('error in saveOrderExperienceReview');
        this.crashlytics.log(JSON.stringify(answer));
      }
      return domainFailure(answer);
    };
    return this.http.post<StoredOrderExperienceReview>(path`/v1/user-experiences`, review, { failure });
  }
}
