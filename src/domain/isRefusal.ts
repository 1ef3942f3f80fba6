import { codeOf, DomainErrorCode, isDomainErrorCode } from './errors';

/** A spent session, a gateway that gave up and a busy service have not looked at what was asked. */
const UNREAD = [401, 408, 429];

/** The codes that tell of something broken or busy, or of who asks, not of what was asked. */
const BREAKDOWNS: DomainErrorCode[] = [
  'BILLER_CURRENTLY_UNAVAILABLE',
  'BILLER_IN_MAINTENANCE',
  'BILLER_TIMED_OUT',
  'COULD_NOT_CONNECT_VIA_SFTP',
  'COULD_NOT_SEND_ACCESS_CODE_SMS',
  'COULD_NOT_SEND_TICKET_TEXT_SMS',
  'NETWORK_ERROR',
  'SHOPKEEPER_DISABLED',
  'TOO_MANY_ACCESS_CODE_REQUESTS',
  'UNAUTHORIZED',
];

const reasonOf = (error: unknown) => codeOf(error) ?? codeOf((Object(error) as { body?: unknown }).body);

/**
 * Whether a failure is the service's own "no". Whatever else went wrong tells nothing of what was asked: it may be asked
 * again, and nobody is told that their number, code or address is wrong.
 */
export function isRefusal(error: unknown) {
  const { status = 0 } = Object(error) as { status?: number };
  const code = reasonOf(error);
  // A known reason decides, whatever the status.
  if (isDomainErrorCode(code) && code !== DomainErrorCode.UNKNOWN) return !BREAKDOWNS.includes(code);
  return status >= 400 && status < 500 && !UNREAD.includes(status);
}

/** The same for what asks about the account itself: that it is disabled is the answer then. */
export const isAccountRefused = (error: unknown) =>
  reasonOf(error) === DomainErrorCode.SHOPKEEPER_DISABLED || isRefusal(error);
