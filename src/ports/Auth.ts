import type { UnauthorizedError } from '@/domain/errors';
import type { AccessCodeCheck, AccessCodeRequest } from '@/domain/session/accessCode';
import type { FiscalDataWithEmail } from '@/domain/session/accessTokenClaims';
import type { AddressDTO, EmailVerification, PersonalInformationChange } from '@/domain/session/account';
import type { TokenPair } from '@/domain/session/TokenPair';
import type { NetsuiteExternalIdInfo, UserInformation } from '@/domain/session/UserInformation';
import type { UserRole } from '@/domain/session/UserRole';
import type { PickedPhoto } from './device';

/** The signed-in session and the shop keeper's account. */
export interface Auth {
  /**
   * Told true when a session has begun and false when one has ended, for whatever reason; another shop keeper's
   * sign-in ends the former session first. Returns what ends the subscription.
   */
  onSessionChange(listener: (isSignedIn: boolean) => void): () => void;
  /**
   * Why somebody has to sign in again: their session, or their sign-in, has run out. Nothing after a sign-out that was
   * asked for, and once a session has begun. One for all who meet it, so that it is told once.
   */
  readonly ranOut?: UnauthorizedError;
  /**
   * For whoever meets a refusal, which may be a passing one: gets new tokens. If they are refused, too, the account's own
   * record has the last word. Either the session ends, or this tells true: one service alone refuses what was asked.
   */
  isRefusedByOneService(): Promise<boolean>;

  getTokenPairOrThrow(): Promise<TokenPair>;
  saveTokenPair(pair: TokenPair): Promise<void>;
  updateTokenPair(pair: TokenPair): Promise<void>;
  /** Renewed first when it is due. */
  getAccessTokenOrThrow(): Promise<string>;
  getRefreshTokenOrThrow(): Promise<string>;
  getAuthorizationHeader(): Promise<string>;
  /** Whether another shop keeper has signed in since this header was given out. */
  isOfFormerShop(authorization: string): boolean;
  /** For the client of a service that refuses this header: the screen that asked may tell nobody. */
  meetRefusal(authorization: string): void;
  getUserId(): Promise<string>;
  getRole(): Promise<UserRole | undefined>;
  hasValidTokenPair(): Promise<boolean>;
  /** Empty without a session. */
  getDecodedLocationId(): Promise<string>;
  getDecodedFiscalDataWithEmail(): Promise<FiscalDataWithEmail | undefined>;
  refreshTokenPair(): Promise<TokenPair>;
  /** The new token knows of every change that the server has confirmed so far. */
  refreshAccessToken(): Promise<void>;
  logout(): Promise<void>;

  requestAccessCode(request: AccessCodeRequest): Promise<void>;
  /** What the phone number may do: register or sign in. */
  verifyAccess(check: AccessCodeCheck): Promise<UserRole>;
  login(request: { phoneNumber: string }): Promise<UserRole>;
  register(): Promise<void>;
  checkAccount(): Promise<EmailVerification>;
  reactivateUserAccount(phoneNumber: string): Promise<void>;

  me(): Promise<UserInformation>;
  fetchNetsuiteExternalIdInfo(clientNumber: string): Promise<NetsuiteExternalIdInfo>;
  emailVerified(): Promise<EmailVerification>;
  resendEmail(email: string): Promise<void>;
  updatePersonalInformation(change: PersonalInformationChange): Promise<void>;
  /** Whether the postal code lies in the delivery area. */
  verifyCoverage(zipCode: string): Promise<boolean>;
  /** The status is "ok" when the change was applied. */
  updateShopAddress(address: AddressDTO): Promise<{ status?: string }>;
  disableUserAccount(): Promise<void>;
  getPresignedUrlImageProfile(): Promise<{ presignedUrl: string }>;
  updateProfileImage(image: Pick<PickedPhoto, 'uri' | 'fileName' | 'type'>): Promise<unknown>;
}
