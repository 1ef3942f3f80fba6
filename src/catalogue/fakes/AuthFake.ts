import { AccessCodeNotFoundError, TooManySmsRequestsError } from '@/domain/errors';
import { getRole } from '@/domain/session/accessTokenClaims';
import type { TokenPair } from '@/domain/session/TokenPair';
import { UserRole } from '@/domain/session/UserRole';
import type { Auth } from '@/ports/Auth';
import { CORRECT_BILL } from '../../../samples/invoicing';
import { FIXTURE_SHOPKEEPER, FIXTURE_USER, Tokens } from '../../../samples/personas';
import { answerNothing } from './nothing';

/** The phone number that has asked for too many codes. */
export const TOO_MANY_REQUESTS = '0000';

const grants = new Map<string, UserRole>([
  [FIXTURE_SHOPKEEPER.accessCodeRegister, 'REGISTER_ALLOWED'],
  [FIXTURE_SHOPKEEPER.accessCodeLogin, 'LOGIN_ALLOWED'],
]);

export class AuthFake implements Auth {
  private token = '';
  /** As last granted for an access code. */
  role: UserRole | null = null;
  private readonly listeners = new Set<(isSignedIn: boolean) => void>();

  static createWithoutJwt = () => new AuthFake();

  setToken(token: string) {
    const isChange = Boolean(token) !== Boolean(this.token);
    this.token = token;
    if (isChange) this.listeners.forEach((tell) => tell(Boolean(token)));
  }

  onSessionChange = (listener: (isSignedIn: boolean) => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  isRefusedByOneService = async () => false;

  requestAccessCode = async ({ phoneNumber }: { phoneNumber: string }) => {
    if (phoneNumber === TOO_MANY_REQUESTS) throw new TooManySmsRequestsError();
  };

  verifyAccess = async ({ accessCode }: { accessCode: string | number }) => {
    const role = grants.get(String(accessCode));
    if (!role) throw new AccessCodeNotFoundError();
    this.role = role;
    this.setToken(Tokens[role]);
    return role;
  };

  login = async () => getRole(this.token)!;

  logout = async () => {
    this.role = null;
    this.setToken('');
  };

  getRole = async () => (this.token ? getRole(this.token) : undefined);
  hasValidTokenPair = async () => Boolean(this.token);
  getAuthorizationHeader = async () => `Bearer ${this.token}`;
  isOfFormerShop = () => false;
  meetRefusal = () => undefined;
  getTokenPairOrThrow = async () => ({ accessToken: this.token, refreshToken: '' });
  getAccessTokenOrThrow = async () => this.token;
  getRefreshTokenOrThrow = async () => '';
  saveTokenPair = async ({ accessToken }: TokenPair) => this.setToken(accessToken);
  refreshTokenPair = async () => ({ accessToken: Tokens.SHOPKEEPER, refreshToken: '' });

  getUserId = async () => FIXTURE_SHOPKEEPER.id;
  getDecodedLocationId = async () => FIXTURE_SHOPKEEPER.locationId;
  getDecodedFiscalDataWithEmail = async () => ({ ...CORRECT_BILL, email: FIXTURE_SHOPKEEPER.email });
  me = async () => FIXTURE_USER;
  fetchNetsuiteExternalIdInfo = this.me;
  emailVerified = async () => ({ hasBeenVerified: true, email: FIXTURE_SHOPKEEPER.email });
  checkAccount = this.emailVerified;
  verifyCoverage = async () => true;
  getPresignedUrlImageProfile = async () => ({ presignedUrl: '' });
  updateProfileImage = async () => ({ status: 'ok' });
  updateShopAddress = async () => ({ status: 'ok' });

  register = answerNothing;
  refreshAccessToken = answerNothing;
  updateTokenPair = answerNothing;
  initializeTokenPairFromStorage = answerNothing;
  updatePersonalInformation = answerNothing;
  resendEmail = answerNothing;
  disableUserAccount = answerNothing;
  reactivateUserAccount = answerNothing;
}
