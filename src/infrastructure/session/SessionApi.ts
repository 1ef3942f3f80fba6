import type { QueryClient } from '@tanstack/react-query';
import { getApiCoreUrl } from '@/config/addresses';
import { handleDomainError, NetworkError, UnauthorizedError } from '@/domain/errors';
import { isUnavailable } from '@/domain/mayHaveBeenDone';
import {
  getFiscalDataWithEmail,
  getUserId,
  getUserLocationId,
  hasExpired,
  isNearExpiration,
} from '@/domain/session/accessTokenClaims';
import type { TokenPair } from '@/domain/session/TokenPair';
import type { Random, Storage } from '@/ports/device';
import type { Analytics, Crashlytics } from '@/ports/tracking';
import { rawFailure, type HttpFailure } from '../http/failures';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';
import { KeptSession, type Condition } from './KeptSession';

/** Milliseconds for which a token that could not be renewed is used as it is, before the next attempt holds requests up. */
const RENEWAL_PAUSE = 60_000;

/** The tokens that every request needs, renewed in time. None may reach a log line or a crash report. */
export class SessionApi {
  protected readonly http: Http = new Http(getApiCoreUrl(), {
    session: this,
    logLost: 'Network error on AuthAPI',
  });
  protected readonly session: KeptSession;
  private renewal?: Promise<TokenPair>;
  /** When a renewal last failed that a valid token could do without. */
  private renewalFailedAt = 0;
  /** From the moment a session runs out until the next begins. One for all who ask, so that it is told once. */
  private ranOut?: UnauthorizedError;

  constructor(
    secureStorageProvider: Storage,
    protected readonly randomService: Random,
    analyticsService: Pick<Analytics, 'setUserId'>,
    queryClient: QueryClient,
    private readonly crashlytics: Pick<Crashlytics, 'recordError' | 'registerUser'>,
  ) {
    this.session = new KeptSession(secureStorageProvider, analyticsService, queryClient, crashlytics);
    // A new session never waits for the renewal of the former one.
    this.session.onChange((isSignedIn) => {
      if (!isSignedIn) return;
      this.renewal = undefined;
      this.ranOut = undefined;
    });
  }

  static generateAuthorizationHeader(token: string) {
    return `Bearer ${token}`;
  }

  onSessionChange(listener: (isSignedIn: boolean) => void) {
    return this.session.onChange(listener);
  }

  async getTokenPairOrThrow(): Promise<TokenPair> {
    console.debug('getTokenPairOrThrow...');
    const { accessToken, refreshToken } = await this.session.tokens();
    if (accessToken && refreshToken) return { accessToken, refreshToken };

    console.debug('No tokens stored. Throwing error...');
    const error = new Error('No stored access or refresh token');
    this.crashlytics.recordError({ error });
    // The read that met the session's end may be one whose failure nobody reports.
    throw this.ranOut ?? error;
  }

  async saveTokenPair(pair: TokenPair) {
    await this.session.keep(pair);
  }

  /** An answer that arrives after its shop keeper has signed out changes nothing. */
  async updateTokenPair(pair: TokenPair) {
    await this.session.keep(pair, ({ userId }) => userId === getUserId(pair.accessToken));
  }

  async getAccessTokenOrThrow() {
    console.debug('getAccessTokenOrThrow...');
    const { accessToken } = await this.getTokenPairOrThrow();
    const isPausing = !hasExpired(accessToken) && Date.now() < this.renewalFailedAt + RENEWAL_PAUSE;
    if (isPausing || !isNearExpiration(accessToken)) return accessToken;
    try {
      return (await this.refreshTokenPair()).accessToken;
    } catch (failure) {
      // Whoever has signed out or in meanwhile is not overruled.
      const held = await this.session.accessToken();
      if (!held || hasExpired(held) || getUserId(held) !== getUserId(accessToken)) throw failure;
      this.renewalFailedAt = Date.now();
      return held;
    }
  }

  /** An expired one ends a session that has run out, and is returned all the same: the server has the last word. */
  async getRefreshTokenOrThrow() {
    console.debug('getRefreshTokenOrThrow...');
    const { refreshToken } = await this.getTokenPairOrThrow();
    if (hasExpired(refreshToken)) {
      console.log('Refresh token has expired');
      await this.endSessionOf(refreshToken);
    }
    return refreshToken;
  }

  async getAuthorizationHeader(): Promise<string> {
    return SessionApi.generateAuthorizationHeader(await this.getAccessTokenOrThrow());
  }

  isOfFormerShop(authorization: string) {
    return this.session.isOfFormerShop(authorization.replace('Bearer ', ''));
  }

  async getUserId() {
    console.debug('getUserId...');
    return getUserId(await this.getAccessTokenOrThrow())!;
  }

  getRole() {
    console.debug('Getting role...');
    return this.session.role();
  }

  async hasValidTokenPair() {
    console.debug('hasValidTokenPair...');
    const pair = await this.getTokenPairOrThrow().catch(() => undefined);
    return pair !== undefined && !hasExpired(pair.accessToken);
  }

  async getDecodedLocationId() {
    const accessToken = await this.session.accessToken();
    return (accessToken && getUserLocationId(accessToken)) || '';
  }

  async getDecodedFiscalDataWithEmail() {
    const accessToken = await this.session.accessToken();
    return accessToken ? getFiscalDataWithEmail(accessToken) : undefined;
  }

  refreshTokenPair() {
    console.debug('refreshTokenPair...');
    return this.renew('Failed to refresh token: ');
  }

  async refreshAccessToken() {
    console.debug('refreshAccessToken...');
    // A renewal under way may have left before the change that this one is to bring.
    await this.renewal?.catch(() => undefined);
    await this.renew('Failed to refresh access token: ');
  }

  logout() {
    this.renewal = undefined;
    return this.session.end();
  }

  /** While the access token is valid, nothing that befalls its renewal ends the session. */
  private endSessionOf(refreshToken: string) {
    return this.runOut((kept) => kept.refreshToken === refreshToken && !kept.isValid);
  }

  /** Gives what to fail with. The reads under way go on, to tell their screens why they failed. */
  protected async runOut(isMeant: Condition) {
    await this.session.end({
      letFinish: true,
      isWanted: (kept) => {
        if (!isMeant(kept)) return false;
        this.ranOut = new UnauthorizedError();
        return true;
      },
    });
    return this.ranOut ?? new UnauthorizedError();
  }

  /** Calls at the same time share one renewal. The stored pair stays until the new one replaces it. */
  private renew(label: string) {
    if (this.renewal) return this.renewal;
    const isAwaited = () => this.renewal === renewal;
    const renewal: Promise<TokenPair> = this.replacePair(label, isAwaited).finally(() => {
      if (isAwaited()) this.renewal = undefined;
    });
    this.renewal = renewal;
    return renewal;
  }

  /** `isAwaited` holds until somebody signs out or in: whoever did so meanwhile is not overruled by the answer. */
  private async replacePair(label: string, isAwaited: () => boolean): Promise<TokenPair> {
    const used = await this.getRefreshTokenOrThrow();
    const pair = await this.requestPair(label, used);

    console.log('Saving new token');
    // Nothing is kept of a session whose refresh token had expired, but the server took it all the same.
    const isKept = await this.session.keep(pair, (kept) =>
      kept.refreshToken ? kept.refreshToken === used : hasExpired(used) && isAwaited(),
    );
    if (isKept) return pair;

    // The same session may have got a newer pair meanwhile, with changed fiscal data.
    const { accessToken, refreshToken } = await this.session.tokens();
    if (accessToken && refreshToken && isAwaited()) return { accessToken, refreshToken };
    throw new UnauthorizedError();
  }

  private requestPair(label: string, refreshToken: string) {
    const authorization = SessionApi.generateAuthorizationHeader(refreshToken);
    return this.http
      .post<TokenPair>(path`/v1/auth/refresh`, {}, { authorization, failure: rawFailure, ...REPEATABLE })
      .catch(async (failure: HttpFailure) => {
        const { status, body } = failure;
        if (!status) throw new NetworkError();
        console.error(label, JSON.stringify({ status, body }));
        this.crashlytics.recordError({ error: new Error('Failed to refresh token'), status, body });
        if (isUnavailable(failure)) throw new NetworkError();
        handleDomainError(Object(body).code);
        throw await this.endSessionOf(refreshToken);
      });
  }
}
