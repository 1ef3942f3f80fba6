import { DomainErrorCode, isDomainErrorCode, isNetworkError } from './errors';

/** Milliseconds without an answer after which a screen says that it does not know how a request ended. */
export const LONGEST_SILENCE = 60_000;

/**
 * Whether the service may have done its work although the request failed: no answer came, or something on the way broke
 * down without naming a reason. Such a request is neither a success nor a failure, and is never sent again blindly.
 */
export function mayHaveBeenDone(error: unknown): boolean {
  const failure = Object(error) as { message?: unknown; status?: unknown; code?: unknown; body?: { code?: unknown } };
  if (isNetworkError(failure)) return true;
  const code = failure.code ?? failure.body?.code;
  const isExplained = isDomainErrorCode(code) && code !== DomainErrorCode.UNKNOWN;
  // Some gateways give up with a 408 while the service goes on.
  return (Number(failure.status) >= 500 || failure.status === 408) && !isExplained;
}
