import { jwtDecode } from 'jwt-decode';
import type { UserRole } from './UserRole';

/** What the phone reads in an access token. */
export interface AccessTokenClaims {
  sub?: string;
  role?: UserRole;
  /** The shop's client number in the back office. */
  netsuiteId?: string;
  /** The warehouse whose stock and prices apply. */
  locationId?: string;
  fiscalData?: Record<string, unknown>;
  email?: string;
  /** Seconds since 1970. */
  exp?: number;
}

/** The fiscal data that invoices start from, as the token carries them: `name`, `rfc`, `type` and `usage` among them. */
export interface FiscalDataWithEmail {
  name?: string;
  rfc?: string;
  type?: string;
  usage?: string;
  email?: string;
  [field: string]: unknown;
}

const DAY = 24 * 60 * 60 * 1000;

/** The signature is the servers' affair. */
const claims = (token: string) => jwtDecode<AccessTokenClaims>(token);

export const getUserId = (token: string) => claims(token).sub;
export const getRole = (token: string) => claims(token).role;
export const getExternalUserId = (token: string) => claims(token).netsuiteId;
export const getUserLocationId = (token: string) => claims(token).locationId;

export function getFiscalDataWithEmail(token: string): FiscalDataWithEmail {
  const { fiscalData, email } = claims(token);
  return { ...fiscalData, email };
}

const expiry = (token: string) => (claims(token).exp ?? 0) * 1000;

export const hasExpired = (token: string, now = Date.now()) => expiry(token) < now;

/** Less than a day is left: time to renew it. */
export const isNearExpiration = (token: string, now = Date.now()) => expiry(token) < now + DAY;
