import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import type { UserRole } from '@/domain/session/UserRole';
import { DependencyContainerContext } from '@/ports/container';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import { ErrorBusProviderApp } from '@/state/errorBus';
import { createQueryClient } from '@/state/queryClient';

/** For tests, which empty it when they end. */
export const queryClient = createQueryClient();
// What an `act` brings about is drawn when it ends, also on a busy machine.
notifyManager.setScheduler(queueMicrotask);

/** For tests: a phone on which somebody signs in and out. */
export function aSession(role?: UserRole) {
  const listeners = new Set<(isSignedIn: boolean) => void>();
  const auth = {
    getRole: jest.fn(async () => role),
    onSessionChange: (listener: (isSignedIn: boolean) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  const change = (next?: UserRole) =>
    act(async () => {
      role = next;
      if (!next) queryClient.clear();
      listeners.forEach((tell) => tell(next !== undefined));
    });
  return { auth, change };
}

const crashlytics = { log: () => undefined, recordError: () => undefined, registerUser: async () => undefined };

/** For tests: the options that draw something with these ports, inside these holders. */
export const within = (ports: object, ...holders: ComponentType<{ children: ReactNode }>[]) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <ErrorBusProviderApp crashlytics={crashlytics}>
      <DependencyContainerContext value={ports as DependencyContainer}>
        <QueryClientProvider client={queryClient}>
          {holders.reduceRight<ReactNode>(
            (inside, Holder) => (
              <Holder>{inside}</Holder>
            ),
            children,
          )}
        </QueryClientProvider>
      </DependencyContainerContext>
    </ErrorBusProviderApp>
  ),
});
