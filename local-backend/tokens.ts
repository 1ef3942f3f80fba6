import type { Account } from '../samples/accounts';

const HOUR = 60 * 60;

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

/** An unsigned JSON Web Token. */
export const token = (claims: object, now: Date, hours: number) => {
  const seconds = Math.floor(now.getTime() / 1000);
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode({ ...claims, iat: seconds, exp: seconds + hours * HOUR, jti: crypto.randomUUID() })}.`;
};

interface PairTerms {
  accessHours?: number;
  refreshHours?: number;
  /** The refresh token that was exchanged for this pair. */
  replaces?: string;
}

/** An access token lasts more than a day: the application renews one that has less than a day left. */
export const tokenPair = (
  account: Account,
  now: Date,
  { accessHours = 48, refreshHours = 24 * 30, replaces }: PairTerms = {},
) => ({
  accessToken: token(
    {
      sub: account.id,
      role: account.role,
      netsuiteId: account.shop?.netsuiteId,
      locationId: account.locationId,
      email: account.email,
      fiscalData: account.fiscalData,
      replaces,
    },
    now,
    accessHours,
  ),
  refreshToken: token({ sub: account.id, use: 'refresh', replaces }, now, refreshHours),
});

export interface Claims {
  sub?: string;
  role?: string;
  use?: string;
  exp?: number;
  phoneNumber?: string;
  /** Tells one token from another. */
  jti?: string;
  replaces?: string;
}

/** What the bearer of a request says of itself; nothing without one. */
export function claimsOf(authorization: string | undefined): Claims | undefined {
  try {
    return JSON.parse(Buffer.from(authorization!.split('.')[1]!, 'base64url').toString()) as Claims;
  } catch {
    return undefined;
  }
}
