import { getApiCoreUrl } from '@/config/addresses';
import type { PromotionalBanner } from '@/domain/marketplace/catalogue';
import type { Auth } from '@/ports/Auth';
import type { BannersRepository } from '@/ports/repositories/BannersRepository';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class BannersRepositoryApi implements BannersRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getApiCoreUrl(), {
      session: auth,
      log: 'Error in BannersRepositoryApi:',
    });
  }

  async getBanners() {
    return (await this.http.get<PromotionalBanner[]>(path`/v2/banners`)) ?? [];
  }
}
