import { useState } from 'react';
import { useAuth } from '@/ports/accessors';
import type { Auth } from '@/ports/Auth';
import { useHandleGlobalError } from '../errorBus';

/** Counted for as long as the application runs: a screen's own listener would be gone with the screen. */
const signOuts = new WeakMap<Auth, number>();

function signOutsOf(auth: Auth): number {
  if (!signOuts.has(auth)) {
    signOuts.set(auth, 0);
    auth.onSessionChange((isSignedIn) => isSignedIn || signOuts.set(auth, signOutsOf(auth) + 1));
  }
  return signOuts.get(auth)!;
}

/** For work that outlives its screen: after a sign-out it must neither touch the next shop's basket nor talk to it. */
export function useOwnSession() {
  const { auth } = useAuth();
  const { handleGlobalError } = useHandleGlobalError();
  const [before] = useState(() => signOutsOf(auth));
  const hasSessionEnded = () => signOutsOf(auth) !== before;
  return {
    hasSessionEnded,
    report: (error: unknown, screen?: string) => {
      if (!hasSessionEnded()) handleGlobalError({ error, screen });
    },
  };
}
