import type { QueryClient } from '@tanstack/react-query';
import { getApiCoreUrl } from '../../config/addresses';
import { handleDomainError, NetworkError, UnauthorizedError } from '../../domain/errors';
import {
  getFiscalDataWithEmail,
  getUserId,
  getUserLocationId,
  hasExpired,
  isNearExpiration,
} from '../../domain/session/accessTokenClaims';
import type { TokenPair } from '../../domain/session/TokenPair';
import type { Random, Storage } from '../../ports/device';
import type { Analytics, Crashlytics } from '../../ports/tracking';
import { rawFailure, type HttpFailure } from '../http/failures';
import { Http } from '../http/Http';
import { path } from '../http/path';
import { KeptSession } from './KeptSession';

/** The tokens that every request needs, renewed in time. None may reach a log line or a crash report. */
export class SessionApi {
  protected readonly http = new Http(getApiCoreUrl(), {
    authorization: () => this.getAuthorizationHeader(),
    logLost: 'Network error on AuthAPI',
  });
  protected readonly session: KeptSession;
  private renewal?: Promise<TokenPair>;

  constructor(
    secureStorageProvider: Storage,
    protected readonly randomService: Random,
    analyticsService: Pick<Analytics, 'setUserId'>,
    queryClient: QueryClient,
    private readonly crashlytics: Pick<Crashlytics, 'recordError' | 'registerUser'>,
  ) {
    this.session = new KeptSession(secureStorageProvider, analyticsService, queryClient, crashlytics);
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
    throw error;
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
    return isNearExpiration(accessToken) ? (await this.refreshTokenPair()).accessToken : accessToken;
  }

  /** An expired one ends the session, and is returned all the same: the server has the last word. */
  async getRefreshTokenOrThrow() {
    console.debug('getRefreshTokenOrThrow...');
    const { refreshToken } = await this.getTokenPairOrThrow();
    if (hasExpired(refreshToken)) {
      console.log('Refresh token has expired');
      await this.session.end({ letFinish: true });
    }
    return refreshToken;
  }

  async getAuthorizationHeader(): Promise<string> {
    return SessionApi.generateAuthorizationHeader(await this.getAccessTokenOrThrow());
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
    await this.renew('Failed to refresh access token: ');
  }

  logout() {
    return this.session.end();
  }

  /** Calls at the same time share one renewal. The stored pair stays until the new one replaces it. */
  private renew(label: string) {
    this.renewal ??= this.requestNewPair(label).finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  private async requestNewPair(label: string) {
    const refreshToken = await this.getRefreshTokenOrThrow();
    // Nothing is left of a session whose refresh token has expired.
    const { refreshToken: renewed } = await this.session.tokens();

    const pair = await this.http
      .post<TokenPair>(
        path`/v1/auth/refresh`,
        {},
        { authorization: SessionApi.generateAuthorizationHeader(refreshToken), failure: rawFailure },
      )
      .catch(async ({ status, body }: HttpFailure) => {
        if (!status) throw new NetworkError();
        console.error(label, JSON.stringify({ status, body }));
        this.crashlytics.recordError({ error: new Error('Failed to refresh token'), status, body });
        handleDomainError(Object(body).code);
        await this.session.end({ isWanted: (kept) => kept.refreshToken === refreshToken, letFinish: true });
        throw new UnauthorizedError();
      });

    console.log('Saving new token');
    // Whoever signed out while the answer was on its way stays signed out.
    if (!(await this.session.keep(pair, (kept) => kept.refreshToken === renewed))) throw new UnauthorizedError();
    return pair;
  }
}
