/** Whether a failure is the service's own "no". A breakdown, a lost connection or a spent session tells nothing. */
export function isRefusal(error: unknown) {
  const { status } = Object(error) as { status?: number };
  return status !== undefined && status < 500 && status !== 401;
}
