import { QueryClient } from '@tanstack/react-query';
import type { Storage } from '@/ports/device';
import type { CrashReport } from '@/ports/tracking';
import { AuthApi } from '@/infrastructure/session/AuthApi';

/** For tests: a session on a phone of its own, and what can be seen of it from outside. */
export function aPhone(stored: Record<string, string> = {}) {
  const secrets = new Map(Object.entries(stored));
  const storage: Storage = {
    get: async (key) => secrets.get(key) ?? null,
    set: async (key, value) => void secrets.set(key, value),
    delete: async (key) => void secrets.delete(key),
  };
  const random = { uuid: () => crypto.randomUUID() };
  const registered: string[] = [];
  const register = async (id: string) => void registered.push(id);
  const crashReports: CrashReport[] = [];
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const auth = new AuthApi(storage, random, { setUserId: register }, queryClient, {
    recordError: (report) => void crashReports.push(report),
    registerUser: register,
  });
  const changes: boolean[] = [];
  auth.onSessionChange((isSignedIn) => changes.push(isSignedIn));
  return { auth, random, storage, secrets, queryClient, registered, crashReports, changes };
}
