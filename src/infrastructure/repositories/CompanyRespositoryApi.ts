import { getApiCoreUrl } from '@/config/addresses';
import { NetworkError, NoCompanyRegisteredError } from '@/domain/errors';
import type { Auth } from '@/ports/Auth';
import type { Random } from '@/ports/device';
import type { CompanyCreation, CompanyRepository } from '@/ports/repositories/CompanyRepository';
import { HttpFailure } from '../http/failures';
import { Http } from '../http/Http';
import { path } from '../http/path';

/** Milliseconds. The screen that waits has no way out. */
const LONGEST_WAIT = 60_000;

/** A shop keeper has one company: whatever is lost on the way, trying again never creates a second one. */
export class CompanyRespositoryApi implements CompanyRepository {
  private readonly http: Http;
  /** By shop keeper. */
  private readonly running = new Map<string, Promise<void>>();
  /** Whose company may exist already: created without a renewed session, or sent without a clear answer. */
  private unfinished?: { userId: string; isCreated: boolean };

  constructor(
    private readonly authService: Auth,
    private readonly randomService: Random,
  ) {
    this.http = new Http(getApiCoreUrl(), { session: authService, raw: true });
  }

  /** Calls at the same time share one creation. */
  async save(company: CompanyCreation) {
    const userId = await this.authService.getUserId();
    const creation =
      this.running.get(userId) ?? this.create(userId, company).finally(() => this.running.delete(userId));
    this.running.set(userId, creation);
    return creation;
  }

  private async create(userId: string, { netsuiteExternalId = '', ...company }: CompanyCreation) {
    if (!(await this.exists(userId))) {
      const id = this.randomService.uuid();
      const shopId = this.randomService.uuid();
      await this.http
        .post(path`/v1/companies`, { id, shopId, ...company, netsuiteExternalId }, { timeout: LONGEST_WAIT })
        .catch((failure: unknown) => {
          if (!(failure instanceof HttpFailure)) throw failure;
          // A gateway that gives up answers in place of a service that may well have done its work.
          if (!failure.status || failure.status >= 500) this.unfinished = { userId, isCreated: false };
          throw failure.status ? failure : new NetworkError();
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
