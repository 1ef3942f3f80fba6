import type { QueryClient } from '@tanstack/react-query';
import { getApiCoreUrl } from '@/config/addresses';
import { DomainErrorCode, handleDomainError, NetworkError, UnauthorizedError } from '@/domain/errors';
import { isAccountRefused } from '@/domain/isRefusal';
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

/** Milliseconds for which a renewal's outcome is taken as it is, before the next attempt holds requests up. */
const RENEWAL_PAUSE = 60_000;

/** The tokens that every request needs, renewed in time. None may reach a log line or a crash report. */
export abstract class SessionApi {
  protected readonly http: Http = new Http(getApiCoreUrl(), {
    session: this,
    logLost: 'Network error on AuthAPI',
  });
  protected readonly session: KeptSession;
  /** What `isRefusedByOneService` is about to tell. */
  protected review?: Promise<boolean>;
  private renewal?: Promise<TokenPair>;
  /**
   * The token that the last renewal gave, or left in use, and when. A phone whose clock is ahead takes even a new one
   * for spent.
   */
  private settled = { accessToken: '', at: 0 };
  ranOut?: UnauthorizedError;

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
    // Another shop's session, if one is left, ends by this sign-in.
    this.ranOut = undefined;
    await this.session.keep(pair);
  }

  /** An answer that arrives after its shop keeper has signed out changes nothing. */
  async updateTokenPair(pair: TokenPair) {
    await this.session.keep(pair, ({ userId }) => userId === getUserId(pair.accessToken));
  }

  async getAccessTokenOrThrow() {
    console.debug('getAccessTokenOrThrow...');
    const { accessToken } = await this.getTokenPairOrThrow();
    // The clock may have been set right since.
    const isRecent = Math.abs(Date.now() - this.settled.at) < RENEWAL_PAUSE;
    const isSettled = accessToken === this.settled.accessToken && isRecent;
    if (isSettled || !isNearExpiration(accessToken)) return accessToken;
    const usable = await this.renewedOrHeld(accessToken);
    this.settled = { accessToken: usable, at: Date.now() };
    return usable;
  }

  private async renewedOrHeld(accessToken: string) {
    try {
      return (await this.refreshTokenPair()).accessToken;
    } catch (failure) {
      // Whoever has signed out or in meanwhile is not overruled.
      const held = await this.session.accessToken();
      if (!held || hasExpired(held) || getUserId(held) !== getUserId(accessToken)) throw failure;
      return held;
    }
  }

  async getRefreshTokenOrThrow() {
    console.debug('getRefreshTokenOrThrow...');
    return (await this.getTokenPairOrThrow()).refreshToken;
  }

  async getAuthorizationHeader(): Promise<string> {
    return SessionApi.generateAuthorizationHeader(await this.getAccessTokenOrThrow());
  }

  isOfFormerShop(authorization: string) {
    return this.session.isOfFormerShop(authorization.replace('Bearer ', ''));
  }

  abstract isRefusedByOneService(): Promise<boolean>;

  meetRefusal(authorization: string) {
    // It may be the review's own question that is refused.
    if (this.review) return;
    const review = async () => {
      const { accessToken } = await this.session.tokens();
      // A token that has been replaced meanwhile says nothing of the session.
      if (accessToken && authorization.endsWith(accessToken)) await this.isRefusedByOneService();
    };
    review().catch((failure: unknown) => console.error('The session could not be reviewed', failure));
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

  /** Gives what to fail with. */
  protected async runOut(isMeant: Condition) {
    const reason = new UnauthorizedError();
    await this.session.end((kept) => {
      const isOver = isMeant(kept);
      if (isOver) this.ranOut = reason;
      return isOver;
    });
    return reason;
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
    if (await this.session.keep(pair, ({ refreshToken }) => refreshToken === used)) return pair;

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
        this.crashlytics.recordError({ error: new Error('Failed to refresh token'), status, responseBody: body });
        const { code } = Object(body) as { code?: string };
        const isUnauthorized = code === DomainErrorCode.UNAUTHORIZED;
        // Elsewhere a spent token hides what was asked; here it is what was asked.
        if (status !== 401 && !isUnauthorized && !isAccountRefused(failure)) throw new NetworkError();
        if (!isUnauthorized) handleDomainError(code);
        throw await this.endSessionOf(refreshToken);
      });
  }
}
