import { getApiCoreUrl } from '@/config/addresses';
import { NetworkError, NoCompanyRegisteredError, UnknownError } from '@/domain/errors';
import { withCity } from '@/domain/location';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import type { AddressDTO } from '@/domain/session/account';
import type { Auth } from '@/ports/Auth';
import type { Random } from '@/ports/device';
import type { CompanyCreation, CompanyRepository } from '@/ports/repositories/CompanyRepository';
import { HttpFailure } from '../http/failures';
import { Http } from '../http/Http';
import { path } from '../http/path';

/** Milliseconds. The screen that waits has no way out. */
const LONGEST_WAIT = 60_000;

/** As a change of the shop's address sends it. */
const addressOf = ({ address, position }: CompanyCreation): AddressDTO => ({
  ...withCity(address),
  ...position,
  searchAddress: '',
});

/**
 * A shop keeper has one company: whatever is lost on the way, trying again never creates a second one. It only brings
 * an address that was corrected meanwhile.
 */
export class CompanyRespositoryApi implements CompanyRepository {
  private readonly http: Http;
  /** By shop keeper. */
  private readonly running = new Map<string, Promise<void>>();
  /** Whose company may exist already: created without a renewed session, or sent without a clear answer. */
  private unfinished?: { userId: string; isCreated: boolean; address: AddressDTO };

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
    const address = addressOf(company);
    if (!(await this.exists(userId))) {
      const id = this.randomService.uuid();
      const shopId = this.randomService.uuid();
      await this.http
        .post(path`/v1/companies`, { id, shopId, ...company, netsuiteExternalId }, { timeout: LONGEST_WAIT })
        .catch((failure: unknown) => {
          if (!(failure instanceof HttpFailure)) throw failure;
          if (mayHaveBeenDone(failure)) this.unfinished = { userId, isCreated: false, address };
          throw failure.status ? failure : new NetworkError();
        });
      this.unfinished = { userId, isCreated: true, address };
    }
    await this.authService.refreshTokenPair();
    await this.correctAddress(address);
    this.unfinished = undefined;
  }

  /** Only the renewed session may change the shop that came into being. */
  private async correctAddress(address: AddressDTO) {
    if (JSON.stringify(address) === JSON.stringify(this.unfinished?.address)) return;
    const answer = await this.authService.updateShopAddress(address);
    if (answer?.status !== 'ok') throw new UnknownError('The address was not corrected');
    await this.authService.refreshAccessToken();
  }

  private async exists(userId: string) {
    if (this.unfinished?.userId !== userId) return false;
    if (this.unfinished.isCreated) return true;
    try {
      await this.authService.me();
      this.unfinished.isCreated = true;
      return true;
    } catch (error) {
      if (error instanceof NoCompanyRegisteredError) return false;
      throw error;
    }
  }
}
