import { getApiCoreUrl } from '../../config/addresses';
import type { Auth } from '../../ports/Auth';
import type { Random } from '../../ports/device';
import type { CompanyCreation, CompanyRepository } from '../../ports/repositories/CompanyRepository';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class CompanyRespositoryApi implements CompanyRepository {
  private readonly http = new Http(getApiCoreUrl(), {
    authorization: () => this.authService.getAuthorizationHeader(),
    raw: true,
  });
  /** Whose company exists although the session could not be renewed: trying again must not create a second one. */
  private createdFor?: string;

  constructor(
    private readonly authService: Auth,
    private readonly randomService: Random,
  ) {}

  async save({ netsuiteExternalId = '', ...company }: CompanyCreation) {
    const userId = await this.authService.getUserId();
    if (this.createdFor !== userId) {
      const id = this.randomService.uuid();
      const shopId = this.randomService.uuid();
      await this.http.post(path`/v1/companies`, { id, shopId, ...company, netsuiteExternalId });
      this.createdFor = userId;
    }
    await this.authService.refreshTokenPair();
    this.createdFor = undefined;
  }
}
