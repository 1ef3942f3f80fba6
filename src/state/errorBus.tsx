import { CancelledError } from '@tanstack/react-query';
import { createContext, useCallback, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';
import { DomainError, isNetworkError, NetworkError } from '@/domain/errors';
import type { CrashReport, Crashlytics } from '@/ports/tracking';
import { provided } from './holders/provided';

interface ErrorBus {
  /** Takes a failure that a screen cannot show by itself, with the screen's route name. */
  handleGlobalError(report: CrashReport): void;
  /** Oldest first. */
  errors: DomainError[];
  clearGlobalError(error: DomainError): void;
}

const ErrorBusContext = createContext<ErrorBus | undefined>(undefined);
const ReportContext = createContext<ErrorBus['handleGlobalError'] | undefined>(undefined);

function toDomainError(error: unknown) {
  if (error instanceof DomainError) return error;
  return isNetworkError(Object(error)) ? new NetworkError() : new DomainError('UNKNOWN', JSON.stringify(error));
}

export function ErrorBusProviderApp({ crashlytics, children }: { crashlytics: Crashlytics; children: ReactNode }) {
  const [errors, setErrors] = useState<DomainError[]>([]);
  // A failed read is one failure, however many screens show it.
  const [reported] = useState(() => new WeakSet<object>());

  const handleGlobalError = useCallback(
    (report: CrashReport) => {
      const { error } = report;
      // A read that was given up with its session has not failed.
      if (error instanceof CancelledError) return;
      if (typeof error === 'object' && error !== null) {
        if (reported.has(error)) return;
        reported.add(error);
      }
      crashlytics.recordError(report);
      const queued = toDomainError(error);
      setErrors((queue) => [...queue, queued]);
    },
    [crashlytics, reported],
  );
  const clearGlobalError = useCallback(
    (error: DomainError) => setErrors((queue) => queue.filter((other) => other !== error)),
    [],
  );
  const bus = useMemo(
    () => ({ handleGlobalError, errors, clearGlobalError }),
    [handleGlobalError, errors, clearGlobalError],
  );

  return (
    <ReportContext value={handleGlobalError}>
      <ErrorBusContext value={bus}>{children}</ErrorBusContext>
    </ReportContext>
  );
}

const silentBus: ErrorBus = { handleGlobalError: () => undefined, errors: [], clearGlobalError: () => undefined };

export const ErrorBusProviderFake = ({ children }: { children: ReactNode }) => (
  <ReportContext value={silentBus.handleGlobalError}>
    <ErrorBusContext value={silentBus}>{children}</ErrorBusContext>
  </ReportContext>
);

const initialized = <T,>(held: T | undefined) => provided(held, 'ErrorBus is not initialized');

export function useHandleGlobalError() {
  const handleGlobalError = initialized(useContext(ReportContext));
  return useMemo(() => ({ handleGlobalError }), [handleGlobalError]);
}

export function useErrorBus() {
  const { errors, clearGlobalError } = initialized(useContext(ErrorBusContext));
  return { errors, clearGlobalError };
}

/** Reports the failure of a read once it has one. */
export function useReportFailure(error: unknown, screen?: string) {
  const { handleGlobalError } = useHandleGlobalError();
  useEffect(() => {
    if (error) handleGlobalError({ error, screen });
  }, [error, screen, handleGlobalError]);
}
