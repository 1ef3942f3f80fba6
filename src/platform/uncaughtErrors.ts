import type { UncaughtErrorHandler } from './uncaughtErrorHandler';

interface ErrorUtils {
  getGlobalHandler(): UncaughtErrorHandler;
  setGlobalHandler(handler: UncaughtErrorHandler): void;
}

const { ErrorUtils } = globalThis as unknown as { ErrorUtils: ErrorUtils };

/** Hands an error on as if nobody had caught it. */
export const reportUncaughtError = (error: unknown) => ErrorUtils.getGlobalHandler()(error, true);

/** Puts a handler in the place of the platform's and returns the one that was there. */
export function replaceUncaughtErrorHandler(handler: UncaughtErrorHandler): UncaughtErrorHandler {
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(handler);
  return previous;
}
