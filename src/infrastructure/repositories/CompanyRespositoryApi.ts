import { getApiCoreUrl } from '../../config/addresses';
import { NetworkError, NoCompanyRegisteredError } from '../../domain/errors';
import type { Auth } from '../../ports/Auth';
import type { Random } from '../../ports/device';
import type { CompanyCreation, CompanyRepository } from '../../ports/repositories/CompanyRepository';
import { HttpFailure } from '../http/failures';
import { Http } from '../http/Http';
import { path } from '../http/path';

/** A shop keeper has one company: whatever is lost on the way, trying again never creates a second one. */
export class CompanyRespositoryApi implements CompanyRepository {
  private readonly http = new Http(getApiCoreUrl(), {
    authorization: () => this.authService.getAuthorizationHeader(),
    raw: true,
  });
  private running?: Promise<void>;
  /** Whose company may exist already: created without a renewed session, or sent without an answer. */
  private unfinished?: { userId: string; isCreated: boolean };

  constructor(
    private readonly authService: Auth,
    private readonly randomService: Random,
  ) {}

  /** Calls at the same time share one creation. */
  save(company: CompanyCreation) {
    this.running ??= this.create(company).finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  private async create({ netsuiteExternalId = '', ...company }: CompanyCreation) {
    const userId = await this.authService.getUserId();
    if (!(await this.exists(userId))) {
      const id = this.randomService.uuid();
      const shopId = this.randomService.uuid();
      await this.http
        .post(path`/v1/companies`, { id, shopId, ...company, netsuiteExternalId })
        .catch((failure: unknown) => {
          if (!(failure instanceof HttpFailure) || failure.status) throw failure;
          this.unfinished = { userId, isCreated: false };
          throw new NetworkError();
        });
    }
    this.unfinished = { userId, isCreated: true };
    await this.authService.refreshTokenPair();
    this.unfinished = undefined;
  }

  private async exists(userId: string) {
    if (this.unfinished?.userId !== userId) return false;
    if (this.unfinished.isCreated) return true;
    try {
      await this.authService.me();
      return true;
    } catch (error) {
      if (error instanceof NoCompanyRegisteredError) return false;
      throw error;
    }
  }
}
