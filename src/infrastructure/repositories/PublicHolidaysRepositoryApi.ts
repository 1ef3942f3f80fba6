/*
 * Fetches the public holidays from the core service and hands them over as a plain list.
 */
import { getApiCoreUrl } from '@/config/addresses';
import type { Auth } from '@/ports/Auth';
import type { PublicHoliday, PublicHolidaysRepository } from '@/ports/repositories/PublicHolidaysRepository';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class PublicHolidaysRepositoryApi implements PublicHolidaysRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getApiCoreUrl(), { session: auth, raw: true });
  }

  async fetchPublicHolidays() {
    const answer = await this.http.get<{ publicHolidays?: PublicHoliday[] } | null>(path`/v1/public-holidays`, {
      noneBy404: true,
    });
    // With noneBy404 a missing resource counts as no holidays, so null and an answer without the
    // list both end as an empty list; other failures still reject.
    return answer?.publicHolidays ?? [];
  }
}
