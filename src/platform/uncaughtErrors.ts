import type { UncaughtErrorHandler } from './uncaughtErrorHandler';

interface ErrorUtils {
  getGlobalHandler(): UncaughtErrorHandler;
  setGlobalHandler(handler: UncaughtErrorHandler): void;
}

/** Puts a handler in the place of the platform's and returns the one that was there. */
export function replaceUncaughtErrorHandler(handler: UncaughtErrorHandler): UncaughtErrorHandler {
  const { ErrorUtils } = globalThis as unknown as { ErrorUtils: ErrorUtils };
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(handler);
  return previous;
}
