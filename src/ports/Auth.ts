import type { AccessCodeCheck, AccessCodeRequest } from '../domain/session/accessCode';
import type { TokenPair } from '../domain/session/TokenPair';
import type { UserRole } from '../domain/session/UserRole';

/** The signed-in session and the shop keeper's account. */
export interface Auth {
  getTokenPairOrThrow(): Promise<TokenPair>;
  saveTokenPair(pair: TokenPair): Promise<void>;
  updateTokenPair(pair: TokenPair): Promise<void>;
  /** Renewed first when it is due. */
  getAccessTokenOrThrow(): Promise<string>;
  getRefreshTokenOrThrow(): Promise<string>;
  getAuthorizationHeader(): Promise<string>;
  getUserId(): Promise<string>;
  getRole(): Promise<UserRole | undefined>;
  hasValidTokenPair(): Promise<boolean>;
  getDecodedLocationId(): Promise<string>;
  refreshTokenPair(): Promise<TokenPair>;
  refreshAccessToken(): Promise<void>;
  logout(): Promise<void>;

  requestAccessCode(request: AccessCodeRequest): Promise<void>;
  /** What the phone number may do: register or sign in. */
  verifyAccess(check: AccessCodeCheck): Promise<UserRole>;
  login(request: { phoneNumber: string }): Promise<UserRole>;
  register(): Promise<void>;
  reactivateUserAccount(phoneNumber: string): Promise<void>;
}
