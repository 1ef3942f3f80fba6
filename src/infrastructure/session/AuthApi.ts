import { ShopkeeperNotFoundError, UnauthorizedError, UnknownError } from '@/domain/errors';
import type { AccessCodeCheck, AccessCodeRequest } from '@/domain/session/accessCode';
import { getRole, getUserId, hasExpired } from '@/domain/session/accessTokenClaims';
import type { AddressDTO, EmailVerification, PersonalInformationChange } from '@/domain/session/account';
import type { TokenPair } from '@/domain/session/TokenPair';
import { removeSpaces } from '@/domain/text';
import { appendFile } from '@/platform/formFile';
import type { Auth } from '@/ports/Auth';
import type { PickedPhoto } from '@/ports/device';
import { domainFailure, rawFailure, type Failure } from '../http/failures';
import { REPEATABLE } from '../http/Http';
import { path } from '../http/path';
import { SessionApi } from './SessionApi';
import { userDtoToNetsuiteExternalIdInfo, userDtoToUserInformation, type UserDto } from './userInformation';

/** Milliseconds for a photo over a bad connection. The next one waits for it. */
const LONGEST_UPLOAD = 120_000;

/** The request for a code tells what is wrong in its first message, not in a code. */
const accessRequestFailure: Failure = (answer) => {
  const { message } = Object(answer?.body) as { message?: unknown };
  const code = Array.isArray(message) ? String(message[0]).toUpperCase().replaceAll(' ', '_') : undefined;
  return domainFailure(answer && { ...answer, body: { code, message } });
};

/** A refused token says nothing of the session, whose end alone is told as such. */
const clientLookUpFailure: Failure = (answer) => {
  const failure = domainFailure(answer);
  return failure instanceof UnauthorizedError ? new UnknownError(failure.message, answer?.status) : failure;
};

const userInformationFailure: Failure = (answer) => {
  if (answer) console.error('Error in fetching user information: ', JSON.stringify(answer));
  const failure = domainFailure(answer);
  // This record tells whether a session still counts, in whatever words it says so. A known code says something else.
  return answer?.status === 401 && failure instanceof UnknownError ? new UnauthorizedError() : failure;
};

const isUnauthorized = (request: Promise<unknown>) =>
  request.then(
    () => false,
    (failure: unknown) => failure instanceof UnauthorizedError,
  );

/** The signed-in session and the shop keeper's account at the core service. */
export class AuthApi extends SessionApi implements Auth {
  /** What the last verified access code allows: to register or to sign in. Never written to the phone. */
  private jwtFromVerifyAccess = '';

  /** Counts the codes that were checked, and the sign-outs: each ends the sign-in before it. */
  private signInsEnded = 0;

  private get verified() {
    return { authorization: SessionApi.generateAuthorizationHeader(this.jwtFromVerifyAccess) };
  }

  private endSignIn() {
    this.signInsEnded += 1;
    this.ranOut = undefined;
  }

  /** Refuses an answer that came too late: the next code may belong to another number. */
  private async unlessOvertaken(request: Promise<TokenPair>) {
    const { signInsEnded } = this;
    const isOvertaken = () => signInsEnded !== this.signInsEnded;
    const pair = await request.catch((failure: unknown) => {
      if (failure instanceof UnauthorizedError && !isOvertaken()) this.ranOut = failure;
      throw failure;
    });
    if (isOvertaken()) throw new Error('This sign-in has been ended');
    return pair;
  }

  async requestAccessCode(request: AccessCodeRequest) {
    const id = this.randomService.uuid();
    await this.http.post(
      path`/v3/shopkeepers/auth/access-requests`,
      { ...request, id },
      { authorization: false, failure: accessRequestFailure, ...REPEATABLE },
    );
  }

  async verifyAccess(check: AccessCodeCheck) {
    this.endSignIn();
    this.jwtFromVerifyAccess = '';
    const { accessToken } = await this.unlessOvertaken(
      this.endStoredSession().then(() =>
        this.http.post(path`/v3/shopkeepers/auth/access-verifications`, check, { authorization: false, ...REPEATABLE }),
      ),
    );
    const role = getRole(accessToken)!;
    this.jwtFromVerifyAccess = accessToken;
    return role;
  }

  /** What a sign-in that was broken off has left, readable or not. A phone whose store fails still signs in. */
  private endStoredSession() {
    return this.session
      .end(({ refreshToken }) => refreshToken !== null)
      .catch(() => this.session.end())
      .catch(() => undefined);
  }

  async login(request: { phoneNumber: string }) {
    const pair = await this.unlessOvertaken(
      this.http.post(path`/v2/shopkeepers/auth/login`, request, { ...this.verified, ...REPEATABLE }),
    );
    await this.saveTokenPair(pair);
    return getRole(pair.accessToken)!;
  }

  override logout() {
    this.endSignIn();
    return super.logout();
  }

  async register() {
    const stored = await this.getTokenPairOrThrow().catch(() => {
      console.error('No token saved');
      return { accessToken: '' };
    });
    const token = this.jwtFromVerifyAccess || stored.accessToken;
    const id = this.jwtFromVerifyAccess ? this.randomService.uuid() : getUserId(token);
    const authorization = SessionApi.generateAuthorizationHeader(token);
    await this.saveTokenPair(
      await this.unlessOvertaken(
        this.http.post(path`/v2/shopkeepers/auth/register`, { id }, { authorization, ...REPEATABLE }),
      ),
    );
  }

  async checkAccount() {
    const userId = getUserId(this.jwtFromVerifyAccess)!;
    const verification = await this.http.get<EmailVerification>(
      path`/v1/shopkeepers/${userId}/email-verification`,
      this.verified,
    );
    await this.refreshTokenPair();
    return verification;
  }

  async reactivateUserAccount(phoneNumber: string) {
    const number = removeSpaces(phoneNumber);
    await this.http.patch(path`/v1/shopkeepers/${number}/enable-account`, undefined, {
      authorization: false,
      ...REPEATABLE,
    });
  }

  async me() {
    console.debug('Fetching user information...');
    const user = await this.http
      .get<UserDto>(path`/v1/shopkeepers/me`, { failure: userInformationFailure })
      .catch(async (failure: unknown) => {
        if (!(failure instanceof ShopkeeperNotFoundError)) throw failure;
        throw await this.runOut(({ refreshToken }) => refreshToken !== null);
      });
    console.debug('Fetching user information...');
    return userDtoToUserInformation(user);
  }

  /** What refuses one request mostly refuses all that are under way: they share one answer. */
  isRefusedByOneService() {
    this.review ??= this.reviewSession().finally(() => {
      this.review = undefined;
    });
    return this.review;
  }

  private async reviewSession() {
    const { refreshToken } = await this.session.tokens();
    if (!refreshToken || !(await isUnauthorized(this.refreshTokenPair()))) return false;
    if (!(await isUnauthorized(this.me()))) return true;
    await this.runOut((kept) => kept.refreshToken === refreshToken);
    return false;
  }

  /** Goes with the verification of this run; after a restart with the session that registering began. */
  async fetchNetsuiteExternalIdInfo(clientNumber: string) {
    const client = path`/v1/shopkeepers/external/${clientNumber}`;
    const isVerified = this.jwtFromVerifyAccess && !hasExpired(this.jwtFromVerifyAccess);
    const header = isVerified ? this.verified : {};
    return userDtoToNetsuiteExternalIdInfo(
      await this.http.get<UserDto>(client, { ...header, failure: clientLookUpFailure }),
    );
  }

  async emailVerified() {
    const userId = await this.getUserId();
    return this.http.get<EmailVerification>(path`/v1/shopkeepers/${userId}/email-verification`);
  }

  async resendEmail(email: string) {
    await this.http.post(path`/v1/shopkeepers/email-verifications/resend`, { email }, REPEATABLE);
  }

  async updatePersonalInformation(change: PersonalInformationChange) {
    await this.http.patch(path`/v1/shopkeepers/me/profile`, change, REPEATABLE);
  }

  async verifyCoverage(zipCode: string) {
    const answer = await this.http.get<{ coveredArea?: unknown } | null>(path`/v1/zip-codes/check/${zipCode}`);
    if (typeof answer?.coveredArea !== 'boolean') throw new UnknownError('The answer tells nothing of the coverage');
    return answer.coveredArea;
  }

  async updateShopAddress(address: AddressDTO) {
    const userId = await this.getUserId();
    return this.http.patch<{ status?: string }>(path`/v1/shop-owners/${userId}/shop-address`, address);
  }

  async disableUserAccount() {
    const userId = await this.getUserId();
    await this.http.patch(path`/v1/shopkeepers/${userId}/disable-account`, {}, REPEATABLE);
  }

  getPresignedUrlImageProfile() {
    return this.http.get<{ presignedUrl: string }>(path`/v1/shopkeepers/me/profile/presigned-url`);
  }

  async updateProfileImage(image: Pick<PickedPhoto, 'uri' | 'fileName' | 'type'>) {
    try {
      const form = new FormData();
      await appendFile(form, 'SHOPKEEPER_PROFILE_PICTURE', image);
      const answer = await this.http.put<unknown>(path`v1/shopkeepers/me/profile/image`, form, {
        failure: (refusal) => (refusal ? domainFailure : rawFailure)(refusal),
        timeout: LONGEST_UPLOAD,
      });
      if (typeof answer === 'string') throw new Error('The answer is not JSON');
      return answer;
    } catch (failure) {
      console.error('File upload failed', failure);
      throw failure;
    }
  }
}
