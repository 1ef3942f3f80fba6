import type { QueryClient } from '@tanstack/react-query';
import { getApiCoreUrl } from '../../config/addresses';
import { handleDomainError, NetworkError, UnauthorizedError } from '../../domain/errors';
import {
  getExternalUserId,
  getFiscalDataWithEmail,
  getRole,
  getUserId,
  getUserLocationId,
  hasExpired,
  isNearExpiration,
} from '../../domain/session/accessTokenClaims';
import { StorageInfUser, StorageKey } from '../../domain/session/storageKeys';
import type { TokenPair } from '../../domain/session/TokenPair';
import type { Random, Storage } from '../../ports/device';
import type { Analytics, Crashlytics } from '../../ports/tracking';
import { rawFailure, type HttpFailure } from '../http/failures';
import { Http } from '../http/Http';
import { path } from '../http/path';
import { forgetQueries } from './forgetQueries';

/** The token pair on the phone: kept, renewed and given up. No token may reach a log line or a crash report. */
export class StoredSession {
  protected readonly http = new Http(getApiCoreUrl(), {
    authorization: () => this.getAuthorizationHeader(),
    logLost: 'Network error on AuthAPI',
  });
  private readonly listeners = new Set<(isSignedIn: boolean) => void>();
  private renewal?: Promise<TokenPair>;

  constructor(
    private readonly secureStorageProvider: Storage,
    protected readonly randomService: Random,
    private readonly analyticsService: Pick<Analytics, 'setUserId'>,
    private readonly queryClient: QueryClient,
    private readonly crashlytics: Pick<Crashlytics, 'recordError' | 'registerUser'>,
  ) {}

  static generateAuthorizationHeader(token: string) {
    return `Bearer ${token}`;
  }

  onSessionChange(listener: (isSignedIn: boolean) => void) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  async getTokenPairOrThrow(): Promise<TokenPair> {
    console.debug('getTokenPairOrThrow...');
    const accessToken = await this.secureStorageProvider.get(StorageKey.ACCESS_TOKEN);
    const refreshToken = await this.secureStorageProvider.get(StorageKey.REFRESH_TOKEN);
    if (accessToken && refreshToken) return { accessToken, refreshToken };

    console.debug('No tokens stored. Throwing error...');
    const error = new Error('No stored access or refresh token');
    this.crashlytics.recordError({ error });
    throw error;
  }

  async saveTokenPair({ accessToken, refreshToken }: TokenPair) {
    // Both are read before they are stored: an answer that holds no tokens must not replace a pair that works.
    const userId = getUserId(accessToken);
    getUserId(refreshToken);

    const formerUserId = await this.storedUserId();
    const isNewSession = !formerUserId || formerUserId !== userId;
    if (isNewSession && formerUserId) await this.logout();

    await this.secureStorageProvider.set(StorageKey.ACCESS_TOKEN, accessToken);
    await this.secureStorageProvider.set(StorageKey.REFRESH_TOKEN, refreshToken);
    await this.registerClientNumber(accessToken);

    if (isNewSession) {
      void this.queryClient.resetQueries();
      this.tell(true);
    }
  }

  /** An answer that arrives after its shop keeper has signed out changes nothing. */
  async updateTokenPair(pair: TokenPair) {
    if ((await this.storedUserId()) === getUserId(pair.accessToken)) await this.saveTokenPair(pair);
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
      await this.end({ letFinish: true });
    }
    return refreshToken;
  }

  async getAuthorizationHeader(): Promise<string> {
    return StoredSession.generateAuthorizationHeader(await this.getAccessTokenOrThrow());
  }

  async getUserId() {
    console.debug('getUserId...');
    return getUserId(await this.getAccessTokenOrThrow())!;
  }

  async getRole() {
    console.debug('Getting role...');
    const accessToken = await this.secureStorageProvider.get(StorageKey.ACCESS_TOKEN);
    if (!accessToken) {
      console.log('No access token stored');
      return undefined;
    }
    if (!(await this.registerClientNumber(accessToken))) console.error('No ID for stored token!');
    return getRole(accessToken);
  }

  async hasValidTokenPair() {
    console.debug('hasValidTokenPair...');
    const pair = await this.getTokenPairOrThrow().catch(() => undefined);
    return pair !== undefined && !hasExpired(pair.accessToken);
  }

  async getDecodedLocationId() {
    const accessToken = await this.secureStorageProvider.get(StorageKey.ACCESS_TOKEN);
    return (accessToken && getUserLocationId(accessToken)) || '';
  }

  async getDecodedFiscalDataWithEmail() {
    const accessToken = await this.secureStorageProvider.get(StorageKey.ACCESS_TOKEN);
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

  async logout() {
    await this.end();
  }

  protected async deleteTokens() {
    console.debug('Deleting token pair...');
    await this.secureStorageProvider.delete(StorageKey.ACCESS_TOKEN);
    await this.secureStorageProvider.delete(StorageKey.REFRESH_TOKEN);
    await this.secureStorageProvider.delete(StorageInfUser.NET_SUITE_EXTERNAL_ID);
  }

  protected tell(isSignedIn: boolean) {
    this.listeners.forEach((listener) => listener(isSignedIn));
  }

  private async end(reads?: { letFinish: boolean }) {
    console.log('Logging out...');
    await this.deleteTokens();
    forgetQueries(this.queryClient, reads);
    this.tell(false);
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
    const stored = () => this.secureStorageProvider.get(StorageKey.REFRESH_TOKEN);
    const renewed = await stored();

    const pair = await this.http
      .post<TokenPair>(
        path`/v1/auth/refresh`,
        {},
        { authorization: StoredSession.generateAuthorizationHeader(refreshToken), failure: rawFailure },
      )
      .catch(async ({ status, body }: HttpFailure) => {
        if (!status) throw new NetworkError();
        console.error(label, JSON.stringify({ status, body }));
        this.crashlytics.recordError({ error: new Error('Failed to refresh token'), status, body });
        handleDomainError(Object(body).code);
        // Whoever asked is told why; a session that has begun in the meantime goes on.
        if (renewed && renewed === (await stored())) await this.end({ letFinish: true });
        throw new UnauthorizedError();
      });

    // Signed out while the answer was on its way: it must not sign the shop keeper in again.
    if (renewed !== (await stored())) throw new UnauthorizedError();
    console.log('Saving new token');
    await this.saveTokenPair(pair);
    return pair;
  }

  private async storedUserId() {
    const accessToken = await this.secureStorageProvider.get(StorageKey.ACCESS_TOKEN);
    try {
      return accessToken ? getUserId(accessToken) : undefined;
    } catch {
      return undefined;
    }
  }

  /** Nobody waits for tracking. */
  private async registerClientNumber(accessToken: string) {
    const clientNumber = getExternalUserId(accessToken);
    if (!clientNumber) return false;
    void this.analyticsService.setUserId(clientNumber);
    void this.crashlytics.registerUser(clientNumber);
    await this.secureStorageProvider.set(StorageInfUser.NET_SUITE_EXTERNAL_ID, clientNumber);
    return true;
  }
}
