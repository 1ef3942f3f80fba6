import { codeOf, DomainErrorCode, isDomainErrorCode } from './errors';

/** A spent session, a gateway that gave up and a busy service have not looked at what was asked. */
const UNREAD = [401, 408, 429];

/** The codes that tell of something broken or busy, not of what was asked. */
const BREAKDOWNS: DomainErrorCode[] = [
  'BILLER_CURRENTLY_UNAVAILABLE',
  'BILLER_IN_MAINTENANCE',
  'BILLER_TIMED_OUT',
  'COULD_NOT_CONNECT_VIA_SFTP',
  'COULD_NOT_SEND_ACCESS_CODE_SMS',
  'COULD_NOT_SEND_TICKET_TEXT_SMS',
  'NETWORK_ERROR',
  'TOO_MANY_ACCESS_CODE_REQUESTS',
  'UNAUTHORIZED',
];

/**
 * Whether a failure is the service's own "no". Whatever else went wrong tells nothing of what was asked: it may be asked
 * again, and nobody is told that their number, code or address is wrong.
 */
export function isRefusal(error: unknown) {
  const { status, body } = Object(error) as { status?: number; body?: unknown };
  const code = codeOf(error) ?? codeOf(body);
  const isKnown = isDomainErrorCode(code) && code !== DomainErrorCode.UNKNOWN;
  if (isKnown && BREAKDOWNS.includes(code)) return false;
  if (status !== undefined && status >= 400 && status < 500) return !UNREAD.includes(status);
  return isKnown;
}
