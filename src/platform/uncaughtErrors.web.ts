import type { UncaughtErrorHandler } from './uncaughtErrorHandler';

export const reportUncaughtError = (error: unknown) => reportError(error);

/** A browser writes what nobody catches to its console by itself. */
export function replaceUncaughtErrorHandler(handler: UncaughtErrorHandler): UncaughtErrorHandler {
  addEventListener('error', ({ error }) => handler(error, true));
  addEventListener('unhandledrejection', ({ reason }) => handler(reason, false));
  return () => undefined;
}
