import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';
import type { Auth } from '@/ports/Auth';

export type Answer<T> = { value: T } | { error: unknown };

export const answerOf = <T>(request: Promise<T>): Promise<Answer<T>> =>
  request.then(
    (value) => ({ value }),
    (error: unknown) => ({ error }),
  );

/** Gives nothing where the wait lasts too long. The work itself goes on. */
export function unlessSilent<T>(work: Promise<T>) {
  return new Promise<T | undefined>((resolve, reject) => {
    const timer = setTimeout(resolve, LONGEST_SILENCE, undefined);
    void work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** For work that outlives its screen: after a sign-out it must not touch the next shop's basket. */
export async function withinSession(auth: Auth, work: (hasEnded: () => boolean) => Promise<void>) {
  let hasEnded = false;
  const stop = auth.onSessionChange((isSignedIn) => {
    if (!isSignedIn) hasEnded = true;
  });
  await work(() => hasEnded).finally(stop);
}
