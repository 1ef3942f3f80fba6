import { useEffect, useSyncExternalStore } from 'react';
import type { UserRole } from '@/domain/session/UserRole';
import { useAuth } from '@/ports/accessors';
import type { Auth } from '@/ports/Auth';
import type { ReadOptions } from './operations';

interface StoredRole {
  /** Absent without a session, and when the stored one cannot be read. */
  role?: UserRole;
  isLoadingRole: boolean;
}

/** One reading for all who ask at the same time. It follows the session. */
function follow(auth: Auth) {
  const listeners = new Set<() => void>();
  let held: StoredRole = { isLoadingRole: true };
  let reading: Promise<UserRole | undefined> | undefined;

  const hold = (role?: UserRole) => {
    reading = undefined;
    if (!held.isLoadingRole && held.role === role) return;
    held = { role, isLoadingRole: false };
    listeners.forEach((listener) => listener());
  };
  const read = () => {
    const latest = auth.getRole().catch(() => held.role);
    reading = latest;
    void latest.then((role) => reading === latest && hold(role));
  };

  auth.onSessionChange((isSignedIn) => (isSignedIn ? read() : hold()));
  read();
  return {
    readAgain: () => reading ?? read(),
    get: () => held,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const followed = new WeakMap<Auth, ReturnType<typeof follow>>();

function useFollowed() {
  const { auth } = useAuth();
  if (!followed.has(auth)) followed.set(auth, follow(auth));
  return followed.get(auth)!;
}

/** The role of the signed-in shop keeper. A renewed token may bring another, so it is read again for each new reader. */
export function useRole(): StoredRole {
  const { readAgain, subscribe, get } = useFollowed();
  useEffect(() => void readAgain(), [readAgain]);
  return useSyncExternalStore(subscribe, get, get);
}

/** The options of a read that needs a session, and so waits for one. */
export function useOnceSignedIn<T>(options?: ReadOptions<T>): ReadOptions<T> {
  const { subscribe, get } = useFollowed();
  const { role } = useSyncExternalStore(subscribe, get, get);
  return role ? { ...options } : { ...options, enabled: false };
}
